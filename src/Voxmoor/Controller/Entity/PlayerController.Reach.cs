/*
 * Answers which boxes, blocks and entities the player touches or can reach, and which block covers
 * the view. Both CanInteract checks go through IsWithinReach, each with its own squared limit from
 * TakeRules; the rest asks _player or View.
 */
using Voxmoor.Data;

namespace Voxmoor.Controller.Entity;

// What the player touches and can reach.
public partial class PlayerController
{
    public void SetShouldPushOutOfBlocks(bool should) => _player.ShouldPushOutOfBlocks = should;

    public void CheckCollisionWithBlocks() => _player.CheckCollisionWithBlocks();

    public ushort EncodeCurrentBodyContactsData() => _player.EncodeCurrentBodyContactsData();

    public bool BoundingBoxIntersectsWith(IReadOnlyList<Bounds> boxes)
    {
        foreach (var box in boxes)
        {
            if (BoundingBox.OverlapsWithPrecision(box))
                return true;
        }

        return false;
    }

    public bool CanInteractWithBlock(IReadOnlyList<Bounds> boxes)
    {
        foreach (var box in boxes)
        {
            if (IsWithinReach(box.Center, _interactionDistanceSqr))
                return true;
        }

        return false;
    }

    public bool CanInteractWithEntity(Bounds box) => IsWithinReach(box.Center, _maxHitDistanceSqr);

    /// <summary>
    /// Water at the head wins over the rest. A walled player gets the opaque block hit in the head
    /// cell, or 0, without a look at the camera corners; those are checked only when the player
    /// isn't walled.
    /// </summary>
    public short GetCollisionBlock()
    {
        if (IsHeadInWater)
            return Ids.WaterId;
        if (_player.IsWalled)
        {
            foreach (var cell in _player.CollisionInfos)
            {
                if (cell.CollisionBBHit && cell.BlockPosition == HeadPosition3I && _player.Map.GetBlock(cell.BlockId).IsFullyOpaque)
                    return cell.BlockId;
            }

            return 0;
        }

        foreach (var corner in View.CameraFrustumCorners)
        {
            var cell = Vector3i.Engine2MapPosition(corner);
            if (_player.Map.GetBlock(cell).IsFullyOpaque)
                return _player.Map.GetBlockData(cell).Id;
        }

        return 0;
    }

    /// <summary>
    /// Compares squares, which saves a root: a limit of 5 arrives as 25, and a point exactly 5 away
    /// still counts. View is asked only when the distance fits.
    /// </summary>
    private bool IsWithinReach(Vector3 point, float limitSqr) =>
        Vector3.DistanceSquared(point, BoundingBox.Center) <= limitSqr && View.CanInteract(point);
}
