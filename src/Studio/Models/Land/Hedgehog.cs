/*
 * Builds a hedgehog whose spikes belong to its skin, half of them on the body and half on the
 * head, and gives it a motion for curling up. Create shapes head and skin, calling Spikes once for
 * each dome, then adds arms, face and motions in one chain. AddCurl comes at the end and moves
 * joints by name, among them the Nose and Mouth. Spikes works in the model's space and leaves it
 * to Create to say which joint a dome follows.
 */
using static Studio.Clay;

namespace Studio;

/// <summary>A shy hedgehog: a cream face under a hood of soft, fat spikes.</summary>
static class Hedgehog
{
    public static ModelDesign Create()
    {
        const int coat = 0xa65f3a, tip = 0xd98b4f, face = 0xffe0b0;
        var model = Critter.Create("Hedgehog", neck: 0.92f, hip: At(0.22f, 0.22f, 0.04f));

        // The face without spikes, since eyes, mouth and nose are set against this shape and not
        // against the hood.
        var head = Ball(At(0, 1.28f, 0.1f), At(0.6f, 0.52f, 0.52f), face)
            .Add(Ball(At(0, 1.17f, 0.56f), At(0.22f, 0.18f, 0.26f), face), 0.16f)
            .Blush(0.37f, 1.13f, 0.1f);
        // The two domes follow different joints, so the hood tips with the head while the back
        // stays with the body. Dolls presses belly and feet onto slightly larger balls than these,
        // 0.55 wide against 0.54 for the belly; keep both in step.
        var skin = Ball(At(0, 0.6f, 0.04f), At(0.54f, 0.54f, 0.5f), face).On("Body")
            .Add(head.On("Head"), 0.16f)
            .Add(Spikes(At(0, 0.62f, -0.12f), At(0.58f, 0.55f, 0.5f), coat, tip, 5, 0.35f).On("Body"), 0.05f)
            .Add(Spikes(At(0, 1.34f, -0.08f), At(0.66f, 0.58f, 0.54f), coat, tip, 6, 0.62f).On("Head"), 0.05f)
            .Add(Ball(At(0.47f, 1.68f, 0.2f), At(0.16f, 0.16f, 0.09f), coat)
                .Tint(Ball(At(0.47f, 1.67f, 0.32f), 0.105f, 0), Paint.Pink).On("Head").Twin(), 0.04f)
            .Add(Ball(At(0.24f, 0.12f, 0.16f), At(0.17f, 0.12f, 0.25f), tip).On("LegR").Twin(), 0.06f);

        // The nose's pivot is nearly in the middle of its clay, so the curl can shrink it on the
        // spot.
        return model.Skin(skin, 3700)
            .AddArms(At(0.42f, 0.78f, 0.14f), Stick(At(0.42f, 0.78f, 0.14f), At(0.61f, 0.5f, 0.3f), 0.12f, 0.125f, face), skin)
            .AddEyes("Head", head, 0.25f, 1.36f, 0.1f)
            .AddMouth("Head", head, 1.06f, 0.13f)
            .Part("Nose", "Head", At(0, 1.24f, 0.8f), Ball(At(0, 1.24f, 0.81f), At(0.12f, 0.1f, 0.1f), Paint.Ink)
                .Tint(Ball(At(-0.03f, 1.3f, 0.88f), At(0.035f, 0.025f, 0.05f), 0), Paint.White), 160, head)
            .AddMotions()
            .AddCurl();
    }

