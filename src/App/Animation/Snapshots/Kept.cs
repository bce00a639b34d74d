namespace Lumetto.CodingTools;

/// <summary>One value of an object, and the field in which its captured states keep it.</summary>
public abstract class Kept<TObject, TInfo>
{
    internal abstract void Read(TObject from, TInfo into);
    internal abstract void Write(TInfo from, TObject into);
}
