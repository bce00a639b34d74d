namespace DressingHouse;

// The tailor's hand, for a child that waits: always the next thing that was not tried yet.
public sealed partial class HouseScene
{
    /// <summary>So many friends the tailor wants to see with something painted, and in something clean.</summary>
    const int friendsToWorkFor = 2;

    /// <summary>Before that, the friend on the carpet gets this.</summary>
    const int firstPieces = 2;

    /// <summary>Pieces in which the first friend looks dressed.</summary>
    const int fullDressOfFirst = 4;

    /// <summary>The same for each other friend.</summary>
    const int fullDressOfOthers = 3;

    /// <summary>How often each kind of tool is tried at the paint table.</summary>
    const int strokesWithTool = 3;

    /// <summary>The arrow's middle, from the upper left corner of the screen.</summary>
    static readonly Vector2 arrow = new(125, 125);

    string hint = "";

    void SayHint()
    {
        Say(hint);
        if (hint == "house_friend") Undressed?.Wave();
    }

    Friend? Undressed => Parts.Friends.Find(static friend => friend.Worn.Count == 0);

    IEnumerator Guide()
    {
        while (true)
        {
            if (Next() is var (line, from, to))
            {
                hint = line;
                Parts.Hand.ShowOnScreen(from, to);
            }
            yield return null;
        }
    }

    Hint? Next()
    {
        if (Parts.Stage.IsWaiting) return Tap("house_stage", Parts.Stage.Front.Position + new Vector3(MathF.Sin(Time.Now) * 0.5f, 0, 0.6f));
        if (isBusy) return null;
        if (Parts.Table.IsOpen) return TryTools();
        if (Parts.Tub.IsOpen) return Rub("house_wash", Parts.Tub);
        if (star.Worn.Count < firstPieces) return TakeFromShelf();
        int dressed = Math.Min(friendsToWorkFor, Parts.Friends.Count(static friend => friend.Worn.Count > 0));
        if (painted < dressed) return Tap("house_table", Parts.Table.Transform.Position + new Vector3(0, 0.9f, 0));
        if (star.Worn.Count < (star == Parts.Friends[0] ? fullDressOfFirst : fullDressOfOthers)) return TakeFromShelf();
        if (!hasLooked) return Tap("house_mirror", Parts.Mirror.Transform.Position + new Vector3(0, 1.9f, 0));
        if (washed < dressed) return Tap("house_tub", Parts.Tub.Transform.Position + new Vector3(0, 0.6f, 0));
        if (!hasShown && Undressed is { IsWalking: false } friend) return Tap("house_friend", friend.Transform.Position + new Vector3(0, 1.4f, 0));
        if (!hasShown) return Tap("house_curtain", Parts.Curtain.Transform.Position + new Vector3(0.7f, 2.6f, 0));
        return At("house_bye", new(arrow.X, Screen.Height - arrow.Y));
    }

    /// <summary>If nothing suits, there is more further along the shelf.</summary>
    Hint TakeFromShelf()
    {
        var place = Parts.Shelf.Find(piece => Suits(piece) && !Parts.Friends.Exists(friend => friend.Worn.Values.Contains(piece))) ?? Parts.Shelf.Find(Suits);
        if (place is { } seen) return At("house_wear", seen);
        var middle = Parts.Shelf.Board.Position.AsVector2();
        return new("house_wear", middle + new Vector2(350, 0), middle - new Vector2(350, 0));

        bool Suits(Piece piece) => !star.Worn.ContainsKey(piece.Place);
    }

    Hint TryTools()
    {
        var table = Parts.Table;
        foreach (var (number, tool) in table.Kinds.Index())
        {
            if (table.Changes < number && !table.IsChosen(tool)) return At("house_colours", tool.Button!.Transform.Position.AsVector2());
            if (table.Strokes < (number + 1) * strokesWithTool) return Rub("house_colours", table);
        }
        return At("house_finished", Parts.Finished.Transform.Position.AsVector2());
    }

    static Hint Rub(string line, Bench bench)
    {
        var place = bench.PlaceToWork(bench.Strokes);
        return new(line, place, place + new Vector2(bench.Strokes % 2 == 0 ? 260 : -260, 40));
    }

    Hint Tap(string line, Vector3 place) => At(line, Parts.Camera.WorldToScreen(place).AsVector2());

    static Hint At(string line, Vector2 place) => new(line, place, place);

    /// <summary>What is said, and how a finger shows it on the screen.</summary>
    readonly record struct Hint(string Line, Vector2 From, Vector2 To);
}
