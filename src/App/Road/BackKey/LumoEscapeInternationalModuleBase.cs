namespace Lumetto.Product;

/// <summary>The back key of international editions: at home, a second press within two seconds leaves the app; elsewhere the scene decides.</summary>
public abstract class LumoEscapeInternationalModuleBase : LumoEscapeModuleBase
{
    const int homeScene = 1;

    /// <summary>Seconds for which the tip is shown and counts.</summary>
    protected const int TipTime = 2;

    float askedAt = float.MinValue;

    /// <summary>A press anywhere but at home.</summary>
    public abstract void OnEscape(string sceneName);

    public override void OnEscapeClick()
    {
        if (Scenes.Active.BuildIndex != homeScene)
        {
            OnEscape(Path.GetFileName(Scenes.Active.Name));
            return;
        }
        if (Time.RealNow - askedAt <= TipTime)
        {
            askedAt = float.MinValue;
            OpenProtocol.Invoke("base/exit", null);
            return;
        }
        askedAt = Time.RealNow;
        ShowTip(EscapeTipManager.GetTip());
    }

    protected virtual void ShowTip(string tip) => LumoAndroid.ShowToast(tip);
}
