using System.Collections.Concurrent;
using Raylib_cs;

namespace Engine;

/// <summary>The graphics card: where drawing goes, with which state. Remembers what is set, because each call costs.</summary>
static unsafe class Gpu
{
    const int slots = 8;

    static readonly ConcurrentQueue<(GpuKind Kind, uint Id)> toFree = new();
    static readonly uint[] bound = new uint[slots];
    static readonly Texture2D white = new(1, 1, [new(255, 255, 255)]);
    static uint framebuffer = uint.MaxValue, program;
    static State? state;
    static RenderTexture? target;
    static Rect part;
    static float pixelsPerUnit = 1;
    static RectInt area, view;
    static RectInt? scissor;

    /// <summary>There is a window, so there is something to draw with.</summary>
    public static bool IsReady { get; set; }
    public static GpuQuads Quads => field ??= new();

    public static Vector3 Eye { get; set; }

    /// <summary>The scene's light comes through waves.</summary>
    public static bool IsUnderWater { get; set; }

    /// <summary>Canvases on the screen lie over everything, whatever the cameras left in the depth buffer.</summary>
    public static bool IgnoresDepth { get; set { field = value; state = null; } }

    // ---- where drawing goes ----

    public static GpuPlace Place
    {
        get => new(target, part, IgnoresDepth);
        set
        {
            SetTarget(value.Target);
            SetView(value.View);
            IgnoresDepth = value.IgnoresDepth;
        }
    }

    /// <summary>Draws into a texture, or onto the screen.</summary>
    public static void SetTarget(RenderTexture? texture)
    {
        target = texture == null ? null : texture; // a destroyed one counts as null
        var aside = target is null ? SmoothScreen.Aside : null;
        uint wanted = (target ?? aside)?.Framebuffer ?? FineScreen.Framebuffer;
        if (framebuffer != wanted)
        {
            if (wanted == 0) Rlgl.DisableFramebuffer();
            else Rlgl.EnableFramebuffer(wanted);
            framebuffer = wanted;
        }
        area = (target ?? aside) is { } given ? new RectInt(0, 0, given.Width, given.Height) : Screen.PixelArea;
        pixelsPerUnit = target is null ? area.Height / Screen.Height : 1;
        SetView(new(0, 0, 1, 1));
    }

    /// <summary>Draws into a part of the target, given in shares of its size.</summary>
    public static void SetView(Rect shares)
    {
        part = shares;
        int left = (int)MathF.Round(part.X * area.Width), bottom = (int)MathF.Round(part.Y * area.Height);
        int right = (int)MathF.Round((part.X + part.Width) * area.Width), top = (int)MathF.Round((part.Y + part.Height) * area.Height);
        view = new(area.X + left, area.Y + bottom, right - left, top - bottom);
        Rlgl.Viewport(view.X, view.Y, view.Width, view.Height);
        Clip(null);
    }

    public static void Clear(Color? color)
    {
        Cut(view);
        Rlgl.EnableDepthMask();
        state = null;
        if (color is { } paint)
        {
            Pixel pixel = new Color(paint.r * paint.a, paint.g * paint.a, paint.b * paint.a, paint.a);
            Rlgl.ClearColor(pixel.R, pixel.G, pixel.B, pixel.A);
        }
        else Rlgl.ColorMask(false, false, false, false);
        Rlgl.ClearScreenBuffers();
        Rlgl.ColorMask(true, true, true, true);
        Clip(null);
    }

    /// <summary>Black everywhere, also beside the picture.</summary>
    public static void ClearWindow()
    {
        SetTarget(null);
        Rlgl.EnableDepthMask();
        state = null;
        Rlgl.ClearColor(0, 0, 0, 255);
        Rlgl.ClearScreenBuffers();
    }

    /// <summary>Brings what a part of a target shows so far into a texture of that part's size. No target means the screen.</summary>
    public static void Fetch(RenderTexture? from, Rect shares, RenderTexture into)
    {
        uint copy = into.Framebuffer; // made now if need be
        SetTarget(from);
        SetView(shares);
        FineScreen.Copy(framebuffer, view, copy, 0, 0);
    }

    public static void Clip(Rect? units)
    {
        if (units is not { } rect)
        {
            // A view that doesn't fill its target needs none: triangles are cut at the viewport anyway.
            if (scissor is not null) Rlgl.DisableScissorTest();
            scissor = null;
            return;
        }
        int left = area.X + (int)MathF.Round(rect.X * pixelsPerUnit), bottom = area.Y + (int)MathF.Round(rect.Y * pixelsPerUnit);
        int right = area.X + (int)MathF.Round((rect.X + rect.Width) * pixelsPerUnit), top = area.Y + (int)MathF.Round((rect.Y + rect.Height) * pixelsPerUnit);
        Cut(new(left, bottom, Math.Max(0, right - left), Math.Max(0, top - bottom)));
    }

