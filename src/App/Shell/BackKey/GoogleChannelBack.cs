using Lumetto.Product;

/// <summary>The back key of international editions: at home, a second press within two seconds leaves the app.</summary>
public class GoogleChannelBack : LumoEscapeModuleBase
{
    const int homeScene = 1, tipTime = 2;

    float askedAt = float.MinValue;

    public override void OnEscapeClick()
    {
        if (Scenes.Active.BuildIndex != homeScene) return; // games answer it themselves
        if (Time.RealNow - askedAt <= tipTime)
        {
            askedAt = float.MinValue;
            OpenProtocol.Invoke("base/exit", null);
            return;
        }
        askedAt = Time.RealNow;
        Toast.Show(EscapeTipManager.GetTip(), tipTime);
    }
}
