using Lumetto.CodingTools;

namespace Zorbly.Home;

/// <summary>What a child sees and hears while something loads: a small world turns, and stars appear one by one, each with its note.</summary>
public sealed class LoadingView : Component
{
    /// <summary>Seconds in which all stars appear when nothing has to be waited for.</summary>
    const float ShortestTime = 0.95f;

    /// <summary>Steps of a scale that sounds well in any order.</summary>
    internal static readonly float[] Notes = [1, 9 / 8f, 5 / 4f, 3 / 2f, 5 / 3f, 2];

    public SubpackageLoading? Loading;
    public Transform? World;

    public Animator[] Drivers = [];

    /// <summary>On it the car stands and leaves. It is turned round on the way home.</summary>
    public Transform? Way;

    /// <summary>Degrees a second.</summary>
    public float Speed = 26;
    public Image[] Stars = [];
    public AudioSource? Note;

    float catalogueProgress, shown;
    int lit;
    bool holdsDoor, isLeaving, isTurned;

    protected override void OnStarted()
    {
        foreach (var driver in Drivers) driver.Play("drive");
        foreach (var star in Stars) star.Transform.LocalScale = Vector3.Zero;
        if (!LoadSceneManager.IsLoading) return;
        LoadSceneManager.OnProgress(progress => catalogueProgress = progress);
        LoadSceneManager.IsCanShowNextScene = false;
        holdsDoor = true;
    }

    protected override void OnDestroyed() => OpenDoor();

    protected override void OnFrame()
    {
        if (Loading is { IsHeadingHome: true } && !isTurned) Turn();
        if (World != null) World.LocalEuler += new Vector3(0, 0, Speed * Time.Delta);
        if (catalogueProgress >= Scenes.HeldProgress && !isLeaving) Leave();
        float progress = isLeaving ? 1 : Math.Max(catalogueProgress, Loading?.Progress ?? 0);
        shown = Math.Min(progress, shown + Time.Delta / ShortestTime);
        while (lit < Stars.Length && shown * Stars.Length >= lit + 1) Light(lit++);
    }

    /// <summary>Bundles are driven in by <see cref="SubpackageLoading"/>; whatever comes from a catalogue, from here.</summary>
    void Leave()
    {
        isLeaving = true;
        if (Loading?.DriveAway() is { } way) way.OnEnd(OpenDoor);
        else OpenDoor();
    }

    void OpenDoor()
    {
        if (holdsDoor) LoadSceneManager.IsCanShowNextScene = true;
        holdsDoor = false;
    }

    /// <summary>The car stays where it is and looks the other way.</summary>
    void Turn()
    {
        isTurned = true;
        Speed = -Speed;
        if (Way == null || Loading!.car is not { } car) return;
        Way.LocalEuler += new Vector3(0, 180, 0);
        car.LocalPosition = -car.LocalPosition;
    }

    void Light(int star)
    {
        Stars[star].Transform.ScaleTo(1, 0.4f).Ease(Ease.OutBack);
        if (Note == null) return;
        Note.Pitch = Notes[star % Notes.Length];
        Note.Play();
    }
}
