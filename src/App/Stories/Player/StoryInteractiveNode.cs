namespace Lumetto.CodingTools;

/// <summary>Stands for one game on a story's progress bar. Its object bears the number of the game's clip.</summary>
public class StoryInteractiveNode : Component
{
    public SceneObject Grey = null!, Light = null!, Chosed = null!;

    protected override void OnStarted()
    {
        foreach (string part in (string[])["BackGround", "Icon"])
            if (Grey.Transform.Find(part) is { } child) child.Object.Active = false;
    }

    public void SetSprite(Sprite sprite)
    {
        foreach (var icon in (Transform?[])[Light.Transform.Find("Icon"), Chosed.Transform.Find("Scale/Icon")])
        {
            if (icon?.Get<Image>() is not { } image) continue;
            image.Sprite = sprite;
            image.UseNativeSize();
        }
    }

    /// <param name="state">0 locked, 1 open, 2 chosen.</param>
    public void SetState(int state)
    {
        Grey.Active = state == 0;
        Light.Active = state == 1;
        Chosed.Active = state == 2;
    }
}
