namespace Engine;

/// <summary>Moves its object and all below it as a controller says. It starts over when its object is activated again.</summary>
public sealed class Animator : Component
{
    [Authored] RuntimeAnimatorController? controller;

    /// <summary>0 holds the pose.</summary>
    public float Speed = 1;

    /// <summary>Goes on while game time is slow or frozen.</summary>
    public bool IsInRealTime;

    float[] parameters = [];
    LayerPlayer[] layers = [];
    Dictionary<string, StateHook?> hooks = [];
    ClipBinding? binding;
    RuntimeAnimatorController? prepared;
    bool wasInactive;

    public RuntimeAnimatorController? Controller
    {
        get => controller;
        set
        {
            if (ReferenceEquals(controller, value)) return;
            RestorePose();
            controller = value;
        }
    }

    // ---- states ----

    /// <summary>Plays a state from the next animation step on. Without a time, a state that plays already goes on.</summary>
    /// <param name="state">Its name, with or without its layer's, or the number of either.</param>
    /// <param name="layer">Below 0: the first layer that has it.</param>
    /// <param name="normalizedTime">Where it begins, 0 to 1.</param>
    public void Play(NameId state, int layer = -1, float? normalizedTime = null) => CrossFade(state, 0, layer, normalizedTime);

    /// <summary>The same, fading over so many seconds.</summary>
    public void CrossFade(NameId state, float seconds, int layer = -1, float? normalizedTime = null)
    {
        if (Find(state, layer) is var (player, found)) player.Want(found, seconds, normalizedTime);
    }

    /// <summary>Plays a state once through, then goes back to the one that plays now.</summary>
    /// <param name="fade">Seconds in which it fades in and out.</param>
    public void PlayOnce(NameId state, float fade = 0.15f, int layer = -1)
    {
        if (Find(state, layer) is var (player, found)) player.Visit(found, fade);
    }

    public int LayerCount { get { Prepare(); return layers.Length; } }

    /// <summary>The first layer that has a state, -1 if none has.</summary>
    public int LayerOf(NameId state)
    {
        Prepare();
        for (int layer = 0; layer < layers.Length; layer++)
            if (layers[layer].Layer.Find(state) is not null) return layer;
        return -1;
    }

    public StateInfo CurrentState(int layer = 0) => Layer(layer)?.Current ?? default;

    /// <summary>The state that is fading in, if one is.</summary>
    public StateInfo? NextState(int layer = 0) => Layer(layer)?.Next;

    /// <summary>Seconds that a state takes at its own speed, 0 when there is none of that name.</summary>
    public float LengthOf(NameId state, int layer = 0) => Layer(layer)?.Layer.Find(state)?.Length ?? 0;

    /// <summary>The clips that can be seen on a layer, with their share of the pose.</summary>
    public List<(AnimationClip Clip, float Weight)> PlayingClips(int layer = 0)
    {
        var found = new List<(AnimationClip, float)>();
        if (Layer(layer) is not { } player) return found;
        if (player.Current.Clip is { } current) found.Add((current, 1 - player.FadeShare));
        if (player.Next is { Clip: { } next }) found.Add((next, player.FadeShare));
        return found;
    }

    public float GetLayerWeight(int layer) => Layer(layer)?.Weight ?? 0;
    public void SetLayerWeight(int layer, float weight) { if (Layer(layer) is { } player) player.Weight = weight; }

    // ---- parameters ----

    public bool GetBool(NameId parameter) => GetFloat(parameter) != 0;
    public int GetInt(NameId parameter) => (int)GetFloat(parameter);
    public float GetFloat(NameId parameter)
    {
        int place = PlaceOf(parameter);
        return place < 0 ? 0 : parameters[place];
    }

    public void SetBool(NameId parameter, bool value) => SetFloat(parameter, value ? 1 : 0);
    public void SetInt(NameId parameter, int value) => SetFloat(parameter, value);
    public void SetFloat(NameId parameter, float value)
    {
        int place = PlaceOf(parameter);
        if (place >= 0) parameters[place] = value;
        else Log.Warning($"{Name}'s animator has no parameter {parameter}");
    }

    /// <summary>Stays set until a transition uses it.</summary>
    public void SetTrigger(NameId parameter) => SetFloat(parameter, 1);
    public void ResetTrigger(NameId parameter) => SetFloat(parameter, 0);

