namespace Lumetto.CodingTools;

/// <summary>States that consist of a few values of the object.</summary>
public abstract class ValueInformation<TObject, TInfo> : AbstractInformation<TInfo> where TObject : Transform where TInfo : InformationBase, new()
{
    readonly Kept<TObject, TInfo>[] values;

    /// <param name="values">In the order in which the object gets them back.</param>
    private protected ValueInformation(Kept<TObject, TInfo>[] values) => this.values = values;

    public override void Save(int index)
    {
        foreach (var value in values) value.Read((TObject)Transform, _list[index]);
    }

    public override void Switch(int index)
    {
        foreach (var value in values) value.Write(_list[index], (TObject)Transform);
    }

    private protected static Kept<TObject, TInfo> Keep<TValue>(IObjectValue<TObject, TValue> value, KeptField<TInfo, TValue> field) =>
        new KeptValue<TObject, TInfo, TValue>(value, field);
}
