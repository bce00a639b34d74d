/*
 * Runs the result from the moment the fish has arrived: ShowStars raises the stars, fills those
 * that were won, and ends with the dance. Few stars end it early, more bring ribbons, and golden
 * time leads through ShowCrown and PlaceCrown to RevealFish if a fish was won. The later steps
 * hang on tweens and delayed calls, so their seconds must fit together.
 * needToSelectFishWhileFinishAni decides whether the end of a dance may lead back to the choice of
 * fish.
 */
using Zorbly.FishEatFish;

namespace Lumetto.LittleGame.FishEatFish;

// What happens on it, one after the other.
public sealed partial class GameOverUIController
{
    const float starRise = 30; // canvas units

    /// <summary>
    /// The index is the star count. Four stars without golden time have no entry, and PlayStarVoice
    /// then says nothing.
    /// </summary>
    static readonly string[] voices = [Voices.NoStar, Voices.OneStar, Voices.TwoStars, Voices.ThreeStars];

    IEnumerator ShowStars()
    {
        int count = GetStarCount();
        var images = StarImages;
        for (int i = 0; i < images.Length; i++)
        {
            var star = images[i].Transform;
            images[i].Object.Active = true;
            star.LocalMoveTo(StarPositions[i], 0.1f);
            star.ScaleTo(1.2f, 0.2f).After(0.2f).Then().ScaleTo(1, 0.1f);
        }
        yield return Wait.Seconds(0.35f);
        if (StarSound(count) is { } sound) starSoundData = GameAudio.Sfx.Play(sound);
        Sparkles.Show(count);
        // The loop below doesn't run for 0, so its voice is started here.
        if (count == 0) PlayStarVoice(0);
        for (int i = 0; i < count; i++)
        {
            // Three stars fill about 0.65, 0.95 and 1.25 s after the start, and the voice comes
            // with the last.
            yield return Wait.Seconds(0.3f);
            images[i].Sprite = stars[1];
            images[i].Transform.LocalScale = new(1.45f);
            images[i].Transform.ScaleTo(1, 0.35f).Ease(Ease.OutBack);
            if (i == count - 1) PlayStarVoice(count);
        }
        // With 0 or 1 star there is neither crown nor ribbons, only the dance.
        if (!IsGolden && count < 2)
        {
            PlayEndAnimation(count);
            yield break;
        }
        if (IsGolden) YouMengData.SendGetCrownDifficuty();
        yield return Wait.Seconds(1.5f);
        // ShowCrown only starts its tweens and returns, so the dance below begins while the stars
        // still fly.
        if (IsGolden) ShowCrown(Game.NextGameUnlockFish());
        else ShowRibbons();
        PlayEndAnimation(count);
    }

    void ShowRibbons()
    {
        GameAudio.Sfx.Play(Sounds.Cheer).Volume = 0.8f;
        ribbons.Active = true;
    }

    void PlayEndAnimation(int count)
    {
        gameOverFish!.PlayOverAni(count);
        var mood = count switch { 0 or 1 => FishMood.Oh, 2 => FishMood.Good, _ => FishMood.Wow };
        GameAudio.Sfx.Play(Sounds.Fish(Game.currentFishIndex, mood));
    }

    // ---- the crown ----

    /// <param name="won">The fish that comes with it; 0 if the child has them all.</param>
    void ShowCrown(int won)
    {
        threeStarEffect.Hide();
        fourStarEffect.Hide();
        starSoundData?.Volume = 0;
        // With a fish still to come, the end of this dance must not open the choice; RevealFish
        // allows it again.
        needToSelectFishWhileFinishAni = won == 0;
        var images = StarImages;
        for (int i = 0; i < images.Length; i++)
        {
            var star = images[i];
            // All stars fly for 0.2 s, but only the last one places the crown, so that it happens
            // once.
            bool isLast = i == images.Length - 1;
            star.Transform.MoveTo(Vector3.Lerp(star.Transform.Position, crown.Transform.Position, 0.8f), 0.2f).OnEnd(() =>
            {
                star.Object.Active = false;
                if (isLast) PlaceCrown(won);
            });
        }
    }

    void PlaceCrown(int won)
    {
        crown.Active = true;
        crown.Transform[0].Object.Active = won != 0;
        crown.Transform[1].Object.Active = won == 0;
        crown.Transform.ScaleFrom(0.2f, 0.6f).Ease(Ease.OutBack);
        // Waits 0.7 s, as the crown first grows for 0.6 s; it lands at 1.3 s, shortly before the
        // ribbons.
        Crown(gameOverFish!, Game.currentFishIndex, 0.7f);
        Tweens.DelayedCall(1.5f, ShowRibbons, this);
        if (won == 0) return;
        GameAudio.Sfx.Play(Sounds.Crown);
        Tweens.DelayedCall(5, () => RevealFish(won), this);
    }

    /// <summary>It comes down onto a head.</summary>
    void Crown(Component fish, int index, float delay) => Tweens.DelayedCall(delay, () =>
    {
        // Looked up only after the delay: Hide may have destroyed the fish by then, and its height
        // may have changed.
        if (fish != null) crown.Transform.LocalMoveYTo(fish.Transform.LocalPosition.Y + crownHeights[index], 0.6f).Ease(Ease.OutBounce);
    }, this);

    /// <summary>The won fish takes the dancer's place. It is still a shadow: its colours come when it wakes up, as a fish is chosen again.</summary>
    void RevealFish(int won)
    {
        GameAudio.Sfx.Play(Sounds.Reveal);
        GameAudio.Say(Voices.WhoIsThat);
        var dancer = gameOverFish!;
        dancer.Object.Active = false;
        // Calls off the old dance's delayed choice, which would otherwise go ahead once the flag
        // below is true.
        Tweens.WithId(dancer.GetInChildren<Animator>(includeInactive: true)!).Kill();
        needToSelectFishWhileFinishAni = true;
        nextFishModle = Make(won);
        // Without this, Turn would overwrite the rotation copied below, as this fish gets no Init.
        nextFishModle.SetModle();
        nextFishModle.GetInChildren<SkinnedMeshRenderer>()!.Material.SetTexture("_MainTex", UIController.Instance!.selectFishUI.grayDarkFish);
        nextFishModle.Transform.Position = dancer.Transform.Position;
        nextFishModle.Transform.LocalRotation = dancer.Transform.LocalRotation;
        nextFishModle.PlayModleAni();
        nextFishModle.Transform.LocalMoveYTo(-30, 0.3f);
        // The fish sinks for 0.3 s, so after 0.35 s the crown aims at its final height.
        Crown(nextFishModle, won, 0.35f);
    }

    // ---- what is heard ----

    static string? StarSound(int count) => (count, IsGolden) switch
    {
        (1, _) => Sounds.OneStar,
        (2, _) => Sounds.TwoStars,
        (3, false) => Sounds.ThreeStars,
        (3, true) => Sounds.AllThreeStars,
        (4, false) => Sounds.FourStars,
        (4, true) => Sounds.AllFourStars,
        _ => null,
    };

    static void PlayStarVoice(int count)
    {
        if (IsGolden) GameAudio.Say(Voices.AllStars, static () => GameAudio.Say(Voices.CrownIsYours));
        else if (count < voices.Length) GameAudio.Say(voices[count]);
    }
}
