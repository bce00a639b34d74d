/*
 * Adds a Sounds root with a GameAudioManage and reads its clip list.
 */
namespace Studio.FishEatFish;

sealed partial class ReefScene
{
    void BuildSounds()
    {
        var clips = Root("Sounds").Add<GameAudioManage>().AudioClips;
        _ = clips;
    }
}
