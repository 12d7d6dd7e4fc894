using Voxmoor.Data;
using Voxmoor.Model.Map.Block;

namespace Voxmoor.Model.Entity;

// What the body is in, on and beside.
public partial class Entity
{
    // A body that only touches a block isn't in it.
    private const float TouchMargin = 0.0005f;

    // Redstone ore stands out of its cell by so much, to feel who walks on it.
    private const float Overhang = 0.0025f;

    public bool IsOnSlimeBlock =>
        Map.GetBlockData(Vector3i.Engine2MapPosition(Feet - new Vector3(0, 0.1f, 0))).Id == Ids.SlimeBlockId;

    public bool IsInHoneyBlock
    {
        get
        {
            var (min, max) = (BoundingBox.Min, BoundingBox.Max);
            return IsHoney(min.X, min.Z) || IsHoney(max.X, min.Z) || IsHoney(max.X, max.Z) || IsHoney(min.X, max.Z);

            bool IsHoney(float x, float z) =>
                Map.GetBlockData(Vector3i.Engine2MapPosition(new Vector3(x, min.Y, z))).Id == Ids.HoneyBlockId;
        }
    }

    /// <summary>Looks again at all cells that the body reaches into, and tells of interactive blocks that it newly touches.</summary>
    public virtual void UpdateCollisionBlockInfo()
    {
        CollisionInfos.Clear();
        (PreviousInteractiveBlocksCollisions, CurrentInteractiveBlocksCollisions) =
            (CurrentInteractiveBlocksCollisions, PreviousInteractiveBlocksCollisions);
        CurrentInteractiveBlocksCollisions.Clear();

        var box = Shrunk;
        var overhang = new Vector3(Overhang);
        var (min, max) = (Vector3i.Engine2MapPosition(box.Min - overhang), Vector3i.Engine2MapPosition(box.Max + overhang));
        for (var x = min.X; x <= max.X; x++)
        {
            for (var y = min.Y; y <= max.Y; y++)
            {
                for (var z = min.Z; z <= max.Z; z++)
                    Touch(new Vector3i(x, y, z), box);
            }
        }

        // By index: handlers may move the body, which fills the lists anew.
        var touched = CurrentInteractiveBlocksCollisions;
        for (var i = 0; i < touched.Count; i++)
        {
            if (!PreviousInteractiveBlocksCollisions.Contains(touched[i]))
                OnCollidedWithInteractiveBlock(Id, touched[i]);
        }
    }

    /// <summary>Gives a body that is in blocks a push to the nearest open side; up when all are closed.</summary>
    public bool PushOutOfBlocks(float x, float y, float z)
    {
        var point = new Vector3(x, y, z);
        var cell = Vector3i.Engine2MapPosition(point);
        if (!Map.CollidedWithBlocks(Shrunk))
            return false;

        var inside = point - (Vector3)cell;
        var (best, direction) = (9999f, Vector3.UnitY);
        Consider(Vector3i.Left, inside.X);
        Consider(Vector3i.Right, 1 - inside.X);
        Consider(Vector3i.Up, 1 - inside.Y);
        Consider(Vector3i.Back, inside.Z);
        Consider(Vector3i.Forward, 1 - inside.Z);

        var speed = (float)(Random.NextDouble() * 0.2 + 0.1);
        Motion = Motion * (Vector3.One - Vector3.Abs(direction)) + direction * speed;
        return true;

        void Consider(Vector3i side, float way)
        {
            var next = cell + side;
            if (way >= best || Map.CheckAverageLength(next.X, next.Y, next.Z))
                return;
            (best, direction) = (way, (Vector3)side);
        }
    }

    private Bounds Shrunk => new(BoundingBox.Center, BoundingBox.Extents - new Vector3(TouchMargin));

    private void Touch(Vector3i position, Bounds box)
    {
        var cell = Map.GetBlockData(position);
        if (cell.IsEmpty)
            return;
        var block = Map.GetBlock(cell.Id);
        var isInteractive = block.IsInteractive;
        var isReached = Block.UnitBox(position).Overlaps(box);
        if (!isReached && !isInteractive)
            return;
        var isSelectedHit = OverlapsAny(block.GetSelectedBoundingBoxes(position, cell.Metadata), box);
        if (isSelectedHit && isInteractive)
            CurrentInteractiveBlocksCollisions.Add(position);
        if (!isReached)
            return;
        CollisionInfos.Add(new CollisionBlockInfo(position, block.Id, cell.Metadata, block.Material)
        {
            SelectedBBHit = isSelectedHit,
            CollisionBBHit = OverlapsAny(block.GetCollisionBoundingBoxes(position, cell.Metadata), box),
        });
    }

    private static bool OverlapsAny(Bounds[] boxes, Bounds box)
    {
        foreach (var other in boxes)
        {
            if (other.Overlaps(box))
                return true;
        }

        return false;
    }
}
