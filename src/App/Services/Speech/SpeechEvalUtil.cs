using System.Reflection;

namespace Lumetto.Product.SpeechEvaluation;

/// <summary>The host's codes for what is to be said.</summary>
public static class SpeechEvalUtil
{
    static readonly string[] codes = ["ew", "cw", "es", "cs"];

    /// <summary>Calls what <see cref="SpeechEval"/> keeps under that name: a listener, or an event with all of its listeners.</summary>
    /// <param name="callbackMethod">The name of the static field.</param>
    /// <param name="data">Its only argument; none if null.</param>
    public static void NativeCallback(string callbackMethod, object? data)
    {
        object? callback = typeof(SpeechEval).GetField(callbackMethod, BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic)?.GetValue(null);
        callback?.GetType().GetMethod("Invoke")?.Invoke(callback, data is null ? null : [data]);
    }

    public static string GetCoreType(EvalType evalType) => (uint)evalType < codes.Length ? codes[(int)evalType] : throw new ArgumentException("wtf?");
    public static EvalType GetEvalType(string code) => Array.IndexOf(codes, code) is >= 0 and var at ? (EvalType)at : throw new ArgumentException("wtf?");
}
