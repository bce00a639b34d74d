using Lumetto.Yiro;
using Lumetto.Yiro.Lib;

namespace Lumetto.LittleGame.FishEatFish;

/// <summary>What is left of an eaten fish flies to the score, and brings the points when it gets there.</summary>
public sealed class FishBone : Component, IGoInPool
{
    static readonly float[] boneSizes = [1, 1.2f, 1.5f, 1.8f, 2.3f, 2.75f];

    float rotateSpeed = 90, timer; // degrees a second
    CurveMover? curveMover;
    AudioData? boneFlyVoice;

    string IGoInPool.Name => "FishBone";

    /// <param name="targetPos">In the world.</param>
    /// <param name="flyDuration">Seconds.</param>
    /// <param name="rotateSpeed">Degrees a second.</param>
    public void Init(Vector3 targetPos, int fishLevel, int point, float flyDuration, float rotateSpeed)
    {
        curveMover = CurveMover.Move(Object, targetPos, flyDuration, () => Arrive(point), 0.5f);
        if (boneFlyVoice is { IsLoaded: true }) boneFlyVoice.Play();
        else boneFlyVoice = GameAudio.Sfx.Play(Sounds.Bone, loop: true);
        this.rotateSpeed = rotateSpeed;
        Transform.LocalScale = new(GetBoneSizeScale(fishLevel));
    }

    /// <summary>It keeps its look while the camera sees more and more of the sea.</summary>
    public static float GetBoneSizeScale(int level)
    {
        var game = EatFishGameManager.Instance!;
        float[] views = game.cameraController.sizes;
        int grown = game.playerFish == null ? 0 : game.playerFish.level;
        return boneSizes[Math.Clamp(level, 0, boneSizes.Length - 1)] / views[Math.Clamp(grown, 0, views.Length - 1)];
    }

    public void OnSpawn() => Transform[0].LocalRotation = Quaternion.Identity;

    public void OnDespawn()
    {
        timer = 0;
        boneFlyVoice?.Stop();
        if (curveMover != null) curveMover.DestroyNow();
    }

    protected override void OnFrame()
    {
        if (EatFishGameManager.Instance is not { playerFish: { } fish } || fish == null) return;
        if (curveMover != null) curveMover.SetTarget(UIController.Instance!.playUI.scoreSlider.GetSliderFishPos(fish.level));
        timer += Time.Delta;
        Transform[0].LocalEuler = new(0, 0, -rotateSpeed * timer);
    }

    void Arrive(int point)
    {
        if (EatFishGameManager.Instance is not { } game || game == null) return;
        MyPoolManager.Despawn(Object);
        game.AddPoint(point);
    }
}
