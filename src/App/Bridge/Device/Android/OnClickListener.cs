using Lumetto.Product;

namespace Lumetto.Framework.Android.Callbacks;

/// <summary>Hears clicks on the device's own views.</summary>
public class OnClickListener() : JavaProxy("android.view.View$OnClickListener")
{
    public void onClick(object view) => Log.Info("OnClickListener onClick");
}
