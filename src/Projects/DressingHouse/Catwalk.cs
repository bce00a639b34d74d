namespace DressingHouse;

/// <summary>The big moment: one after the other, the dressed friends walk where the child taps, and pose. Then all are cheered and photographed.</summary>
public sealed class Catwalk : Component, IPointerDown
{
    const int posesOfFirst = 4;
    const int posesOfOthers = 2;

    /// <summary>Between friends who stand side by side.</summary>
    const float apart = 1.05f;

    /// <summary>Seconds until the friend goes on by itself.</summary>
    const float patience = 9;

    /// <summary>The same once the child only watches.</summary>
    const float patienceWithWatchers = 3;

    public Transform View = null!, Entrance = null!, Front = null!;
    public List<Animator> Fans = [];
    public ParticleSystem Confetti = null!, Flashes = null!;
    public Album Album = null!;
    public AudioClip? Cheer, Click, Win, Drums;
    public AudioSource Music = null!;

    /// <summary>The evening light of the stage, while it is seen.</summary>
    public SceneObject Lights = null!;

    /// <summary>Where the child has tapped last; also while the friend still walks or poses. Null once it goes there.</summary>
    Vector3? goal;
    Friend? star;
    bool isWatching; // the child hasn't tapped when it could

    public bool IsOpen { get; private set; }

    /// <summary>Waits for the child to tap.</summary>
    public bool IsWaiting { get; private set; }

    public void OnPointerDown(PointerEvent pointer)
    {
        var (origin, direction) = Camera.Main!.ScreenRay(pointer.Position);
        var place = origin + direction * ((Transform.Position.Y - origin.Y) / MathF.Min(direction.Y, -0.02f)) - Transform.Position;
        // It stays on the carpet, so that it never walks into its audience.
        goal = Transform.Position + new Vector3(Math.Clamp(place.X, -0.8f, 0.8f), 0, Math.Clamp(place.Z, -2, 2.6f));
    }

    /// <summary>Where each waits for its turn, side by side.</summary>
    Vector3 PlaceOf(int number) => Entrance.Position + Aside(number);

    /// <summary>The friend poses where it stands.</summary>
    public void Touch() => goal = star?.Transform.Position;

    /// <summary>The friends line up, and are no longer seen in the audience.</summary>
    public void Gather(List<Friend> friends)
    {
        for (int i = 0; i < friends.Count; i++) friends[i].Transform.Position = PlaceOf(i);
        foreach (var fan in Fans) fan.Object.Active = !friends.Exists(friend => friend.Name == fan.Name);
        isWatching = false;
        goal = null;
        IsOpen = true;
    }

    /// <summary>The friends and the music are free again, also in the middle of the show.</summary>
    public void Close()
    {
        StopAllRoutines();
        Music.Stop();
        IsWaiting = IsOpen = false;
    }

    public IEnumerator Play(List<Friend> friends)
    {
        Music.Play();
        for (int i = 0; i < friends.Count; i++)
        {
            Audio.Play(Cheer, 0.5f);
            yield return Walk(friends[i], i == 0 ? posesOfFirst : posesOfOthers);
            if (friends.Count > 1) yield return friends[i].GoTo(PlaceOf(i));
        }
        yield return Finale(friends);
    }

    static Vector3 Aside(int number) => number == 0 ? default : new(number == 1 ? -apart : apart, 0, 0);

    IEnumerator Walk(Friend friend, int times)
    {
        star = friend;
        yield return star.GoTo(Front.Position);
        for (int pose = 0; pose < times; pose++)
        {
            yield return Pose(star, pose);
            IsWaiting = true;
            for (float waited = 0; goal is null && waited < (isWatching ? patienceWithWatchers : patience); waited += Time.Delta) yield return null;
            IsWaiting = false;
            isWatching = goal is null;
            var next = goal;
            goal = null;
            yield return star.GoTo(next ?? Entrance.Position + (Front.Position - Entrance.Position) * Chance.Range(0.4f, 1f));
        }
    }

    IEnumerator Pose(Friend star, int number)
    {
        Audio.Play(Click, 0.7f);
        Flashes.Emit(3);
        if (number % 2 == 0 && star.Worn.Count > 0) star.Show(star.Worn.Values.ElementAt(number / 2 % star.Worn.Count));
        else star.Transform.SpinBy(new(0, 360, 0), 0.8f).Ease(Ease.InOutCubic);
        foreach (var fan in Fans) fan.PlayOnce("happy");
        yield return Wait.Seconds(1.1f);
    }

    IEnumerator Finale(List<Friend> friends)
    {
        for (int i = 0; i < friends.Count; i++) StartRoutine(friends[i].GoTo(Front.Position + Aside(i) + new Vector3(0, 0, i == 0 ? 0 : 0.5f)));
        while (friends.Exists(static friend => friend.IsWalking)) yield return null;
        Audio.Play(Drums, 0.6f);
        yield return Wait.Seconds(1);
        foreach (var friend in friends) friend.Wave();
        Flashes.Emit(8);
        Audio.Play(Click);
        yield return Wait.Seconds(0.35f);
        Album.Take();
        Confetti.Play();
        Audio.Play(Win);
        Audio.Play(Cheer);
        for (int round = 0; round < 4; round++)
        {
            foreach (var fan in Fans) fan.PlayOnce("happy");
            foreach (var friend in friends) friend.Laugh();
            yield return Wait.Seconds(1.3f);
        }
    }
}
