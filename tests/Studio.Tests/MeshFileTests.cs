/*
 * Writes meshes with MeshFile.Write and reads them back with MeshFile.Read, to check what
 * survives, what is refused and what is filled in.
 */
namespace Studio.Tests;

public class MeshFileTests
{
    /// <summary>
    /// Three vertices with four bone slots each, so twelve indices go with three weight vectors.
    /// The first vertex is held 0.7 by "Body" and 0.3 by "头", the second wholly by "头".
    /// </summary>
    static Mesh Example() => new()
    {
        Positions = [new(-1, 0, 5), new(1, 0.25f, 5), new(0, 2, 5)],
        Normals = [Vector3.UnitY, -Vector3.UnitZ, Vector3.Normalize(new(1, -2, -3))],
        Colors = [new(1, 0, 0.2f, 1), new(0, 1, 0, 0.6f), Vector4.One],
        Uvs = [default, new(1, 0), new(0.5f, 2)],
        Triangles = [0, 2, 1],
        BoneIndices = [0, 1, 0, 0, 1, 0, 0, 0, 0, 0, 0, 0],
        BoneWeights = [new(0.7f, 0.3f, 0, 0), Vector4.UnitX, Vector4.UnitX],
        BoneNames = ["Body", "头"],
        BindPoses = [Matrix4x4.Identity, Matrix4x4.CreateTranslation(1, 2, 3)],
        BlendShapes = [new("Smile", [default, Vector3.One, default], [default, default, Vector3.UnitX])],
    };

    [Fact]
    public void EverythingComesBack()
    {
        Mesh mesh = Example(), read = MeshFile.Read(MeshFile.Write(mesh));

        // These values may come back rounded. Steps of 1/255, for example, put a colour off by at
        // most 0.002 in each component, or 0.0039 over all four, which is still under 0.005.
        for (int i = 0; i < 3; i++)
        {
            Assert.True(Vector3.Distance(mesh.Positions[i], read.Positions[i]) < 1e-4f);
            Assert.True(Vector3.Distance(mesh.Normals[i], read.Normals[i]) < 1e-3f);
            Assert.True(Vector4.Distance(mesh.Colors[i], read.Colors[i]) < 0.005f);
            Assert.True(Vector4.Distance(mesh.BoneWeights[i], read.BoneWeights[i]) < 0.005f);
        }
        Assert.Equal(mesh.Uvs, read.Uvs);
        Assert.Equal(mesh.Triangles, read.Triangles);
        Assert.Equal(mesh.BoneIndices, read.BoneIndices);
        Assert.Equal(mesh.BoneNames, read.BoneNames);
        Assert.Equal(mesh.BindPoses, read.BindPoses);
        Assert.Equal(mesh.BlendShapes[0].Positions, read.BlendShapes[0].Positions);
    }

    [Fact]
    public void ACutOffOrForeignFileIsRefused()
    {
        var bytes = MeshFile.Write(Example());
        // Starts with no bytes at all and stays below the full length, so each piece lacks at
        // least its last byte.
        for (int length = 0; length < bytes.Length; length += 7)
            Assert.Throws<InvalidDataException>(() => MeshFile.Read(bytes.AsSpan(0, length)));
        bytes[0]++;
        Assert.Throws<InvalidDataException>(() => MeshFile.Read(bytes));
    }

    [Fact]
    public void APlainMeshIsReadAsItIsDrawn()
    {
        var read = MeshFile.Read(MeshFile.Write(new() { Positions = [default, Vector3.UnitX, Vector3.UnitY], Triangles = [0, 1, 2] }));
        // The mesh was given neither normals nor colours; it comes back with a normal for each
        // vertex, and white.
        Assert.Equal((3, Vector4.One), (read.Normals.Length, read.Colors[2]));
    }
}
