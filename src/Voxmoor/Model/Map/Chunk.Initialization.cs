/*
 * Fills a column with decoded content, the first time or again. Under the lifetime gate the
 * content is checked and swapped in, chunklets are created if there are none, their empty and
 * solid cells are counted, block entities are opened, and the chunklets that hold the surface are
 * marked. The order matters: counting reads the new blocks, and the marks need both the chunklets
 * and the new height map.
 */
using Voxmoor.Controller.Map;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Map.Block.Data;
using Voxmoor.Model.Network.Protobuf.Elements;
using Voxmoor.Protocol;

namespace Voxmoor.Model.Map;

// Runs on the thread that decodes columns.
public partial class Chunk
{
    public void Initialize(
        Vector2i pos, IChunkContent content, IChunkletsController chunkletsController, IBlockSet blockSet)
    {
        // The player may leave the column at any moment.
        lock (_lifetimeGate)
            Fill(content, chunkletsController, blockSet);
    }

    private void Fill(IChunkContent content, IChunkletsController chunkletsController, IBlockSet blockSet)
    {
        IsReady = false;
        // Throws before anything is replaced, so the old content stays in place when the new one
        // is incomplete.
        Validate(content);
        Take(content, blockSet);
        // A column that is filled again keeps its chunklets and locks; only their counts are
        // renewed.
        if (Chunklets == null)
        {
            var chunklets = chunkletsController.CreateChunklets(this);
            // One lock for each chunklet, set before Chunklets so that the locks exist by the time
            // the chunklets are published.
            SyncObjects = [.. chunklets.Select(_ => new object())];
            Chunklets = chunklets;
        }

        // Found once for the whole column, so that no chunklet has to search the empty cells above
        // the ground again.
        var tops = FindTops();
        for (var i = 0; i < Chunklets.Length; i++)
            Recount(Chunklets[i], i * Chunklet.SizeY, tops, chunkletsController);
        foreach (var entity in content.OpenBlockEntities)
            OpenBlockEntity(entity, chunkletsController);
        UpdateHasBlockOnHeightMapOnChunklets();
    }

    public void UpdateHasBlockOnHeightMapOnChunklets()
    {
        // The local keeps the method on one array throughout. Before the first filling there is
        // nothing to mark.
        if (Chunklets is not { } chunklets)
            return;
        // The loop below only sets marks, so the old ones have to go first.
        foreach (var chunklet in chunklets)
            chunklet.HasBlockOnHeightMap = false;
        for (var x = 0; x < SIZE_X; x++)
        {
            for (var z = 0; z < SIZE_Z; z++)
            {
                // Written back, not just read: with a height of 128, -1 becomes 0 and 200 becomes
                // 127.
                HeightMap[x][z] = (short)MathU.Clamp(HeightMap[x][z], 0, SIZE_Y - 1);
                // The floor of 0 keeps the index valid when nothing is found. With chunklets 16
                // high, a top of 70 marks chunklet 4.
                var top = MathU.Max(0, HighestNonEmptyBlockPositionY(x, z) - 1);
                chunklets[top >> Chunklet.SizeYBits].HasBlockOnHeightMap = true;
            }
        }
    }

    private static void Validate(IChunkContent content)
    {
        ArgumentNullException.ThrowIfNull(content);
        if (content.Blocks == null)
            throw new NullReferenceException("_content.Blocks is null");
        if (content.HeightMap == null)
            throw new NullReferenceException("_content.HeightMap is null");
        if (content.PrecipitationHeightMap == null)
            throw new NullReferenceException("_content.PrecipitationHeightMap is null");
    }

    private void Take(IChunkContent content, IBlockSet blockSet)
    {
        var previous = _content;
        // Blocks, content and block set change together under all chunklet locks, so a reader
        // holding one of them can't meet a mixture.
        WithAllLocks(() =>
        {
            _blockSet = blockSet;
            _content = content;
            Blocks = content.Blocks;
        });
        TTL = content.TTL;
        Biomes = content.Biomes;
        HeightMap = content.HeightMap;
        PrecipitationHeightMap = content.PrecipitationHeightMap;
        AroundDependDataCalculated = content.AroundDependDataCalculated;
        PlayersCount = content.PlayersCount;
        IsMutableByPlayers = content.IsMutableByPlayers;
        ChunkDangerType = content.ChunkDangerType;
        // The same object may be passed again and is then still in use. An older one is disposed
        // only after the fields have left it.
        if (previous != content)
            previous?.Dispose();
    }

