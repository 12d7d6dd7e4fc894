using Voxmoor.Data.Blocks;

namespace Voxmoor.Model.Map.Block.Builder;

// Plants stand beside the middle of their cells. Meshes and selection boxes both ask here.
public partial class CrossBuilder
{
    private const float MaxDrop = 0.2f;

    /// <summary>Depends on the position alone.</summary>
    public static Vector3 GetRandomOffsetByPosition(OffsetType offsetType, Vector3i position)
    {
        if (offsetType == OffsetType.None)
            return Vector3.Zero;
        return PlantShifts.At(position.X, position.Z) with { Y = offsetType == OffsetType.XYZ ? GetDrop(position) : 0 };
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
