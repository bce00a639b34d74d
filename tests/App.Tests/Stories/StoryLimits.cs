/*
 * Holds rules for the star's story that Check tests once per call, keeping the last state in
 * fields to compare one call with the next.
 */
using Lumetto.CodingTools;
using Lumetto.Yiro.Lib;
using Zorbly.Stories;

namespace App.Tests.Stories;

/// <summary>What has to hold in every frame of a story, whoever plays: the child sees what its fingers have done.</summary>
sealed class StoryLimits
{
    int lights;
    float before;
    bool wasRubbed;

    public void Check()
    {
        if (SceneObject.First<StoryVideoPlayerUI>() is { BackButton1: { ActiveInScene: true } arrow } && !SceneTrans.IsRuning())
            Assert.True(Pointers.Cast(Fingers.PlaceOf(arrow.Transform)).Object?.Transform.IsBelow(arrow.Transform), "something lies over the way back");
        if (SceneObject.First<RubbedShine>() is { } shine)
        {
            bool isRubbed = shine.Rub.Disctance < 0;
            // Fails at the second check in a row with the distance below 0, so the dust has one
            // check's time to vanish.
            Assert.False(wasRubbed && isRubbed && shine.Star.Dust.Exists(static spot => spot.Object.Active), "the star is still dusty");
            wasRubbed = isRubbed;
        }
        if (SceneObject.First<FireflyGame>() is not { } game) return;
        float light = game.Shine.Color.a;
        // before is the brightness at the check where the count last changed; later checks must
        // exceed it, except with no lights.
        if (game.Lights == lights) Assert.True(lights == 0 || light > before, "the star doesn't shine brighter");
        else (lights, before) = (game.Lights, light);
    }
}
