namespace DressingHouse;

// The tailor's hand, for a child that waits: always the next thing that was not tried yet.
public sealed partial class HouseScene
{
    static readonly Vector2 wayBack = new(125, 125); // from the upper left corner

    string hint = "";

    void SayHint() => Say(hint);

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
        if (!hasPainted) return Tap("house_table", Parts.Table.Transform.Position + new Vector3(0, 0.9f, 0));
        if (star.Worn.Count < 4) return Shelf();
        if (!hasWashed) return Tap("house_tub", Parts.Tub.Transform.Position + new Vector3(0, 0.6f, 0));
        if (!hasShown) return Tap("house_curtain", Parts.Curtain.Transform.Position + new Vector3(0.7f, 2.6f, 0));
        var back = new Vector2(wayBack.X, Screen.Height - wayBack.Y);
        return new Hint("house_bye", back, back);
    }

    /// <summary>If nothing suits, there is more further along the shelf.</summary>
    Hint Shelf()
    {
        if (Parts.Shelf.Find(piece => !star.Worn.ContainsKey(piece.Place)) is { } place) return new("house_wear", place, place);
        var middle = Parts.Shelf.Board.Position.AsVector2();
        return new("house_wear", middle + new Vector2(350, 0), middle - new Vector2(350, 0));
    }

    Hint Paint()
    {
        var table = Parts.Table;
        if (table.Strokes < 3) return Rub("house_colours", table);
        if (table.Changes < 2) return Tool(table.Tools.Count - 1);
        if (table.Strokes < 6) return Rub("house_colours", table);
        var finished = Parts.Finished.Transform.Position.AsVector2();
        return new("house_finished", finished, finished);

        Hint Tool(int number) => new("house_colours", table.PlaceOf(number), table.PlaceOf(number));
    }

    Hint Rub(string line, Bench bench)
    {
        var middle = Parts.Camera.WorldToScreen(bench.Stand.Position).AsVector2();
        float height = (bench.Strokes % 3 - 1) * 70;
        return new(line, middle + new Vector2(-170, height), middle + new Vector2(170, height + 30));
    }

    Hint Tap(string line, Vector3 place)
    {
        var at = Parts.Camera.WorldToScreen(place).AsVector2();
        return new(line, at, at);
    }

    /// <summary>What is said, and how a finger shows it on the screen.</summary>
    readonly record struct Hint(string Line, Vector2 From, Vector2 To);
}
