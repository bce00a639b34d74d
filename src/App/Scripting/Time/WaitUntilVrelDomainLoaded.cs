namespace Fernhold;

/// <summary>Holds a routine until a script domain is there, or can't be had.</summary>
public class WaitUntilVrelDomainLoaded(VrelDomainLoadInfo? info) : IWaitable
{
    public VrelDomainLoadInfo? LoadInfo => info;

    public bool IsOver => info is not { Done: false };
}
