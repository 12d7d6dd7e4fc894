namespace Voxmoor.Data.Pictures;

/// <summary>
/// Where the body's six boxes lie unfolded in the picture of a skin: in the row above the top and the bottom of a box, in
/// the row below its right side, front, left side and back. The picture is 64 cells of 4 texels wide and high, of which
/// bodies use the first 64 texels; it may be drawn in any multiple of that size. Armour is unfolded in the same way.
/// </summary>
public static class PersonLayout
{
    /// <summary>Edge of the whole picture, in texels.</summary>
    public const int PictureSize = 256;

    /// <summary>Edge of the part that bodies use.</summary>
    public const int UsedSize = 64;

    public static readonly Box Head = new(0, 0, 8, 8, 8);
    public static readonly Box Chest = new(16, 16, 8, 12, 4);
    public static readonly Box RightArm = new(40, 16, 4, 12, 4);
    public static readonly Box LeftArm = new(32, 48, 4, 12, 4);
    public static readonly Box RightLeg = new(0, 16, 4, 12, 4);
    public static readonly Box LeftLeg = new(16, 48, 4, 12, 4);

    /// <param name="X">Left edge of the unfolded box.</param>
    /// <param name="Y">Upper edge, from the top of the picture.</param>
    public readonly record struct Box(int X, int Y, int Width, int Height, int Depth)
    {
        /// <summary>All around the box, from its right side to its back.</summary>
        public int Around => 2 * (Width + Depth);
    }
}
