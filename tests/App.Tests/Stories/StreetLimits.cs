using Zorbly.Street;

namespace App.Tests.Stories;

/// <summary>What has to hold in every frame in the street: the finch goes on its feet, and forward.</summary>
sealed class StreetLimits
{
    const float patience = 0.5f; // seconds for turning round

    Vector3 place;
    float slides;

    public void Check()
    {
        if (SceneObject.First<StreetWalk>()?.Finch is not { } finch) return;
        var way = finch.Transform.Position - place;
        place = finch.Transform.Position;
        bool walks = finch.CurrentState().Name == "walk" && Vector3.Dot(way, finch.Transform.Forward) > 0;
        slides = way == default || walks ? 0 : slides + Time.Delta;
        Assert.True(slides < patience, "the finch slides along the street");
    }
}
