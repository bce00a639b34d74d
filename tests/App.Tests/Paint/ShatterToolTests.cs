/*
 * Cuts a box with ShatterTool and checks the pieces: their names, masses, centers and speeds, and
 * how many generations can follow. Cake builds the box without gravity, so the pieces move only by
 * the push of the cut. A cut hands out the new pieces at once, whereas the old object is checked
 * for its end only after two more frames.
 */
using Lumetto.CodingTools;

namespace App.Tests.Paint;

public class ShatterToolTests
{
    static ShatterTool Cake()
    {
        var cake = new SceneObject("Cake").Add<ShatterTool>();
        // With a length of 1, scaled by 2 and centered at 5, the cake reaches from 4 to 6 along X.
        cake.Transform.Position = new(5, 0, 0);
        cake.Transform.LocalScale = new(2, 1, 1);
        cake.Add<MeshRenderer>().Mesh = MeshShapes.Box(Vector3.One);
        cake.Add<Body>().UseGravity = false;
        cake.Get<Body>()!.Mass = 4;
        Play.Frames(2);
        return cake;
    }

    [GameFact]
    public void PiecesTakeTheirShareOfThePlaceTheMassAndThePush()
    {
        var cake = Cake();
        cake.IsAddForce = true;
        cake.SetDataInSpecial(true, 200);
        // A quarter of its length, told in the world.
        var pieces = cake.Split([new Plane(Vector3.UnitX, -5.5f)])!;
        Assert.Null(cake.Split([new Plane(Vector3.UnitX, -5)])); // it is in pieces
        Play.Frames(2);
        Assert.True(cake.IsDestroyed);
        Assert.Equal(["0", "1"], pieces.Select(static piece => piece.Name));
        Assert.Equal([1, 3], pieces.Select(static piece => MathF.Round(piece.Get<Body>()!.Mass, 2)));
        // The pieces have already flown for two frames. Taking off their position and adding the
        // cake's 5 removes that flight, which leaves the middles of 5.5 to 6 and of 4 to 5.5.
        Assert.Equal([5.75f, 4.75f], pieces.Select(static piece => MathF.Round(piece.Get<ShatterTool>()!.Center.X - piece.Transform.Position.X + 5, 2)));
        Assert.True(pieces[0].Get<Body>()!.Velocity.X < 0 && pieces[1].Get<Body>()!.Velocity.X > 0);
    }

    [GameFact]
    public void ALineEndsAfterItsLastGeneration()
    {
        var cake = Cake();
        cake.Shatter(cake.Center);
        for (int i = 0; i < 3; i++)
        {
            Play.Frames(2);
            // The tools are gathered in an array first, because shattering makes and removes
            // objects during the walk.
            foreach (var piece in SceneObject.Everything().Select(static thing => thing.Get<ShatterTool>()).OfType<ShatterTool>().ToArray()) piece.Shatter(piece.Center);
        }
        var left = SceneObject.Everything().Select(static thing => thing.Get<ShatterTool>()).OfType<ShatterTool>().ToArray();
        Assert.InRange(left.Length, 8, 16); // a second plane may miss a half
        Assert.All(left, static piece => Assert.True(piece.IsLastGeneration));
    }
}
