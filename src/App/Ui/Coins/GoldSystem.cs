using Lumetto.Zorbly;

/// <summary>Throws coins as a reward, out of a point of the scene.</summary>
public class GoldSystem : Singleton<GoldSystem>
{
    /// <summary>What a child is rewarded for.</summary>
    public enum RewardType { ClickSongBubble, CompleteSong, CompletePoem, CompleteMovie, TalkWithFenx, PlayWithFenx, DownloadApp, ChoiceRightAnswer }

    const float lift = 0.095f; // as high as a coin's middle is above its rim

    /// <summary>Coins that are still there.</summary>
    public int coinCount { get; private set; }

    public void ThrowCoins(int count, Vector3 pos, string source, int coinValue = 1, Coin.AreaType areaType = Coin.AreaType.NotMiddle, bool isCloseToOrigin = false) =>
        ThrowCoinsNoSpring(count, pos, source, null, null, true, coinValue, areaType, isCloseToOrigin);

    public void ThrowCoins(int count, Vector3 pos, string source, Action? destoryAction, List<Vector3>? normalDic, int coinValue = 1,
        Coin.AreaType areaType = Coin.AreaType.NotMiddle, bool isCloseToOrigin = false) =>
        ThrowCoinsNoSpring(count, pos, source, destoryAction, normalDic, true, coinValue, areaType, isCloseToOrigin);

    /// <param name="destoryAction">Called when the last coin of this throw is gone.</param>
    /// <param name="normalDic">Directions for <see cref="Coin.AreaType.CustomDirection"/>, taken in turn.</param>
    /// <param name="spring">They bounce when they land.</param>
    public void ThrowCoinsNoSpring(int count, Vector3 pos, string source, Action? destoryAction, List<Vector3>? normalDic, bool spring = true, int coinValue = 1,
        Coin.AreaType areaType = Coin.AreaType.NotMiddle, bool isCloseToOrigin = false)
    {
        int left = count;
        coinCount += count;
        if (count <= 0) destoryAction?.Invoke();
        for (int i = 0; i < count; i++)
        {
            var coin = Resources.Load<SceneObject>("金币/金币")!.Copy(pos + new Vector3(0, lift, 0)).Get<Coin>()!;
            coin.coinInfo = new()
            {
                Value = coinValue,
                IsCloseToOrigin = isCloseToOrigin,
                Area = areaType,
                source = source,
                direction = normalDic is { Count: > 0 } ? normalDic[i % normalDic.Count] : default,
                spring = spring,
            };
            coin.destoryAction = () =>
            {
                coinCount--;
                if (--left == 0 && this != null) destoryAction?.Invoke();
            };
        }
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Active = false;
    }
}
