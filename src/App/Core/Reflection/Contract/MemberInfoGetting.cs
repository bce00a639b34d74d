using System.Linq.Expressions;

/// <summary>Names members without writing their names as texts.</summary>
public static class MemberInfoGetting
{
    /// <summary>"Length" for <c>(string text) => text.Length</c>.</summary>
    public static string GetMemberName<T>(Expression<Func<T, object?>> accessor)
    {
        // Numbers and other values are boxed on their way out.
        var body = accessor.Body is UnaryExpression { NodeType: ExpressionType.Convert } boxed ? boxed.Operand : accessor.Body;
        return ((MemberExpression)body).Member.Name;
    }
}
