namespace Fernhold;

/// <summary>Prepares each domain of one name before anything in it runs. "Vrel/config.json" says which class does it for whom.</summary>
public interface IAppDomainInitializer
{
    void OnAppDomainLoaded(ScriptLibrary domain);
}
