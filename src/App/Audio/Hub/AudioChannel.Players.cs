/*
 * Builds players that drive sounds of this channel over time: sequences, beat callbacks and
 * layered music. Each gets a new SceneObject of its own and is set up through SetData. Sequences
 * and layers receive the channel and their options there, while a tempo receives a sound that Play
 * has already started or refused.
 */
namespace Lumetto.Yiro;

public partial class AudioChannel
{
    /// <summary>Plays one after the other.</summary>
    public AudioSequence PlaySequence(IEnumerable<string> keys) =>
        PlaySequence([.. keys.Select(static key => new AudioPlayOptions { Key = key })]);

    /// <summary>
    /// The overload by keys leaves PlayMode unset in its options, so DefaultPlayMode isn't applied
    /// to them.
    /// </summary>
    public AudioSequence PlaySequence(IReadOnlyList<AudioPlayOptions> optionsList)
    {
        var sequence = new SceneObject("AudioSequence").Add<AudioSequence>();
        sequence.AutoDispose = true;
        return sequence.SetData(this, optionsList);
    }

    /// <summary>Plays a sound and calls at each of its beats or bars.</summary>
    public AudioTempo PlayWithTempo(string key, float bpm, Action<int>? onTempo, int meterType = 4,
        AudioTempo.TriggerMode triggerMode = AudioTempo.TriggerMode.EveryBar) =>
        PlayWithTempo(new AudioPlayOptions { Key = key, PlayMode = DefaultPlayMode }, bpm, onTempo, meterType, triggerMode);

    public AudioTempo PlayWithTempo(AudioPlayOptions options, float bpm, Action<int>? onTempo, int meterType = 4,
        AudioTempo.TriggerMode triggerMode = AudioTempo.TriggerMode.EveryBar)
    {
        // Comes first because SetData needs the sound. It may be AudioData.Empty after a refusal,
        // or still without a source with a slow loader; a tempo is returned even so.
        var audio = Play(options);
        var tempo = new SceneObject("AudioTempo").Add<AudioTempo>();
        tempo.SetData(audio, bpm, meterType, triggerMode);
        // A null onTempo adds nothing.
        tempo.OnTempo += onTempo;
        return tempo;
    }

    /// <summary>Plays layers of one piece of music together, one of them to be heard.</summary>
    public MultiTrackAudio StartMultiTrack(IEnumerable<string> keys, MultiTrackAudioOptions? options = null) =>
        StartMultiTrack([.. keys.Select(static key => new AudioPlayOptions { Key = key, Loop = true })], options);

    /// <summary>
    /// Loop is taken as the caller set it; only the overload by keys turns it on for each layer.
    /// </summary>
    public MultiTrackAudio StartMultiTrack(IList<AudioPlayOptions> optionsList, MultiTrackAudioOptions? options = null)
    {
        var player = new SceneObject("MultiTrackAudio").Add<MultiTrackAudio>();
        player.SetData(this, optionsList, options);
        return player;
    }
}
