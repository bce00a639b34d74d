namespace Lumetto.Yiro;

/// <summary>A component that fades its object in its own way.</summary>
public interface ISimpleAnimiationAlphaAdaptor
{
    float GetAlpha();
    void SetAlpha(float alpha);
}
