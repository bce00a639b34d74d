using Zorbly.Stories;

namespace App.Tests.Stories;

/// <summary>In every frame, whoever plays: a hand that shows the way is gone while a finger is busy.</summary>
sealed class HandLimit
{
    const float patience = 0.4f; // seconds until it has gone

    float busy;

    public void Check(GuidingHand? hand)
    {
        busy = Input.Touches.Count > 0 && Input.Touches[0].Delta.Length() > 3 ? busy + Time.Delta : 0;
        Assert.True(busy < patience || hand?.Get<Image>()!.Alpha is null or 0, "the hand shows the way to a finger that is on it");
    }
}
