/*
 * Checks the helpers for scene objects: reading and changing a hierarchy, searching for
 * components, shuffling children, copying components and materials, destroying, and driving
 * animators. Street builds the small tree that the hierarchy and search tests share, and Memory is
 * the script whose fields show what was copied and how many frames it has lived. Destroying
 * through these helpers takes effect only as frames pass, so the tests play frames before they
 * look at the result.
 */
using Lumetto;

namespace App.Tests.Core;

public class ObjectHelperTests
{
    /// <summary>
    /// Known is public and grows by one per frame, while secret is private and set only through
    /// Learn, so equal values in a copy prove that private fields are copied too. Broken throws
    /// when read, and copying has to succeed in spite of it.
    /// </summary>
    class Memory : Component
    {
        public int Known;
        int secret;
        public int Secret => secret;
        public void Learn(int number) => (Known, secret) = (number, number);
        public string Broken { get => throw new InvalidOperationException(); set { } }
        protected override void OnFrame() => Known++;
    }

    /// <summary>Street/House/(Door, Window/Pane), Street/Tree.</summary>
    static Transform Street()
    {
        var street = new SceneObject("Street").Transform;
        var house = new SceneObject("House", street).Transform;
        _ = new SceneObject("Door", house);
        _ = new SceneObject("Pane", new SceneObject("Window", house).Transform);
        _ = new SceneObject("Tree", street);
        return street;
    }

    [GameFact]
    public void TheHierarchyIsReadByNameAndPlace()
    {
        Transform street = Street(), other = Street();
        var pane = street.Find("House/Window/Pane")!;
        // The path starts with the root's own name. Window is the second child of House and so has
        // index 1; a root has no parent and gives -1.
        Assert.Equal(("Street/House/Window/Pane", 1, -1), (pane.GetPath(), pane.Parent!.IndexInParent(), street.IndexInParent()));
        other.Name = "Road";
        // The names of the two roots are not compared, but a changed name further down makes the
        // trees differ.
        Assert.True(street.EqualsInHierarchy(other));
        other.Find("House/Window/Pane")!.Name = "Glass";
        Assert.False(street.EqualsInHierarchy(other));

        street.SetChildrenLayer(4);
        // The street itself comes first and keeps layer 0; all five objects below it change, not
        // just its direct children.
        Assert.Equal([0, 4, 4, 4, 4, 4], street.Object.WithAllBelow().Select(static thing => thing.Layer));
        street.Object.Active = false;
        // House and Tree still count although the street is inactive, so a child's own flag
        // decides.
        Assert.Equal(2, street.GetActiveChildCount());
        street.DestroyChildren();
        // The children stay attached until the next frame, so code that counts them right after
        // DestroyChildren still sees both.
        Assert.Equal(2, street.ChildCount);
        Play.Frames(1);
        Assert.Equal(0, street.ChildCount);
    }

    [GameFact]
    public void ComponentsAreFoundBelowOnly()
    {
        var street = Street();
        var own = street.Object.Add<Memory>();
        // The component on the starting object itself does not count as one in its children.
        Assert.Null(own.GetComponentsOnlyInChildren<Memory>());
        var hidden = street.Find("House/Door")!.Add<Memory>();
        hidden.Object.Active = false;
        Assert.Null(own.GetComponentOnlyInChildren<Memory>());
        Assert.Same(hidden, own.GetComponentOnlyInChildren<Memory>(includeInactive: true));
        // House and Tree, the direct children, have no Memory; the one on Door lies a level too
        // deep.
        Assert.Empty(street.GetComponentsInFirstHierarchyChildren<Memory>());
        // The search starts above the component it is called on, so it passes over hidden and
        // finds the one on the street.
        Assert.Same(own, global::ComponentExtension.GetComponentOnlyInParent<Memory>(hidden));
        // Unlike the searches above, this one also considers the starting object.
        Assert.Same(own, street.GetComponentInChildrenWithName<Memory>("Street"));
    }

    [GameFact]
    public void AShuffleOfChildrenReachesEveryOrder()
    {
        var box = new SceneObject().Transform;
        foreach (string name in "abc".Select(char.ToString)) _ = new SceneObject(name, box);
        var orders = new HashSet<string>();
        // Three children have six orders. With a fair shuffle, the chance that 300 rounds miss a
        // given one is (5/6)^300, far below one in a billion billion.
        for (int i = 0; i < 300; i++)
        {
            box.Shuffle();
            orders.Add(string.Concat(box.Children.Select(static child => child.Name)));
        }
        Assert.Equal(["abc", "acb", "bac", "bca", "cab", "cba"], orders.Order());
    }

