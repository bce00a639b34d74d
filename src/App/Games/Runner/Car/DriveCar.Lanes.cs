using Zorbly.Runner;

namespace Lumetto.Zorbly;

// Changes of lane, on the road and on the waves.
public partial class DriveCar
{
    const float changeTime = 0.75f;
    Tween? laneTween;

    public void Left()
    {
        if (TipManager.Instance.LetsLeft()) ChangeLane(Path.左边);
    }

    public void Right()
    {
        TipManager.Instance.OnRight();
        ChangeLane(Path.右边);
    }

    public void Mid(bool sound = true)
    {
        TipManager.Instance.OnMiddle();
        ChangeLane(Path.中间);
    }

    void GoLeft()
    {
        if (_currentPath != Path.左边) Go(_currentPath - 1, "Left", "11", "左切道", "滑翔切道左");
    }

    void GoRight()
    {
        if (_currentPath != Path.右边) Go(_currentPath + 1, "Right", "12", "右切道", "滑翔切道右");
    }

    /// <param name="to">The lane beside the present one.</param>
    /// <param name="side">Ends the names of the animators' triggers.</param>
    /// <param name="lean">The tween that leans that way.</param>
    /// <param name="changing">The state in which the body already moves that way.</param>
    /// <param name="gliding">The same in the air.</param>
    void Go(Path to, string side, string lean, string changing, string gliding)
    {
        var state = anim.CurrentState();
        if (!isInBolang && state.Is("滑翔伞飞翔")) TriggerBoth("flying" + side);
        else if (!state.Is(changing) && (isInBolang || !state.Is(gliding))) TriggerBoth("normal" + side);
        leftTween.Complete();
        leftTween.Restart(lean);
        EffectManager.Instance.PlayEffect(side == "Left" ? "左,1" : "右,1");
        if (isInBolang) ChangeWaveLane(to);
        else if (to == Path.左边) Left();
        else if (to == Path.右边) Right();
        else Mid();
    }

    void ChangeLane(Path to)
    {
        var state = anim.CurrentState();
        if (!state.Is("滑翔切道左") && !state.Is("滑翔切道右") && !state.Is("滑翔伞飞翔")) RunnerSound.Play(RoadSounds.ChangeLane);
        _currentPath = to;
        // The last word counts: two changes at once would pull the car both ways.
        laneTween?.Kill();
        laneTween = Tweens.Change(() => _playerOffset, OffsetOf(to), changeTime, offset => _playerOffset = offset).OwnedBy(this);
    }

    float OffsetOf(Path lane) => ((int)lane - 1) * pathOffset;
}
