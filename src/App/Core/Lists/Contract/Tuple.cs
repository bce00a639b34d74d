/// <summary>Several results at once. Two with equal members are still two.</summary>
public class Tuple<TA, TB>(TA a, TB b)
{
    public TA A { get; } = a;
    public TB B { get; } = b;
}

public class Tuple<TA, TB, TC>(TA a, TB b, TC c) : Tuple<TA, TB>(a, b)
{
    public TC C { get; } = c;
}

public class Tuple<TA, TB, TC, TD>(TA a, TB b, TC c, TD d) : Tuple<TA, TB, TC>(a, b, c)
{
    public TD D { get; } = d;
}
