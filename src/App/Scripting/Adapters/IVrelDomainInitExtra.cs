namespace Fernhold;

/// <summary>Prepares each new script domain. Every class that is one gets found.</summary>
public interface IVrelDomainInitExtra
{
    void InitExtra(ScriptLibrary domain);
}
