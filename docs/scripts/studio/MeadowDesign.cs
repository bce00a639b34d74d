/*
 * Describes the example to the studio: its names, the assembly of its scripts and a single scene,
 * whose Build creates the objects that MeadowScene moves.
 */
using System.Reflection;
using Meadow;

namespace Studio;

/// <summary>The example as the studio packs it.</summary>
public sealed class MeadowDesign : GameDesign
{
    public override string Name => "meadow";
    public override string Title => "Meadow";
    public override bool HasCatalogue => true;
    public override Assembly Scripts => typeof(MeadowScene).Assembly;
    public override SceneDesign[] Scenes => [new FirstScene()];

    sealed class FirstScene : SceneDesign
    {
        public override string Name => "InitScene";

        protected override void Build()
        {
            Look(new(0, 2, -10), new(0, 1, 0));
            // MeadowScene uses both fields without checking for null, so each must be filled here.
            var parts = Root("Parts").Add<MeadowParts>();
            parts.Frog = Root("Frog").Add<Frog>();
            parts.Pond = Root("Pond").Transform;
            parts.Pond.LocalPosition = new(4, 0, 0);
        }
    }
}
