namespace Fernhold;

/// <summary>A script domain on its way.</summary>
public class VrelDomainLoadInfo
{
    volatile bool _done;

    /// <summary>Set last, so that any thread which sees it also sees the rest.</summary>
    public bool Done => _done;
    public bool IsError { get; private set; }
    public VrelDomain? Domain { get; private set; }

    public void SetResult(VrelDomain? domain)
    {
        Domain = domain;
        IsError |= domain is null;
        _done = true;
    }
}
