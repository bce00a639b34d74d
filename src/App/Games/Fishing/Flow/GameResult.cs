namespace Gofishing;

/// <summary>How the last trip to the pond ended.</summary>
public enum GameResult
{
    /// <summary>There was none, or the next customer has come since.</summary>
    空 = 0,
    成功 = 1,
    失败 = 2,
}
