/// <summary>An enemy among the buttons. Nothing acts on it.</summary>
public class XEnemyUI : Component
{
    public virtual void AvoidHurt() { }
}
