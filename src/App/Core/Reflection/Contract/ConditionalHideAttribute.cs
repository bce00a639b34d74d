namespace Lumetto.Yiro;

/// <summary>Tells editors of scenes to show a field only while another one is set.</summary>
/// <param name="reversed">Only while the other one isn't set.</param>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public class ConditionalHideAttribute(string sourceFieldName, bool reversed = false) : Attribute
{
    public string SourceFieldName { get; set; } = sourceFieldName;
    public bool Reversed { get; set; } = reversed;
}
