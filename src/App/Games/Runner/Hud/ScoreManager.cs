using Zorbly.Runner;

namespace Lumetto.Zorbly;

/// <summary>Counts the fireworks that the child has collected.</summary>
public partial class ScoreManager : Singleton<ScoreManager>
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

    FireMove? Next()
    {
        if (tweens.Length == 0) return null;
        var next = tweens[currentIndex];
        currentIndex = (currentIndex + 1) % tweens.Length;
        return next;
    }
}
