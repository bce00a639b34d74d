/// <summary>The clips of the fish game, found by their names.</summary>
public class GameAudioManage : Lumetto.Zorbly.Singleton<GameAudioManage>
{
    public List<AudioClip> AudioClips = [];
}
