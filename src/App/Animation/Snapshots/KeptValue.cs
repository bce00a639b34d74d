/*
 * Copies one value between an object and a state's field, hiding the value's type so that one
 * array can hold several.
 */
namespace Lumetto.CodingTools;

sealed class KeptValue<TObject, TInfo, TValue>(IObjectValue<TObject, TValue> value, KeptField<TInfo, TValue> field) : Kept<TObject, TInfo>
{
    /// <summary>
    /// The delegate returns a reference, so the assignment lands in the state's own field.
    /// </summary>
    internal override void Read(TObject from, TInfo into) => field(into) = value.Get(from);
    internal override void Write(TInfo from, TObject into) => value.Set(into, field(from));
}
