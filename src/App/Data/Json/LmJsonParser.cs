/*
 * Parses JSON by recursive descent. Parse makes a parser for one text; NextToken recognises what
 * comes next, and ParseByToken picks the method that reads it, which calls back for nested values.
 * They share position, which only moves forward, and depth, which Enter raises and Leave lowers.
 * With noWrapper the result is plain maps, lists and values; otherwise each value is wrapped
 * together with the options, which later decide how dates are read.
 */
using System.Buffers;
using System.Globalization;

namespace Lumetto.Yiro;

/// <summary>
/// Reads one JSON text in one pass. It is lenient: commas are optional, text after the first value is ignored, and a
/// malformed part becomes null within an otherwise good tree. Only text that breaks off raises an error.
/// </summary>
public sealed class LmJsonParser : IDisposable
{
    /// <summary>
    /// Besides white space, the characters that end a bare word or number.
    /// </summary>
    const string WORD_BREAK = "{}[],:\"";

    enum TOKEN { NONE, CURLY_OPEN, CURLY_CLOSE, SQUARED_OPEN, SQUARED_CLOSE, COLON, COMMA, STRING, NUMBER, TRUE, FALSE, NULL }

    /// <summary>
    /// Boxed once, so that reading a flag allocates no new box.
    /// </summary>
    static readonly object yes = true, no = false;

    readonly string json;
    readonly bool noWrapper;
    readonly LmJsonOptions? options;
    /// <summary>
    /// The pool may lend a longer array, but Key uses only the first 64 slots.
    /// </summary>
    readonly string?[] knownKeys = ArrayPool<string?>.Shared.Rent(64);
    int position;
    int depth;
    /// <summary>
    /// Once set it stays set: NextToken then gives NONE, each open array or object returns null,
    /// and so does the whole parse.
    /// </summary>
    bool tooDeep;

    LmJsonParser(string jsonString, bool noWrapper, LmJsonOptions? options)
    {
        json = jsonString;
        this.noWrapper = noWrapper;
        this.options = options;
    }

    /// <summary>
    /// An empty text raises here, so LmJson rules out blank ones beforehand.
    /// </summary>
    public static object? Parse(string jsonString, bool noWrapperObj = false, LmJsonOptions? options = null)
    {
        using var parser = new LmJsonParser(jsonString, noWrapperObj, options);
        return parser.ParseValue();
    }

    /// <summary>Lends its table of keys to the next text.</summary>
    public void Dispose() => ArrayPool<string?>.Shared.Return(knownKeys, clearArray: true);

    public static bool IsWordBreak(char c) => char.IsWhiteSpace(c) || WORD_BREAK.Contains(c);

    bool AtEnd => position >= json.Length;

    char PeekChar => AtEnd ? throw BrokenOff() : json[position];

    /// <summary>
    /// Reading this property moves position, so each token may be asked for once. Commas, closing
    /// brackets and words are consumed; at a quote, digit, colon or opening bracket position stays
    /// put, and the method that handles it must step on.
    /// </summary>
    TOKEN NextToken
    {
        get
        {
            if (tooDeep) return TOKEN.NONE;
            EatWhitespace();
            // Running out while skipping white space is no error here, but starting at the end is:
            // "[1, " gives null, while "[1," raises in PeekChar.
            if (AtEnd) return TOKEN.NONE;
            switch (json[position])
            {
                case '"': return TOKEN.STRING;
                case ',': position++; return TOKEN.COMMA;
                case '-' or (>= '0' and <= '9'): return TOKEN.NUMBER;
                case ':': return TOKEN.COLON;
                case '[': return TOKEN.SQUARED_OPEN;
                case ']': position++; return TOKEN.SQUARED_CLOSE;
                case '{': return TOKEN.CURLY_OPEN;
                case '}': position++; return TOKEN.CURLY_CLOSE;
                default:
                    return NextWord() switch
                    {
                        "false" => TOKEN.FALSE,
                        "true" => TOKEN.TRUE,
                        "null" => TOKEN.NULL,
                        _ => TOKEN.NONE,
                    };
            }
        }
    }

    object? ParseValue() => ParseByToken(NextToken);

    /// <summary>
    /// Tokens that can't start a value, such as a stray comma or closing bracket, give null.
    /// </summary>
    object? ParseByToken(TOKEN token) => token switch
    {
        TOKEN.CURLY_OPEN => noWrapper ? ParseObject<object>() : ParseObject<LmJsonObject>(),
        TOKEN.SQUARED_OPEN => noWrapper ? ParseArray<object>() : ParseArray<LmJsonObject>(),
        TOKEN.STRING => WrapOrNot(ParseString()),
        TOKEN.NUMBER => ParseNumber(),
        TOKEN.TRUE => WrapOrNot(yes),
        TOKEN.FALSE => WrapOrNot(no),
        TOKEN.NULL => WrapOrNot(null),
        _ => null,
    };

    object? ParseObject<T>() where T : class
    {
        if (!Enter()) return null;
        var members = new Dictionary<string, T?>();
        while (true)
        {
            switch (NextToken)
            {
                case TOKEN.COMMA:
                    continue;
                case TOKEN.NONE:
                    return Leave(null);
                case TOKEN.CURLY_CLOSE:
                    return Leave(WrapOrNot(members));
                default:
                    string key = ParseString(isKey: true);
                    // The object is given up, and whatever surrounds it goes on reading from this
                    // point.
                    if (NextToken != TOKEN.COLON) return Leave(null);
                    // NextToken left the colon unread.
                    position++;
                    // A repeated name overwrites the earlier one: {"a":1,"a":2} gives 2.
                    members[key] = (T?)ParseValue();
                    continue;
            }
        }
    }

