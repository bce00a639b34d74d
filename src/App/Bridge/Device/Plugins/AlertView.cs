using Lumetto.Yiro;

namespace Lumetto.Product;

/// <summary>The device's own alert, above everything else.</summary>
public static class AlertView
{
    const string PluginClass = "com.tavrin.lumetto.plugins.PluginAlertDialog";

    public delegate void AlertViewDelegate(int buttonIndex);

    /// <summary>An empty text leaves the title or the button out. The answer comes on a thread of the host's.</summary>
    public static void ShowAlert(string title, string message, string okButton, string cancelButton, AlertViewDelegate? callback)
    {
        if (Device.HasHost)
            AndroidHost.Call<object>(PluginClass, "showAlertDialog", title, message, okButton, cancelButton, new OnClickListener(callback));
    }

    public class OnClickListener(AlertViewDelegate? alertViewDelegate) : JavaProxy(PluginClass + "$OnClickListener")
    {
        public void onClick(int buttonIndex) => alertViewDelegate?.Invoke(buttonIndex);
    }
}
