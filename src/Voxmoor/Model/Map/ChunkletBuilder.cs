/*
 * Turns the cells of one chunklet into mesh data. Build refuses chunklets that cannot be shown,
 * loads the cells, sizes the mesh data with CalculateRoughVertexCount, has BuildCells fill it,
 * sets the materials and hands the result to the callback. A build also acts outside the mesh: it
 * adds and removes chest highlighters, corrects cauldron metadata in the map, and reports ender
 * chests and named blocks of the spawn chunk to the controller.
 */
using Voxmoor.Controller.Map;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.Model.Map.Block.Data;
using Voxmoor.Model.Persistence;
using Voxmoor.View.Materials;
using static Voxmoor.Model.Map.Block.BlocksDataValue;

namespace Voxmoor.Model.Map;

/// <remarks>
/// Two passes over the cells: the first finds out which faces are open and how much room they need, the second has the
/// kinds draw them. All that a build needs besides the mesh data belongs to its thread and is used again.
/// </remarks>
public class ChunkletBuilder(
    IBlockSet blockSet, IMap map, IMeshDataFactory meshDataFactory, IMaterialResources materialResources) : IChunkletBuilder
{
    /// <summary>
    /// An initializer on a thread-static field would run for one thread only, so Build creates the
    /// object when a thread first needs it.
    /// </summary>
    [ThreadStatic]
    private static Scratch? _scratch;

    private readonly BlockTraits _traits = new(blockSet);

    /// <summary>
    /// Build does not ask this itself, so it is for the caller to look before starting one.
    /// </summary>
    public bool IsReadyToBuild => !meshDataFactory.IsActivePoolFull;

    public void Reset() => meshDataFactory.Reset();

    /// <summary>
    /// The callback gets MeshData.Empty if the chunklet is refused, otherwise filled data that
    /// belongs to it from then on; with no callback the data is disposed here. If filling throws,
    /// the data is disposed, the callback is not called and the exception goes on to the caller.
    /// </summary>
    public void Build(
        IChunkletsController chunkletsController, IChunklet chunklet, Action<IMeshData>? callback, bool onlyLight)
    {
        var position = chunklet.Position;
        var column = new Vector2i(position.X, position.Z);
        // A disposed column would yield nothing but stub cells, so it is refused here together
        // with stubs and chunklets out of sight.
        if (!map.IsCorrectChunkPosition(column, true) || !map.IsVisibleChunklet(chunklet)
            || map.GetChunk(column) is not { IsStub: false, IsDisposed: false } chunk || chunklet.IsDisposed)
        {
            callback?.Invoke(MeshData.Empty);
            return;
        }

        var scratch = _scratch ??= new Scratch();
        var corner = Chunklet.ToWorldPosition(position, Vector3i.Zero);
        // Must come first: the vertex count, the shape and the drawing all work from these cells.
        scratch.Cells.Load(map, _traits, corner);
        var meshData = meshDataFactory.Create(CalculateRoughVertexCount(scratch, corner));
        meshData.Shape = scratch.Cells.GetShape();
        try
        {
            BuildCells(chunkletsController, chunk, scratch, corner, meshData, onlyLight);
            if (chunk.IsGrayscale)
                meshData.SetGrayscaleMaterials(materialResources);
            else
                meshData.SetMaterials(materialResources, chunk.ChunkDangerType);
            meshData.Prepare(position);
        }
        catch
        {
            meshData.Dispose();
            throw;
        }

        // Outside the try, because once the callback has the data, an exception from it must not
        // dispose that data here.
        if (callback == null)
            meshData.Dispose();
        else
            callback(meshData);
    }

    /// <summary>Also lists the cells that have something to show.</summary>
    private int CalculateRoughVertexCount(Scratch scratch, Vector3i corner)
    {
        var total = 0;
        // Drawn is not cleared between builds; Count alone tells which entries are valid. If the
        // last build listed 900 cells and this one lists 40, entries 40 to 899 are leftovers.
        scratch.Count = 0;
        for (var z = 0; z < Chunklet.SizeZ; z++)
        {
            for (var y = 0; y < Chunklet.SizeY; y++)
            {
                for (var x = 0; x < Chunklet.SizeX; x++)
                {
                    var index = ChunkletCells.IndexOf(x, y, z);
                    if (!_traits.TryGetVisibleFaces(scratch.Cells, index, corner, x, y, z, out var mask, out var vertexCount))
                        continue;
                    total += vertexCount;
                    // Drawn has room for all 4096 cells and each is listed at most once, so Count
                    // stays within it. Coordinates from 0 to 15 fit into bytes.
                    scratch.Drawn[scratch.Count++] = new DrawnCell((byte)x, (byte)y, (byte)z, mask);
                }
            }
        }

        return total;
    }

    private void BuildCells(
        IChunkletsController controller, IChunk chunk, Scratch scratch, Vector3i corner, IMeshData meshData, bool onlyLight)
    {
        // Read once, so that a setting changed during the build cannot mix two kinds of light in
        // one mesh.
        var isLightSmooth = Prefs.FancyGraphics.Value && !map.DisableLightRecalculate;
        var isSpawnChunk = chunk.IsSpawnChunk;
        foreach (var drawn in scratch.Drawn.AsSpan(0, scratch.Count))
        {
            var cell = scratch.Cells[ChunkletCells.IndexOf(drawn.X, drawn.Y, drawn.Z)];
            var local = new Vector3i(drawn.X, drawn.Y, drawn.Z);
            var block = blockSet[cell.Id];
            // Cells is the scratch of this thread and is loaded anew by its next build, so a kind
            // must not keep it after Build returns.
            var data = new BuildingData(block, meshData, cell)
            {
                LocalPos = (Vector3)local,
                WorldPos = corner + local,
                FacesMask = drawn.Mask,
                OnlyLight = onlyLight,
                IsLightSmooth = isLightSmooth,
                Cells = scratch.Cells,
                Color = Color32.White,
            };
            // The look of these three kinds also depends on what the controller knows about their
            // position, so they do not go straight to Build.
            switch (cell.Id)
            {
                case BlockFactory.ChestId:
                    BuildChest(controller, data);
                    break;
                case BlockFactory.CauldronId:
                    BuildCauldron(controller, data);
                    break;
                case BlockFactory.FlowerPotId:
                    BuildFlowerPot(controller, data);
                    break;
                default:
                    block.Build(data);
                    break;
            }

            // Only cells with something to show get here, so a fully hidden block is not reported.
            // Builds for light alone report too, so the controller can get the same position
            // repeatedly.
            if (!isSpawnChunk)
                continue;
            if (cell.Id == BlockFactory.EnderChestId)
                controller.AddPrivateChestAt(data.WorldPos);
            if (BlockSet.NamedBlocks.Contains(cell.Id))
                controller.AddNamedBlock(data.WorldPos, block.GetName(0));
        }
    }

    private static void BuildChest(IChunkletsController controller, in BuildingData data)
    {
        // A glowing chest is left out of the mesh, since its highlighter is given the block to
        // show. Once the flag is off, the highlighter has to go before the chest is drawn into the
        // mesh again, or both would be there.
        if (data.Metadata.IsFlagEnabled(GlowingChest))
        {
            controller.AddChestHighlighterAt(data.WorldPos, data.Block, data.Metadata);
            return;
        }

        controller.TryToRemoveChestHighlighter(data.WorldPos);
        data.Block.Build(data);
    }

    private void BuildCauldron(IChunkletsController controller, BuildingData data)
    {
        var hasContent = controller.CauldronsInfos.TryGetValue(data.WorldPos, out var info);
        data.Color = hasContent ? info.Color : BlockColors.DefaultCauldronWaterColor;
        // Clears the potion flag and sets it again only if the controller's entry says so; the
        // other bits stay. A cauldron without an entry therefore loses the flag. The new value
        // goes to the map only, while data keeps the metadata that was read.
        var metadata = (byte)(data.Metadata & ~CauldronContainsPotion | (info.ContainsPotion ? CauldronContainsPotion : 0));
        // Only if the cell is unchanged since it was read: the cauldron may have been broken meanwhile.
        if (metadata != data.Metadata)
            map.TryReplaceMetadata(data.BlockData, metadata, data.WorldPos);
        data.Block.Build(data);
    }

    private static void BuildFlowerPot(IChunkletsController controller, in BuildingData data)
    {
        data.Block.Build(data);
        // The plant is not stored in the cell but looked up by position; a pot with no entry, or
        // an empty one, stays bare.
        if (data.Block is FlowerPotBlock pot && controller.FlowerPotsContent.TryGetValue(data.WorldPos, out var content)
            && !content.IsEmpty)
        {
            pot.BuildContent(data, content);
        }
    }

    /// <param name="Mask">The answer of <see cref="Block.Block.GetVisibleFaces"/>.</param>
    private readonly record struct DrawnCell(byte X, byte Y, byte Z, byte Mask);

    private sealed class Scratch
    {
        public readonly ChunkletCells Cells = new();
        public readonly DrawnCell[] Drawn = new DrawnCell[Chunklet.BlocksCount];
        public int Count;
    }
}
