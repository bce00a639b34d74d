namespace Studio;

/// <summary>Takes a model's skin apart where its slots meet. Both sides keep the same rim, so that nothing shows while they are together.</summary>
static class SlotCutting
{
    /// <returns>One mesh for each slot, and one without a name for what belongs to none.</returns>
    public static IEnumerable<(string? Slot, Mesh Mesh)> Cut(Mesh mesh, ModelDesign model)
    {
        string?[] slots = Array.ConvertAll(mesh.BoneNames, model.SlotOf);
        return Enumerable.Range(0, mesh.Triangles.Length / 3).GroupBy(SlotOf)
            .Select(part => (part.Key, mesh.Part(part))).OrderBy(static part => part.Key, StringComparer.Ordinal);

        string? SlotOf(int triangle)
        {
            var shares = new float[slots.Length];
            for (int corner = 0; corner < 3; corner++)
            {
                int vertex = mesh.Triangles[triangle * 3 + corner];
                for (int i = 0; i < 4; i++) shares[mesh.BoneIndices[vertex * 4 + i]] += mesh.BoneWeights[vertex][i];
            }
            // Joints of one slot count together.
            int strongest = Enumerable.Range(0, slots.Length).MaxBy(bone => shares.Where((_, other) => slots[other] == slots[bone]).Sum());
            return slots[strongest];
        }
    }
}
