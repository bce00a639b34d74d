/*
 * Turns what fish-eat-fish shows into the next finger gesture and keeps count of how the round
 * goes. Next deals with menus and panels first, then hands a running round to Learn or Hunt, whose
 * steering gestures leave the finger down. Watch compares the game with the values of the last
 * look; Next, Successes and News run it before they answer. IsOver, Stars, IsWon and Revives don't
 * look for themselves but rest on what Watch has stored, so they are as fresh as the last of those
 * calls.
 */
using System.Numerics;
using Lumetto.LittleGame.FishEatFish;
using Zorbly.FishEatFish;

namespace Testing;

/// <summary>What a child understands of fish-eat-fish: choose, chase who is smaller, get away from who is bigger, and home after a round.</summary>
/// <param name="flees">False for a child that sees nothing but food.</param>
public sealed class FishGuide(bool flees = true) : IGuide
{
    const float danger = 1.3f; // world units, beyond a fish's own size

    /// <summary>The fish swims to the upper left of the finger; children find that out at once.</summary>
    static readonly Vector2 belowFish = new(85, -85);

    int lastPoint, eaten, news;
    object? lastSeen;
    bool hasPlayed, hasResult;

    static EatFishGameManager? Game => EatFishGameManager.Instance;
    static UIController UI => UIController.Instance!;

    public int Successes { get { Watch(); return eaten; } }
    public int News { get { Watch(); return news; } }
    /// <summary>
    /// Needs a stored result as well as the start scene, or the guide would count as finished
    /// before its first round.
    /// </summary>
    public bool IsOver => hasResult && Scenes.Active.BuildIndex == 1 && !Scenes.IsChanging;

    /// <summary>The stars of the round, and how it ended.</summary>
    public int Stars { get; private set; } = -1;
    public bool IsWon { get; private set; }
    public int Revives { get; private set; }

    /// <summary>
    /// Null means there is nothing to do but wait. The order matters: panels that lie over the
    /// round are answered before the fish is steered.
    /// </summary>
    public Gesture? Next()
    {
        Watch();
        if (Game is not { } game || game == null) return hasResult ? null : Gesture.Press("PlayFish");
        if (UI.uIMask.Object.ActiveInScene) return null;
        // The same page comes before and after a round; the stored result decides between starting
        // and going back.
        if (UI.selectFishUI.selectFishUI.ActiveInScene) return Gesture.Press(hasResult ? "BackButton" : "Page/Start");
        if (UI.reviveUI.Object.ActiveInScene) return Gesture.Press("Revive/Back");
        if (!game.isGameStart || game.playerFish is not { } fish || fish == null || fish.isBeEaten) return null;
        return game.isInGuide ? Learn(game, fish) : Hunt(game, fish);
    }

    /// <summary>In a lesson: to the waiting fish, or away from it.</summary>
    static Gesture? Learn(EatFishGameManager game, PlayerFish fish)
    {
        var target = UI.guideUI.finishGuideHitPoint;
        if (target == default) return null;
        // Mirrors the point to the far side of the fish, 1.4 units off: with the fish at x = 0 and
        // the point at x = 2, the target is x = -1.4.
        if (UI.guideUI.isInBigFishGuide) target = fish.Transform.Position + Vector3.Normalize(fish.Transform.Position - target) * 1.4f;
        return Gesture.Steer(Inside(ScreenOf(game, target)));
    }

    Gesture? Hunt(EatFishGameManager game, PlayerFish fish)
    {
        AIFish? prey = null, hunter = null;
        float nearest = float.MaxValue, closest = float.MaxValue;
        foreach (var thing in AIFishCreator.Instance!.activeAIFishList)
        {
            var other = thing.Get<AIFish>()!;
            if (other.isEatCall || other.isJumping || !FishTools.IsWorldPointInNewScreen(thing.Transform.Position, Screen.Width, Screen.Height)) continue;
            float distance = FishTools.GetDistanceAfterPositionChangeZ(thing.Transform.Position, fish.Transform.Position);
            // A fish of the same level counts as food, and in golden time so does a bigger one,
            // which then can't become the hunter.
            bool isEdible = other.level <= fish.level || AIFishCreator.Instance.isInGoldenTime;
            if (isEdible && distance < nearest) (nearest, prey) = (distance, other);
            // The threshold grows with the other fish: one of size 0.5 is fled from at less than
            // 1.8 units.
            if (flees && !isEdible && distance < danger + other.size && distance < closest) (closest, hunter) = (distance, other);
        }
        var place = fish.Transform.Position;
        if (hunter != null)
        {
            var away = place - FishTools.PositionChangeZInCamera(hunter.Transform.Position, place.Z);
            // A child doesn't flee into a corner.
            var free = new Vector3(-place.X / 6, -place.Y / 2.5f, 0);
            // The pull to the middle grows with the distance from it. At (3, 2.5) it is (-0.5,
            // -1); with a hunter on the left, away is (1, 0), the sum (0.5, -1), and the fish
            // heads down and right, 1.5 units far.
            return Steer(game, place + Vector3.Normalize(Vector3.Normalize(away) + free) * 1.5f);
        }
        // Without prey it makes for the other side of the middle, half as far out: from (4, -2) to
        // (-2, 1).
        return prey != null ? Steer(game, prey.Transform.Position) : Steer(game, new(-place.X * 0.5f, -place.Y * 0.5f, place.Z));
    }

    static Gesture Steer(EatFishGameManager game, Vector3 place) => Gesture.Steer(Inside(ScreenOf(game, place) + belowFish));

    static Vector2 ScreenOf(EatFishGameManager game, Vector3 place)
    {
        var point = game.MainCamera!.WorldToScreen(place);
        return new(point.X, point.Y);
    }

    /// <summary>
    /// Keeps the finger 40 units from the left, right and lower edges and 200 from the top.
    /// </summary>
    static Vector2 Inside(Vector2 place) => Vector2.Clamp(place, new(40), new(Screen.Width - 40, Screen.Height - 200));

    /// <summary>Notes what has changed since the last look.</summary>
    void Watch()
    {
        if (Game is not { } game || game == null)
        {
            Note(Scenes.Active.Name);
            return;
        }
        // Counts rises, not points: from 3 to 7 is one success. A fall only moves the mark, so a
        // count that starts over adds nothing.
        if (game.currentPoint > lastPoint) eaten++;
        lastPoint = game.currentPoint;
        hasPlayed |= game.isGameStart;
        // Taken once, and only after a start has been seen; later looks leave the stars and the
        // verdict alone.
        if (hasPlayed && UI.gameoverUI.Object.ActiveInScene && !hasResult)
        {
            (hasResult, Stars) = (true, UI.gameoverUI.GetStarCount());
            IsWon = game.currentPoint >= game.goldenPoint;
        }
        if (game.isGameStart && !game.canRevive) Revives = 1;
        Note(new
        {
            UI.uIState, game.isGameStart, game.PlayerLevel, game.isInGuide, AIFishCreator.Instance!.isInGoldenTime, UI.dangerEffect.isDangerEffectPlaying,
            CanRevive = UI.reviveUI.Object.ActiveInScene, IsOver = UI.gameoverUI.Object.ActiveInScene,
        });
    }

    void Note(object seen)
    {
        // Anonymous objects are equal when their members are, so a new object with the same values
        // is no news, while a change in any one of them is.
        if (seen.Equals(lastSeen)) return;
        lastSeen = seen;
        news++;
    }

    public override string ToString() => $"{(IsWon ? "won" : "lost")}, {Stars} stars, {Revives} revives";
}