    private void Recount(IChunklet chunklet, int bottom, int[] tops, IChunkletsController chunkletsController)
    {
        var (empty, solid) = (0, 0);
        chunklet.ParticleBlocks.Clear();
        for (var x = 0; x < SIZE_X; x++)
        {
            for (var z = 0; z < SIZE_Z; z++)
            {
                // Cells from here up are counted as empty unseen. In a chunklet from 16 to 31, a
                // top of 20 adds 12 at once and leaves 16 to 19 to look at; a top of 10 gives 16,
                // so all 16 are empty and the loop doesn't run.
                var end = MathU.Clamp(tops[x * SIZE_Z + z], bottom, bottom + Chunklet.SizeY);
                empty += bottom + Chunklet.SizeY - end;
                for (var y = bottom; y < end; y++)
                {
                    var cell = GetBlockData(x, y, z);
                    if (cell.IsEmpty)
                    {
                        empty++;
                        continue;
                    }

                    // A side effect of counting: tables are found by their block, not by a block
                    // entity, and reported at each filling.
                    if (cell.Id == BlockFactory.EnchantmentTableId)
                        chunkletsController.AddEnchantmentBook(ToWorldPosition(Position, new Vector3i(x, y, z)));
                    // Blocks that aren't fully opaque, such as those one can see through, count as
                    // neither empty nor solid.
                    if (_blockSet[cell.Id].IsFullyOpaque)
                        solid++;
                }
            }
        }

        chunklet.EmptyBlocksCount = empty;
        chunklet.SolidBlocksCount = solid;
    }

    /// <summary>
    /// For each cell of the ground, by x and z, one above the highest cell with something in it. The topmost layer is never
    /// looked at.
    /// </summary>
    private int[] FindTops()
    {
        var tops = new int[SIZE_X * SIZE_Z];
        for (var x = 0; x < SIZE_X; x++)
        {
            for (var z = 0; z < SIZE_Z; z++)
            {
                // Ends between 1 and SIZE_Y - 1. With the highest block at 63 it stops at 64; an
                // empty column stops at 1, so the cell at 0 is still examined by Recount.
                var top = SIZE_Y - 1;
                while (top >= 2 && GetBlockData(x, top - 1, z).IsEmpty)
                    top--;
                tops[x * SIZE_Z + z] = top;
            }
        }

        return tops;
    }

    private void OpenBlockEntity(pBlockEntity entity, IChunkletsController chunkletsController)
    {
        try
        {
            // The index holds a place within the column, while the controller wants places in the
            // world.
            var position = ToWorldPosition(Position, TDLBlockParser.ExtractPosition(entity.BlockIndex));
            switch (entity.Type)
            {
                case pBlockEntityType.Cauldron when entity.Cauldron != null:
                    chunkletsController.SetCauldronInfo(entity.Cauldron, position);
                    break;
                case pBlockEntityType.Sign when !string.IsNullOrEmpty(entity.Sign?.Title):
                    // Sent to the main thread, as this code runs on the decoding one. Signs
                    // without a title are passed over.
                    Tasks.Map.ExecInMain(() => chunkletsController.UpdateSignBlock(entity));
                    break;
                // Only the first stack counts, and only if a pot can hold it; otherwise the entity
                // is ignored.
                case pBlockEntityType.FlowerPot when entity.Inventory?.ItemStacks.FirstOrDefault() is { Item: { } item } stack
                        && FlowerPotBlock.CanContainBlock(item.Type, item.Metadata):
                    chunkletsController.SetFlowerPotContent(stack, position);
                    break;
            }
        }
        catch (Exception e)
        {
            // The others still open.
            Loggers.Map.Error($"Failed to open a block entity of {Position}", e);
        }
    }
}
