namespace Lumetto.Yiro;

/// <summary>Holds the service that decides the app's language.</summary>
public static class Localizer
{
    static ILocalization? current;

    public static ILocalization Current => current ??= new DefaultLocalization();

    public static void SetLocalier(ILocalization l)
    {
        ArgumentNullException.ThrowIfNull(l);
        current = l;
    }
}
