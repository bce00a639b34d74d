/*
 * Moves one image on two kinds of flight. DoMoving takes it to the score in half a second, calls
 * AddScore on arrival and puts it back to its resting place. DoFireMoving starts at the score,
 * reaches its first target in one second and bursts there. Both use MyRect, which OnStarted sets,
 * so neither may be called earlier.
 */
using Lumetto.CodingTools;
using Zorbly.Runner;

namespace Lumetto.Zorbly;

/// <summary>A flying firework on the screen: to the score when it's collected, and from there into the sky at the end.</summary>
public class FireMove : Component
{
    const string burst = "烟花特效";

    /// <summary>World units that a burst's own measure of 1 takes.</summary>
    const float size = 30;

    /// <summary>The score's place.</summary>
    public Transform rect = null!;
    public ParticleSystem? _uiEffect;
    [NotAuthored] public Vector3 oldRect;
    [NotAuthored] public RectTransform MyRect = null!;
    public Image image = null!;

    /// <summary>What it may burst into.</summary>
    public SceneObject[] fires = [];
    public SceneObject? tuoweiEffect;
    public Transform? scoreLighting;

    public void DoMoving()
    {
        image.Enabled = true;
        // Real time lets the flight end and the score rise even while Time.Scale is 0.
        MyRect.MoveTo(rect.Position, 0.5f).Ease(Ease.Linear).InRealTime().OnEnd(() =>
        {
            ScoreManager.Instance.AddScore();
            _uiEffect?.Stop();
            _uiEffect?.Play();
            MyRect.AnchoredPosition3 = oldRect;
            image.Enabled = false;
        });
    }

    public void DoFireMoving(Transform fire1, Transform? fire2)
    {
        MyRect.Position = rect.Position;
        image.Enabled = true;
        MyRect.Rotation = fire1.Rotation;
        MyRect.LocalScale = new(0.7f);
        tuoweiEffect?.Active = true;
        if (scoreLighting is not null) CommonUtility.PlayTransformAllParticle(scoreLighting);
        MyRect.MoveTo(fire1.Position, 1).OnEnd(() =>
        {
            image.Enabled = false;
            // Outlasts the image by half a second: off 1.5 seconds after the start.
            Tweens.DelayedCall(0.5f, () => tuoweiEffect?.Active = false, this);
            Burst(fire1.Position);
            // With a second target, its burst comes 1.2 seconds after the start; without one, a
            // single burst is all.
            if (fire2 is not null) Tweens.DelayedCall(0.2f, () => Burst(fire2.Position), this);
        });
    }

    protected override void OnStarted()
    {
        MyRect = (RectTransform)Transform;
        oldRect = MyRect.AnchoredPosition3;
    }

    void Burst(Vector3 place)
    {
        // With nothing to copy, there is no sound and no flash either.
        if (fires.Length == 0) return;
        var fire = fires[Chance.Range(0, fires.Length)].Copy(place, Quaternion.FromEuler(0, 90, 0));
        fire.Get<Animator>()?.Play(burst);
        CommonUtility.PlayTransformAllParticle(fire.Transform);
        fire.Transform.LocalScale = new(size);
        fire.SetLayer(Layers.Ui, true);
        // While the first burst is still heard, the one 0.2 seconds later adds no sound.
        RunnerSound.Play(RoadSounds.Firework, once: true, pitch: Chance.Range(0.9f, 1.15f));
        Festival.Flash();
    }
}
