namespace Vornadel;

/// <summary>Turns about its own x axis.</summary>
public class EasyRotate : Component
{
    [Authored] bool _isRotate;
    [Authored] float _speed; // degrees a second

    protected override void OnFrame()
    {
        if (_isRotate) Transform.Turn(new(_speed * Time.Delta, 0, 0));
    }
}
