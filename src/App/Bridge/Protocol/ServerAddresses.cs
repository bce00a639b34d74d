using Lumetto.Yiro;

namespace Lumetto.Product;

/// <summary>Where the maker's servers are, from the app's configuration. As delivered there are none.</summary>
static class ServerAddresses
{
    const string Nowhere = "https://api.invalid"; // a name that never leads anywhere

    public static string Release => Configured("api_server") ?? Nowhere;
    public static string Beta => Configured("api_server_beta") ?? Release;

    static string? Configured(string key) => YiroCfg.App.GetString(key) is { Length: > 0 } address ? address : null;
}
