using System.Collections.Immutable;
using System.Linq;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Rules;

/// <summary>
/// Refuses tuples of more than two values: a reader would have to count which value belongs to which name.
/// Only exchanging values, <c>(a, b, c) = (b, c, a)</c>, is clearer that way.
/// </summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class WideTuples : DiagnosticAnalyzer
{
    static readonly DiagnosticDescriptor rule = new("ZB0001", "Wide tuple",
        "Give these {0} values names: one setting a line, an initializer, or a record", "Style", DiagnosticSeverity.Warning, isEnabledByDefault: true);

    public override ImmutableArray<DiagnosticDescriptor> SupportedDiagnostics { get; } = ImmutableArray.Create(rule);

    public override void Initialize(AnalysisContext context)
    {
        context.ConfigureGeneratedCodeAnalysis(GeneratedCodeAnalysisFlags.None);
        context.EnableConcurrentExecution();
        context.RegisterSyntaxNodeAction(CheckValue, SyntaxKind.TupleExpression);
        context.RegisterSyntaxNodeAction(CheckType, SyntaxKind.TupleType);
    }

    static void CheckValue(SyntaxNodeAnalysisContext context)
    {
        var tuple = (TupleExpressionSyntax)context.Node;
        if (tuple.Arguments.Count > 2 && !IsExchange(tuple)) Report(context, tuple.Arguments.Count);
    }

    static void CheckType(SyntaxNodeAnalysisContext context)
    {
        int count = ((TupleTypeSyntax)context.Node).Elements.Count;
        if (count > 2) Report(context, count);
    }

    static bool IsExchange(TupleExpressionSyntax tuple)
    {
        if (tuple.Parent is not AssignmentExpressionSyntax { Left: TupleExpressionSyntax to, Right: TupleExpressionSyntax from }) return false;
        var targets = to.Arguments.Select(static argument => argument.ToString()).ToImmutableHashSet();
        return from.Arguments.All(argument => targets.Contains(argument.ToString()));
    }

    static void Report(SyntaxNodeAnalysisContext context, int count) =>
        context.ReportDiagnostic(Diagnostic.Create(rule, context.Node.GetLocation(), count));
}
