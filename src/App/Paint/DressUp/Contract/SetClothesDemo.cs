namespace Lumetto.CodingTools.ChangeCloth;

/// <summary>Tries clothes on by switches in a scene's data: each does its work once and goes off.</summary>
public class SetClothesDemo : Component
{
    public ChangeClothesRole? Role;
    public string ClothName = "";
    public BodyPart BodyPart;
    public bool AddByClothName, AddByBodyPart, RemoveByBodyPart, RemoveByClothName, RemoveAll;

    protected override void OnFrame()
    {
        if (Role == null) return;
        if (IsOn(ref AddByClothName)) Role.ChangeCloth(ClothName);
        if (IsOn(ref AddByBodyPart)) Role.ChangeCloth(ClothName, BodyPart);
        if (IsOn(ref RemoveByBodyPart)) Role.ClearCloth(BodyPart);
        if (IsOn(ref RemoveByClothName)) Role.ClearClothByName(ClothName);
        if (IsOn(ref RemoveAll)) Role.ClearAllCloth();
    }

    static bool IsOn(ref bool state)
    {
        bool was = state;
        state = false;
        return was;
    }
}
