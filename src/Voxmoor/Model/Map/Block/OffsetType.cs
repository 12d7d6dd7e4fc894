namespace Voxmoor.Model.Map.Block;

/// <summary>In which directions a plant stands beside the middle of its cell.</summary>
public enum OffsetType
{
    None = 0,
    XZ = 1,
    XYZ = 2,
}
