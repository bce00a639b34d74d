namespace Zorbly.Home;

/// <summary>The soft shadow below a character that walks and jumps. The higher the character, the fainter it gets.</summary>
public sealed class GroundShadow : Component
{
    const float highest = 2.5f;

    public Transform? Of;

    SpriteRenderer? picture;
    float ground;

    protected override void OnStarted()
    {
        picture = Get<SpriteRenderer>();
        ground = Transform.Position.Y;
    }

    protected override void OnLateFrame()
    {
        if (Of is not { } owner || picture is null) return;
        var place = owner.Position;
        Transform.Position = place with { Y = ground };
        picture.Color.a = owner.Object.ActiveInScene ? Math.Clamp(1 - (place.Y - ground) / highest, 0, 1) : 0;
    }
}
