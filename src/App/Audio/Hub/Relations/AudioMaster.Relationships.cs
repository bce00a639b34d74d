/*
 * Keeps the app-wide list of relationships and lets a sound that starts act through them. Relate
 * first lowers the new sound under those that already duck its key, then picks the relationships
 * that the sound itself sets off, gathers their targets and hands both to the handler. Matching
 * goes by key, so a sound without one takes no part.
 */
namespace Lumetto.Yiro;

public static partial class AudioMaster
{
    static readonly List<AudioRelationship> relationships = [];

    public static IReadOnlyList<AudioRelationship> Relationships => relationships;

    public static void AddRelationship(AudioRelationship relationship) => relationships.Add(relationship);
    public static void RemoveRelationship(string key) => relationships.RemoveAll(relationship => relationship.Key == key);
    public static AudioRelationship[] GetRelationships(string key) => [.. relationships.Where(relationship => relationship.Key == key)];

    /// <summary>The relationships that apply to sounds which start on that channel.</summary>
    public static AudioRelationship[] GetRelationships(AudioChannel channel, string key) =>
        [.. relationships.Where(relationship => relationship.Key == key && relationship.HoldsOn(channel))];

    /// <summary>Lets a sound that has just started act on the others.</summary>
    internal static void Relate(AudioChannel channel, AudioData audio)
    {
        if (relationships.Count == 0 || audio.Key is not { } key) return;
        DuckUnderOthers(audio, key);
        // Loops over a fresh array, so a handler may add or remove relationships meanwhile.
        foreach (var relationship in GetRelationships(channel, key))
        {
            if (relationship.Handler is null) continue;
            var targets = FindTargets(channel, relationship);
            if (targets.Count == 0) continue;
            try { relationship.Handler.Handle(relationship, audio, targets); }
            catch (Exception error) { Log.Exception(error); } // the sound has started all the same
        }
    }

    /// <summary>Music that begins while a voice speaks makes room too.</summary>
    static void DuckUnderOthers(AudioData audio, string key)
    {
        foreach (var relationship in relationships)
        {
            if (relationship.Handler is not AudioRelationHanderDucking || Array.IndexOf(relationship.RelatedKeys ?? [], key) < 0) continue;
            foreach (var channel in channels)
            {
                if (!relationship.HoldsOn(channel) || channel.GetAudio(relationship.Key) is not { HasEnded: false } speaking) continue;
                // Targets are sought from the speaking sound's channel, but just the new sound is
                // handed over: passing them all would add a second ducking to those lowered
                // before.
                if (FindTargets(channel, relationship).Contains(audio)) relationship.Handler.Handle(relationship, speaking, [audio]);
            }
        }
    }

    static List<AudioData> FindTargets(AudioChannel channel, AudioRelationship relationship)
    {
        var keys = relationship.RelatedKeys ?? [];
        if (relationship.CrossChannel) return [.. keys.Select(GetAudioData).OfType<AudioData>()];
        // Two target channels and two keys give up to four sounds; OfType drops channels and
        // sounds that aren't found.
        var places = relationship.TargetChannels is { Length: > 0 } ids ? ids.Select(Get).OfType<AudioChannel>() : [channel];
        return [.. places.SelectMany(place => keys.Select(place.GetAudio)).OfType<AudioData>()];
    }
}
