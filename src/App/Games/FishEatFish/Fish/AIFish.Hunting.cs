using Zorbly.FishEatFish;

namespace Lumetto.LittleGame.FishEatFish;

// Hunters are comedians: they snap beside the child's fish, get stuck in weeds, see stars, and are soon out of breath.
public partial class AIFish
{
    /// <summary>Seconds of a hunt until it is out of breath. A child who has got away from that is praised.</summary>
    const float longHunt = 4.5f;

    /// <summary>Seconds for which it sees stars after a miss, sticks in the weeds, and rests afterwards.</summary>
    const float daze = 2, stuck = 3, rest = 8;

    /// <summary>A child whose fish has grown less often than this is always missed.</summary>
    const int firstRealDanger = 2;

    /// <summary>Stars that circle over its head.</summary>
    public SceneObject? dizzyEffect;

    float hunted; // seconds of this hunt
    float dazedSince, dazedUntil, restUntil;
    Vector3 drift; // how it still glides on, in units a second
    int misses;
    bool isHunting;

    public bool IsDazed => Time.Now < dazedUntil;

    /// <summary>So often it snaps at nothing before it may really catch the child's fish. After the second chance, which is the last one, more often.</summary>
    static int MissesFirst => (Game.canRevive ? 3 : 5) - (int)Game.difficulty;

    public bool HasMissed => misses > 0;

    /// <summary>One at a time hunts, none that has just done so, and no child that was just eaten is hunted.</summary>
    public bool MayHunt => Time.Now >= restUntil && !Game.WasJustEaten
        && Game.playerFish is { } child && (child.hunterList.Count == 0 || child.hunterList.Contains(this));

    /// <summary>It has the child's fish right before its mouth.</summary>
    void Snap(PlayerFish child)
    {
        if (IsDazed) return;
        if (misses >= MissesFirst && currentState == State.Pursue && child.level >= firstRealDanger && !Game.WasJustEaten)
        {
            child.BeEaten(this);
            return;
        }
        fishAni?.PlayEat();
        PlayEatVoice();
        child.Dodge(Transform.Position);
        Miss();
    }

    /// <summary>It shoots past, sees stars, and needs a rest.</summary>
    public void Miss()
    {
        misses++;
        GameAudio.Sfx.Play(Sounds.Boing);
        Daze(daze, moveVelocity);
    }

    void StickIn(Obstacle weeds)
    {
        GameAudio.Sfx.Play(Sounds.Boing);
        ReefLife.Instance?.Shake(weeds.Transform.Position);
        Daze(stuck, default);
    }

    void Daze(float seconds, Vector3 drift)
    {
        this.drift = drift;
        dazedSince = Time.Now;
        dazedUntil = dazedSince + seconds;
        GiveUp();
    }

    void GiveUp()
    {
        EndPursueTimer();
        isRushing = false;
        restUntil = MathF.Max(Time.Now, dazedUntil) + rest;
        vehicle.Find<MoveWithPath>().ChangeBackoffPathPoint(80); // for when it wanders on
        UpdateBiggerEffect();
    }

    /// <summary>It hunts now, in whatever way; the time of a hunt that runs already goes on.</summary>
    public void StartPursueTimer() => isHunting = true;

    public void EndPursueTimer()
    {
        isHunting = false;
        hunted = 0;
    }

    void CountHunt()
    {
        if (!isHunting) return;
        hunted += Time.Delta;
        if (hunted < longHunt) return;
        Game.needPlayEscapeVoice = true;
        Daze(daze, moveVelocity * 0.5f);
    }

    /// <summary>Glides to a stop and rocks from side to side.</summary>
    void Reel()
    {
        float time = Time.Now - dazedSince;
        drift *= MathF.Exp(-3 * Time.Delta);
        Transform.Position += drift * Time.Delta;
        if (shadowTriggerGo != null) shadowTriggerGo.Transform.Position += drift * Time.Delta;
        Transform.LocalRotation *= Quaternion.FromEuler(0, 0, MathF.Sin(time * 9) * 16);
    }

    void ForgetHunt()
    {
        misses = 0;
        EndPursueTimer();
        dazedUntil = restUntil = 0;
    }
}
