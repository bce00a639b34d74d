using Lumetto.Yiro;

/// <summary>Shows the child that was made for the language, by its name.</summary>
public class LabelChange : Component
{
    protected override void OnCreated() => Transform.Find(BasicEntryInternalExt.GetLanguage())?.Object.Active = true;
}
