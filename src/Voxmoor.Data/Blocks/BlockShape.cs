namespace Voxmoor.Data.Blocks;

/// <summary>How much of its cell a block bars to bodies.</summary>
public enum BlockShape
{
    /// <summary>The whole cell.</summary>
    Cube,

    /// <summary>A part of it, or all of it in some states only.</summary>
    Partial,

    /// <summary>Nothing.</summary>
    Passable,
}
