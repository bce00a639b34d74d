using Zorbly.FishEatFish;

namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Has seen the child's fish: stops in surprise, and its exclamation mark jumps. That leaves the child a moment.</summary>
[Serializable]
public sealed class Alarm : FishTask
{
    Transform? ganTanHao;
    Vector3 ganTanHaoSize;
    float ganTanHaoY, timer;

    protected override void OnLoaded()
    {
        base.OnLoaded();
        ganTanHao = Fish.biggerEffect?.Transform[0];
        if (ganTanHao != null) (ganTanHaoY, ganTanHaoSize) = (ganTanHao.LocalPosition.Y, ganTanHao.LocalScale);
    }

    protected override void OnStarted()
    {
        timer = 0;
        Vehicle.Only<AlarmMove>();
        GameAudio.Sfx.Play(Sounds.Toot).Volume = 0.6f; // a hunter that toots doesn't come as a surprise
        if (ganTanHao == null) return;
        Tweens.Of(ganTanHao).Kill();
        ganTanHao.LocalScale = ganTanHaoSize;
        ganTanHao.LocalPosition = ganTanHao.LocalPosition with { Y = ganTanHaoY };
        ganTanHao.ScaleTo(2.3f * ganTanHaoSize, 0.15f).Yoyo(2);
        ganTanHao.LocalMoveYTo(ganTanHaoY + 0.3f, 0.15f).Yoyo(2);
    }

    protected override TreeStatus OnUpdate()
    {
        if (Game == null) return TreeStatus.Failure;
        if (!Fish.isSuspend) timer += Time.Delta;
        return timer > Game.alarmDuration ? TreeStatus.Failure : TreeStatus.Running;
    }
}
