/*
 * Turns passing time into shown frames. Of the three engine callbacks, the one that matches
 * updateType gets through Advance to DoUpdate, which pays for whole frames out of
 * _nextFrameTimeLeft and calls ShowFrame for each. ShowFrame maps the count to a key frame number
 * and leaves the object and the events to ApplyAnimation. OnCreated has to fill _combinedVars and
 * _events and ask for the curves first.
 */
using Curves = System.Collections.Generic.Dictionary<Lumetto.Yiro.SimpleAnimationProps, System.Collections.Generic.Dictionary<int, System.Numerics.Vector2[]>>;

namespace Lumetto.Yiro;

// Going on, and showing a frame.
public partial class SimpleAnimation
{
    protected override void OnFrame() => Advance(UpdateType.NormalUpdate);
    protected override void OnLateFrame() => Advance(UpdateType.LateUpdate);
    protected override void OnPhysicsStep() => Advance(UpdateType.FixedUpdate);

    void Advance(UpdateType moment)
    {
        if (updateType != moment) return;
        if (moment == UpdateType.FixedUpdate) DoUpdate(ignoreTimeScale ? Time.PhysicsStep / Time.Scale : Time.PhysicsStep); // no step comes while time stands
        else DoUpdate(ignoreTimeScale ? Time.RealDelta : Time.Delta);
    }

    /// <summary>Shows each frame that the time covers, so that no event is missed. It waits for its curves.</summary>
    void DoUpdate(float seconds)
    {
        if (!IsPlaying || _data is null || _curveCache is null) return;
        _nextFrameTimeLeft -= speedOverride * seconds;
        // At 10 frames a second, speed 1 and 0.1 s left, a step of 0.25 s shows two frames and
        // leaves 0.05 s. A listener may pause or stop the player within ShowFrame, so IsPlaying is
        // asked each time.
        while (IsPlaying && _nextFrameTimeLeft <= 0)
        {
            _nextFrameTimeLeft += 1f / _data.frameRate;
            CurrentFrameIndex++;
            ShowFrame();
            if (CurrentFrameIndex < _data.FramesTotal() - 1) continue;
            // Of 5 frames, index 4 is the last; the count then goes to 0 without showing it, so 1
            // is shown next.
            if (loop) CurrentFrameIndex = 0;
            else Stop();
        }
    }

    void ShowFrame(bool goesOn = false)
    {
        int frame = _isReversePlay ? _data!.FramesTotal() - 1 - CurrentFrameIndex : CurrentFrameIndex;
        bool isTold = goesOn && (frame == _toldFrame || _framesBeingTold.Contains(frame));
        // Noted before the listeners run: a Stop from one of them resets it to -1, which a later
        // write would undo.
        _toldFrame = frame;
        _framesBeingTold.Add(frame);
        try { ApplyAnimation(frame, _data!, _combinedVars, _curveCache, isTold ? null : _events); }
        finally { _framesBeingTold.Remove(frame); }
    }

    /// <summary>Shows one frame of any animation.</summary>
    /// <param name="varList">Without them, the animation's own.</param>
    /// <param name="curveCache">Without it, everything moves evenly.</param>
    /// <param name="events">Raised if this is their frame.</param>
    public void ApplyAnimation(int frameIndex, SimpleAnimationData data, List<SimpleAnimationDataPair>? varList = null, Curves? curveCache = null,
        List<(string Name, int Frame)>? events = null)
    {
        varList ??= data.varList;
        foreach (var list in data.frames)
        {
            SimpleAnimationFrame? before = null, after = null;
            // Keys must be in ascending order, as the first later one ends the search. With keys
            // at 0, 10 and 20, frame 14 lies between 10 and 20, while frame 10 finds its own key
            // and needs no blending. Outside the keys, the nearest one's value holds.
            foreach (var key in list.Items)
            {
                if (key.frameIndex > frameIndex)
                {
                    after = key;
                    break;
                }
                before = key;
                if (key.frameIndex == frameIndex) break;
            }
            if ((before ?? after) is not { } only) continue;
            var property = SimpleAnimationPropertyMapping.Mappings[list.propName];
            object value = property.GetValue(only.rawValue, varList);
            if (before is null || after is null) property.ApplyTo(Object, value);
            else property.ApplyTo(Object, value, property.GetValue(after.rawValue, varList), Eased(list.propName, before, after, frameIndex, curveCache));
        }
        if (events is null) return;
        // By index, because a listener that sets Data clears and refills this list, which would
        // break a foreach.
        for (int i = 0; i < events.Count; i++)
            if (events[i].Frame == frameIndex) Listeners.TellEach(FrameEvent, events[i], (listener, told) => listener(this, told.Name, told.Frame));
    }

    /// <summary>How much of the way between two keys is done.</summary>
    float Eased(SimpleAnimationProps property, SimpleAnimationFrame from, SimpleAnimationFrame to, int frame, Curves? curves)
    {
        float share = (float)(frame - from.frameIndex) / (to.frameIndex - from.frameIndex), nearest = 1, eased = share;
        if (curves is null) return share;
        // PrepareCurves replaces _curveCache while curves is still the old one, so further
        // properties in this frame don't ask again.
        if (!curves.TryGetValue(property, out var ways) || !ways.TryGetValue(from.frameIndex, out var samples))
        {
            // The animation was changed or exchanged since; another one's curves aren't ours to make.
            if (ReferenceEquals(curves, _curveCache) && _data is not null) PrepareCurves();
            return share;
        }
        foreach (var sample in samples)
        {
            float distance = MathF.Abs(sample.X - share);
            // The nearest sample counts as it is, without blending; of two equally near, the first
            // wins.
            if (distance >= nearest) continue;
            nearest = distance;
            eased = sample.Y;
        }
        return eased;
    }
}
