namespace Lumetto.Yiro;

/// <summary>Carries a timer on a scene object. The component that set it also moves it.</summary>
public class SimpleTimerBehaviour : Component
{
    public SimpleTimer? Core { get; set; }
}
