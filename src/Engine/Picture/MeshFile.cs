/*
 * Turns a mesh into one run of bytes and back. Write and Read walk through the same sections in
 * the same order, with no offsets between them, so a change to one needs its match in the other. A
 * flag byte near the start tells which optional sections follow and how wide the triangle corners
 * are. Small helpers pack fractions and directions, and the nested Reader moves along the input,
 * throwing when a section asks for more than is left.
 */
using System.Buffers.Binary;
using System.Runtime.InteropServices;
using System.Text;

namespace Engine;

/// <summary>
/// Meshes as compact bytes: places in 16 bits of the mesh's box, normals and weights in 8 to 16 bits, colours in 8.
/// The same mesh always gives the same bytes.
/// </summary>
public static class MeshFile
{
    const uint mark = 0x0159_414C; // "LAY" and the format's number

    /// <summary>
    /// Read knows which optional sections to expect from these bits alone. Wide adds no section; it
    /// makes each triangle corner four bytes instead of two.
    /// </summary>
    [Flags]
    enum Parts : byte { None, Uvs = 1, Bones = 2, Wide = 4, SecondUvs = 8 }

    public static byte[] Write(Mesh mesh)
    {
        int count = mesh.Positions.Length;
        var parts = (mesh.Uvs.Length > 0 ? Parts.Uvs : 0) | (mesh.IsSkinned ? Parts.Bones : 0) | (count > ushort.MaxValue ? Parts.Wide : 0)
            | (mesh.Uvs2.Length > 0 ? Parts.SecondUvs : 0);
        var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream, Encoding.UTF8);
        writer.Write(mark);
        writer.Write((byte)parts);
        writer.Write(count);
        writer.Write(mesh.Triangles.Length);
        Write(writer, mesh.Low);
        Write(writer, mesh.High);

        // On a flat axis this floor turns 0 / 0 into 0. Read scales by the true extent, which is 0
        // there, and so gets Low back.
        var size = Vector3.Max(mesh.High - mesh.Low, new(1e-9f));
        foreach (var position in mesh.Positions)
        {
            // Low and High must enclose the positions, or the share leaves the 16-bit range.
            // Adding 0.5 before the cast rounds to the nearest step: in a box from 0 to 2, 0.5
            // gives 16383.75, is stored as 16384 and reads back as about 0.50001.
            var share = (position - mesh.Low) / size * ushort.MaxValue;
            writer.Write((ushort)(share.X + 0.5f));
            writer.Write((ushort)(share.Y + 0.5f));
            writer.Write((ushort)(share.Z + 0.5f));
        }
        // What a mesh lacks is drawn as upright normals and white, so it is kept as that.
        for (int i = 0; i < count; i++) Write(writer, Flattened(i < mesh.Normals.Length ? mesh.Normals[i] : Vector3.UnitY));
        for (int i = 0; i < count; i++)
        {
            var color = i < mesh.Colors.Length ? mesh.Colors[i] : Vector4.One;
            for (int part = 0; part < 4; part++) writer.Write(Eighth(color[part]));
        }
        // Read takes one pair for each vertex, so a filled array must be as long as Positions.
        if (parts.HasFlag(Parts.Uvs)) writer.Write(MemoryMarshal.AsBytes(mesh.Uvs.AsSpan()));
        if (parts.HasFlag(Parts.SecondUvs)) writer.Write(MemoryMarshal.AsBytes(mesh.Uvs2.AsSpan()));
        foreach (int corner in mesh.Triangles)
            if (parts.HasFlag(Parts.Wide)) writer.Write(corner); else writer.Write((ushort)corner);

        if (parts.HasFlag(Parts.Bones))
        {
            writer.Write(mesh.BoneIndices);
            foreach (var weight in mesh.BoneWeights)
                for (int i = 0; i < 4; i++) writer.Write(Eighth(weight[i]));
            writer.Write((byte)mesh.BoneNames.Length);
            for (int i = 0; i < mesh.BoneNames.Length; i++)
            {
                writer.Write(mesh.BoneNames[i]);
                // The matrix goes out as its raw 64 bytes, which Read takes back in one piece.
                writer.Write(MemoryMarshal.AsBytes(MemoryMarshal.CreateReadOnlySpan(ref mesh.BindPoses[i], 1)));
            }
        }

