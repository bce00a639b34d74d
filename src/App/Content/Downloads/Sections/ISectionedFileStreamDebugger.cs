namespace Lumetto.Yiro.Downloading;

/// <summary>Watches a stream. Its calls come from the thread that reads or writes.</summary>
public interface ISectionedFileStreamDebugger
{
    void SetTarget(SectionedFileStream? stream);
    void OnAction(DebugActionInfo actionInfo);
}
