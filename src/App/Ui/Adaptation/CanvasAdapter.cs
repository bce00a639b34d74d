using Zorbly.Ui;

/// <summary>Lets its canvas keep more of its width on the widest screens.</summary>
public class CanvasAdapter : Component
{
    protected override void OnCreated()
    {
        if (Get<CanvasScaler>() is { } scaler)
            ShapeFollower.Fit(Object, () => CommonUtility.SetUICameraAdapter(Object), () => scaler.Match, match => scaler.Match = match);
    }
}