    /// <summary>Becomes a ball of spikes, trembles, peeps out, and comes back.</summary>
    static ModelDesign AddCurl(this ModelDesign model)
    {
        // The tracks share one timetable: folded by about 0.36, trembling from 0.8 to 1.3, peeping
        // from 1.95 to 2.4, back at rest by 3. Nose and mouth shrink by 0.32, just before the head
        // is fully tucked in, and the eyes open at 1.75, in time for the peep. Move a stage in one
        // track and the others must follow.
        model.Motion("curl", 3, loops: false)
            .Turn("Body",
                (0, 0, 0, 0), (0.1f, -8, 0, 0), (0.34f, 34, 0, 0), (1.7f, 34, 0, 0),
                (1.95f, 20, 0, 0), (2.4f, 20, 0, 0), (2.65f, -5, 0, 0), (3, 0, 0, 0))
            .Turn("Head",
                (0, 0, 0, 0), (0.1f, -10, 0, 0), (0.36f, 78, 0, 0), (1.7f, 78, 0, 0),
                (1.95f, 30, 12, 0), (2.2f, 30, -12, 0), (2.4f, 30, 0, 0), (2.7f, -6, 0, 0), (3, 0, 0, 0))
            .Move("Head",
                (0, 0, 0, 0), (0.12f, 0, 0, 0), (0.36f, 0, -0.1f, -0.31f), (1.7f, 0, -0.1f, -0.31f),
                (1.95f, 0, -0.22f, 0), (2.4f, 0, -0.22f, 0), (2.7f, 0, 0, 0), (3, 0, 0, 0))
            .Scale("Root",
                (0, 1, 1, 1), (0.1f, 0.95f, 1.08f, 0.95f), (0.36f, 1.12f, 0.84f, 1.1f), (0.55f, 1.02f, 0.98f, 1.02f),
                (0.8f, 1.05f, 0.96f, 1.03f), (0.9f, 1.02f, 0.98f, 1.02f), (1, 1.05f, 0.96f, 1.03f),
                (1.1f, 1.02f, 0.98f, 1.02f), (1.2f, 1.05f, 0.96f, 1.03f), (1.3f, 1.02f, 0.98f, 1.02f),
                (2.4f, 1, 1, 1), (2.6f, 0.94f, 1.1f, 0.94f), (2.8f, 1.04f, 0.97f, 1.04f), (3, 1, 1, 1))
            .ScaleBoth("Arm", (0, 1, 1, 1), (0.15f, 1, 1, 1), (0.34f, 0.5f, 0.5f, 0.5f), (2.4f, 0.5f, 0.5f, 0.5f), (2.65f, 1, 1, 1), (3, 1, 1, 1))
            .TurnBoth("Arm", (0, 0, 0, 0), (0.34f, -70, -30, 0), (2.4f, -70, -30, 0), (2.7f, 0, 0, 50), (3, 0, 0, 0))
            .Scale("Nose", (0, 1, 1, 1), (0.2f, 1, 1, 1), (0.32f, 0.05f, 0.05f, 0.05f), (1.7f, 0.05f, 0.05f, 0.05f), (1.85f, 1, 1, 1), (3, 1, 1, 1))
            .Scale("Mouth",
                (0, 1, 1, 1), (0.2f, 1, 0.5f, 1), (0.32f, 0.3f, 0.3f, 0.3f), (1.7f, 0.3f, 0.3f, 0.3f),
                (1.9f, 0.8f, 0.5f, 1), (2.4f, 0.8f, 0.5f, 1), (2.7f, 1, 1.3f, 1), (3, 1, 1, 1))
            .Shut((0.2f, 1.75f));
        return model;
    }

    /// <summary>A dome with rows of spikes that lean back, open towards the face.</summary>
    static Shape Spikes(Vector3 center, Vector3 size, int coat, int tip, int rows, float open)
    {
        // The ball that is cut away begins a quarter of the depth in front of the centre and sits
        // a little low, which leaves the face free. For the head its back edge is at -0.08 + 0.54
        // * (1.15 - 0.9), about z 0.055.
        Shape dome = Ball(center, size * 0.97f, coat)
            .Cut(Ball(center + new Vector3(0, -size.Y * 0.25f, size.Z * 1.15f), size * new Vector3(0.98f, 1.02f, 0.9f), 0), 0.06f);
        for (int row = 0; row < rows; row++)
        {
            // Rows run around the axis that points back and a little up.
            float tilt = row / (rows - 0.4f) * 1.75f;
            // The count grows with the girth of the row: five rows give 1, 3, 6, 8 and 8. Row 0 is
            // the pole, where the sine is zero and the formula would give no spike.
            int count = row == 0 ? 1 : (int)(MathF.Sin(tilt) * 8.4f + 0.5f);
            for (int i = 0; i < count; i++)
            {
                // Odd rows are shifted by half a step, so their spikes stand in the gaps: three
                // spikes lie at 60, 180 and 300 degrees.
                var (sin, cos) = MathF.SinCos((i + row % 2 * 0.5f) * MathF.Tau / count);
                var way = Vector3.Transform(new(MathF.Sin(tilt) * cos, MathF.Sin(tilt) * sin, -MathF.Cos(tilt)), ShapeVerbs.Angles(28, 0, 0));
                // The left half is skipped because Twin mirrors the right one at the end. The
                // small margin keeps spikes on the middle line when rounding puts them just below
                // zero. The others skipped point too far to the face or the ground.
                if (way.X < -0.02f || way.Z > open * 0.6f || way.Y < -0.75f) continue;
                // At 0.9 of the size the foot is inside the dome, which has 0.97, so no gap shows
                // at the root.
                var foot = center + way * size * 0.9f;
                // Besides going outwards, the point shifts down and back, which makes the spikes
                // lean. The first one on the body runs from about (0, 0.85, -0.52) to (0, 0.95,
                // -0.81).
                var point = foot + (way * 0.25f + new Vector3(0, -0.02f, -0.07f));
                // The tip is tinted before the spike joins the dome, so the dome keeps its coat
                // colour.
                dome = dome.Add(Stick(foot, point, 0.16f, 0.075f, coat).Tint(Ball(point, 0.13f, 0), tip), 0.05f);
            }
        }
        return dome.Twin();
    }
}
