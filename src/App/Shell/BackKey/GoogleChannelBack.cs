using Lumetto.Product;
using Lumetto.Zorbly;

/// <summary>The back key of this app's international editions. Most games answer it themselves, before it comes here.</summary>
public class GoogleChannelBack : LumoEscapeInternationalModuleBase
{
    public override void OnEscape(string sceneName)
    {
        if (sceneName == DataManager.SceneName) DataManager.Instance?.PauseGame();
    }

    protected override void ShowTip(string tip) => Toast.Show(tip, TipTime);
}
