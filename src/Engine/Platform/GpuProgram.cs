/*
 * Compiles a shader pass into an OpenGL program and sends it uniform values, skipping those it
 * already has. Of builds the code, with the shader named Broken to fall back on; the constructor
 * then looks up the uniforms' places and hands out texture units. Set compares new values with the
 * ones remembered here and sends what differs. That memory mirrors the program on the card, so a
 * uniform changed by any other way would leave it stale.
 */
using System.Text;
using Raylib_cs;

namespace Engine;

/// <summary>A shader pass on the graphics card, with the values it was last given.</summary>
sealed unsafe class GpuProgram
{
    static readonly int mainTexture = Shader.PropertyNumber("_MainTex");

    readonly int toClipPlace, toWorldPlace, eyePlace, timePlace;
    readonly Slot[] slots, shared;
    /// <summary>
    /// Zero at first, like uniforms without an initial value in a newly linked OpenGL program, so a
    /// first value of zero needs no sending.
    /// </summary>
    Matrix4x4 toClip, toWorld;
    Vector3 eye;
    int frame = -1, sharedVersion = -1;

    GpuProgram(uint id, Shader shader)
    {
        // Find reads Id, so this has to come before the lookups.
        Id = id;
        toClipPlace = Find("ToClip");
        toWorldPlace = Find("ToWorld");
        eyePlace = Find("Eye");
        timePlace = Find("Time");
        int textures = 0;
        // A place below 0 means that the compiled program has no such uniform; the property is
        // dropped here and costs Set nothing.
        var all = shader.Properties.Select(property => new Slot(property, Find(property.Name))).Where(static slot => slot.Place >= 0).ToArray();
        slots = Array.FindAll(all, static slot => !slot.Property.IsShared);
        shared = Array.FindAll(all, static slot => slot.Property.IsShared);
        Rlgl.EnableShader(id);
        foreach (ref var slot in slots.AsSpan())
        {
            // NaN equals nothing, itself included, so the first Set sends the value whatever it
            // is.
            slot.Last = new(float.NaN);
            if (!slot.Property.IsTexture) continue;
            // Units count only the textures kept above: with _MainTex, one the program doesn't use
            // and a mask, _MainTex gets 0 and the mask 1. The unit stays the same, so the sampler
            // is told just once, while the program is in use.
            int number = slot.Texture = textures++;
            Rlgl.SetUniform(slot.Place, &number, (int)ShaderUniformDataType.Int, 1);
        }
    }

    public uint Id { get; }

    /// <param name="switches">Lines that choose between parts of the pixels' code.</param>
    public static GpuProgram Of(Shader shader, ShaderPass pass, string switches)
    {
        // GLSL wants #version before other code, so the switches go in after the first line:
        // behind "#version 330" the newline is at 12 and they start at 13.
        uint id = Compile(pass.Vertex, pass.Fragment.Insert(pass.Fragment.IndexOf('\n') + 1, switches));
        // Broken itself is accepted below even when it fails to compile, as there is nothing
        // further to fall back on.
        var broken = Shader.Find("Broken")!;
        // Raylib answers with its own shader when one can't be compiled.
        if (id != 0 && id != Rlgl.GetShaderIdDefault() || shader == broken) return new(id, shader);
        Log.Error($"The shader {shader.Name} can't be compiled");
        return broken.Passes[0].ProgramOf(broken, isUnderWater: false);
    }

    /// <summary>Gives the values that differ from those of the last time. The program must be in use.</summary>
    public void Set(Material material, in Matrix4x4 toClip, in Matrix4x4 toWorld, Texture? main)
    {
        // The time is sent once a frame for each program, however many draws use it.
        if (frame != Time.Frame)
        {
            frame = Time.Frame;
            var time = new Vector4(Time.Now, Time.RealNow, Time.Delta, 0);
            if (timePlace >= 0) Rlgl.SetUniform(timePlace, &time, (int)ShaderUniformDataType.Vec4, 1);
        }
        if (this.toClip != toClip) SetMatrix(toClipPlace, this.toClip = toClip);
        if (this.toWorld != toWorld) SetMatrix(toWorldPlace, this.toWorld = toWorld);
        if (eyePlace >= 0 && eye != Gpu.Eye)
        {
            var now = eye = Gpu.Eye;
            Rlgl.SetUniform(eyePlace, &now, (int)ShaderUniformDataType.Vec3, 1);
        }
        if (sharedVersion != SharedValues.Version)
        {
            sharedVersion = SharedValues.Version;
            foreach (ref var slot in shared.AsSpan()) slot.Set(SharedValues.Get(slot.Property));
        }
        foreach (ref var slot in slots.AsSpan())
        {
            if (slot.Property.IsTexture)
            {
                // Textures are bound at each call, without comparing. A given main stands in for
                // the material's _MainTex only.
                Gpu.Bind(slot.Texture, main is not null && slot.Property.Number == mainTexture ? main : material.GetTexture(slot.Property.Number));
                continue;
            }
            slot.Set(material.GetValue(slot.Property));
        }
    }

    static void SetMatrix(int place, in Matrix4x4 matrix)
    {
        // Shaders have the matrix on the left, the engine the vector.
        if (place >= 0) Rlgl.SetUniformMatrix(place, Matrix4x4.Transpose(matrix));
    }

    static uint Compile(string vertex, string fragment)
    {
        fixed (byte* vertexCode = Encoding.UTF8.GetBytes(vertex + "\0"), fragmentCode = Encoding.UTF8.GetBytes(fragment + "\0"))
            return Rlgl.LoadShaderCode((sbyte*)vertexCode, (sbyte*)fragmentCode);
    }

    int Find(string name)
    {
        fixed (byte* text = Encoding.UTF8.GetBytes(name + "\0")) return Rlgl.GetLocationUniform(Id, (sbyte*)text);
    }

    /// <summary>
    /// A struct that changes in its array: loop over it by ref, or Last is written to a copy and
    /// lost.
    /// </summary>
    struct Slot(ShaderProperty property, int place)
    {
        public readonly ShaderProperty Property = property;
        public readonly int Place = place;
        public readonly ShaderUniformDataType Type = property.Type switch
        {
            "float" => ShaderUniformDataType.Float,
            "vec2" => ShaderUniformDataType.Vec2,
            "vec3" => ShaderUniformDataType.Vec3,
            "vec4" => ShaderUniformDataType.Vec4,
            _ => ShaderUniformDataType.Int,
        };
        public int Texture;
        public Vector4 Last;

        public void Set(Vector4 value)
        {
            if (value == Last) return;
            Last = value;
            if (Type == ShaderUniformDataType.Int)
            {
                // Whole numbers travel in X and are cut toward zero: 2.9 becomes 2.
                int whole = (int)value.X;
                Rlgl.SetUniform(Place, &whole, (int)Type, 1);
            }
            else Rlgl.SetUniform(Place, &value, (int)Type, 1);
        }
    }
}
