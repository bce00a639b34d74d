/*
 * Draws the same moving sprites, balls and bending balls through the engine and through plain
 * Raylib calls, and prints the best time of a frame for each. Each maker method sets up its scene
 * or buffers once and returns an action that draws one frame; Compare times those actions in
 * turns. Place and Bend give both sides the same positions and angles from the index and frame
 * number. The engine's makers call Clear first, so an action of theirs is good only until the next
 * of them runs.
 */
using System.Runtime.InteropServices;
using Raylib_cs;
using Color = Engine.Color;
using Image = Raylib_cs.Image;
using Mesh = Engine.Mesh;
using Shader = Engine.Shader;
using Texture2D = Engine.Texture2D;
using Transform = Engine.Transform;
using Window = Engine.Window;

/// <summary>5,000 moving sprites, 300 moving models and 300 that bend at 1280 x 720, beside the same by plain Raylib calls.</summary>
static unsafe class PictureBench
{
    const int sprites = 5000, models = 300, turns = 20, rounds = 15, bendSteps = 60;

    public static void Run()
    {
        Window.Open("Bench", hidden: true);
        Console.Out.WriteLine($"Picture, best of {turns * rounds} frames");
        // Both arguments are built before Compare starts, so building is never timed.
        Compare($"{sprites} sprites", EngineSprites(), PlainSprites());
        SmoothScreen.IsWanted = false; // the plain way has hard rims
        Compare($"{models} models", EngineModels(), PlainModels());
        Compare($"{models} skinned", EngineSkins(), PlainSkins());
        SmoothScreen.IsWanted = true;
        // The models are built anew, since EngineSkins has destroyed the objects of the first
        // ones.
        Console.Out.WriteLine($"  with smooth rims {Best(EngineModels()),6:f2} ms");
    }

    static void Compare(string name, Action engine, Action plain)
    {
        // In turns, so that whatever else the machine does meets both.
        double ours = double.MaxValue, theirs = double.MaxValue;
        for (int turn = 0; turn < turns; turn++) (ours, theirs) = (Math.Min(ours, Best(engine)), Math.Min(theirs, Best(plain)));
        Console.Out.WriteLine($"  {name,-12} {ours,6:f2} ms   plain Raylib {theirs,6:f2} ms   ratio {ours / theirs:f2}");
    }

    static double Best(Action frame) => Timing.Best(rounds, () =>
    {
        frame();
        Raylib.SwapScreenBuffer();
    });

    // The same places for both, in pixels from the middle.
    static Vector2 Place(int i, int frame) => new((i * 97 + frame) % 1240 - 620, i * 61 % 680 - 340);

    static Action EngineSprites()
    {
        Clear();
        var dot = new Sprite(Dot(), pixelsPerUnit: 1);
        var all = new Transform[sprites];
        for (int i = 0; i < sprites; i++)
        {
            var sprite = new SceneObject().Add<SpriteRenderer>();
            sprite.Sprite = dot;
            sprite.Color = new(1, i % 7 / 7f, i % 5 / 5f);
            all[i] = sprite.Transform;
        }
        int frame = 0;
        return () =>
        {
            frame++;
            for (int i = 0; i < sprites; i++) all[i].LocalPosition = new(Place(i, frame), 0);
            Game.Step();
        };
    }

