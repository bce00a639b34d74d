using IOSPacker;
using Lumetto.CodingTools;
using Lumetto.zorblyV2;

namespace Zorbly.Stories;

/// <summary>A game within a story: each firefly that is touched gives its light to the star, until it shines as it should.</summary>
public sealed class FireflyGame : Component
{
    const float patience = 7;        // seconds until the child is told again what to do
    const float dimmest = 1;         // light of the star's clay at the beginning
    const float brightest = 1.18f;   // and at the end: more would burn its shape out to flat yellow

    /// <summary>Told to the story at the end.</summary>
    public string Module = "";
    public Animator Star = null!;
    public SpriteRenderer Shine = null!;

    /// <summary>Flies off when a firefly arrives, and at the end.</summary>
    public ParticleSystem Sparks = null!;
    public GuidingHand Hand = null!;
    public AudioClip? Pop, Arrive, Win;

    /// <summary>Key of the line that is said while the child does nothing.</summary>
    public string Prompt = "";

    List<Firefly> flies = [];
    readonly IdleClock idle = new();     // since a firefly was caught
    readonly IdleClock untold = new();   // since the child was told what to do
    int lights;

    /// <summary>How many have given their light.</summary>
    public int Lights => lights;

    /// <summary>The firefly that waits for the finger.</summary>
    public Firefly? Next => flies.Find(static fly => !fly.IsCaught);

    protected override void OnStarted()
    {
        flies = SceneObject.All<Firefly>();
        foreach (var fly in flies) fly.Game = this;
        Glow(0);
        untold.Restart(patience - 1.5f); // says at once what to do
        PackerAssetBundleLoader.Main.SetReplaceBackAction(Leave);
        NotificationManager<string, bool>.Ins.DispatchEvent(NotificationEvent.GAME_SHOW_BACKBTN, true);
    }

    protected override void OnDestroyed()
    {
        PackerAssetBundleLoader.Main.RemoveReplaceBackAction(Leave);
        NotificationManager<string, bool>.Ins.DispatchEvent(NotificationEvent.GAME_SHOW_BACKBTN, false);
    }

    /// <summary>The way back leads out of the game, and the story goes on.</summary>
    void Leave() => GameEvent.ModuleBack(Module);

    protected override void OnFrame()
    {
        if (Next is not { } next) return;
        idle.Count();
        untold.Count();
        next.IsShown = idle.Seconds > patience / 2;
        if (next.IsShown) Hand.Show(next.Transform.Position, next.Transform.Position);
        if (!untold.Rings(patience)) return;
        AudioManager.Ins.PlayVoice(Prompt);
        next.Transform.ScaleTo(next.Transform.LocalScale * 1.5f, 0.25f).Yoyo(6);
    }

    internal void Catch(Firefly fly)
    {
        const int few = 2;
        idle.Restart();
        untold.Restart();
        var left = flies.FindAll(static fly => !fly.IsCaught);
        if (left.Count <= few)
            for (int i = 0; i < left.Count; i++) left[i].Home = Star.Transform.Position + new Vector3(i == 0 ? 1.9f : -1.9f, 1.5f, 0); // they come to the child
        AudioManager.Ins.PlaySound(Pop);
        StartRoutine(Bring(fly.Transform));
    }

    IEnumerator Bring(Transform fly)
    {
        Tweens.Of(fly).Complete();
        var star = Star.Transform.Position + new Vector3(0, 0.6f, -0.3f);
        fly.ScaleTo(fly.LocalScale * 0.3f, 0.7f).Ease(Ease.InQuad);
        yield return fly.JumpTo(star, 1, 0.7f);
        fly.Object.Active = false;
        AudioManager.Ins.PlaySound(Arrive);
        Sparks.Play();
        Star.PlayOnce("happy");
        Glow(++lights);
        if (lights == flies.Count) yield return End();
    }

    IEnumerator End()
    {
        Star.Play("happy");
        AudioManager.Ins.PlaySound(Win);
        for (int i = 0; i < 3; i++)
        {
            Sparks.Play();
            yield return Wait.Seconds(0.6f);
        }
        yield return Wait.Seconds(0.4f);
        GameEvent.ModuleComplete(Module);
    }

    void Glow(int lights)
    {
        float share = (float)lights / Math.Max(1, flies.Count), light = float.Lerp(dimmest, brightest, share);
        Star.Get<SkinnedMeshRenderer>()!.Material.ColorTo(new(light, light, light), 0.4f);
        Shine.FadeTo(0.1f + 0.8f * share, 0.4f);
        Star.Transform.ScaleTo(0.9f + 0.35f * share, 0.4f).Ease(Ease.OutBack);
    }
}
