namespace Fernhold;

/// <summary>Names the class that loads script domains. The last one counts for all builds.</summary>
public class AppDomainLoaderData
{
    public string? editor, debug, release;
}