    static void Cut(RectInt pixels)
    {
        if (scissor == pixels) return;
        if (scissor is null) Rlgl.EnableScissorTest();
        Rlgl.Scissor(pixels.X, pixels.Y, pixels.Width, pixels.Height);
        scissor = pixels;
    }

    // ---- with what ----

    /// <summary>Makes everything ready for triangles with one pass of a material.</summary>
    /// <param name="main">Takes the place of the material's main texture.</param>
    /// <param name="isMirrored">The triangles' corners run the other way round.</param>
    public static void Use(Material material, int pass, in Matrix4x4 toClip, in Matrix4x4 toWorld, Texture? main = null, bool isMirrored = false)
    {
        var shader = material.Shader;
        var how = shader.Passes[pass];
        SetState(how, isMirrored && how.Cull != CullMode.None);
        var code = how.ProgramOf(shader, IsUnderWater);
        if (program != code.Id)
        {
            Rlgl.EnableShader(code.Id);
            program = code.Id;
        }
        code.Set(material, toClip, toWorld, main);
    }

    public static void Bind(int slot, Texture? texture)
    {
        uint id = texture == null ? 0 : texture.Uploaded();
        if (id == 0) id = white.Uploaded();
        if (bound[slot] == id) return;
        Rlgl.ActiveTextureSlot(slot);
        Rlgl.EnableTexture(id);
        bound[slot] = id;
    }

    /// <summary>Work on a texture goes on in a slot that nothing is drawn with: the others may be set for a picture already.</summary>
    public static void BeginUpload() => Rlgl.ActiveTextureSlot(slots);

    static void ForgetTextures() => Array.Clear(bound);
    public static void ForgetTarget() => framebuffer = uint.MaxValue;

    static void SetState(ShaderPass pass, bool isMirrored)
    {
        var blend = pass.Blend;
        var cull = pass.Cull;
        var depth = IgnoresDepth ? DepthMode.Off : pass.Depth;
        var wanted = new State(blend, cull, depth, isMirrored);
        if (state == wanted) return;
        state = wanted;
        if (blend == BlendMode.None) Rlgl.DisableColorBlend();
        else
        {
            Rlgl.EnableColorBlend();
            var (from, to) = blend switch
            {
                BlendMode.Add => (Rlgl.ONE, Rlgl.ONE),
                BlendMode.Multiply => (Rlgl.DST_COLOR, Rlgl.ONE_MINUS_SRC_ALPHA),
                _ => (Rlgl.ONE, Rlgl.ONE_MINUS_SRC_ALPHA),
            };
            var (fromAlpha, toAlpha) = blend == BlendMode.Alpha ? (from, to) : (Rlgl.ZERO, Rlgl.ONE);
            Rlgl.SetBlendFactorsSeparate(from, to, fromAlpha, toAlpha, Rlgl.FUNC_ADD, Rlgl.FUNC_ADD);
            Rlgl.SetBlendMode(Raylib_cs.BlendMode.CustomSeparate);
            // Raylib looks after its own drawing at this moment and may leave other things bound.
            program = 0;
            ForgetTextures();
        }
        if (cull == CullMode.None) Rlgl.DisableBackfaceCulling();
        else
        {
            Rlgl.EnableBackfaceCulling();
            // The card takes the side that runs counter-clockwise (1 hides the other one) for the front, the engine the clockwise one.
            Rlgl.SetCullFace(cull == CullMode.Back != isMirrored ? 0 : 1);
        }
        if (depth == DepthMode.Off) Rlgl.DisableDepthTest();
        else Rlgl.EnableDepthTest();
        if (depth == DepthMode.Write) Rlgl.EnableDepthMask();
        else Rlgl.DisableDepthMask();
    }

    // ---- frames ----

    /// <summary>Others may have drawn by their own means, so nothing is taken as known.</summary>
    public static void BeginFrame()
    {
        FreeForgotten();
        ForgetTextures();
        ForgetTarget();
        (program, state) = (0, null);
        Rlgl.DisableScissorTest();
        scissor = null;
    }

    /// <summary>Any thread may ask; it happens before the next frame.</summary>
    public static void FreeLater(GpuKind kind, uint id)
    {
        if (id != 0) toFree.Enqueue((kind, id));
    }

    static void FreeForgotten()
    {
        while (toFree.TryDequeue(out var gone))
            switch (gone.Kind)
            {
                case GpuKind.Texture: Rlgl.UnloadTexture(gone.Id); break;
                case GpuKind.Framebuffer: Rlgl.UnloadFramebuffer(gone.Id); break;
                case GpuKind.Buffer: Rlgl.UnloadVertexBuffer(gone.Id); break;
                case GpuKind.VertexArray: Rlgl.UnloadVertexArray(gone.Id); break;
                case GpuKind.Program: Rlgl.UnloadShaderProgram(gone.Id); break;
            }
    }

    readonly record struct State(BlendMode Blend, CullMode Cull, DepthMode Depth, bool IsMirrored);
}
