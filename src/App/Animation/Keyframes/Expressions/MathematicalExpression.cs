/*
 * Turns a text into a number in three steps: Tokenize cuts it into tokens and counts what calls
 * are given, ShuntingYard puts the tokens into the order of calculation, and Evaluate works
 * through that order with a stack of values. The result of the second step can be copied and
 * evaluated again with other variables, which saves the first two. With caching, each step empties
 * and refills lists of the instance, so calls on one instance must not overlap, not even from
 * within an added function.
 */
using System.Globalization;
using System.Text;

namespace Lumetto.Yiro;

/// <summary>
/// Evaluates expressions with variables, such as <c>max(a, (b+1))</c>. Each argument of a function is one number,
/// variable, call or group in parentheses, and a sign after an operator needs parentheses too.
/// </summary>
/// <param name="doCache">Uses the same lists again for each call; what a call gives back is then only good until the next.</param>
public partial class MathematicalExpression(bool doCache)
{
    const string unbalanced = "Mismatched parentheses";

    readonly StringBuilder? _tokenBuilder = doCache ? new() : null;
    /// <summary>
    /// Three lists, as ShuntingYard reads tokens from the first while it fills the second and holds
    /// operators back in the third.
    /// </summary>
    readonly List<Token>? _tokensCache = doCache ? [] : null, _shuntingList = doCache ? [] : null, _shuntingStack = doCache ? [] : null;
    readonly List<float>? _evalStack = doCache ? [] : null;

    public MathematicalExpression() : this(false) { }

    /// <param name="name">Letters only; their case doesn't matter.</param>
    /// <param name="numArguments">Below zero for any number.</param>
    /// <param name="evaluator">Gets the arguments in their order.</param>
    /// <param name="force">Replaces one of that name.</param>
    public void AddFunction(string name, int numArguments, Func<IReadOnlyList<float>, float> evaluator, bool force = false)
    {
        // Tokenize looks calls up in lower case, so a name kept in another way would not be found.
        name = name.Trim().ToLowerInvariant();
        if (!force && _functions.ContainsKey(name))
            throw new InvalidOperationException($"function \"{name}\" is already exists, to replace it, you must specify argument \"force\" equals \"true\"");
        // Evaluate looks functions up by name, so tokens made earlier call the replacement too,
        // with the number of arguments counted back then.
        _functions[name] = new(name, numArguments, evaluator);
    }

    public float Evaluate(string expression, IReadOnlyDictionary<string, float>? varValues = null) => Evaluate(ShuntingYard(expression), varValues);

    /// <param name="rpnTokens">In the order of <see cref="ShuntingYard(string)"/>.</param>
    /// <param name="varValues">Needed if there are variables.</param>
    public float Evaluate(IReadOnlyList<Token> rpnTokens, IReadOnlyDictionary<string, float>? varValues = null)
    {
        var stack = Fresh(_evalStack);
        for (int i = 0; i < rpnTokens.Count; i++)
        {
            var token = rpnTokens[i];
            switch (token.Type)
            {
                case TokenType.Number:
                    // Tokenize takes any run of digits and points as a number, so 1.2.3 fails only
                    // here, with a FormatException.
                    stack.Add(float.Parse(token.Value, CultureInfo.InvariantCulture));
                    break;
                case TokenType.Variable:
                    if (varValues is null || !varValues.TryGetValue(token.Value, out float value))
                        throw new ArgumentException($"couldn't evaluate variable: {token.Value}, please check your varValues");
                    stack.Add(value);
                    break;
                case TokenType.Function:
                    float[] arguments = new float[token.NumArguments];
                    // The last argument lies on top, so the array is filled from its end: pow(2,3)
                    // pops 3 into place 1, then 2 into place 0.
                    for (int place = arguments.Length - 1; place >= 0; place--) arguments[place] = Pop(stack);
                    stack.Add(_functions[token.Value].Evalueator(arguments));
                    break;
                case TokenType.Operator:
                    // The right one was pushed last and comes off first; for 8-3 that is 3, then
                    // 8.
                    float right = Pop(stack), left = Pop(stack);
                    stack.Add(_operators[token.Value].Evaluator(left, right));
                    break;
                case TokenType.NegativeSign:
                    stack.Add(-Pop(stack));
                    break;
            }
        }
        return Pop(stack);
    }

