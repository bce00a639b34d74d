/*
 * Copies a trail's Seconds to and from the time of a state; both directions need a TrailRenderer
 * on the object and an index within the list.
 */
namespace Lumetto.CodingTools;

/// <summary>How long a trail stays behind its object.</summary>
public class TrailRendererInfo : AbstractInformation<TrailRendererInfo.Information>
{
    public override void Save(int index) => _list[index].time = Get<TrailRenderer>()!.Seconds;
    public override void Switch(int index) => Get<TrailRenderer>()!.Seconds = _list[index].time;

    [Serializable]
    public class Information : InformationBase
    {
        public float time;
    }
}
