namespace Lumetto.Zorbly.Mellowby.Barbecue;

/// <summary>
/// A slice of cucumber. It is dragged onto a skewer; four make a full one, which travels to the grill as one thing, hung
/// on its first slice. When it is roasted, it is dragged onto the plate.
/// </summary>
public partial class CucumberController : Component, IBeginDrag, IDrag, IEndDrag
{
    const float lift = 0.2f;

    public Camera ModelCamera = null!;

    /// <summary>Shows where slices belong, while one is lifted.</summary>
    public SceneObject? RemingKuang;

    /// <summary>The stand of the skewers; its first child shows when one is full.</summary>
    public SceneObject? ZhuQian;

    /// <summary>How long the food has been roasted; it takes its colour from that.</summary>
    public Image? ProgressBar;

    /// <summary>Shown while a full skewer travels to the grill.</summary>
    public SceneObject? ShowEffect;

    /// <summary>Where it goes back to when it is let go beside everything.</summary>
    [NotAuthored] public Vector3 StartPos;
    [NotAuthored] public bool canMove = true;

    /// <summary>Seconds in which it shrinks onto the skewer.</summary>
    public float scaleTime = 0.3f;
    [NotAuthored] public bool isDraged;

    /// <summary>It is on a skewer.</summary>
    [NotAuthored] public bool isTrigger;
    public Vector3 ChuanScale = new(0.26f), RoastScale = new(0.36f), ShowScale = new(0.23f);
    [NotAuthored] public SceneObject? currZhuQian;

    /// <summary>Itself, once it lies on the plate.</summary>
    [NotAuthored] public SceneObject? CurrDrag;
    public Color firstColor = new(1, 230 / 255f, 124 / 255f), degreeColor = new(253 / 255f, 208 / 255f, 128 / 255f);
    [NotAuthored] public bool firstTu;

    BBQManager theManager = null!;

    bool IsRoasting => theManager.currBBQStep == BBQStep.RoastYM;

    protected override void OnStarted()
    {
        theManager = BBQManager.Instance;
        theManager.currStep += OnStep;
        theManager.currState += OnState;
        theManager.currDegree += OnDegree;
        theManager.currRotate += OnRotate;
        StartPos = Transform.Position;
        theManager.OnStepAction(BBQStep.ChuanHG);
    }

    protected override void OnDestroyed()
    {
        if (theManager is null) return;
        theManager.currStep -= OnStep;
        theManager.currState -= OnState;
        theManager.currDegree -= OnDegree;
        theManager.currRotate -= OnRotate;
    }

    /// <summary>While the food roasts, its look follows the bar.</summary>
    protected override void OnFrame()
    {
        if (ProgressBar != null && theManager.currYMDegree is YMDregree.defult or YMDregree.HalfCooked)
            Get<Renderer>()?.Material.SetFloat("_Degree", ProgressBar.FillAmount);
    }

    protected override void OnFocused(bool focus)
    {
        if (focus && isDraged) Drop();
    }

    // ---- the finger ----

    public void OnBeginDrag(PointerEvent eventData)
    {
        if (Input.Touches.Count > 1 || eventData.Pressed != Object || !canMove) return;
        if (!IsRoasting)
        {
            Tweens.Of(Transform).Kill(); // it may still be on its way back
            Transform.Position += new Vector3(0, lift, 0);
            if (theManager.currBBQStep == BBQStep.ChuanHG) RemingKuang?.Active = true;
            Transform.LocalEuler = default;
            SoundManager.Main.PlayFromTemplate(SoundType.音效, "02006");
        }
        theManager.OnrotateAction(rotateState.onBeginDrag);
        isDraged = true;
    }

    /// <summary>It stays at its height.</summary>
    public void OnDrag(PointerEvent eventData)
    {
        if (!isDraged || IsRoasting) return;
        var (origin, direction) = ModelCamera.ScreenRay(eventData.Position);
        if (MathF.Abs(direction.Y) > 1e-4f) Transform.Position = origin + direction * ((Transform.Position.Y - origin.Y) / direction.Y);
    }

    public void OnEndDrag(PointerEvent eventData)
    {
        if (isDraged) Drop();
        else if (!IsRoasting) theManager.OnrotateAction(rotateState.onEndDrag);
    }

    void Drop()
    {
        isDraged = false;
        if (!IsRoasting)
        {
            RemingKuang?.Active = false;
            Transform.MoveTo(StartPos, 0.6f);
        }
        theManager.OnrotateAction(rotateState.onEndDrag);
    }

    // ---- what the manager tells ----

    void OnStep(BBQStep step)
    {
        if (step == BBQStep.RoastYM) (StartPos, canMove) = (Transform.Position, true);
    }

    void OnState(onObjectState state)
    {
        switch (state)
        {
            case onObjectState.CanMove:
                bool isSkewering = theManager.currBBQStep is BBQStep.ChuanHG or BBQStep.ChuanYM;
                canMove = isSkewering ? !isTrigger && Transform.ChildCount == 0 : CurrDrag != Object;
                break;
            case onObjectState.onChuan or onObjectState.onDragtoPlate:
                canMove = false;
                break;
            case onObjectState.onTuJiang when !firstTu:
                firstTu = true;
                Recolour(firstColor);
                break;
        }
    }

    void OnDegree(YMDregree degree)
    {
        if (degree == YMDregree.TuJiang) Recolour(degreeColor);
    }

    void OnRotate(rotateState direction)
    {
        if (direction == rotateState.onEndDrag) theManager.RotateNum = 0;
    }

    /// <summary>A whole skewer, but for its wood.</summary>
    void Recolour(Color color)
    {
        if (Transform.ChildCount == 0) return;
        Get<Renderer>()?.Material.ColorTo(color, 1);
        for (int i = 1; i < Transform.ChildCount; i++) Transform[i].Get<Renderer>()?.Material.ColorTo(color, 1);
    }
}
