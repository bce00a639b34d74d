using Zorbly.Runner;

namespace Lumetto.Zorbly;

/// <summary>Counts the fireworks that the child has collected.</summary>
public class ScoreManager : Singleton<ScoreManager>
{
    [NotAuthored] public int score;
    public RichTextLabel? scoreText;

    /// <summary>Icons that fly to the score, used in turn.</summary>
    public FireMove[] tweens = [];
    [NotAuthored] public int currentIndex;

    /// <summary>Where fireworks burst.</summary>
    public Transform[] pos = [];

    public int Score
    {
        get => score;
        set
        {
            score = value;
            scoreText?.Text = value.ToString();
        }
    }

    public void AddScore() => Score++;

    /// <summary>One firework flies to the score, which then rises.</summary>
    public void PlayTween() => Next()?.DoMoving();

    /// <summary>One leaves the score again and bursts.</summary>
    public void PlayFireTween(Transform fire1, Transform? fire2) => Next()?.DoFireMoving(fire1, fire2);

    /// <summary>Sends one up to a place on the screen, if one is left that doesn't fly already.</summary>
    public bool Launch(Transform place)
    {
        if (tweens.Length == 0 || tweens[currentIndex].image.Enabled) return false;
        PlayFireTween(place, null);
        return true;
    }

    protected override void OnFrame()
    {
        if (DeveloperKeys.WentDown(Key.ScrollLock)) StartRoutine(Preview());
    }

    FireMove? Next()
    {
        if (tweens.Length == 0) return null;
        var next = tweens[currentIndex];
        currentIndex = (currentIndex + 1) % tweens.Length;
        return next;
    }

    /// <summary>For developers: a finale without a run.</summary>
    IEnumerator Preview()
    {
        var free = new List<Transform>(pos);
        RunnerSound.Play(RoadSounds.DrumRoll);
        PlayFireTween(Take(0), null);
        yield return Wait.Seconds(1.5f);
        for (int i = 0; i < 2; i++)
        {
            Launch();
            yield return Wait.Seconds(0.3f);
        }
        yield return Wait.Seconds(1.5f);
        for (int i = 0; i < 4; i++)
        {
            Launch();
            yield return Wait.Seconds(Chance.Range(0.4f, 0.8f));
        }

        void Launch() => PlayFireTween(Take(Chance.Range(0, free.Count)), Take(Chance.Range(0, free.Count)));

        Transform Take(int at)
        {
            var place = free[at];
            free.RemoveAt(at);
            if (free.Count == 0) free.AddRange(pos);
            return place;
        }
    }
}