    object? ParseArray<T>() where T : class
    {
        if (!Enter()) return null;
        var items = new List<T?>();
        while (true)
        {
            var token = NextToken;
            switch (token)
            {
                case TOKEN.COMMA:
                    continue;
                case TOKEN.NONE or TOKEN.COLON:
                    return Leave(null);
                case TOKEN.SQUARED_CLOSE:
                    return Leave(WrapOrNot(items));
                default:
                    // The token is passed on, not read again, because a word such as true is
                    // already consumed.
                    items.Add((T?)ParseByToken(token));
                    continue;
            }
        }
    }

    /// <summary>Steps past the opening bracket. Beyond the depth limit nothing more is read, so everything around fails too.</summary>
    bool Enter()
    {
        // A failed Enter has no matching Leave, which doesn't matter because nothing more is read
        // after it.
        position++;
        tooDeep = ++depth > LmJson.MaxDepth;
        return !tooDeep;
    }

    /// <summary>
    /// Needed on good and malformed ends alike; otherwise neighbours would add up and 600 flat
    /// objects in a row would pass the limit.
    /// </summary>
    object? Leave(object? result)
    {
        depth--;
        return result;
    }

    /// <summary>
    /// Starts at the opening quote. Text without a backslash before its closing quote is cut out in
    /// one slice; otherwise position still stands at the first character and the slower method
    /// takes over. A missing closing quote makes the string run to the end of the text.
    /// </summary>
    string ParseString(bool isKey = false)
    {
        position = Math.Min(position + 1, json.Length);
        var rest = json.AsSpan(position);
        int end = rest.IndexOfAny('"', '\\');
        if (end >= 0 && rest[end] == '\\') return ParseEscapedString();

        var text = end < 0 ? rest : rest[..end];
        position = end < 0 ? json.Length : position + end + 1;
        return isKey ? Key(text) : text.ToString();
    }

    /// <summary>
    /// Copies the runs between escapes. An unknown escape is dropped with its letter, so a\qb gives
    /// ab.
    /// </summary>
    string ParseEscapedString()
    {
        var text = new System.Text.StringBuilder();
        while (!AtEnd)
        {
            var rest = json.AsSpan(position);
            int plain = rest.IndexOfAny('"', '\\');
            text.Append(plain < 0 ? rest : rest[..plain]);
            position = plain < 0 ? json.Length : position + plain + 1;
            // Also stops when the text ends right after a backslash, keeping what was read so far.
            if (plain < 0 || rest[plain] == '"' || AtEnd) break;

            char escape = json[position++];
            switch (escape)
            {
                case '"' or '/' or '\\': text.Append(escape); break;
                case 'b': text.Append('\b'); break;
                case 'f': text.Append('\f'); break;
                case 'n': text.Append('\n'); break;
                case 'r': text.Append('\r'); break;
                case 't': text.Append('\t'); break;
                case 'u':
                    if (json.Length - position < 4) throw new FormatException("The JSON text ends inside an escape.");
                    // Each escape gives one UTF-16 unit, so a character beyond the basic plane
                    // comes from two in a row. Four characters that aren't hex digits raise a
                    // FormatException.
                    text.Append((char)ushort.Parse(json.AsSpan(position, 4), NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture));
                    position += 4;
                    break;
            }
        }
        return text.ToString();
    }

    /// <summary>Records repeat their member names: one text serves them all.</summary>
    string Key(ReadOnlySpan<char> text)
    {
        // The slot below needs a first and a last character.
        if (text.IsEmpty) return "";
        // The slot comes from length, first and last character: "id" gives 2*31 + 105*7 + 100 =
        // 897, and 897 & 63 is 1. Names that share a slot replace each other, which costs a new
        // string but never gives a wrong key.
        ref string? known = ref knownKeys[(text.Length * 31 + text[0] * 7 + text[^1]) & 63];
        if (known is null || !text.SequenceEqual(known)) known = text.ToString();
        return known;
    }

    object? ParseNumber()
    {
        var word = NextWord();
        // Without a point the number stays whole: long first, then ulong for values above long's
        // range, and double only for an exponent, so 1e3 gives 1000.0. A word that reads as none
        // of these, such as 12abc, gives 0.
        if (!word.Contains('.'))
        {
            if (long.TryParse(word, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out long whole)) return WrapOrNot(whole);
            if (ulong.TryParse(word, NumberStyles.None, CultureInfo.InvariantCulture, out ulong large)) return WrapOrNot(large);
            if (!word.ContainsAny('e', 'E')) return WrapOrNot(0L);
        }
        bool reads = double.TryParse(word, NumberStyles.AllowLeadingSign | NumberStyles.AllowDecimalPoint | NumberStyles.AllowExponent,
            CultureInfo.InvariantCulture, out double number);
        // The kind survives a failed read: 1.2.3 gives a floating 0, and 1e5x a whole one.
        return reads || word.Contains('.') ? WrapOrNot(number) : WrapOrNot(0L);
    }

    object? WrapOrNot(object? item) => noWrapper ? item : new LmJsonObject(item, options);

    void EatWhitespace()
    {
        while (char.IsWhiteSpace(PeekChar))
        {
            position++;
            if (AtEnd) break;
        }
    }

    /// <summary>
    /// Stops at the break character without consuming it, so the next token can still see it.
    /// </summary>
    ReadOnlySpan<char> NextWord()
    {
        int start = position;
        while (!AtEnd && !IsWordBreak(json[position])) position++;
        return json.AsSpan(start, position - start);
    }

    static FormatException BrokenOff()
    {
        var error = new FormatException("The JSON text breaks off.");
        YLog.Info("Wrong char index:", -1);
        YLog.Exception(error);
        return error;
    }
}
