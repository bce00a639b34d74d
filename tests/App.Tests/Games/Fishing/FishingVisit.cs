using Gofishing;
using Zorbly.Fishing;

namespace App.Tests.Games.Fishing;

/// <summary>The packed game, played by a child up to where a test begins.</summary>
static class FishingVisit
{
    /// <summary>From home into the shop.</summary>
    public static void Enter()
    {
        WholeApp.Start();
        GoIn();
    }

    public static void GoIn()
    {
        Play.Until(static () => SceneObject.Find("PlayFishing")?.Get<PlayButton>() is { Reacts: true, Transform.LocalScale.X: > 0.9f }, "home is there");
        Fingers.Tap(SceneObject.Find("PlayFishing")!.Get<PlayButton>()!);
        Play.Until(static () => !FishUImessage.isNullOfInstance, "the shop is there");
    }

    /// <summary>Lets a careful child go on until something has happened.</summary>
    public static void GoOn(Func<bool> happened, string what) => Assert.True(Round.Play(new Part(happened), Player.Named("careful"), atMost: 200).IsOver, what);

    /// <summary>Through the kitchen to the pond.</summary>
    /// <param name="isFirst">The child has never caught anything.</param>
    public static void Fish(bool isFirst)
    {
        Enter();
        if (!isFirst) FirstGame.End();
        GoOn(static () => !GofishingControl.isNullOfInstance && GofishingControl.Instance.TossfishhookUI!.Active, "the first cast");
    }

    /// <summary>A round that is over when a test says so.</summary>
    sealed class Part(Func<bool> happened) : IGuide
    {
        readonly FishingGuide guide = new(customers: 9);

        public int Successes => guide.Successes;
        public int News => guide.News;
        public bool IsOver => happened();
        public Gesture? Next() => guide.Next();
    }
}
