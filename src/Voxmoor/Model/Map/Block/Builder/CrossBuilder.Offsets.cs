namespace Voxmoor.Model.Map.Block.Builder;

// Plants stand beside the middle of their cells, so that they don't form rows. Meshes and boxes both ask here.
public partial class CrossBuilder
{
    private const float MaxOffset = 0.5f;
    private const float MaxDrop = 0.2f;

    /// <summary>By the low four bits of a coordinate.</summary>
    private static readonly float[] PreComputeValues =
        [.. Enumerable.Range(0, 16).Select(i => (float)Math.Round((i / 15.0 - 0.5) * MaxOffset, 2))];

    /// <summary>Depends on the position alone.</summary>
    public static Vector3 GetRandomOffsetByPosition(OffsetType offsetType, Vector3i position)
    {
        if (offsetType == OffsetType.None)
            return Vector3.Zero;
        var y = offsetType == OffsetType.XYZ ? GetDrop(position) : 0;
        return new Vector3(PreComputeValues[position.X & 15], y, PreComputeValues[position.Z & 15]);
    }

    private static float GetDrop(Vector3i position)
    {
        unchecked
        {
            var hash = (position.X * 3129871) ^ (position.Z * 116129781);
            var mixed = hash * (hash * 42317861 + 11);
            return (((mixed >> 20) & 15) / 15f - 1) * MaxDrop;
        }
    }
}
