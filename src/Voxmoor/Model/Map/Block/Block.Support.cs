using Voxmoor.Controller.Game;
using Voxmoor.Data.Blocks;
using Voxmoor.Model.Map.Block.Data;

namespace Voxmoor.Model.Map.Block;

// What kinds ask of the cells that carry them.
public partial class Block
{
    protected static bool IsGlass(Block block) => block is GlassBlock or StainedGlassBlock;

    /// <summary>The last word on a placement.</summary>
    protected static bool Decide(bool isPossible, out InteractionResult interactionResult)
    {
        interactionResult = isPossible ? InteractionResult.Success : InteractionResult.Failed;
        return isPossible;
    }

    /// <summary>The placement test of plants that grow in columns. It knows no upper limit.</summary>
    protected bool CanStackOn(Vector3i target, Func<Vector3i, bool> canStay, out InteractionResult interactionResult)
    {
        if (!Map.GetChunk(Chunk.ToChunkPosition(target)).IsSpawnChunk)
            return Decide(Map.GetBlock(target).IsReplaceable(target) && canStay(target), out interactionResult);
        interactionResult = InteractionResult.SpawnZone;
        return false;
    }

    /// <summary>The box of a board against a wall.</summary>
    protected static Bounds PlateOnWall(Vector3i position, CardinalDirections wall, float bottom, float top) => wall switch
    {
        CardinalDirections.South => BoxInCell(position, 0, bottom, 0, 1, top, 0.125f),
        CardinalDirections.East => BoxInCell(position, 0.875f, bottom, 0, 1, top, 1),
        CardinalDirections.West => BoxInCell(position, 0, bottom, 0, 0.125f, top, 1),
        _ => BoxInCell(position, 0, bottom, 0.875f, 1, top, 1),
    };

    /// <summary>Removes a cell of this kind when the changed one carried it and is empty now.</summary>
    /// <param name="position">The cell that changed.</param>
    /// <param name="direction">From there to the cell of this kind.</param>
    protected void DropWithoutSupport(Vector3i position, Vector3i direction, bool sendEvent = false)
    {
        var support = BlockSupports.Of(Id, Map.GetBlockData(position + direction).Metadata);
        if (support == (-direction.X, -direction.Y, -direction.Z) && Map.GetBlock(position).IsEmpty)
            BreakBlock(position + direction, sendEvent);
    }

    /// <summary>Removes a cell of this kind when what carries it is empty, whichever neighbour has changed.</summary>
    protected void DropIfLoose(Vector3i cell)
    {
        if (BlockSupports.Of(Id, Map.GetBlockData(cell).Metadata) is var (x, y, z) && Map.GetBlock(cell + new Vector3i(x, y, z)).IsEmpty)
            BreakBlock(cell, false);
    }

    /// <summary>Shows what a tap makes of a cell, before the server answers.</summary>
    /// <returns>The cell to report, if it has changed.</returns>
    protected Vector3i? Tap(Vector3i position, BlockData cell, CardinalDirections playerDirection)
    {
        if (BlockTaps.Of(cell.Id, cell.Metadata, playerDirection) is not var (id, metadata) || (id, metadata) == (cell.Id, cell.Metadata))
            return null;
        if (id == BlockFactory.AirId)
            BreakBlock(position, sendEvent: false);
        else
            Map.PutBlockData((short)id, (byte)metadata, position, sendEvent: false, notifyNeighbour: false);
        return position;
    }
}