    static Action PlainSprites()
    {
        var dot = Dot();
        Image image;
        fixed (Pixel* pixels = dot.Pixels)
            image = new() { Data = pixels, Width = 32, Height = 32, Mipmaps = 1, Format = PixelFormat.UncompressedR8G8B8A8 };
        var texture = Raylib.LoadTextureFromImage(image);
        Raylib.SetTextureFilter(texture, Raylib_cs.TextureFilter.Bilinear); // as the engine's are
        int frame = 0;
        return () =>
        {
            frame++;
            Raylib.ClearBackground(Raylib_cs.Color.SkyBlue);
            for (int i = 0; i < sprites; i++)
            {
                var place = Place(i, frame);
                // Place counts from the middle of the window, while Raylib counts from the top
                // left corner: hence 640 and 360. The origin of 16 centres the square on its
                // place. 36 and 51 are about 255 / 7 and 255 / 5, so the tints follow those of
                // EngineSprites.
                Raylib.DrawTexturePro(texture, new(0, 0, 32, 32), new(place.X + 640, place.Y + 360, 32, 32), new(16, 16), 0,
                    new Raylib_cs.Color((byte)255, (byte)(i % 7 * 36), (byte)(i % 5 * 51), (byte)255));
            }
            // Raylib gathers squares in a batch; this sends the last of them within the measured
            // frame, before the swap.
            Rlgl.DrawRenderBatchActive();
        };
    }

    static Action EngineModels()
    {
        Clear();
        var ball = Ball();
        var all = new Transform[models];
        for (int i = 0; i < models; i++)
        {
            var model = new SceneObject().Add<MeshRenderer>();
            model.Mesh = ball;
            all[i] = model.Transform;
            all[i].LocalScale = new(24);
        }
        int frame = 0;
        return () =>
        {
            frame++;
            for (int i = 0; i < models; i++) all[i].LocalPosition = new(Place(i, frame), 0);
            Game.Step();
        };
    }

    static Action PlainModels()
    {
        var (mesh, material) = (PlainBall(), PlainClay());
        int frame = 0;
        return () =>
        {
            frame++;
            BeginPlain();
            for (int i = 0; i < models; i++) Raylib.DrawMesh(mesh, material, PlainPlace(i, frame));
            Raylib.EndMode3D();
        };
    }

    /// <summary>
    /// Swings between -0.6 and 0.6 radians and repeats after 60 steps: step 15 gives 0.6, step 45
    /// gives -0.6.
    /// </summary>
    static float Bend(int step) => MathF.Sin(MathF.Tau * step / bendSteps) * 0.6f;

