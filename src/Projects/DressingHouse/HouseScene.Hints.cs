namespace DressingHouse;

// The tailor's hand, for a child that waits: always the next thing that was not tried yet.
public sealed partial class HouseScene
{
    /// <summary>How many friends the tailor wants to see with something painted, and in something clean.</summary>
    const int twice = 2;

    /// <summary>Pieces that make a friend look dressed: on the first one, on each other.</summary>
    const int many = 4, some = 3;

    /// <summary>What is tried at the paint table, one after the other: the number of a tool, and how often it is used.</summary>
    static readonly (int Tool, int Times)[] lesson = [(0, 3), (4, 3), (5, 3), (8, 3)];

    static readonly Vector2 wayBack = new(125, 125); // from the upper left corner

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
        if (Parts.Table.IsOpen) return Paint();
        if (Parts.Tub.IsOpen) return Rub("house_wash", Parts.Tub);
        if (star.Worn.Count < 2) return Shelf();
        int dressed = Math.Min(twice, Parts.Friends.Count(static friend => friend.Worn.Count > 0));
        if (painted < dressed) return Tap("house_table", Parts.Table.Transform.Position + new Vector3(0, 0.9f, 0));
        if (star.Worn.Count < (star == Parts.Friends[0] ? many : some)) return Shelf();
        if (!hasLooked) return Tap("house_mirror", Parts.Mirror.Transform.Position + new Vector3(0, 1.9f, 0));
        if (washed < dressed) return Tap("house_tub", Parts.Tub.Transform.Position + new Vector3(0, 0.6f, 0));
        if (!hasShown && Undressed is { IsWalking: false } friend) return Tap("house_friend", friend.Transform.Position + new Vector3(0, 1.4f, 0));
        if (!hasShown) return Tap("house_curtain", Parts.Curtain.Transform.Position + new Vector3(0.7f, 2.6f, 0));
        var back = new Vector2(wayBack.X, Screen.Height - wayBack.Y);
        return At("house_bye", back);
    }

    /// <summary>If nothing suits, there is more further along the shelf.</summary>
    Hint Shelf()
    {
        var place = Parts.Shelf.Find(piece => Suits(piece) && !Parts.Friends.Exists(friend => friend.Worn.Values.Contains(piece))) ?? Parts.Shelf.Find(Suits);
        if (place is { } seen) return At("house_wear", seen);
        var middle = Parts.Shelf.Board.Position.AsVector2();
        return new("house_wear", middle + new Vector2(350, 0), middle - new Vector2(350, 0));

        bool Suits(Piece piece) => !star.Worn.ContainsKey(piece.Place);
    }

    Hint Paint()
    {
        var table = Parts.Table;
        int due = 0;
        for (int step = 0; step < lesson.Length; step++)
        {
            due += lesson[step].Times;
            if (table.Changes < step) return At("house_colours", table.PlaceOf(lesson[step].Tool));
            if (table.Strokes < due) return Rub("house_colours", table);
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
