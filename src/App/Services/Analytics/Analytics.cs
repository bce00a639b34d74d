using System.Security.Cryptography;
using System.Text;

namespace Lumetto.Product;

/// <summary>Tells the host's statistics what the child does. A failure is logged and never reaches the game.</summary>
public static class Analytics
{
    /// <param name="name">The event's id at the service.</param>
    /// <param name="label">What distinguishes this one from others of its kind.</param>
    /// <param name="toHash">Sends the name's MD5 text in its place.</param>
    /// <param name="isBrisks">For the maker's own service instead of the usual one.</param>
    public static void Event(string name, string label, bool toHash = false, bool isBrisks = false)
    {
        if (toHash) name = Convert.ToHexString(MD5.HashData(Encoding.UTF8.GetBytes(name)));
        try { LumoAndroid.CallStatic("sendEventUMeng", name, label, isBrisks); }
        catch (Exception error) { Log.Exception(error); }
        Log.Info($"{name}:{label}");
    }
}