    [GameFact]
    public void ARectangleIsPlacedLikeOneThatTurnsAboutAnotherPoint()
    {
        var page = new SceneObject().Add<RectTransform>();
        page.SizeDelta = new(800, 600);
        RectTransform model = new SceneObject("model", page).Add<RectTransform>(), other = new SceneObject("other", page).Add<RectTransform>();
        // Position and size follow from anchors, pivot and offsets together, so the rectangles
        // agree only if CopyFrom brings all of these into line.
        model.AnchorMax = Vector2.One;
        model.Pivot = Vector2.UnitY;
        model.OffsetMin = new(10, 20);
        other.CopyFrom(model);
        Assert.Equal((model.Position, model.Size), (other.Position, other.Size));
    }

    [GameFact]
    public void FacesAndMaterialsAreCopiedToo()
    {
        var mesh = new Mesh { Positions = new Vector3[3], BlendShapes = [new("smile", new Vector3[3], new Vector3[3])] };
        // Both faces share one mesh, so the shape name "smile" is known to the copy as well.
        SkinnedMeshRenderer Face()
        {
            var face = new SceneObject().Add<SkinnedMeshRenderer>();
            face.Mesh = mesh;
            return face;
        }
        SkinnedMeshRenderer happy = Face(), other = Face();
        happy.SetBlendShape("smile", 70);
        using var log = new LogRecorder();
        // The misspelt name is on purpose: three calls with the same unknown shape leave a single
        // error in the log.
        for (int frame = 0; frame < 3; frame++) happy.SetBlendShape("smlie", 70);
        Assert.Single(log.Errors);
        Assert.Equal(70, other.GetCopyOf(happy)!.GetBlendShape("smile"));

        var paint = new Material("Plain") { Color = Color.Red };
        var copy = happy.DoInstantiate(paint);
        // Changing the source afterwards shows that the copy holds its own colour.
        paint.Color = Color.White;
        Assert.Equal(Color.Red, copy.Color);
    }

    [GameFact]
    public void ACopyOfAComponentGoesOnByItself()
    {
        var teacher = new SceneObject().Add<Memory>();
        var pupil = new SceneObject().Add<Memory>();
        teacher.Learn(5);
        Assert.Same(pupil, pupil.GetCopyOf(teacher));
        Assert.Equal((5, 5), (pupil.Known, pupil.Secret));
        // A source of another type copies nothing and gives null.
        Assert.Null(pupil.GetCopyOf<Component>(pupil.Transform));
        teacher.Object.DestroyNow();
        Play.Frames(2);
        // The copied 5 plus one for each of two frames. The teacher is gone by then, so the pupil
        // depends on its own state alone.
        Assert.Equal(7, pupil.Known);

        var twin = pupil.DoInstantiate(pupil);
        // No frame passes between copying and reading, so the twin still has the pupil's 7.
        Assert.Equal((7, pupil.Name), (twin.Known, twin.Name));
    }

    [GameFact]
    public void ACopyTakesTheRangeAndTheOptionsBeforeTheValue()
    {
        Slider volume = new SceneObject().Add<Slider>(), otherVolume = new SceneObject().Add<Slider>();
        volume.Max = 10;
        volume.Value = 5;
        Dropdown colour = new SceneObject().Add<Dropdown>(), otherColour = new SceneObject().Add<Dropdown>();
        colour.Options = ["red", "green", "blue"];
        colour.Value = 2;
        // A slider's value depends on its range and a dropdown's on its options. Both values
        // survive only if Max and Options are in place before Value is set.
        Assert.Equal((5, 2), (otherVolume.GetCopyOf(volume)!.Value, otherColour.GetCopyOf(colour)!.Value));
    }

    [GameFact]
    public void AColliderGoesAloneAndAScriptTakesItsObjectAlong()
    {
        var wall = new SceneObject("wall");
        // On a collider the call removes just the component and leaves the wall, while on a script
        // it destroys the whole object.
        wall.Add<BoxCollider>().DestorySceneObject();
        Play.Frames(1);
        Assert.Equal((false, null), (wall.IsDestroyed, wall.Get<BoxCollider>()));
        wall.Add<Memory>().DestorySceneObject();
        Play.Frames(1);
        Assert.True(wall.IsDestroyed);
    }

    [GameTheory]
    [InlineData(0)]
    [InlineData(-1)]
    public void AnimatorsFadeAndBeginLateOnAnyLayer(int layer)
    {
        var dancer = new SceneObject().Add<Animator>();
        dancer.Controller = new() { Layers = [new() { States = [State("stand", 2), State("dance", 4)] }] };
        Animator[] all = [dancer];
        Play.Frames(1);

        all.CrossFade("dance", 0.5f, layer);
        Play.Seconds(0.5f);
        // The fade is still under way half a second after the call, so both clips are playing.
        Assert.Equal(2, dancer.PlayingClips().Count);
        // The start is given in seconds: 1 s into a clip of 2 s is 0.5 of its length. The
        // tolerance leaves room for the frame played before the check.
        all.PlayInFixedTime("stand", layer, 1);
        Play.Frames(1);
        Assert.Equal(0.5, dancer.CurrentState().NormalizedTime, 0.02);

        static AnimatorState State(string name, float length) => new() { Name = name, Clip = new() { Name = name, Length = length } };
    }
}
