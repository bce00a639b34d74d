namespace Lumetto.Product.SpeechEvaluation;

/// <summary>The host's codes for what is to be said.</summary>
public static class SpeechEvalUtil
{
    static readonly string[] codes = ["ew", "cw", "es", "cs"];

    public static string GetCoreType(EvalType evalType) => (uint)evalType < codes.Length ? codes[(int)evalType] : throw new ArgumentException("wtf?");
    public static EvalType GetEvalType(string code) => Array.IndexOf(codes, code) is >= 0 and var at ? (EvalType)at : throw new ArgumentException("wtf?");
}
