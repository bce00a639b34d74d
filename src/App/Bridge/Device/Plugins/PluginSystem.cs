using Lumetto.Yiro;

namespace Lumetto.Product;

/// <summary>The host's plug-in for apps and permissions, by method name.</summary>
static class PluginSystem
{
    public static T? Call<T>(string method, params object?[] args) =>
        Yiro.Device.HasHost ? AndroidHost.Call<T>("com.tavrin.lumetto.plugins.PluginSystem", method, args) : default;
}
