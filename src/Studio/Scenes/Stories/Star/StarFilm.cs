/*
 * Holds what the star's films share: the evening garden with the finch in it, helpers that put
 * characters, lights and pictures there, and the camera's moves. Films call base.Build first,
 * because Land, Sky, Lens and Finch are null until then. In Play they use Cut to start a shot and
 * Glide to move on from it; tweens run by themselves unless a film waits for them.
 */
using System.Collections;

namespace Studio.Stars;

/// <summary>The garden at home on the evening on which a star fell into it.</summary>
abstract class StarFilm : FilmDesign
{
    protected Transform Land = null!;
    protected Transform Sky = null!;
    protected Camera Lens = null!;
    protected Actor Finch = null!;

    protected override void Build()
    {
        Root("Look").Add<SceneLook>().Look = EveningGarden.Light;
        Lens = Look(new(0, 2.2f, -11), new(0, 1.2f, 0));
        Lens.Clear = CameraClear.Sky;
        (Land, Sky) = (Root("Land").Transform, Root("Stars").Transform);
        EveningGarden.Build(this, Land, Sky);
        Finch = Stand("Finch", 0.3f, -0.2f);
        Brighten(Finch.Object, 1.12f);
    }

    // ---- the set ----

    protected static Vector3 Ground(float x, float z) => HomeLand.Ground(x, z).Place;

    /// <summary>A character on the lawn, with a shadow that comes along.</summary>
    protected Actor Stand(string model, float x, float z, float scale = 1, float turn = 180)
    {
        var actor = Cast(model, Land, Ground(x, z), scale, turn);
        // The shadow grows with the character: at scale 0.95 it measures 2.85 by 2.09.
        HomeWorld.AddShadow(this, actor.Transform, Land, 3 * scale, 2.2f * scale);
        return actor;
    }

    /// <summary>Where the little star is once it has come out: between the finch and the bush.</summary>
    protected static Vector3 StarPlace => Ground(-1.1f, -1);
    /// <summary>
    /// RubFilm reckons the star's size on the picture with it. The films themselves pass 0.62 to
    /// Star, and the numbers must agree, or the star changes size from one film to the next.
    /// </summary>
    protected const float StarSize = 0.62f;

    protected Actor BigBush() => Cast("Bush", Land, Ground(-2.5f, 0.6f), 1.5f);

    /// <summary>From the ground to the middle of the rocket, when it stands on its stick.</summary>
    protected static Vector3 RocketStands => new(0, 1.5f, 0);

    protected SceneObject Firefly(Vector3 place) => EveningGarden.Firefly(this, Land, place);
    protected SpriteRenderer SmallStar(Vector3 place, float size, float phase) => EveningGarden.SmallStar(this, Sky, place, size, phase);
    protected SpriteRenderer Glow(Transform parent, Vector3 place, float size, Color color) => EveningGarden.Glow(this, parent, place, size, color);
    protected SpriteRenderer Picture(string name, Transform parent, Vector3 place, float size) =>
        EveningGarden.Picture(this, name, parent, place, size);

    /// <summary>The little star shines by itself.</summary>
    protected Actor Star(string model, Transform parent, Vector3 place, float scale, float light = 1.18f, float glow = 0.5f)
    {
        var star = Cast(model, parent, place, scale);
        // Shine and ShineFilm look the glow up by this name; with another name they would find
        // null and fail.
        EveningGarden.LetShine(this, star.Object, 6, Color.Hex(0xffdc70, glow)).Object.Name = "Shine";
        Brighten(star.Object, light);
        return star;
    }

    protected static void Brighten(SceneObject thing, float light)
    {
        // Only meshes are tinted; sprites such as the glow keep their own colour. Hidden parts are
        // included, so they match once they are shown.
        foreach (var renderer in thing.GetAllInChildren<Renderer>(includeInactive: true))
            if (renderer is MeshRenderer or SkinnedMeshRenderer) renderer.Material.Color = new(light, light, light);
    }

    // ---- the camera ----

    protected void Cut(Vector3 from, Vector3 to, float fieldOfView = 30)
    {
        // Without this, a Glide still running would drag the camera away from the new shot.
        Tweens.Of(Lens.Transform).Kill();
        Lens.FieldOfView = fieldOfView;
        Lens.Transform.Position = from;
        // After the position, since the direction depends on where the camera is.
        Lens.Transform.LookAt(to);
    }

    protected Tween Glide(Vector3 from, Vector3 to, float seconds)
    {
        // Here from is where the camera ends, not where it starts: it sets out from its present
        // place. The turn is worked out for that end, so the camera looks at the second point when
        // it arrives. Turn and move take equally long, and the returned move stands for both.
        Lens.Transform.RotateTo(Quaternion.Looking(to - from, Vector3.UnitY), seconds).Ease(Ease.InOutSine);
        return Lens.Transform.MoveTo(from, seconds).Ease(Ease.InOutSine);
    }

    /// <summary>Its light grows or dwindles.</summary>
    protected static void Shine(Actor star, float light, float glow, float seconds)
    {
        // Needs a star made by Star, with the skinned mesh on the object itself and the glow as
        // its child.
        var clay = star.Object.Get<SkinnedMeshRenderer>()!.Material;
        clay.ColorTo(new(light, light, light), seconds);
        star.Transform.Find("Shine")!.Get<SpriteRenderer>()!.FadeTo(glow, seconds);
    }

    /// <summary>Bits of light that fly off.</summary>
    protected void Sparkle(Vector3 place, int count = 12, float reach = 1.2f)
    {
        for (int i = 0; i < count; i++)
        {
            // Spreads the sparks evenly over a circle, 30 degrees apart for 12; the 0.3 turns the
            // whole ring a little.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / count + 0.3f);
            var spark = Picture("SmallStar", Land, place, 0.22f);
            // Three distances in turn, 0.7, 1 and 1.3 times the reach: with 1.2 that is 0.84, 1.2
            // and 1.56.
            float way = reach * (0.7f + 0.3f * (i % 3));
            spark.Transform.MoveTo(place + new Vector3(cos, sin, 0) * way, 0.7f).Ease(Ease.OutCubic);
            // Lasts 0.05 seconds longer than the flight, so a spark is destroyed only after it has
            // arrived.
            spark.Transform.ScaleTo(0, 0.75f).Ease(Ease.InQuad).OnEnd(() => spark.Object.Destroy());
        }
    }

    protected static void Shake(Actor bush) => bush.Transform.ShakeRotation(7, 0.7f);
}
