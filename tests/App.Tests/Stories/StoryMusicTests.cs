/*
 * Checks which background music plays as the story moves from clip to clip. The clip events are
 * raised by hand, so no film or player is needed, and the audible tracks are read from
 * AudioMaster.
 */
using Lumetto.CodingTools;
using Lumetto.Yiro;

namespace App.Tests.Stories;

public class StoryMusicTests
{
    [GameFact]
    public void MusicEndsWithItsClipWhateverPlayedBeforeIt()
    {
        var music = new SceneObject("Music") { Active = false };
        music.Add<StoryBgmManager>().BgmOptions =
        [
            new() { Bgm = Clip("short", 1), VideoIndex = 0, DisappearVideoIndex = 3 },
            new() { Bgm = Clip("after it", 60), BgmIndex = 0, IsLoop = true, DisappearVideoIndex = 3 },
            new() { Bgm = Clip("in its place", 60), VideoIndex = 2, IsLoop = true, DisappearVideoIndex = 3 },
        ];
        music.Active = true;
        Play.Frames(2);
        // Indexed by clip. At clip 3 the music has reached its DisappearVideoIndex, so nothing may
        // be heard.
        string[] heard = ["short", "after it", "in its place", ""];
        for (int clip = 0; clip < heard.Length; clip++)
        {
            StoryVideoPlayerEvent.Ins.VideoStartPlayEvent!(clip);
            Play.Seconds(0.5f);
            // The one-second track ends about now; the extra second lets its successor, tied to it
            // by BgmIndex 0, begin.
            if (clip == 1) Play.Seconds(1);
            Assert.Equal(heard[clip], string.Join(", ", AudioMaster.Get("Lumetto.Story.Bgm")!.AudioDataList.Where(static audio => audio.IsPlaying).Select(static audio => audio.Key)));
        }

        static AudioClip Clip(string name, int seconds) => new(name, seconds * 1000, 1, 1000);
    }
}
