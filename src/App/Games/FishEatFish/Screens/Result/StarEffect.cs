/*
 * Lights the first sparkles, as many as asked for; Show turns none off, so Hide must come before a
 * smaller count.
 */
namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Sparkles over the stars that were won.</summary>
public sealed class StarEffect : Component
{
    public SceneObject[] stars = [];

    public void Show(int count)
    {
        for (int i = 0; i < Math.Min(count, stars.Length); i++) stars[i].Active = true;
        Object.Active = true;
    }

    public void Hide()
    {
        foreach (var star in stars) star.Active = false;
        Object.Active = false;
    }
}
