/*
 * Packs a scene into a bundle, loads it and plays it together with content that is stored outside
 * the bundle. Treasure describes the scene: a rocket, a fish with a controller of its own, and a
 * template for the fish's young. The test writes the fish to the content folder as a resource
 * first, then makes the bundle, loads it and opens the scene by its name.
 */
namespace Studio.Tests;

public class PackTests
{
    /// <summary>A rocket from the bundle beside a fish that is built in.</summary>
    public sealed class Nest : Component
    {
        /// <summary>
        /// Set while the scene is built and read after loading, so it shows that a reference to a
        /// template survives the packing.
        /// </summary>
        public SceneObject? Young;
    }

    sealed class Treasure : SceneDesign
    {
        public override string Name => "treasure";

        protected override void Build()
        {
            var chest = Root("chest").Transform;
            Put("Rocket", chest, Vector3.UnitX, scale: 2);
            AnimationClip Clip(string motion) => Content.Get<AnimationClip>("motions/Clown/" + motion);
            // Hungry switches between swim and hunt, and Eat leads to bite from anywhere, then
            // back to swim. The state "hunt" plays the clip "flee", so names of states and clips
            // needn't agree.
            Put("Clown", chest, default).Get<Animator>()!.Controller = Content.Add("motions/Hunter", new ControllerDesign()
                .Bools("Hungry").Triggers("Eat")
                .State("swim", Clip("swim"), ControllerDesign.When("Hungry", "hunt"))
                .State("hunt", Clip("flee"), ControllerDesign.When("!Hungry", "swim"))
                .State("bite", Clip("bite"), ControllerDesign.Then("swim"))
                .Anywhere(ControllerDesign.When("Eat", "bite"))
                .Make());
            chest.Add<Nest>().Young = Template("Young", "Clown", young => young.AddBall(isTrigger: true));
        }
    }

    [GameFact]
    public void AScenePackedInABundleIsPlayed()
    {
        using var log = new LogRecorder();
        Folders.Content = TempFolder.Make();
        var folder = new ContentFolder(Folders.Content);
        var resources = new Pack("", (path, bytes) => folder.Write("resources/" + path, bytes));
        resources.AddModel(Fish.Create(School.Forms[0]));
        byte[] Make() => Pack.MakeBundle("chest", resources, pack => pack.AddModel(Props.Make("Rocket")), new Treasure());
        byte[] file = Make();
        // The same input must give the same bytes each time.
        Assert.Equal(file, Make());

        Bundle.Load(file);
        Scenes.Load("treasure");
        Play.Frames(2);
        var rocket = SceneObject.Find("chest/Rocket")!;
        Assert.Equal(new Vector3(2), rocket.Transform.LocalScale);
        // The prefix is the bundle's name, so the mesh was taken from there and not from the
        // resources.
        Assert.Equal("chest:meshes/Rocket.mesh", rocket.Get<MeshRenderer>()!.Mesh!.Source);

        // The fish is one skin on its joints, and it moves.
        var fish = SceneObject.Find("chest/Clown")!;
        var skin = fish.Get<SkinnedMeshRenderer>()!;
        Assert.DoesNotContain(null, skin.Bones);
        var tail = skin.Bone("TailFin")!;
        var before = tail.Rotation;
        Play.Seconds(0.4f);
        Assert.NotEqual(before, tail.Rotation);

        // It is steered by the scene's own controls, and its young come from the scene's own template.
        var animator = fish.Get<Animator>()!;
        animator.SetBool("Hungry", true);
        // Long enough for the change to hunt to be over. After Eat only two frames pass, so bite
        // is still the next state and not the current one.
        Play.Seconds(0.3f);
        Assert.Equal("hunt", animator.CurrentState().Name);
        animator.SetTrigger("Eat");
        Play.Frames(2);
        Assert.Equal("bite", animator.NextState()?.Name);
        // A template isn't part of the running scene; only its copy is.
        Assert.Null(SceneObject.Find("Young"));
        var young = SceneObject.Find("chest")!.Get<Nest>()!.Young!.Copy();
        Assert.InRange(young.Get<SphereCollider>()!.Radius, 0.1f, 2);
        Assert.NotNull(young.GetInChildren<SkinnedMeshRenderer>());
        log.HasNoErrors();
    }
}