    // ---- hooks ----

    /// <summary>This animator's own hook of a type, if its states name one.</summary>
    public T? GetHook<T>() where T : class => GetHooks<T>().FirstOrDefault();

    public IEnumerable<T> GetHooks<T>() where T : class
    {
        Prepare();
        return hooks.Values.OfType<T>();
    }

    // ---- binding ----

    /// <summary>Looks anew for what its clips move, after objects were added or exchanged, and starts over.</summary>
    public void Rebind()
    {
        RestorePose();
        foreach (var layer in layers) layer.Reset();
    }

    /// <summary>Moves on by so many seconds at once, as a frame would.</summary>
    public void Step(float seconds)
    {
        Prepare();
        if (layers.Length == 0) return;
        int firstCall = Animators.DueCount;
        foreach (var layer in layers) layer.Step(seconds * Speed);
        if (IsDestroyed) return; // by one of its hooks
        binding ??= new(Transform, controller!.Clips);
        Animators.Pose(binding, layers);
        Animators.CallEvents(Object, firstCall);
    }

    protected override void OnEnabled()
    {
        if (wasInactive) foreach (var layer in layers) layer.Reset();
        wasInactive = false;
        Animators.Add(this);
    }

    protected override void OnDisabled()
    {
        wasInactive = !Object.ActiveInScene;
        Animators.Remove(this);
    }

    internal void UseTrigger(NameId parameter)
    {
        int place = PlaceOf(parameter);
        if (place >= 0 && controller!.Parameters[place].Kind == AnimatorParameterKind.Trigger) parameters[place] = 0;
    }

    internal void Tell(int layer, AnimatorState state, double time, Action<StateHook, Animator, StateInfo, int> call)
    {
        if (state.Hooks.Length == 0) return;
        var info = new StateInfo(layers[layer].Layer, state, time);
        foreach (string name in state.Hooks)
        {
            if (hooks[name] is not { } hook) continue;
            try { call(hook, this, info, layer); }
            catch (Exception error) { Log.Exception(error); }
        }
    }

    internal void TellGroup(string path, bool isEntered)
    {
        foreach (var hook in hooks.Values)
        {
            try
            {
                if (isEntered) hook?.OnGroupEntered(this, new NameId(path));
                else hook?.OnGroupLeft(this, new NameId(path));
            }
            catch (Exception error) { Log.Exception(error); }
        }
    }

    (LayerPlayer, AnimatorState)? Find(NameId state, int layer)
    {
        if (layer < 0) layer = LayerOf(state);
        if (Layer(layer) is { } player && player.Layer.Find(state) is { } found) return (player, found);
        Log.Error($"{Name}'s animator has no state {state}{(layer < 0 ? "" : $" on layer {layer}")}");
        return null;
    }

    LayerPlayer? Layer(int layer)
    {
        Prepare();
        return layer >= 0 && layer < layers.Length ? layers[layer] : null;
    }

    int PlaceOf(NameId parameter)
    {
        Prepare();
        return controller == null ? -1 : controller.PlaceOf(parameter);
    }

    void Prepare()
    {
        if (ReferenceEquals(prepared, controller)) return;
        prepared = controller;
        binding = null;
        if (controller is null)
        {
            parameters = [];
            layers = [];
            hooks = [];
            return;
        }
        controller.Check();
        parameters = Array.ConvertAll(controller.Parameters, static parameter => parameter.Value);
        layers = [.. controller.Layers.Select((layer, number) => new LayerPlayer(this, number, layer))];
        hooks = controller.Layers.SelectMany(static layer => layer.States).SelectMany(static state => state.Hooks).Distinct().ToDictionary(static name => name, MakeHook);
    }

    StateHook? MakeHook(string name)
    {
        if (TypeNames.Find(name) is { } type && typeof(StateHook).IsAssignableFrom(type)) return (StateHook)Activator.CreateInstance(type)!;
        Log.Error($"{Name}'s animator names {name}, which is no hook");
        return null;
    }

    /// <summary>So that a new binding finds its values at rest, not in the middle of a motion.</summary>
    void RestorePose()
    {
        if (binding is null) return;
        var rest = new Vector4[binding.SlotCount];
        binding.Rest(rest);
        binding.Write(rest);
        binding = null;
    }
}
