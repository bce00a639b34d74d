namespace Lumetto.Yiro.Quapi;

/// <summary>Says since when a method shouldn't be called any more, and why.</summary>
[AttributeUsage(AttributeTargets.Method, Inherited = false)]
public class QuapiObsoleteAttribute(short year, short month, short day, string reason) : Attribute
{
    public short Year => year;
    public short Month => month;
    public short Day => day;
    public string Reason => reason;
}
