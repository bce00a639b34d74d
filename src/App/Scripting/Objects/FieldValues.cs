/*
 * Converts an authored field and stores it under its name; a repeated name is logged and the first
 * value stays.
 */
namespace Fernhold;

/// <summary>Authored fields as typed values, converted once.</summary>
static class FieldValues
{
    public static void Add(Dictionary<string, object?> values, SECSDataItemField field)
    {
        if (values.ContainsKey(field.fieldName)) Log.Error("SECSData中包含重复的fieldName：" + field.fieldName);
        else values.Add(field.fieldName, SECSDataItemField.ConvertVal(field));
    }
}
