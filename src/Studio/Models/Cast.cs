namespace Studio;

/// <summary>Everything there is to play with.</summary>
public static class Cast
{
    public static readonly Func<ModelDesign>[] Models = [Finch.Create];
}
