using IOSPacker;
using Lumetto.CodingTools;
using Lumetto.Yiro.AssetBundleManager;
using Lumetto.Yiro.Lib;
using Zorbly.Content;

namespace Zorbly.Home;

/// <summary>
/// The garden where a child waits for a place that is being downloaded. As long as more of it comes, it rains and a flower
/// grows; when it opens, the way goes on. What has come stays, also if the child goes home meanwhile.
/// </summary>
public sealed class Delivery : Component
{
    public const string Scene = "delivery";

    /// <summary>Seconds between two attempts.</summary>
    const float pause = 4;

    const float dry = 1.5f;      // seconds in which nothing has come, after which the rain stops
    const float tellAfter = 4;   // after which the child is told
    const float patience = 12;   // after which the way leads home

    /// <summary>A server that can't go on where it broke off sends all of a file again. What comes more often comes in vain.</summary>
    const int fewTimes = 2;

    static string project = "";
    static Action? goOn;

    public GrowingFlower? Flower;
    public ParticleSystem? Rain;
    public Animator? Finch;

    PackageDownloader downloader = null!;
    PackerAssetBundleLoader? back;
    DownSoundType told;
    float there, came;           // bytes that are on the device, and all that this visit has seen coming
    float lastData;
    bool hasLackedRoom;

    float Quiet => Time.RealNow - lastData;

    /// <param name="project">What is fetched.</param>
    /// <param name="goOn">Called as soon as it is there.</param>
    public static void Begin(string project, Action goOn)
    {
        Delivery.project = project;
        Delivery.goOn = goOn;
        if (Scenes.Load(Scene) is { } load) load.Completed += _ => { if (load.IsBroken) Road.Home(); else SceneTrans.Expand(); };
        else Road.Home();
    }

    protected override void OnStarted()
    {
        back = PackerAssetBundleLoader.Main;
        back.SetReplaceBackAction(Road.Home);
        back.SetBackShow(true);
        lastData = Time.RealNow;
        downloader = Object.Add<PackageDownloader>();
        downloader.OnUpdate += Follow;
        StartRoutine(Fetch());
    }

    protected override void OnDestroyed() => back?.RemoveReplaceBackAction(Road.Home);

    protected override void OnFrame()
    {
        bool rains = Quiet < dry;
        if (Rain is { } rain && rains != rain.IsPlaying)
        {
            if (rains) rain.Play();
            else rain.Stop();
        }
    }

    void Follow(PackageDownloader download)
    {
        float all = download.CurrentStateTotalValue, before = there;
        if (download.CurrentState != PackageDownloader.emState.DownloadAssetBundle || all <= 0) return;
        if (told == DownSoundType.空间不足)
        {
            told = DownSoundType.NULL; // there is room again, and what fails from now on is the network
            if (!hasLackedRoom) lastData = Time.RealNow; // once: room that comes and goes would keep the child here for ever
            hasLackedRoom = true;
        }
        there = download.CurrentStateCompleteValue;
        if (there <= before) return;
        came += there - before;
        if (came > fewTimes * all) return;
        Flower!.Progress = 0.95f * there / all; // the rest is unpacking
        lastData = Time.RealNow;
        if (told != DownSoundType.正在下载) Finch?.CrossFade("idle", 0.3f);
        told = DownSoundType.正在下载; // if it breaks off again, the child hears of it again
    }

    IEnumerator Fetch()
    {
        yield return Wait.Seconds(0.8f);
        Tell(Lumetto.Yiro.AssetBundleManager.Utility.internetReachability == 0 ? DownSoundType.无网络 : DownSoundType.正在下载);
        while (true)
        {
            var error = emErrorCode.DownloadFailed; // also if the attempt breaks off
            yield return StartRoutine(Attempt(result => error = result));
            if (error == emErrorCode.None) break;
            Tell(error == emErrorCode.NoSpace ? DownSoundType.空间不足 : DownSoundType.无网络);
            yield return Wait.Seconds(Math.Clamp(patience - Quiet, 0, pause));
            if (Quiet < patience) continue;
            Road.GiveUp($"{project} can't be fetched: {error}", forGood: false);
            yield break;
        }
        yield return StartRoutine(Flower!.Open());
        Finch?.CrossFade("happy", 0.15f, normalizedTime: 0);
        yield return Wait.Seconds(1.6f);
        goOn?.Invoke();
    }

    IEnumerator Attempt(Action<emErrorCode> end)
    {
        downloader.Reset();
        DomainManager.DownloadFromUrlCombine(downloader, project);
        while (!downloader.IsDone)
        {
            if (Quiet >= patience) yield break;
            yield return null;
            if (Quiet > tellAfter) Tell(DownSoundType.无网络);
        }
        if (!downloader.IsFailed)
        {
            var unpacking = Task.Run(static () => ProjectStore.Install(project));
            while (!unpacking.IsCompleted) yield return null;
            end(unpacking.Result);
        }
        else end(downloader.ErrorCode);
    }

    /// <summary>Once, not at each attempt. Where there is no room, the network isn't to blame for the silence.</summary>
    void Tell(DownSoundType tip)
    {
        if (tip == told || tip == DownSoundType.无网络 && told == DownSoundType.空间不足) return;
        told = tip;
        if (tip != DownSoundType.正在下载) Finch?.CrossFade("sad", 0.3f);
        DownloadSoundManager.Ins.PlaySound(tip);
    }
}
