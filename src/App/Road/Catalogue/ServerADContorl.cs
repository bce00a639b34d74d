using Lumetto.CodingTools;
using Lumetto.Product;
using Lumetto.Yiro;
using Lumetto.zorblyV2;

namespace Lumetto.Zorbly;

/// <summary>
/// Shows or hides the host's banner in a game as the maker's server says, which only the international edition asks. A game
/// of which the server says nothing has none.
/// </summary>
public class ServerADContorl : Component
{
    const string url = "v4/get_ad_kids_lock";

    /// <summary>As the server numbers that edition, and its channel.</summary>
    const int international = 3;
    const string channelName = "A005";

    /// <summary>Seconds for the server to answer. After them, what is known decides.</summary>
    const float patience = 0.5f;

    static ServerADContorl? _instance;

    readonly List<DataInfo> _dataInfos = [];

    /// <summary>The last answer was a failure.</summary>
    public bool initFail;

    public static string ServerBaseUrl => LmServerDataExchange.ServerBaseUrl;

    public IEnumerator GetDataFromServer(int platform, string channel)
    {
        string form = FormattableString.Invariant($$"""{"platform":"{{platform}}", "channel":{{LmJson.Serialize(channel)}}}""");
        yield return new LmServerDataExchange(ServerBaseUrl, url, form, answer =>
        {
            _dataInfos.AddRange((answer ?? []).Select(static game => game?.To<DataInfo>()).OfType<DataInfo>());
            initFail = false;
        }, fail =>
        {
            if (!CommonUtility.IsIOSPlatform) DebugBuild.LogError("------获取服务器数据失败-----" + fail.info);
            initFail = true;
        });
    }

    /// <param name="gameName">As the server knows it. Without it, or without a kind, the caller decides alone.</param>
    /// <param name="kind_type">The game's kind.</param>
    /// <param name="isShow">False hides it, whatever the server says.</param>
    public void PlayOrHideAD(string gameName, string kind_type, bool isShow)
    {
        if (!BasicEntryInternalExt.IsChannelInternational()) return;
        DebugBuild.Log(gameName + ":" + isShow);
        if (gameName == "" || kind_type == "")
        {
            Show(isShow);
            return;
        }
        AskAgain();
        DebugBuild.Log("调用广告接口");
        this.InvokeWaitForSeconds(() => Show(IsOpen(game => game.name == gameName && game.kind_id == kind_type, DebugBuild.Log) && isShow), patience);

        static void Show(bool isShown)
        {
            if (isShown) BannerAD.Show(ADPosition.TOP_CENTER);
            else BannerAD.Hide();
        }
    }

    /// <summary>Lets the game itself show the banner, or not.</summary>
    /// <param name="des">The game's package.</param>
    public void CheckHotFixGameAD(string des)
    {
        AskAgain();
        Log.Error("调用广告接口");
        this.InvokeWaitForSeconds(() =>
        {
            if (IsOpen(game => game.name == ChangeLabel(des), Log.Error)) Ads.BannerADOpen();
            else Ads.BannerADClose();
        }, patience);
    }

    /// <summary>The title under which the server lists a package such as "01.runner".</summary>
    public string ChangeLabel(string name) => GlobalData.GetNewNameByOldName(name);

    protected override void OnCreated()
    {
        if (_instance != null)
        {
            Object.Destroy();
            return;
        }
        _instance = this;
        Object.Keep();
    }

    protected override void OnStarted()
    {
        if (BasicEntryInternalExt.IsChannelInternational()) Ask();
    }

    void Ask() => StartRoutine(GetDataFromServer(international, channelName));

    void AskAgain()
    {
        if (_dataInfos.Count == 0 && Utility.internetReachability > 0) Ask();
    }

    bool IsOpen(Predicate<DataInfo> isGame, Action<string> log)
    {
        var game = _dataInfos.Find(isGame);
        log(_dataInfos.Count == 0 ? "无法从服务器上获取数据" : game is null ? "后台不存在该游戏" : game.banner_state == "1" ? "后台有开启广告" : "后台无开启广告");
        return game?.banner_state == "1";
    }

    /// <summary>What the server says of one game, by its names.</summary>
    public class DataInfo
    {
        public string name = "", kind_id = "1", open_state = "1", update_time = "00000000000", banner_state = "1";
    }
}
