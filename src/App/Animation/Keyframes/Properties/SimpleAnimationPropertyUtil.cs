using System.Globalization;
using System.Runtime.CompilerServices;

namespace Lumetto.Yiro;

/// <summary>Evaluates the texts of key frames.</summary>
public static class SimpleAnimationPropertyUtil
{
    static readonly Dictionary<string, float> values = [];
    static readonly MathematicalExpression evaluator = new(doCache: true);

    // Texts are read once; what was read goes with them.
    static readonly ConditionalWeakTable<string, MathematicalExpression.Token[]> read = [];
    static readonly ConditionalWeakTable<string, string[]> split = [];

    /// <summary>0 for what can't be evaluated, with a line in the log. Variables may not repeat.</summary>
    public static float Evaluate(string? exp, List<SimpleAnimationDataPair>? vars)
    {
        values.Clear();
        if (vars is not null)
            foreach (var pair in vars) values.Add(pair.key, pair.value);
        try
        {
            return evaluator.Evaluate(read.GetValue(exp ?? "", static text => [.. evaluator.ShuntingYard(text)]), values);
        }
        catch (Exception error) when (error is ArgumentException or FormatException)
        {
            YLog.Exception(error);
            return 0;
        }
    }

    /// <summary>Whether there is any digit in it.</summary>
    public static bool IsNumber(string val) => val.Any(char.IsDigit);

    public static bool TryGetVal(string key, List<SimpleAnimationDataPair> vars, out float val)
    {
        var pair = vars.Find(pair => pair.key == key);
        val = pair?.value ?? 0;
        return pair is not null;
    }

    /// <summary>The expressions for x, y and z.</summary>
    internal static string[] Parts(string rawValue) => split.GetValue(rawValue, static text => text.Split('|')) is { Length: 3 } parts
        ? parts : throw new ArgumentOutOfRangeException(nameof(rawValue), rawValue, "It needs three parts");

    internal static string ToText(object value) => Convert.ToString(value, CultureInfo.InvariantCulture) ?? "";
}
