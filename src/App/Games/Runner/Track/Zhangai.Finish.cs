using Zorbly.Runner;

namespace Lumetto.Zorbly;

// The finale: what the child has collected goes up into the sky.
public partial class Zhangai
{
    /// <summary>Seconds that all volleys together may take, so that the choice comes while the child still wants it.</summary>
    const float longest = 2.5f;

    /// <summary>Seconds for which the show waits for a child that launches rockets.</summary>
    const float busy = 8;

    void Finish()
    {
        var screen = TestUpAndDown.Instance.Transform;
        screen.Find("Slider")?.Object.Active = false;
        car.useAutoMove = PositionHelp.Instance.useAutoMove = false;
        Arrive(Festival.Share, 4, RoadSounds.YourFireworks);
    }

    /// <summary>For developers: the finale with a good score, wherever the car is.</summary>
    void TryFinish()
    {
        ScoreManager.Instance.Score = 180;
        Arrive(2 * Festival.Share, 4, null);
    }

    /// <param name="collected">Fireworks for each launch.</param>
    /// <param name="wait">Seconds until the score goes up.</param>
    /// <param name="line">What is said with the finish's own fireworks.</param>
    void Arrive(int collected, float wait, string? line)
    {
        car.stopControl = true;
        PowerManager.Instance.isBegin = false;
        DataManager.Instance._endingAnimation?.Active = true;
        RunnerSound.Play(RoadSounds.Cheer);
        Tweens.DelayedCall(2.4f, () =>
        {
            if (line is not null) RunnerSound.Say(line);
            StartRoutine(AnimFire());
        }, this);
        StartRoutine(SendTheRest(collected, wait));
    }

    /// <summary>What the child doesn't launch goes up by itself, but not while it is busy with that.</summary>
    IEnumerator SendTheRest(int collected, float wait)
    {
        yield return Wait.Seconds(wait);
        var (counter, party) = (ScoreManager.Instance, DataManager.Instance._endingAnimation?.Get<Festival>());
        for (float patience = busy; patience > 0 && counter.score > 0 && party is { IsChildBusy: true }; patience -= Time.Delta) yield return null;
        int count = (counter.score + collected - 1) / collected;
        Tweens.Change(counter.score, 0, MathF.Min(count * 0.6f, longest), left => counter.Score = (int)left).OwnedBy(counter);
        yield return Fire(count);
    }

    /// <summary>The finish's own fireworks: three times two.</summary>
    IEnumerator AnimFire()
    {
        for (int burst = 0; burst < 3; burst++)
        {
            var free = new List<Transform>(firePos);
            for (int i = 0; i < 2 && free.Count > 0 && fires.Count > 0; i++)
            {
                var place = free[Chance.Range(0, free.Count)];
                free.Remove(place);
                var fire = fires[Chance.Range(0, fires.Count)].Copy(place);
                fire.Get<Animator>()?.Play("烟花特效");
                CommonUtility.PlayTransformAllParticle(fire.Transform);
            }
            yield return Wait.Seconds(0.8f);
        }
    }

    /// <summary>The child's fireworks: one alone, then pairs.</summary>
    IEnumerator Fire(int count)
    {
        var counter = ScoreManager.Instance;
        var free = new List<Transform>(counter.pos);
        RunnerSound.Play(RoadSounds.DrumRoll);
        counter.PlayFireTween(Take(0), null);
        yield return Wait.Seconds(1);
        if (count == 1)
        {
            RunnerSound.Say(RoadSounds.YourFireworks);
            DataManager.Instance.ShowFinalChoosePenal();
            yield break;
        }
        if (count == 2)
        {
            Volley();
            yield return Wait.Seconds(0.3f);
        }
        yield return Wait.Seconds(1);
        for (int i = 3; i < count; i++)
        {
            Volley();
            yield return Wait.Seconds(MathF.Min(Chance.Range(0.4f, 0.8f), longest / (count - 3)));
        }
        yield return Wait.Seconds(1);
        RunnerSound.Say(RoadSounds.Again);
        DataManager.Instance.ShowFinalChoosePenal();

        void Volley() => counter.PlayFireTween(Take(Chance.Range(0, free.Count)), Take(Chance.Range(0, free.Count)));

        Transform Take(int at)
        {
            var place = free[at];
            free.RemoveAt(at);
            if (free.Count == 0) free.AddRange(counter.pos);
            return place;
        }
    }
}
