/*
 * Holds the tokens, operators and functions that the rest of the class works with. Tokenizing asks
 * both tables what a character or name is, ordering goes by precedence, and evaluation finds the
 * delegates by a token's text. So a key must be just the text that a token carries: one character
 * for an operator, lower case for a function.
 */
namespace Lumetto.Yiro;

// What an expression is made of.
public partial class MathematicalExpression
{
    public enum TokenType { Number, Variable, Function, Parenthesis, Operator, NegativeSign, Comma, None }

    /// <param name="NumArguments">Of a function's call.</param>
    public readonly record struct Token(TokenType Type, string Value, int NumArguments = 0)
    {
        public override string ToString() => $"{Type}: {Value}";
    }

    /// <summary>
    /// The higher Precedence is calculated first: 2+3*4 is 14, as * has 3 and + has 2.
    /// </summary>
    public sealed record Operator(string Name, int Precedence, Func<float, float, float> Evaluator, bool RightAssociative = false);

    /// <param name="Name">In lower case.</param>
    /// <param name="NumArguments">Below zero for any number.</param>
    /// <param name="Evalueator">Gets the arguments in the order in which they were written.</param>
    public sealed record Function(string Name, int NumArguments, Func<IReadOnlyList<float>, float> Evalueator);

    /// <summary>
    /// The minus here takes two values; Evaluate negates for a sign without this table.
    /// </summary>
    readonly Dictionary<string, Operator> _operators = new Operator[]
    {
        new("+", 2, static (a, b) => a + b),
        new("-", 2, static (a, b) => a - b),
        new("*", 3, static (a, b) => a * b),
        new("/", 3, static (a, b) => a / b),
        new("%", 3, static (a, b) => a % b),
    }.ToDictionary(static one => one.Name);

    /// <summary>
    /// Angles are in radians. min and max give 0 when called with nothing, and round takes halves
    /// to the even neighbour, so round(2.5) is 2.
    /// </summary>
    readonly Dictionary<string, Function> _functions = new Function[]
    {
        new("abs", 1, static of => MathF.Abs(of[0])),
        new("pow", 2, static of => MathF.Pow(of[0], of[1])),
        new("min", -1, static of => of.DefaultIfEmpty().Min()),
        new("max", -1, static of => of.DefaultIfEmpty().Max()),
        new("floor", 1, static of => MathF.Floor(of[0])),
        new("ceil", 1, static of => MathF.Ceiling(of[0])),
        new("round", 1, static of => MathF.Round(of[0])),
        new("sin", 1, static of => MathF.Sin(of[0])),
        new("cos", 1, static of => MathF.Cos(of[0])),
        new("tan", 1, static of => MathF.Tan(of[0])),
        new("asin", 1, static of => MathF.Asin(of[0])),
        new("acos", 1, static of => MathF.Acos(of[0])),
        new("atan", 1, static of => MathF.Atan(of[0])),
        new("atan2", 2, static of => MathF.Atan2(of[0], of[1])),
        new("sqrt", 1, static of => MathF.Sqrt(of[0])),
    }.ToDictionary(static one => one.Name);
}
