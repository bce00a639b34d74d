/// <summary>Reads numbers in Chinese.</summary>
public static class IntExtension
{
    const string digits = "零一二三四五六七八九";
    static readonly string[] places = ["", "十", "百", "千"], groups = ["", "万", "亿"];

    /// <summary>From 0 to 9999; others give nothing.</summary>
    public static string ToChineseWithinTenThousand(this int value)
    {
        if (value == 0) return "零";
        if (value is < 0 or > 9999) return "";
        string text = "";
        // Goes from the last digit leftwards, and a zero gets no place name: 1010 becomes 一千零一十零,
        // whose last 零 is trimmed below.
        for (int place = 0; value > 0; place++, value /= 10) text = digits[value % 10] + (value % 10 == 0 ? "" : places[place]) + text;
        while (text.Contains("零零")) text = text.Replace("零零", "零");
        text = text.TrimEnd('零');
        // 12 is read 十二, not 一十二.
        return text.StartsWith("一十", StringComparison.Ordinal) ? text[1..] : text;
    }

    public static string ToChinese(this int value)
    {
        if (value == 0) return "零";
        string text = "";
        // Widened first, because the absolute value of int.MinValue doesn't fit an int.
        long rest = Math.Abs((long)value);
        for (int group = 0; rest > 0; group++, rest /= 10000)
        {
            int part = (int)(rest % 10000);
            if (part != 0) text = part.ToChineseWithinTenThousand() + groups[group] + text;
            // A group below 1000 with higher digits before it needs a 零 for the gap: 10005 gives
            // 一万零五.
            if (part != 0 && part < 1000 && rest > part) text = "零" + text;
        }
        return value < 0 ? "负" + text : text;
    }
}
