namespace zanvo.vexa.graphics;

/// <summary>Something drawn into a fixed layer that can be taken out again without drawing the rest anew.</summary>
public sealed class MeshRecord
{
    private static int last_;

    private readonly List<(MeshManager Mesh, int Number)> parts_ = [];

    internal MeshRecord(MeshManager mesh)
    {
        parts_.Add((mesh, ++last_));
        mesh.Record = last_;
    }

    /// <summary>Takes it out; false if the layer was drawn anew since.</summary>
    public bool Delete()
    {
        bool found = false;
        foreach (var (mesh, number) in parts_)
        {
            found |= mesh.Remove(number);
        }
        parts_.Clear();
        return found;
    }

    /// <summary>Adds what another one holds.</summary>
    public void Combine(MeshRecord record) => parts_.AddRange(record.parts_);

    /// <summary>Both in one; the first may be null.</summary>
    public static MeshRecord Combine(MeshRecord record1, MeshRecord record2)
    {
        if (record1 == null || record2 == null)
        {
            return record1 ?? record2;
        }
        record1.Combine(record2);
        return record1;
    }
}
