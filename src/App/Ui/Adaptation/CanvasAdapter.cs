using Zorbly.Ui;

/// <summary>Lets its canvas keep more of its width on the widest screens.</summary>
public class CanvasAdapter : Component
{
    [Authored] FittedValue? fitted;

    protected override void OnCreated()
    {
        if (Get<CanvasScaler>() is { } scaler)
            ShapeFollower.Fit(Object, () => CommonUtility.SetUICameraAdapter(Object), () => new(scaler.Match), match => scaler.Match = match.X, fitted ??= new());
    }
}
