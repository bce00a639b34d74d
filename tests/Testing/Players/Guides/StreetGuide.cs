using System.Numerics;
using Lumetto.CodingTools;
using Lumetto.CodingTools.ChangeCloth;
using Zorbly.Stories;
using Zorbly.Street;

namespace Testing;

/// <summary>What a child understands of the street: from home by its button, through one of its doors, and home again.</summary>
public sealed class StreetGuide : IGuide
{
    public const string Story = "小星星回家", Barbecue = "烧烤", Dressing = "InitScene";
    const string street = "主街道";

    readonly string door;
    int successes, news;
    (string Place, int Progress) last;
    bool hasPlayed, isComplete;

    /// <param name="door">The scene behind the door that the child likes: a story, the barbecue, or the dressing house.</param>
    public StreetGuide(string door)
    {
        this.door = door;
        NotificationManager<string, string>.Ins.AddEventListener(GameEvent.STORY_COMPLETE, (_, _) => isComplete = true);
    }

    public int Successes { get { Watch(); return successes; } }
    public int News { get { Watch(); return news; } }
    public bool IsOver => hasPlayed && Scenes.Active.BuildIndex == 1 && !Scenes.IsChanging;

    public override string ToString() => $"{door} {(isComplete ? "seen to its end" : hasPlayed ? "left before its end" : "not seen")}";

    public Gesture? Next()
    {
        Watch();
        if (Scenes.IsChanging) return null;
        if (Scenes.Active.BuildIndex == 1) return hasPlayed ? null : Gesture.Press("PlayStreet");
        if (Scenes.Active.Name == street) return hasPlayed ? GoHome() : GoThrough();
        if (Inside is { } place && place != door) return GoHome(); // it came through another door
        if (SceneObject.First<BarbecueTable>() is { } table) return table.Wanted is { } way ? new(OnScreen(way.From), OnScreen(way.To), 0.7f) : null;
        if (Scenes.Active.Name == Dressing) return SceneObject.First<GuidingHand>()?.Way is { } shown ? new(shown.From, shown.To, shown.From == shown.To ? 0.1f : 0.5f) : null;
        if (SceneObject.First<FireflyGame>() is { } game) return Tap(game.Next);
        return SceneObject.First<LittleInteractivBase>() switch
        {
            ClickInteractive click => Tap(click),
            TouchInteractive rub => new(OnScreen(rub.Transform.Position) - new Vector2(150, 0), OnScreen(rub.Transform.Position) + new Vector2(200, 60), 0.5f),
            DragInteractive drag => new(OnScreen(drag.Prop.Transform.Position), OnScreen(drag.Hit.Transform.Position), 0.8f),
            _ => null,
        };
    }

    /// <summary>The door that has led to where the child is. Null in the street and at home.</summary>
    static string? Inside =>
        SceneObject.First<BarbecueTable>() != null ? Barbecue : SceneObject.First<StoryVideoPlayerManager>() != null || SceneObject.First<FireflyGame>() != null ? Story : Scenes.Active.Name == Dressing ? Dressing : null;

    /// <summary>Notices what is new, whichever property is asked first.</summary>
    void Watch()
    {
        bool isInside = Inside == door;
        var now = isInside ? (Name: door, Progress()) : (Scenes.Active.Name, 0);
        if (now == last) return;
        hasPlayed |= now.Name == street && last.Place == door;
        last = now;
        news++;
        if (!isInside) return;
        successes++;
        isComplete |= Scenes.Active.Name == Dressing || SceneObject.First<BarbecueTable>() is { IsOver: true }; // there is no end to dressing
    }

    static int Progress()
    {
        if (SceneObject.First<BarbecueTable>() is { } table) return table.Done * 20 + table.Slices.Count(static slice => slice.isTrigger) + table.Manager.PosNum + table.Fed;
        if (Scenes.Active.Name == Dressing) return DressedFriends();
        return (SceneObject.First<StoryVideoPlayerManager>()?.CurrentIndex ?? 0) * 20 + (SceneObject.First<FireflyGame>()?.Lights ?? 0);
    }

    /// <summary>Changes with all that the friends wear, and with each place where the child looks.</summary>
    static int DressedFriends()
    {
        var seen = new HashCode();
        foreach (var friend in SceneObject.All<ChangeClothesRole>())
            foreach (var part in friend.Transform.Children)
                if (part.Object.Active) seen.Add(part.Name);
        seen.Add((int)Camera.Main!.Transform.Position.X);
        return seen.ToHashCode();
    }

    /// <summary>It may be out of sight, some steps along the street.</summary>
    Gesture? GoThrough()
    {
        if (SceneObject.All<StreetDoor>().Find(way => way.Scene == door) is not { } goal) return null;
        const float edge = 60, road = 90;
        var place = OnScreen(goal.Transform.Position + new Vector3(0, 0.9f, -0.5f));
        bool isSeen = place.X > edge && place.X < Screen.Width - edge;
        return Gesture.Tap(isSeen ? place : new(Math.Clamp(place.X, edge, Screen.Width - edge), road));
    }

    static Gesture GoHome() => Gesture.Tap(new(120, Screen.Height - 120));

    static Gesture? Tap(Component? thing) => thing == null ? null : Gesture.Tap(OnScreen(thing.Transform.Position));
    static Vector2 OnScreen(Vector3 place) => Camera.Main!.WorldToScreen(place) is var seen ? new(seen.X, seen.Y) : default;
}
