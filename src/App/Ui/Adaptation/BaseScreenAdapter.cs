namespace Lumetto.CodingTools;

/// <summary>Fits something to the screen, and again whenever the screen may have changed.</summary>
public abstract class BaseScreenAdapter : Component
{
    static readonly Wait pause = Wait.RealSeconds(0.1f);

    Routine? checking;

    /// <summary>Notes what it starts from.</summary>
    public abstract void Init();

    /// <param name="width">Of the screen, as is the height.</param>
    public abstract void CheckScale(float width, float height);

    public IEnumerator Checking()
    {
        while (true)
        {
            CheckScale(Screen.Width, Screen.Height);
            yield return pause;
        }
    }

    /// <summary>Width by height of the screen that a scene was designed for.</summary>
    protected static float ShapeOf(ScreenAdapterType type) => type == ScreenAdapterType.Adapter16x9 ? 16f / 9 : 4f / 3;

    protected override void OnCreated() => Init();
    protected override void OnEnabled() => checking ??= StartRoutine(Checking());

    protected override void OnDisabled()
    {
        checking?.Stop();
        checking = null;
    }
}
