using Zorbly.Runner;

namespace Lumetto.Zorbly;

// The finale: what the child has collected goes up into the sky.
public partial class Zhangai
{
    /// <summary>Rockets that go up together.</summary>
    const int share = 13;

    const float ownAfter = 5.21f;   // real seconds until the finish's own fireworks
    const float childsAfter = 9;    // and until the child's

    void Finish()
    {
        TestUpAndDown.Instance.ShowWayHome(false);
        TestUpAndDown.Instance.Transform.Find("Slider")?.Object.Active = false;
        car.useAutoMove = PositionHelp.Instance.useAutoMove = false;
        Arrive(share, childsAfter, RoadSounds.YourFireworks);
    }

    /// <summary>For developers: the finale with a good score, wherever the car is.</summary>
    void TryFinish()
    {
        ScoreManager.Instance.Score = 180;
        Arrive(2 * share, 7.1f, null);
    }

    /// <param name="share">Rockets for each launch.</param>
    /// <param name="wait">Seconds until the score goes up.</param>
    /// <param name="line">What is said with the finish's own fireworks.</param>
    void Arrive(int share, float wait, string? line)
    {
        var counter = ScoreManager.Instance;
        car.stopControl = true;
        PowerManager.Instance.isBegin = false;
        DataManager.Instance._endingAnimation?.Active = true;
        RunnerSound.Play(RoadSounds.Cheer);
        int count = (counter.score + share - 1) / share;
        Tweens.DelayedCall(ownAfter, () =>
        {
            if (line is not null) RunnerSound.Say(line);
            StartRoutine(AnimFire());
        }, this);
        Tweens.DelayedCall(wait, () =>
        {
            Tweens.Change(counter.score, 0, count * 0.6f, left => counter.Score = (int)left).OwnedBy(counter);
            StartRoutine(Fire(count));
        }, this);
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
        var places = new LaunchPlaces(counter.pos);
        RunnerSound.Play(RoadSounds.DrumRoll);
        counter.PlayFireTween(places.Take(0), null);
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
            yield return Wait.Seconds(Chance.Range(0.4f, 0.8f));
        }
        yield return Wait.Seconds(1.5f);
        RunnerSound.Say(RoadSounds.Again);
        DataManager.Instance.ShowFinalChoosePenal();

        void Volley() => counter.PlayFireTween(places.TakeAny(), places.TakeAny());
    }
}
