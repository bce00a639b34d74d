/*
 * Passes speech evaluation calls on to the static service behind the Service alias and keeps no
 * state of its own. IsEvaluating, Start, Stop and Destroy go through Try, which turns an
 * InvalidOperationException into a warning in the log. Initialize, GetSoundPath, IsAvaliable and
 * the event getters call the service directly, so what it throws there reaches the caller.
 */
using Lumetto.Product.SpeechEvaluation;
using Service = Lumetto.Product.SpeechEvaluation.SpeechEval;

public static partial class QPA
{
    /// <summary>How well a child speaks. A request that the host's ear isn't ready for does nothing but a line in the log.</summary>
    public static class SpeechEval
    {
        public static bool IsAvaliable() => Service.IsAvailable;
        public static bool IsEvaluating() => Try(static () => Service.IsEvaluating);

        public static void Initialize(bool isLogEnable, bool isOutputLog, int logLevel, string userId, bool isOpenVAD, int frontVADTime, int backVADTime,
            bool isOpenVolume, bool isOpenRealTimeMode, int serverTimeout, int connectTimeout, int sampleRate, int sampleBytes, int channel) =>
            Service.Initialize(isLogEnable, isOutputLog, logLevel, userId, isOpenVAD, frontVADTime, backVADTime, isOpenVolume, isOpenRealTimeMode,
                serverTimeout, connectTimeout, sampleRate, sampleBytes, channel);

        /// <summary>
        /// The cast accepts any int, so the caller must pass a number that EvalType defines.
        /// </summary>
        public static void Start(int evalType, string refText) => Try(() => Service.Start((EvalType)evalType, refText));
        public static void Stop() => Try(Service.Stop);
        public static string GetSoundPath() => Service.GetSoundPath();
        public static void Destroy() => Try(Service.Destroy);

        public static Service.EngineEvent GetBeginEvent() => Service.onBegin;
        public static Service.StringEngineEvent GetResultEvent() => Service.onResult;
        public static Service.IntStringEngineEvent GetEndEvent() => Service.onEnd;

        /// <summary>
        /// Wraps the action so that it returns true and shares the one catch below; the result is
        /// dropped.
        /// </summary>
        static void Try(Action call) => Try(() => { call(); return true; });

        /// <summary>
        /// Catches InvalidOperationException alone, giving false; any other exception goes on to
        /// the caller.
        /// </summary>
        static bool Try(Func<bool> call)
        {
            try
            {
                return call();
            }
            catch (InvalidOperationException error)
            {
                Log.Warning(error.Message);
                return false;
            }
        }
    }
}
