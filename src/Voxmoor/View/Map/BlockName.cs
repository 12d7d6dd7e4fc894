/*
 * Places a block's name, in capitals, at a fixed point in the world and tells whether that point
 * is on the main camera's screen. Blocks standing in between aren't considered.
 */
using GameEngine.Graphics;
using Voxmoor.View.Entity;

namespace Voxmoor.View.Map;

/// <summary>The name that hangs over a block.</summary>
public readonly record struct BlockName : IEntityNickname
{
    /// <summary>
    /// Leads from the block's corner to the middle of its top: block (2, 5, -3) gets (2.5, 6,
    /// -2.5).
    /// </summary>
    private static readonly Vector3 Offset = new(0.5f, 1, 0.5f);
    private static readonly Color Yellow = new(1, 0.92156863f, 0.015686275f);

    public BlockName(string name, Vector3i position)
    {
        Name = name.ToUpperInvariant();
        WorldPosition = (Vector3)position + Offset;
    }

    public string Name { get; }
    public Vector3 WorldPosition { get; }
    public bool NickCanBeShown => true;
    public bool IsNicknameOverlay => true;

    public bool IsVisible
    {
        get
        {
            if (Camera.Main is not { } camera)
                return false;
            var point = camera.WorldToViewportPoint(WorldPosition);
            // X and Y run from 0 to 1 across the screen; a negative Z lies behind the camera.
            return point is { X: >= 0 and <= 1, Y: >= 0 and <= 1, Z: >= 0 };
        }
    }

    public Color GetNameColor(long ticksNow) => Yellow;
}
