namespace Lumetto.Product;

/// <summary>Hears what the host found when it looked for a newer version.</summary>
public class AppUpdateListener(Action<string>? updateDelegate) : JavaProxy("com.lumetto.listeners.AppUpdateListener")
{
    public void onCheckComplete(string url)
    {
        Log.Info("AppUpdateListener onCheckComplete " + url);
        updateDelegate?.Invoke(url);
    }
}
