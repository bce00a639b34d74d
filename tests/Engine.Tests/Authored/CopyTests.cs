/*
 * Checks that a copied object tree is independent of its original and that its references lead to
 * the right objects. Build makes a bus whose Tour component refers to itself, to a child and to
 * plain records, along with a separate object outside the tree. The tests copy it directly or
 * after a round through SceneWriter and SceneReader, and compare the two.
 */
namespace Engine.Tests.Authored;

public class CopyTests
{
    [Serializable]
    public class Stop { public Transform? Where; public float Pause; }

    [Serializable]
    public class Driver { public string? Name; public List<Stop>? Liked; }

    public class Tour : Component
    {
        public Driver? Driver;
        public List<Stop> Stops = [];
        public Tour? Other;
        public Vector3[] Points = [];
        [Authored] string? secret;
        /// <summary>
        /// Counts the calls of OnCreated and is left out of copies. A copy therefore shows 1; with
        /// the original's value carried over it would show 2.
        /// </summary>
        [NotAuthored] public int Visits;
        public string? Secret { get => secret; set => secret = value; }
        protected override void OnCreated() => Visits++;
    }

    static SceneObject Build(out Tour outside)
    {
        outside = new SceneObject("outside").Add<Tour>();
        var tour = new SceneObject("bus").Add<Tour>();
        var station = new SceneObject("station", tour.Transform).Transform;
        station.LocalPosition = new(1, 2, 3);
        station.Object.Active = false;
        tour.Stops.Add(new() { Where = station, Pause = 2.5f });
        tour.Points = [new(1, 0, 0), new(0, 1, 0)];
        tour.Other = tour;
        tour.Secret = "小明";
        return tour.Object;
    }

    [GameTheory, InlineData(false), InlineData(true)]
    public void ReferencesPointInsideTheCopy(bool throughAFile)
    {
        var bus = Build(out _);
        // Copies in both cases, so the way through a file tests a copy of what was read.
        var copy = throughAFile ? SceneReader.Read(SceneWriter.Write(bus))[0].Copy() : bus.Copy();
        var tour = copy.Get<Tour>()!;
        Assert.Same(tour, tour.Other);
        Assert.Equal(1, tour.Visits);
        Assert.Equal(("小明", 2.5f), (tour.Secret, tour.Stops[0].Pause));
        Assert.Same(copy.Transform[0], tour.Stops[0].Where);
        // The bus stands at the origin, so the child's place in the world equals its local one.
        Assert.Equal(new(1, 2, 3), copy.Transform[0].Position);
        Assert.False(copy.Transform[0].Object.Active);
        Assert.Equal(bus.Get<Tour>()!.Points, tour.Points);
        // Changing the copy's array must not reach the original, so the array itself has to be
        // copied.
        tour.Points[0] = default;
        Assert.NotEqual(default, bus.Get<Tour>()!.Points[0]);
    }

    [GameFact]
    public void NothingInALoadedRecordIsNull()
    {
        var tour = SceneReader.Read(SceneWriter.Write(Build(out _)))[0].Get<Tour>()!;
        // Build leaves Driver null, but reading the file gives a record with an empty name and an
        // empty list.
        Assert.Equal("", tour.Driver?.Name);
        Assert.Equal([], tour.Driver!.Liked!);
    }

    [GameFact]
    public void ReferencesOutOfTheCopyStay()
    {
        var bus = Build(out var outside);
        bus.Get<Tour>()!.Other = outside;
        Assert.Same(outside, bus.Copy().Get<Tour>()!.Other);
    }

    [GameFact]
    public void ACopyUnderAnotherParentMayKeepItsPlaceInTheWorld()
    {
        var shelf = new SceneObject("shelf").Transform;
        shelf.Position = new(5, 0, 0);
        shelf.LocalScale = new(2);
        var cup = new SceneObject("cup", shelf);
        cup.Transform.LocalPosition = new(1, 0, 0);
        var table = new SceneObject("table").Transform;
        table.LocalScale = new(4);

        // Without keepWorldPlace the local position is kept, whatever the new parent's scale.
        Assert.Equal(new(1, 0, 0), cup.Copy(table).Transform.LocalPosition);
        var copy = cup.Copy(table, keepWorldPlace: true).Transform;
        // The cup lies at 5 + 2 × 1 = 7 with a scale of 2. Under the table, whose scale is 4, that
        // takes a local x of 1.75 and a local scale of 0.5.
        Assert.Equal((new Vector3(7, 0, 0), new Vector3(2)), (copy.Position, copy.Scale));
    }
}
