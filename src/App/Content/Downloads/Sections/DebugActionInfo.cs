/*
 * Describes one read or write: its range, time and kind.
 */
namespace Lumetto.Yiro.Downloading;

public class DebugActionInfo : DebugBaseInfo
{
    public DateTime time;
    public SectionDebugFlag action;
}
