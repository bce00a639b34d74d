using System.Collections.Immutable;
using System.Linq;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Rules;

/// <summary>
/// Refuses tuples of more than two values: a reader would have to count which value belongs to which name. Three things
/// are clearer with them and allowed: exchanging values, <c>(a, b, c) = (b, c, a)</c>, comparing several at once, and
/// writing a value of a named type that is made for it.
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
        if (tuple.Arguments.Count > 2 && !IsExchange(tuple) && !IsCompared(tuple) && !IsNamed(tuple, context)) Report(context, tuple.Arguments.Count);
    }

    static void CheckType(SyntaxNodeAnalysisContext context)
    {
        int count = ((TupleTypeSyntax)context.Node).Elements.Count;
        if (count > 2 && context.Node.FirstAncestorOrSelf<ConversionOperatorDeclarationSyntax>() is null) Report(context, count);
    }

    /// <summary>At least two variables get each other's values, so that an order of single lines would be wrong.</summary>
    static bool IsExchange(TupleExpressionSyntax tuple)
    {
        if (tuple.Parent is not AssignmentExpressionSyntax { Left: TupleExpressionSyntax to, Right: TupleExpressionSyntax from }) return false;
        var targets = to.Arguments.Select(static argument => argument.ToString()).ToImmutableHashSet();
        return from.Arguments.Count(argument => targets.Contains(argument.ToString())) > 1;
    }

    /// <summary>The values stand beside those that they are compared with.</summary>
    static bool IsCompared(TupleExpressionSyntax tuple) => tuple.Parent switch
    {
        SwitchExpressionSyntax or SwitchStatementSyntax or IsPatternExpressionSyntax => true,
        BinaryExpressionSyntax binary => binary.IsKind(SyntaxKind.EqualsExpression) || binary.IsKind(SyntaxKind.NotEqualsExpression),
        ArgumentSyntax { Parent.Parent: InvocationExpressionSyntax { Expression: MemberAccessExpressionSyntax { Name.Identifier.Text: "Equal" or "NotEqual" } } } => true,
        _ => false,
    };

    static bool IsNamed(TupleExpressionSyntax tuple, SyntaxNodeAnalysisContext context) =>
        context.SemanticModel.GetTypeInfo(tuple, context.CancellationToken).ConvertedType is { IsTupleType: false, TypeKind: TypeKind.Struct };

    static void Report(SyntaxNodeAnalysisContext context, int count) =>
        context.ReportDiagnostic(Diagnostic.Create(rule, context.Node.GetLocation(), count));
}
