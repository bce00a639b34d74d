using Lumetto.Zorbly;
using Zorbly.Fishing;

namespace Gofishing;

/// <summary>A whirlpool. It opens, waits for a slack line, and closes with what it got.</summary>
public sealed class FishWhirlpool : Component
{
    /// <summary>Where it holds its fish.</summary>
    public Transform? whirlPos;

    /// <summary>Two sheets of turning water, and how wide they are when it is open.</summary>
    public Transform? mianpian1, mianpian2;
    public float mianpian1Value = 1, mianpian2Value = 1;
    public ParticleSystem? shuihua1, shuihua2, shuihua3;
    Animator? whirlAni;

    static GofishingControl Pond => GofishingControl.Instance;

    public void Appear()
    {
        mianpian1!.ScaleTo(new Vector3(mianpian1Value, 0.7f, mianpian1Value), 1);
        mianpian2!.ScaleTo(new Vector3(mianpian2Value, 0.8f, mianpian2Value), 1).OnEnd(() => Splash(true));
    }

    /// <summary>Swallows the fish on the hook.</summary>
    public void OccursWhirlpower()
    {
        if (GofishingControl.targetFish is not { IsDestroyed: false } fish) return;
        fish.Get<FishMoving>()!.Involvedin();
        if (whirlPos != null)
        {
            fish.Transform.SetParent(whirlPos);
            fish.Transform.LocalPosition = default;
        }
        GofishingControl.Allfishlist.Remove(fish);
        whirlAni!.Play("xw", normalizedTime: 0);
    }

    public void Disappear()
    {
        AudioManager.SlowPlayBgm(Sounds.PondMusic);
        GofishingControl.StopWhirling();
        Close(1.5f, () => End(forgetsAll: false));
    }

    /// <summary>For the other one, which got nothing.</summary>
    public void secondDestroy() => Close(1.5f, () => End(forgetsAll: true));

    public void DecorateDisappear() => Close(1, () =>
    {
        Transform.Parent!.Parent!.Object.Active = false;
        Pond.whirlPools.Clear();
    });

    protected override void OnStarted() => whirlAni = GetInChildren<Animator>();

    void Close(float seconds, Action closed)
    {
        Splash(false);
        mianpian1!.ScaleTo(0, seconds).Ease(Ease.InQuint);
        mianpian2!.ScaleTo(0, seconds).Ease(Ease.InQuint).OnEnd(closed);
    }

    void End(bool forgetsAll)
    {
        Pond.isArrival = false;
        Pond.whirlPools.Remove(this);
        if (forgetsAll) Pond.whirlPools.Clear();
        Object.Destroy();
    }

    void Splash(bool on)
    {
        foreach (var water in (ParticleSystem?[])[shuihua1, shuihua2, shuihua3])
        {
            if (water == null) continue;
            if (on) water.Play();
            else water.Stop();
        }
    }
}
