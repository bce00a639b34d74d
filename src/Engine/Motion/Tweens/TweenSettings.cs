namespace Engine;

/// <summary>The settings of tweens, written behind them: <c>star.ScaleTo(2, 0.3f).Ease(Ease.OutBack).After(1)</c>. They hold before the first step.</summary>
public static class TweenSettings
{
    extension<T>(T tween) where T : Tween
    {
        public T Ease(Ease ease) { tween.Ease = ease; return tween; }

        /// <summary>A curve from 0 to 1 in place of an ease.</summary>
        public T Ease(AnimationCurve curve) { tween.Curve = curve; return tween; }

        /// <summary>Waits so many seconds first.</summary>
        public T After(float seconds) { tween.Delay = MathF.Max(0, seconds); return tween; }

        /// <summary>Runs so many times, each from the start; without a number, for ever.</summary>
        public T Repeat(int times = -1) { tween.Legs = times == 0 ? 1 : times; tween.IsYoyo = false; return tween; }

        /// <summary>Runs there and back; each way counts. Without a number, for ever.</summary>
        public T Yoyo(int ways = -1) { tween.Legs = ways == 0 ? 1 : ways; tween.IsYoyo = true; return tween; }

        /// <summary>What was given as its seconds are units a second instead. For values, places and paths; a sequence measures the way when it begins.</summary>
        public T AtSpeed() { tween.IsAtSpeed = true; return tween; }

        /// <summary>Its end is given relative to its start.</summary>
        public T Relative() { tween.IsRelative = true; return tween; }

        /// <summary>Keeps to whole numbers.</summary>
        public T Snap() { tween.IsSnapping = true; return tween; }

        /// <summary>Goes on while game time is slow or frozen.</summary>
        public T InRealTime() => tween.SetClock(true);
        public T InGameTime() => tween.SetClock(false);

        /// <summary>Goes on even while the game is held: for what the host shows above it.</summary>
        public T InHostTime() => tween.SetClock(true, isHosts: true);

        public T WithId(object id) { tween.Id = id; return tween; }

        /// <summary>It ends silently with its owner, and is found among its owner's tweens.</summary>
        public T OwnedBy(EngineObject owner) { tween.Target = owner; return tween; }

        /// <summary>Its delay is over.</summary>
        public T OnStart(Action call) { tween.Started += call; return tween; }
        public T OnStep(Action call) { tween.Stepped += call; return tween; }

        /// <summary>It begins once more.</summary>
        public T OnLoop(Action call) { tween.Looped += call; return tween; }
        public T OnEnd(Action? call) { tween.Ended += call; return tween; }

        /// <summary>It is killed, or put to its end silently: what <see cref="OnEnd"/> would have tidied up is left to this.</summary>
        public T OnCut(Action call) { Whole(tween).Cut += call; return tween; }

        T SetClock(bool isReal, bool isHosts = false)
        {
            var whole = Whole(tween);
            whole.IsRealTime = isReal;
            whole.IsHosts = isHosts;
            whole.FollowClock();
            return tween;
        }
    }

    static Tween Whole(Tween tween)
    {
        while (tween.Parent is { } outer) tween = outer;
        return tween;
    }
}
