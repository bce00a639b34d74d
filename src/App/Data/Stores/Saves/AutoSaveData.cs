namespace Lumetto.CodingTools;

/// <summary>Writes the open save file at every moment after which the app may be gone.</summary>
public class AutoSaveData : Component
{
    protected override void OnCreated()
    {
        Object.Keep();
        Scenes.Unloaded += SaveAfter;
    }

    protected override void OnDestroyed() => Scenes.Unloaded -= SaveAfter;

    protected override void OnPaused(bool paused)
    {
        if (paused) DataSave.Save();
    }

    protected override void OnQuit() => DataSave.Save();

    static void SaveAfter(Scene scene) => DataSave.Save();
}
