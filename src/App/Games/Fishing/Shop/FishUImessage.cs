namespace Gofishing;

/// <summary>The shop's screen: the way back, and the frames of the list of food.</summary>
public sealed class FishUImessage : Lumetto.Zorbly.Singleton<FishUImessage>
{
    public Sprite? selectafterImage, selectbeforImage;
    [NotAuthored] public SceneObject? BackButton;

    public void ShowBackButton(bool show) => BackButton!.Active = show;

    protected override void OnCreated()
    {
        base.OnCreated();
        BackButton = Transform.Find("Button")!.Object;
        BackButton.GetOrAdd<Lumetto.CodingTools.UIAdapter>();
        if (Get<CanvasScaler>() is { } scaler) scaler.ReferenceSize = new(1024, 768);
    }

    /// <summary>Work that needs one hand gets confused by two, here and at the pond. Home hears all fingers again.</summary>
    protected override void OnStarted() => Input.MultiTouch = false;
}