        writer.Write((byte)mesh.BlendShapes.Length);
        // Shapes keep full floats, 24 bytes a vertex, and need a position and a normal for each
        // vertex.
        foreach (var shape in mesh.BlendShapes)
        {
            writer.Write(shape.Name);
            for (int i = 0; i < count; i++) Write(writer, shape.Positions[i]);
            for (int i = 0; i < count; i++) Write(writer, shape.Normals[i]);
        }
        return stream.ToArray();
    }

    /// <summary>Fails with <see cref="InvalidDataException"/> on anything but a whole mesh.</summary>
    public static Mesh Read(ReadOnlySpan<byte> bytes)
    {
        var reader = new Reader(bytes);
        if (reader.Int() != mark) throw new InvalidDataException("Not a mesh");
        var parts = (Parts)reader.Byte();
        int count = reader.Int(), corners = reader.Int();
        Vector3 low = reader.Vector(), size = reader.Vector() - low;
        var mesh = new Mesh();

        var scale = size / ushort.MaxValue;
        // The count comes from the input, so it is held against the bytes left before the array is
        // made. Checked multiplies as long: a count of 1,000,000,000 times 6 would wrap to
        // 1,705,032,704 in an int.
        var positions = new Vector3[reader.Checked(count, 6)];
        var places = reader.Numbers(count * 3);
        for (int i = 0; i < count; i++) positions[i] = low + new Vector3(places[i * 3], places[i * 3 + 1], places[i * 3 + 2]) * scale;
        mesh.Positions = positions;

        var normals = new Vector3[count];
        var flat = reader.Numbers(count * 2);
        for (int i = 0; i < count; i++) normals[i] = Raised(flat[i * 2], flat[i * 2 + 1]);
        mesh.Normals = normals;
        mesh.Colors = reader.Eighths(count);

        // The cast only views the caller's bytes; ToArray gives the mesh its own copy.
        if (parts.HasFlag(Parts.Uvs)) mesh.Uvs = MemoryMarshal.Cast<byte, Vector2>(reader.Take(count * 8)).ToArray();
        if (parts.HasFlag(Parts.SecondUvs)) mesh.Uvs2 = MemoryMarshal.Cast<byte, Vector2>(reader.Take(count * 8)).ToArray();
        // Two bytes are the least a corner can take. Wide corners need four, which Take checks
        // below.
        var triangles = new int[reader.Checked(corners, 2)];
        if (parts.HasFlag(Parts.Wide)) MemoryMarshal.Cast<byte, int>(reader.Take(corners * 4)).CopyTo(triangles);
        else
        {
            var numbers = reader.Numbers(corners);
            for (int i = 0; i < corners; i++) triangles[i] = numbers[i];
        }
        // As uint a negative corner becomes huge, so one comparison catches both ends: -1 turns
        // into 4294967295.
        foreach (int corner in triangles)
            if ((uint)corner >= (uint)count) throw new InvalidDataException("A triangle misses its vertex");
        mesh.Triangles = triangles;

        if (parts.HasFlag(Parts.Bones))
        {
            mesh.BoneIndices = reader.Take(count * 4).ToArray();
            // Two weights of 0.5 are stored as 128 each and add up to 256/255; dividing by the sum
            // makes them 0.5 again. The floor leaves four zeros at zero instead of NaN.
            var weights = reader.Eighths(count);
            // Rounding must not make a skin grow or shrink.
            for (int i = 0; i < count; i++) weights[i] /= MathF.Max(Vector4.Dot(weights[i], Vector4.One), 1e-3f);
            mesh.BoneWeights = weights;
            mesh.BoneNames = new string[reader.Byte()];
            mesh.BindPoses = new Matrix4x4[mesh.BoneNames.Length];
            for (int i = 0; i < mesh.BoneNames.Length; i++)
            {
                mesh.BoneNames[i] = reader.Text();
                mesh.BindPoses[i] = MemoryMarshal.Read<Matrix4x4>(reader.Take(64));
            }
        }

        var shapes = new BlendShape[reader.Byte()];
        for (int i = 0; i < shapes.Length; i++)
            shapes[i] = new(reader.Text(), MemoryMarshal.Cast<byte, Vector3>(reader.Take(count * 12)).ToArray(),
                MemoryMarshal.Cast<byte, Vector3>(reader.Take(count * 12)).ToArray());
        mesh.BlendShapes = shapes;
        return mesh;
    }

    static void Write(BinaryWriter writer, Vector3 value)
    {
        writer.Write(value.X);
        writer.Write(value.Y);
        writer.Write(value.Z);
    }

    static void Write(BinaryWriter writer, (ushort X, ushort Y) pair)
    {
        writer.Write(pair.X);
        writer.Write(pair.Y);
    }

    /// <summary>
    /// Values outside 0 to 1 are cut off, and the rest rounded: 0.5 becomes 128, 1 becomes 255.
    /// </summary>
    static byte Eighth(float value) => (byte)(Math.Clamp(value, 0, 1) * 255 + 0.5f);

    /// <summary>A direction as a point on an unfolded octahedron.</summary>
    static (ushort, ushort) Flattened(Vector3 normal)
    {
        // Afterwards the absolute parts add up to 1, so x and y are enough to find the size of z.
        normal /= MathF.Abs(normal.X) + MathF.Abs(normal.Y) + MathF.Abs(normal.Z);
        var (x, y) = (normal.X, normal.Y);
        // The lower half is folded out into the corners of the square. Zero must count as positive
        // here: straight down then lands on (1, 1), while a sign of 0 would put it at the centre,
        // where straight up lies.
        if (normal.Z < 0) (x, y) = ((1 - MathF.Abs(y)) * (x < 0 ? -1 : 1), (1 - MathF.Abs(x)) * (y < 0 ? -1 : 1));
        return ((ushort)((x * 0.5f + 0.5f) * ushort.MaxValue + 0.5f), (ushort)((y * 0.5f + 0.5f) * ushort.MaxValue + 0.5f));
    }

    static Vector3 Raised(ushort first, ushort second)
    {
        // For folded points z comes out negative, which marks them for the same fold again, its
        // own inverse. (65535, 65535) gives x = y = 1 and z = -1, and unfolds to (0, 0, -1).
        float x = first * (2f / ushort.MaxValue) - 1, y = second * (2f / ushort.MaxValue) - 1, z = 1 - MathF.Abs(x) - MathF.Abs(y);
        if (z < 0) (x, y) = ((1 - MathF.Abs(y)) * (x < 0 ? -1 : 1), (1 - MathF.Abs(x)) * (y < 0 ? -1 : 1));
        return Vector3.Normalize(new(x, y, z));
    }

    ref struct Reader(ReadOnlySpan<byte> bytes)
    {
        /// <summary>
        /// Shrinks from the front with each Take, so the order of calls decides what is read.
        /// </summary>
        ReadOnlySpan<byte> left = bytes;

        public ReadOnlySpan<byte> Take(int length)
        {
            if (length < 0 || length > left.Length) throw new InvalidDataException("The mesh ends too early");
            var taken = left[..length];
            left = left[length..];
            return taken;
        }

        /// <summary>Refuses sizes that the file can't hold before memory is taken for them.</summary>
        public readonly int Checked(int count, int bytesEach) =>
            count >= 0 && (long)count * bytesEach <= left.Length ? count : throw new InvalidDataException("The mesh ends too early");

        public byte Byte() => Take(1)[0];
        public int Int() => BinaryPrimitives.ReadInt32LittleEndian(Take(4));
        public Vector3 Vector() => MemoryMarshal.Read<Vector3>(Take(12));
        /// <summary>
        /// A view into the input, not a copy.
        /// </summary>
        public ReadOnlySpan<ushort> Numbers(int count) => MemoryMarshal.Cast<byte, ushort>(Take(count * 2));
        public string Text() => Encoding.UTF8.GetString(Take(Byte()));

        public Vector4[] Eighths(int count)
        {
            var bytes = Take(count * 4);
            var values = new Vector4[count];
            for (int i = 0; i < count; i++) values[i] = new Vector4(bytes[i * 4], bytes[i * 4 + 1], bytes[i * 4 + 2], bytes[i * 4 + 3]) / 255;
            return values;
        }
    }
}
