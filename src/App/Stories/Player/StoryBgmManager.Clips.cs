namespace Lumetto.CodingTools;

// What begins and ends with the clips.
public partial class StoryBgmManager
{
    void VideoStartPlay(int index)
    {
        _currentVideoIndex = index;
        _videoBgmOptions = BgmOptions.FindAll(option => option.VideoIndex == index);
        PlayVideoBgm(0);
        StopBgm(Playing.Find(data => data.BgmOption.DisappearVideoIndex == index));
        if (_isCleared) Restore(index);
        _isCleared = false;
    }

    void PlayVideoBgm(double time)
    {
        // Backwards: each new piece takes the place of the last, so of several that are due the first in the list remains.
        for (int i = (_videoBgmOptions?.Count ?? 0) - 1; i >= 0; i--)
        {
            var option = _videoBgmOptions![i];
            if (option.Time > time) continue;
            if (Platform.IsDebug) Note(option);
            PlayBgm(option);
            _videoBgmOptions.RemoveAt(i);
        }
        StopBgm(Playing.FindLast(data => data.BgmOption.DisappearTime is not -1 and var end && end <= time));
    }

    void Note(BgmOption option) => Log.Info($"""
        Video{_currentVideoIndex}-在{option.Time}处播放{option.Bgm?.Name}
        出现持续时间:{option.AppearDuration}
        是否循环:{option.IsLoop}
        消失视频片段索引:{option.DisappearVideoIndex}
        消失持续时间:{option.DisappearDuration}
        """);

    /// <summary>After a jump, the loop that would be heard here if the story had been seen from its beginning.</summary>
    void Restore(int index)
    {
        var loop = BgmOptions.Find(option => option.IsLoop && option.DisappearVideoIndex > index);
        if (loop?.Bgm == null || _bgm.GetAudio(loop.Bgm.Name) is not null) return;
        int begin = loop.VideoIndex;
        for (int i = Math.Min(loop.BgmIndex, BgmOptions.Count - 1); begin == -1 && i >= 0; i--) begin = BgmOptions[i].VideoIndex;
        if (begin == -1 || begin >= index) return;
        if (Platform.IsDebug) Log.Info((loop.VideoIndex != -1 ? "1" : "2") + ".重新播放【因快捷进入大互动或快进】之前循环背景音乐被销毁或未生成的背景音乐：" + loop.Bgm.Name);
        PlayBgm(loop);
    }
}
