/// <summary>Marks in older scenes which way something would turn. Nothing acts on it.</summary>
public class AutoRotation : Component
{
    public bool isUp, isNomal, isDown;
}