    // ---- from text to tokens ----

    public List<Token> Tokenize(string expression)
    {
        var tokens = Fresh(_tokensCache);
        var builder = (_tokenBuilder ?? new()).Clear();
        for (int i = 0; i < expression.Length; i++)
        {
            var type = DetermineType(expression[i]);
            if (type == TokenType.None) continue;
            builder.Append(expression[i]);
            char next = i + 1 < expression.Length ? expression[i + 1] : ' ';
            if (type is TokenType.Number or TokenType.Variable && DetermineType(next) == type) continue;
            // A minus after a number, variable or closing parenthesis subtracts; anywhere else it
            // is a sign. In 3-(-2) the first follows 3, the second an opening parenthesis.
            bool followsValue = tokens is [.., { Type: TokenType.Number or TokenType.Variable } or { Value: ")" }];
            if (expression[i] == '-' && !followsValue) type = TokenType.NegativeSign;
            string text = builder.ToString();
            if (type == TokenType.Variable && NumberedFunction(expression, i, text) is { } function)
            {
                tokens.Add(new(TokenType.Function, function));
                // Skips the digit, which went into the name: the 5 characters of atan2 less the 4
                // of atan make 1.
                i += function.Length - text.Length;
            }
            else if (type == TokenType.Variable && next == '(') tokens.Add(new(TokenType.Function, text.ToLowerInvariant()));
            else tokens.Add(new(type, text));
            builder.Clear();
        }
        // Runs when the list is complete, as a call is counted up to its closing parenthesis.
        // Calls within it are counted on the way, so the loop goes on behind it.
        for (int i = 0; i < tokens.Count; i++)
            if (tokens[i].Type == TokenType.Function) i = CheckFunctionNumArguments(tokens, i);
        return tokens;
    }

    /// <summary>A call whose name ends with a digit, as that of atan2 does. Other digits after letters are numbers.</summary>
    string? NumberedFunction(string expression, int lastLetter, string letters)
    {
        // The length is checked first, so that both characters after the letters exist.
        if (lastLetter + 2 >= expression.Length || expression[lastLetter + 2] != '(' || !char.IsDigit(expression[lastLetter + 1])) return null;
        string name = letters.ToLowerInvariant() + expression[lastLetter + 1];
        return _functions.ContainsKey(name) ? name : null;
    }

    TokenType DetermineType(char letter)
    {
        if (char.IsWhiteSpace(letter)) return TokenType.None;
        if (char.IsLetter(letter)) return TokenType.Variable;
        if (char.IsDigit(letter) || letter == '.') return TokenType.Number;
        if (letter is '(' or ')') return TokenType.Parenthesis;
        if (letter == ',') return TokenType.Comma;
        // Only the first character is compared, so an operator's name must be a single one.
        foreach (var (name, _) in _operators)
            if (name[0] == letter) return TokenType.Operator;
        throw new ArgumentException($"Wrong character: \"{letter}\"");
    }

    /// <summary>Counts what a call is given: each number, variable, call or group. Gives the place of its closing parenthesis.</summary>
    int CheckFunctionNumArguments(List<Token> tokens, int call)
    {
        string name = tokens[call].Value;
        if (!_functions.TryGetValue(name, out var function))
            throw new ArgumentException($"the function \"{name}\" is not supported, you can add your custom function by calling \"AddFunction()\" Method.");
        int depth = 0, count = 0;
        // Starts behind the opening parenthesis, which follows each call's name. In max(a, (b+1)),
        // a counts as one; b and 1 lie at depth 1 and don't count, but the parenthesis that closes
        // their group does, which makes 2.
        for (int i = call + 2; i < tokens.Count; i++)
        {
            var (type, value, _) = tokens[i];
            if (type == TokenType.Function)
            {
                i = CheckFunctionNumArguments(tokens, i);
                count++;
            }
            else if (value == "(") depth++;
            else if (value == ")" && depth == 0)
            {
                if (function.NumArguments >= 0 && function.NumArguments != count)
                    throw new ArgumentException($"function \"{name}\"NumArguments mismatch! expect: {function.NumArguments}, actual: {count}.");
                // Tokens are values, so the changed copy has to go back into the list. Evaluate
                // pops as many arguments as it says.
                tokens[call] = tokens[call] with { NumArguments = count };
                return i;
            }
            else if (value == ")") count += --depth == 0 ? 1 : 0;
            else if (depth == 0 && type is TokenType.Number or TokenType.Variable) count++;
        }
        throw new ArgumentException(unbalanced);
    }

