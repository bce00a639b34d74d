namespace Lumetto.Zorbly;

/// <summary>Slides along its parent's x while it may.</summary>
public class Train : Component
{
    public float speed;
    public bool canMove;

    protected override void OnFrame()
    {
        if (canMove) Transform.LocalPosition += new Vector3(speed * Time.Delta, 0, 0);
    }
}