    static Action EngineSkins()
    {
        Clear();
        var ball = Ball();
        ball.BoneNames = ["Root", "Top"];
        ball.BindPoses = [Matrix4x4.Identity, Matrix4x4.Identity];
        // Four bytes for each point: bones 0 and 1, then two unused slots whose weights are 0.
        ball.BoneIndices = [.. ball.Positions.SelectMany(static _ => new byte[] { 0, 1, 0, 0 })];
        ball.BoneWeights = Array.ConvertAll(ball.Positions, static point => new Vector4(1 - TopShare(point), TopShare(point), 0, 0));
        var all = new (Transform Root, Transform Top)[models];
        for (int i = 0; i < models; i++)
        {
            var skin = new SceneObject().Add<SkinnedMeshRenderer>();
            skin.Mesh = ball;
            all[i] = (skin.Transform, new SceneObject("Top", skin.Transform).Transform);
            all[i].Root.LocalScale = new(24);
            // The order must be that of BoneIndices: 0 is the root, 1 the top.
            skin.Bones = [all[i].Root, all[i].Top];
        }
        int frame = 0;
        return () =>
        {
            frame++;
            for (int i = 0; i < models; i++)
            {
                all[i].Root.LocalPosition = new(Place(i, frame), 0);
                all[i].Top.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, Bend(frame + i));
            }
            Game.Step();
        };
    }

    /// <summary>Raylib's models aren't freed: the process ends soon.</summary>
    static Action PlainSkins()
    {
        var ball = Ball();
        var mesh = PlainBall();
        int points = mesh.VertexCount;
        mesh.AnimVertices = New<float>(points * 3);
        mesh.AnimNormals = New<float>(points * 3);
        mesh.BoneIds = New<byte>(points * 4);
        mesh.BoneWeights = New<float>(points * 4);
        mesh.BoneMatrices = New<Matrix4x4>(2);
        mesh.BoneCount = 2;
        for (int i = 0; i < points; i++)
        {
            // New hands out zeroed memory, so the first bone index is 0 already and the last two
            // weights stay 0.
            mesh.BoneIds[i * 4 + 1] = 1;
            mesh.BoneWeights[i * 4] = 1 - TopShare(ball.Positions[i]);
            mesh.BoneWeights[i * 4 + 1] = TopShare(ball.Positions[i]);
        }
        var rest = new Raylib_cs.Transform { Rotation = Quaternion.Identity, Scale = Vector3.One };
        var bones = New<BoneInfo>(2);
        bones[0].Parent = -1;
        bones[1].Parent = 0;
        var model = new Model { Transform = Matrix4x4.Identity, MeshCount = 1, Meshes = New<Raylib_cs.Mesh>(1), BoneCount = 2, Bones = bones, BindPose = New<Raylib_cs.Transform>(2) };
        // Copies the struct with its pointers, so these must be set before. Both copies then share
        // the same arrays and buffers, which is why the frame can update the model and draw mesh.
        model.Meshes[0] = mesh;
        model.BindPose[0] = rest;
        model.BindPose[1] = rest;
        var poses = (Raylib_cs.Transform**)New<nint>(bendSteps);
        // One pose for each step of the swing, worked out once; the root rests and only the top
        // turns.
        for (int step = 0; step < bendSteps; step++)
        {
            var pose = poses[step] = New<Raylib_cs.Transform>(2);
            pose[0] = pose[1] = rest;
            pose[1].Rotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, Bend(step));
        }
        var motion = Motion(bones, poses);
        var material = PlainClay();
        int frame = 0;
        return () =>
        {
            frame++;
            BeginPlain();
            for (int i = 0; i < models; i++)
            {
                // Must come directly before the draw: all models share one mesh, and each update
                // overwrites the points of the last. The remainder changes no angle, since Bend
                // repeats after bendSteps.
                Raylib.UpdateModelAnimation(model, motion, (frame + i) % bendSteps);
                Raylib.DrawMesh(mesh, material, PlainPlace(i, frame));
            }
            Raylib.EndMode3D();
        };
    }

    /// <summary>The binding can read such a motion but not make one: two numbers and two pointers.</summary>
    static ModelAnimation Motion(BoneInfo* bones, Raylib_cs.Transform** poses)
    {
        // The two counts of 4 bytes fill the first of three 8-byte fields, the pointers the other
        // two; this layout holds in a 64-bit process. The struct is copied out on return, so
        // nothing points to the stack.
        nint* fields = stackalloc nint[3];
        ((int*)fields)[0] = 2;
        ((int*)fields)[1] = bendSteps;
        fields[1] = (nint)bones;
        fields[2] = (nint)poses;
        return *(ModelAnimation*)fields;
    }

    static T* New<T>(int count) where T : unmanaged => (T*)NativeMemory.AllocZeroed((nuint)count, (nuint)sizeof(T));

    /// <summary>
    /// From 0 at the bottom, y = -1, through 0.5 at the middle to 1 at the top; the root bone gets
    /// the rest, so both weights add up to 1.
    /// </summary>
    static float TopShare(Vector3 point) => (point.Y + 1) / 2;

    /// <summary>
    /// Scale comes first, so that it doesn't stretch the place. System.Numerics keeps the
    /// translation in the last row and Raylib in the last column, hence the transpose.
    /// </summary>
    static Matrix4x4 PlainPlace(int i, int frame) => Matrix4x4.Transpose(Matrix4x4.CreateScale(24) * Matrix4x4.CreateTranslation(new(Place(i, frame), 0)));

    static void BeginPlain()
    {
        Raylib.ClearBackground(Raylib_cs.Color.SkyBlue);
        // For an orthographic camera the 720 is the height of the view in units, so one unit is
        // one pixel.
        Raylib.BeginMode3D(new(new(0, 0, 500), default, Vector3.UnitY, 720, CameraProjection.Orthographic));
    }

    static Raylib_cs.Mesh PlainBall()
    {
        var ball = Ball();
        var mesh = new Raylib_cs.Mesh { VertexCount = ball.Positions.Length, TriangleCount = ball.Triangles.Length / 3 };
        mesh.AllocVertices();
        mesh.AllocNormals();
        mesh.AllocColors();
        mesh.AllocIndices();
        ball.Positions.CopyTo(mesh.VerticesAs<Vector3>());
        ball.Normals.CopyTo(mesh.NormalsAs<Vector3>());
        mesh.ColorsAs<Pixel>().Fill(new(255, 140, 40));
        // The ball has 7 x 10 = 70 points, so each index fits in 16 bits.
        for (int i = 0; i < ball.Triangles.Length; i++) mesh.IndicesAs<ushort>()[i] = (ushort)ball.Triangles[i];
        // True asks for buffers meant to be rewritten, as the animation in PlainSkins does each
        // frame.
        Raylib.UploadMesh(ref mesh, true);
        return mesh;
    }

    /// <summary>With the engine's own shader, so that both colour their pixels alike.</summary>
    static Raylib_cs.Material PlainClay()
    {
        var material = Raylib.LoadMaterialDefault();
        var clay = Shader.Find("Clay")!.Passes[0];
        // The order counts: the first replacement also alters the uniform line, and the third
        // looks for that altered line. matModel, mvp and vertexPosition are names that Raylib
        // binds by itself.
        string vertex = clay.Vertex.Replace("ToWorld", "matModel", StringComparison.Ordinal).Replace("ToClip * world", "mvp * vec4(vertexPosition, 1)", StringComparison.Ordinal)
            .Replace("uniform mat4 matModel, ToClip;", "uniform mat4 matModel, mvp;", StringComparison.Ordinal);
        material.Shader = Raylib.LoadShaderFromMemory(vertex, clay.Fragment);
        return material;
    }

    static void Clear()
    {
        foreach (var thing in SceneObject.Everything().ToArray()) thing.DestroyNow();
        var camera = new SceneObject("Camera").Add<Camera>();
        camera.IsOrthographic = true;
        camera.OrthographicSize = 360;
        camera.Transform.Position = new(0, 0, -500);
    }

    static Texture2D Dot()
    {
        var dot = new Texture2D(32, 32);
        for (int i = 0; i < dot.Pixels.Length; i++)
            if (new Vector2(i % 32 - 15.5f, i / 32 - 15.5f).Length() < 15) dot.Pixels[i] = Color.White;
        return dot;
    }

    /// <summary>100 triangles.</summary>
    static Mesh Ball()
    {
        const int sides = 10, rings = 6;
        var (positions, triangles) = (new List<Vector3>(), new List<int>());
        for (int ring = 0; ring <= rings; ring++)
            for (int side = 0; side < sides; side++)
            {
                // Ring 0 is the pole at y = -1, ring 6 the one at y = 1; all ten points of a pole
                // coincide.
                var (sin, cos) = MathF.SinCos(MathF.PI * ring / rings);
                var (x, z) = MathF.SinCos(MathF.Tau * side / sides);
                positions.Add(new(x * sin, -cos, z * sin));
                if (ring == rings) continue;
                // The remainder closes the ring: after side 9 comes side 0 again.
                int a = ring * sides + side, b = ring * sides + (side + 1) % sides;
                // At each pole one of the two triangles would have no area and is left out: 50 of
                // the first kind and 50 of the second remain.
                if (ring > 0) triangles.AddRange([a, b, a + sides]);
                if (ring < rings - 1) triangles.AddRange([a + sides, b, b + sides]);
            }
        // A point on a ball of radius 1 is its own normal.
        return new()
        {
            Positions = [.. positions], Normals = [.. positions], Triangles = [.. triangles],
            Colors = [.. positions.Select(static _ => new Vector4(1, 0.55f, 0.16f, 1))],
        };
    }
}
