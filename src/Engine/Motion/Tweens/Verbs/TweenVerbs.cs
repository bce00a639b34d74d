namespace Engine;

/// <summary>What the verbs of motion are made of: a value of the subject, read and written.</summary>
public static class TweenVerbs
{
    extension<T>(ITweenTarget<T> who) where T : class
    {
        public Tween<T> Change(Func<T, float> get, Action<T, float> set, float end, float seconds) =>
            who.Start(new ValueTween<T, float>(who.Subject, get, set, end, seconds));
        public Tween<T> Change(Func<T, Vector2> get, Action<T, Vector2> set, Vector2 end, float seconds) =>
            who.Start(new ValueTween<T, Vector2>(who.Subject, get, set, end, seconds));
        public Tween<T> Change(Func<T, Vector3> get, Action<T, Vector3> set, Vector3 end, float seconds) =>
            who.Start(new ValueTween<T, Vector3>(who.Subject, get, set, end, seconds));
        public Tween<T> Change(Func<T, Color> get, Action<T, Color> set, Color end, float seconds) =>
            who.Start(new ValueTween<T, Color>(who.Subject, get, set, end, seconds));

        /// <summary>Comes from a value to what it is now.</summary>
        public Tween<T> ChangeFrom(Func<T, Vector3> get, Action<T, Vector3> set, Vector3 start, float seconds)
        {
            var tween = who.Start(new ValueTween<T, Vector3>(who.Subject, get, set, start, seconds, isFrom: true));
            // It mustn't be seen at its end first. Later in a sentence it waits for its turn.
            if (tween.Parent is null) tween.BeginNow();
            return tween;
        }

        internal Tween<T> Start(Tween<T> tween)
        {
            tween.Target = who.Subject as EngineObject;
            who.Take(tween);
            return tween;
        }
    }
}
