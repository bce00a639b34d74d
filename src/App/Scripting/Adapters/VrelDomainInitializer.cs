namespace Fernhold;

/// <summary>
/// Prepares domains that have no initializer of their own. Scripts are ordinary .NET code, which can hand over delegates
/// and implement interfaces as it is; what the app adds is all there is to do.
/// </summary>
public class VrelDomainInitializer : IAppDomainInitializer
{
    public virtual void OnAppDomainLoaded(ScriptLibrary domain) => VrelDomainInitExtraContainer.InitExtra(domain);
}