    // ---- into the order in which they are calculated ----

    public List<Token> ShuntingYard(string expression) => ShuntingYard(Tokenize(expression));

    public List<Token> ShuntingYard(IReadOnlyList<Token> tokens)
    {
        List<Token> output = Fresh(_shuntingList), stack = Fresh(_shuntingStack);
        for (int i = 0; i < tokens.Count; i++)
        {
            var token = tokens[i];
            switch (token.Type)
            {
                case TokenType.Number or TokenType.Variable:
                    output.Add(token);
                    break;
                case TokenType.Function:
                    stack.Add(token);
                    break;
                case TokenType.Parenthesis when token.Value == "(":
                    stack.Add(token);
                    break;
                case TokenType.Parenthesis:
                    // Operators down to the opening parenthesis belong to the group and go out
                    // first; then the parenthesis is dropped, and a call that these were the
                    // arguments of follows them.
                    PopGroup();
                    Pop(stack);
                    if (stack is [.., { Type: TokenType.Function }]) output.Add(Pop(stack));
                    break;
                case TokenType.Comma:
                    // The opening parenthesis stays on the stack for the next argument.
                    PopGroup();
                    break;
                // A waiting sign goes out first, so -2*3 is (-2)*3. Operators that bind as tightly
                // or more follow: in 8-3-2 the second minus sends out the first, which gives 3,
                // not 7. An open parenthesis stops both loops, which is why 2*(-3) works.
                case TokenType.Operator or TokenType.NegativeSign:
                    while (stack is [.., { Type: TokenType.NegativeSign }]) output.Add(Pop(stack));
                    while (stack is [.., { Type: TokenType.Operator } top] && CompareOperators(token.Value, top.Value)) output.Add(Pop(stack));
                    stack.Add(token);
                    break;
                default:
                    throw new ArgumentException($"Wrong token: {token}");
            }
        }
        while (stack.Count > 0)
        {
            var rest = Pop(stack);
            // A closing parenthesis takes its opening one off the stack, so one still here was
            // never closed.
            if (rest.Type == TokenType.Parenthesis) throw new ArgumentException(unbalanced);
            output.Add(rest);
        }
        return output;

        // With no opening parenthesis the stack runs empty and Peek throws, as for a stray closing
        // one or a comma outside parentheses.
        void PopGroup()
        {
            while (Peek(stack).Value != "(") output.Add(Pop(stack));
        }
    }

    /// <summary>Whether the one on the stack is calculated before the new one.</summary>
    bool CompareOperators(string op1, string op2) => CompareOperators(_operators[op1], _operators[op2]);
    /// <summary>
    /// op1 is the new one. At equal precedence the earlier goes first, unless the new one is right
    /// associative.
    /// </summary>
    static bool CompareOperators(Operator op1, Operator op2) => op1.RightAssociative ? op1.Precedence < op2.Precedence : op1.Precedence <= op2.Precedence;

    static List<T> Fresh<T>(List<T>? cached)
    {
        cached?.Clear();
        return cached ?? [];
    }

    /// <summary>
    /// The exception is an ArgumentException too, so those who catch that also get this one, as for
    /// 2+, which lacks its right side.
    /// </summary>
    static T Peek<T>(List<T> stack) => stack.Count > 0 ? stack[^1] : throw new ArgumentOutOfRangeException(nameof(stack), "The expression lacks a value");

    static T Pop<T>(List<T> stack)
    {
        var top = Peek(stack);
        stack.RemoveAt(stack.Count - 1);
        return top;
    }
}
