namespace Lumetto.Yiro.Lib;

/// <summary>Tries the closing circle with looks of one's own: the left button closes, the right one opens, space ends it.</summary>
public class Test2 : Component
{
    public Color color;
    public Texture2D? texture;
    public float scale = 1, transitionTime = 0.5f;
    public bool overwrite;
    public AnimationCurve shrinkEase = new(), expandEase = new();

    /// <summary>Linear leaves it to the curves.</summary>
    public Ease shrinkEaseDG, expandEaseDG;

    protected override void OnFrame()
    {
        if (Input.WentDown(0))
            SceneTrans.Shrink(static () => Log.Info("ShrinkComplete!"), overwrite, transitionTime, autoExpand: false, new()
            {
                maskColor = color, maskTex = texture, initialScale = scale, onExpandComplete = Tell,
                shrinkEase = Chosen(shrinkEaseDG, shrinkEase), expandEase = Chosen(expandEaseDG, expandEase),
            });
        if (Input.WentDown(1))
            SceneTrans.Expand(overwrite, transitionTime, Tell, new() { expandEase = Chosen(expandEaseDG, expandEase) ?? Ease.InQuad });
        if (Input.WentDown(Key.Space)) SceneTrans.Kill();
    }

    static void Tell() => Log.Info("ExpandComplete!");

    static object? Chosen(Ease ease, AnimationCurve curve) => ease != Ease.Linear ? ease : curve.Keys.Length > 0 ? curve : null;
}
