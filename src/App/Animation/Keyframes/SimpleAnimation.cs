using Curves = System.Collections.Generic.Dictionary<Lumetto.Yiro.SimpleAnimationProps, System.Collections.Generic.Dictionary<int, System.Numerics.Vector2[]>>;

namespace Lumetto.Yiro;

/// <summary>
/// Plays an animation by key frames on its object, frame by frame, forward or backward. An object may have several, which
/// are told apart by the names of their animations.
/// </summary>
public partial class SimpleAnimation : Component
{
    public enum PlayOnAwakeType { No, Yes, ReversePlay }
    public enum UpdateType { NormalUpdate, FixedUpdate, LateUpdate }

    [Authored] SimpleAnimationData? _data;

    public PlayOnAwakeType playOnAwake;
    public bool loop;
    public UpdateType updateType;
    public bool ignoreTimeScale;

    /// <summary>Twice as fast with 2; 0 holds it.</summary>
    public float speedOverride = 1;

    /// <summary>Take the place of the animation's own variables, for this player alone.</summary>
    public List<SimpleAnimationDataPair> customVars = [];

    readonly List<(string Name, int Frame)> _events = [];
    List<SimpleAnimationDataPair> _combinedVars = [];
    Curves? _curveCache = [];
    float _nextFrameTimeLeft;
    bool _isReversePlay;

    /// <summary>The frame whose events were told last. Going on from there doesn't repeat them.</summary>
    int _toldFrame = -1;

    /// <summary>Frames whose listeners are being called. A listener that plays from the start must not be told of the same frame again, without end.</summary>
    readonly List<int> _framesBeingTold = [];
    Action? _simpleComplete;

    /// <summary>It came to its end, or was stopped as if it had.</summary>
    public event Action<SimpleAnimation>? Complete;

    /// <summary>A frame was shown that carries an event: its name and number.</summary>
    public event Action<SimpleAnimation, string, int>? FrameEvent;

    public string? AnimName => _data?.name;

    /// <summary>Another one begins as if this player was made with it.</summary>
    public SimpleAnimationData? Data
    {
        get => _data;
        set
        {
            _data = value;
            IsPlaying = false;
            CurrentFrameIndex = 0;
            if (!Object.IsTemplate) OnCreated();
        }
    }

    public bool IsPlaying { get; private set; }

    /// <summary>Counted from where it began, also backward.</summary>
    public int CurrentFrameIndex { get; private set; }
    public float NormalizedTime => _data is null ? 0 : CurrentFrameIndex / _data.length / _data.frameRate;

    /// <summary>Plays another animation from now on.</summary>
    internal void Take(SimpleAnimationData? data)
    {
        _data = data;
        OnCreated();
    }

    // ---- play ----

    public void Play(Action? onComplete = null)
    {
        _simpleComplete = onComplete;
        DoPlay(false);
    }

    public void ReversePlay(Action? onComplete = null)
    {
        _simpleComplete = onComplete;
        DoPlay(true);
    }

    public void Pause() => IsPlaying = false;

    /// <summary>The object stays as it is.</summary>
    public void Stop(bool callCompleteEvent = true)
    {
        IsPlaying = false;
        CurrentFrameIndex = 0;
        _toldFrame = -1;
        if (callCompleteEvent) OnComplete();
    }

    public void ReStart(bool callCompleteEvent = true)
    {
        Stop(callCompleteEvent);
        Play();
    }

    /// <summary>Goes on from where it was paused. Buttons call it by its name.</summary>
    void DoPlay(bool reverse)
    {
        if (IsEmpty(_data)) return;
        IsPlaying = true;
        _isReversePlay = reverse;
        _nextFrameTimeLeft = 1f / _data!.frameRate;
        ShowFrame(goesOn: true);
    }

    protected virtual void OnComplete()
    {
        var once = _simpleComplete;
        _simpleComplete = null; // a listener may play on, with an end of its own
        Complete.Tell(this);
        once.Tell();
    }

    // ---- several on one object ----

    /// <summary>Plays those of a name and ends the others. Gives the last of them.</summary>
    public static SimpleAnimation? Play(SceneObject go, string animationName, bool reversePlay = false, Action? onComplete = null) =>
        Play([.. go.GetAll<SimpleAnimation>()], animationName, reversePlay, onComplete);

    public static SimpleAnimation? Play(IReadOnlyList<SimpleAnimation> anims, string animationName, bool reversePlay = false, Action? onComplete = null)
    {
        SimpleAnimation? last = null;
        foreach (var player in anims)
        {
            if (IsEmpty(player._data)) continue;
            if (player.AnimName != animationName)
            {
                if (player.IsPlaying) player.Stop();
                continue;
            }
            last = player;
            player._simpleComplete = onComplete;
            player.DoPlay(reversePlay);
        }
        return last;
    }

    public static SimpleAnimation? Get(SceneObject go, string animationName) => Get([.. go.GetAll<SimpleAnimation>()], animationName);
    public static SimpleAnimation? Get(IReadOnlyList<SimpleAnimation> anims, string animationName) =>
        anims.FirstOrDefault(player => !IsEmpty(player._data) && player.AnimName == animationName);
    public static bool IsEmpty(SimpleAnimationData? data) => data is null;

    // ---- its settings ----

    /// <summary>-1 if there is none.</summary>
    public int GetEventFrameIndex(string eventName) => _events.FindIndex(one => one.Name == eventName) is >= 0 and var place ? _events[place].Frame : -1;

    /// <param name="originOnly">That of the animation, whatever this player has instead.</param>
    public SimpleAnimationDataPair? GetVariable(string key, bool originOnly = false) => (originOnly ? _data?.varList : _combinedVars)?.Find(pair => pair.key == key);

    /// <summary>Runs once more when another animation is set. Buttons call it by its name.</summary>
    protected override void OnCreated()
    {
        if (IsEmpty(_data)) return;
        var added = customVars.Where(own => !_data!.varList.Exists(pair => pair.key == own.key)).DistinctBy(static own => own.key);
        _combinedVars = [.. _data!.varList.Concat(added).Select(pair => customVars.FindLast(own => own.key == pair.key) ?? pair)];
        _events.Clear();
        _toldFrame = -1;
        _framesBeingTold.Clear();
        foreach (var pair in _combinedVars)
            if (pair.key is ['@', _, ..] && GetEventFrameIndex(pair.key[1..]) < 0) _events.Add((pair.key[1..], (int)pair.value));
        PrepareCurves();
        if (playOnAwake != PlayOnAwakeType.No) DoPlay(playOnAwake == PlayOnAwakeType.ReversePlay);
    }

    void PrepareCurves()
    {
        _curveCache = null;
        SimpleAnimationCurveGen.Generate(_data!, curves => _curveCache = curves);
    }
}
