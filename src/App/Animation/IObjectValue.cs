namespace Lumetto;

/// <summary>What can be read and set of an object is also there for objects of derived types.</summary>
public interface IObjectValue<in TObject, TValue>
{
    TValue Get(TObject from);
    void Set(TObject to, TValue value);
}
