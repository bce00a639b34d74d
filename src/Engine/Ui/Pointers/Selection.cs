namespace Engine;

/// <summary>The one element that keys go to.</summary>
public static class Selection
{
    static readonly UiEvent data = new();
    static readonly AxisEvent step = new();

    static Selection() => Game.During(FramePhase.Input, Update);

    public static SceneObject? Current
    {
        get => field = field == null ? null : field; // lets go of a destroyed one
        private set;
    }

    public static void Select(SceneObject? thing)
    {
        var before = Current;
        if (ReferenceEquals(before, thing)) return;
        Current = thing;
        if (before is not null) UiEvents.Call<IDeselect>(before, data, static (handler, data) => handler.OnDeselect(data));
        // The one before may have handed the keys to another at once.
        if (thing is not null && ReferenceEquals(Current, thing)) UiEvents.Call<ISelect>(thing, data, static (handler, data) => handler.OnSelect(data));
    }

    /// <summary>A direction key was pressed.</summary>
    public static void Move(Vector2 direction)
    {
        step.Direction = direction;
        UiEvents.Climb<IMove>(Current, step, static (handler, data) => handler.OnMove((AxisEvent)data));
    }

    public static void Submit() => UiEvents.Climb<ISubmit>(Current, data, static (handler, data) => handler.OnSubmit(data));

    /// <summary>The enter key was pressed. A field of one line lets go of the keys, but hears of it first.</summary>
    public static void Enter()
    {
        var selected = Current;
        bool isLine = selected?.Get<InputField>() is { HasLines: false };
        if (isLine) UiEvents.Call<ISubmit>(selected!, data, static (handler, data) => handler.OnSubmit(data));
        if (ReferenceEquals(selected, Current)) Press(EditKey.Enter);
        if (!isLine) Submit();
    }

    public static void Cancel() => UiEvents.Climb<ICancel>(Current, data, static (handler, data) => handler.OnCancel(data));

    /// <summary>Letters were typed.</summary>
    public static void Write(string letters)
    {
        if (!GuiPointer.TakeLetters(letters)) Current?.Get<InputField>()?.Write(letters);
    }

    /// <summary>A key for changing text was pressed, or repeats while it is held.</summary>
    public static void Press(EditKey key)
    {
        if (!GuiPointer.TakeLetters(key == EditKey.Back ? "\b" : "")) Current?.Get<InputField>()?.Press(key);
    }

    static void Update()
    {
        if (Current is { } selected) UiEvents.Call<IUpdateSelected>(selected, data, static (handler, data) => handler.OnUpdateSelected(data));
    }
}
