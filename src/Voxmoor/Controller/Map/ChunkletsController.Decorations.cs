/*
 * Keeps what belongs to single cells but isn't part of a chunklet's mesh: cauldron colours, flower
 * pots, sign texts, block names, chest highlights, private chests and enchantment books. The first
 * four live in tables here, the others in services that get the position passed on. Entries leave
 * one by one through RemoveDecorations, by chunklet through ClearDecorations, or all together
 * through ClearAllDecorations. Names are also tied to the player: they are published only while
 * their chunklet lies in _nearChunklets, which the signal handler keeps up to date.
 */
using System.Collections.Concurrent;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Map.Block.Data;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Map.Item.Data;
using Voxmoor.Model.Network.Protobuf.Elements;
using Voxmoor.Model.Persistence;
using Voxmoor.Protocol;
using Voxmoor.Signals.Map.Navigation;
using Voxmoor.View.Map;
using Tasks = Voxmoor.Core.Tasks.Tasks;

namespace Voxmoor.Controller.Map;

// What cells carry beside their mesh, by world position.
public partial class ChunkletsController
{
    /// <summary>
    /// The constructor passes this to the pool of sign texts.
    /// </summary>
    private const uint MaxIdleSigns = 256;

    private readonly ConcurrentDictionary<Vector3i, BlockName> _namedBlocks = new();
    /// <summary>
    /// The area from the latest NearChunkletsUpdatedSignal; Empty before the first one and after
    /// ClearAllDecorations.
    /// </summary>
    private Bounds3i _nearChunklets = Bounds3i.Empty;

    public ConcurrentDictionary<Vector3i, CauldronInfo> CauldronsInfos { get; } = new();

    public ConcurrentDictionary<Vector3i, ItemStack> FlowerPotsContent { get; } = new();

    public ConcurrentDictionary<Vector3i, ITextMeshSceneObject> SignBlockText { get; } = new();

    public void AddEnchantmentBook(Vector3i worldPosition) =>
        _books?.Add(Chunklet.ToChunkletPosition(worldPosition), worldPosition);

    public void SetFlowerPotContent(pItemStack stack, Vector3i worldPosition) =>
        FlowerPotsContent[worldPosition] = _itemStackFactory.CreateItemStack(stack);

    /// <summary>
    /// Metadata other than 0 means a potion and picks its colour from the table, with the water
    /// colour for unknown values. Otherwise a colour sent by the server counts if it isn't 0.
    /// Coloured water therefore gets its own colour but ContainsPotion false, and a cauldron
    /// without potion data gets the default colour and false.
    /// </summary>
    public void SetCauldronInfo(pCauldron cauldron, Vector3i worldPosition)
    {
        var potion = cauldron.Potion;
        var metadata = potion?.Metadata ?? 0;
        var color = BlockColors.DefaultCauldronWaterColor;
        if (metadata != 0)
            color = PotionHelper.InfoPotionColors.GetValueOrDefault((short)metadata, color);
        else if (potion is { HasRgb: true, Rgb: not 0 })
            color = BlockColors.ExtractColor(potion.Rgb);
        CauldronsInfos[worldPosition] = new CauldronInfo(metadata != 0, color);
    }

    /// <summary>
    /// Shows or changes the text of a sign. Entities of another type, without a title or with a bad
    /// position are ignored, and so are those whose cell doesn't hold a sign block at this moment.
    /// </summary>
    public void UpdateSignBlock(pBlockEntity entity)
    {
        // The cast to uint checks both ends at once: an index of -1 becomes 4294967295 and fails
        // like one that is too large.
        if (entity.Type != pBlockEntityType.Sign || string.IsNullOrEmpty(entity.Sign?.Title)
            || (uint)entity.BlockIndex >= (uint)Chunk.BLOCKS_COUNT)
        {
            return;
        }

        var (column, local) = ((Vector2i)entity.ChunkPosition, TDLBlockParser.ExtractPosition(entity.BlockIndex));
        // From the column itself: the signs that come with it are written before the map hands it out.
        if (!_map.IsCorrectChunkPosition(column, true) || _map.Chunks.Get(column)?.GetBlockData(local) is not { } cell)
            return;
        var position = Chunk.ToWorldPosition(column, local);
        if (_map.GetBlock(cell.Id) is not ISignBlock sign)
            return;
        // A sign that already has a text keeps its object and is only set up anew, so a changed
        // title doesn't leave a second text behind.
        if (!SignBlockText.TryGetValue(position, out var text))
            SignBlockText[position] = text = _signTexts.Create();
        text.Init((Vector3)position + sign.TextPositionOffset, entity.Sign.Title, sign.GetRotationAngle(cell.Metadata), sign.TextOffsetZ);
        // Parental control is on exactly when the player has chat turned off.
        text.SetParentalControl(!Prefs.EnableChat.Value);
    }

    public void AddNamedBlock(Vector3i worldPosition, string name)
    {
        var blockName = new BlockName(name, worldPosition);
        // Stored even if the player is far away: the signal handler goes through this table and
        // shows the name once its chunklet comes near.
        _namedBlocks[worldPosition] = blockName;
        Tasks.Map.ExecInMain(() =>
        {
            if (_nearChunklets.Contains(Chunklet.ToChunkletPosition(worldPosition)))
                Publish(new ShowNicknameSignal(blockName));
        });
    }

    public void AddChestHighlighterAt(Vector3i worldPosition, Block block, byte metadata) =>
        Tasks.Map.ExecInMain(() => _chestHighlighterService.Create(worldPosition, block, metadata));

    public void TryToRemoveChestHighlighter(Vector3i worldPosition) =>
        Tasks.Map.ExecInMain(() => _chestHighlighterService.Put(worldPosition));

    public void AddPrivateChestAt(Vector3i worldPosition) =>
        Tasks.Map.ExecInMain(() => _nativeAdsService.Create(worldPosition, 0, NativeAdsPlacement.PrivateChest));

    /// <summary>
    /// Expects the id of the block that is going away, since the id alone decides which table or
    /// service is asked. Other ids do nothing.
    /// </summary>
    public void RemoveDecorations(short blockId, Vector3i worldPosition)
    {
        switch (blockId)
        {
            case BlockFactory.ChestId:
                _chestHighlighterService.Put(worldPosition);
                break;
            case BlockFactory.EnderChestId:
                _nativeAdsService.Put(worldPosition);
                break;
            case BlockFactory.SignId or BlockFactory.WallSignId:
                // Only the call that really removes the entry gets the text, so it can't go back
                // to the pool twice.
                if (SignBlockText.TryRemove(worldPosition, out var text))
                    _signTexts.Put(text);
                break;
            case BlockFactory.EnchantmentTableId:
                _books?.Remove(worldPosition);
                break;
            case BlockFactory.CauldronId:
                CauldronsInfos.TryRemove(worldPosition, out _);
                break;
            case BlockFactory.FlowerPotId:
                FlowerPotsContent.TryRemove(worldPosition, out _);
                break;
        }
    }

    /// <summary>
    /// Compares the old and the new area for each name and publishes only changes: a name inside
    /// both, or outside both, causes no signal.
    /// </summary>
    protected override void InitSignals() => Subscribe<NearChunkletsUpdatedSignal>(signal =>
    {
        _nearChunklets = signal.New;
        foreach (var (position, name) in _namedBlocks)
        {
            var chunklet = Chunklet.ToChunkletPosition(position);
            var (was, isNear) = (signal.Old.Contains(chunklet), signal.New.Contains(chunklet));
            if (was && !isNear)
                Publish(new HideNicknameSignal(name));
            else if (isNear && !was)
                Publish(new ShowNicknameSignal(name));
        }
    });

    private void ClearDecorations(Vector3i chunkletPosition)
    {
        RemoveOf(CauldronsInfos, chunkletPosition);
        RemoveOf(FlowerPotsContent, chunkletPosition);
        // Sign texts are pooled objects, so removing the entry isn't enough; they have to be given
        // back.
        RemoveOf(SignBlockText, chunkletPosition, (_, text) => _signTexts.Put(text));
        RemoveOf(_namedBlocks, chunkletPosition, (_, name) =>
        {
            // Names outside the near area weren't on show, so there is nothing to hide.
            if (_nearChunklets.Contains(chunkletPosition))
                Publish(new HideNicknameSignal(name));
        });
        // PositionsIn gives a copy, so Put may change the service's collection during the loop.
        foreach (var position in PositionsIn(_chestHighlighterService.ChestHighlighters.Keys, chunkletPosition))
            _chestHighlighterService.Put(position);
        foreach (var position in PositionsIn(_nativeAdsService.Positions, chunkletPosition))
            _nativeAdsService.Put(position);
        _books?.ClearChunklet(chunkletPosition);
    }

    /// <summary>
    /// Destroy calls this after each chunklet has been cleared by itself, which is where sign texts
    /// return to their pool and names are hidden. Here the tables are emptied and the services
    /// stopped.
    /// </summary>
    private void ClearAllDecorations()
    {
        SignBlockText.Clear();
        _namedBlocks.Clear();
        CauldronsInfos.Clear();
        FlowerPotsContent.Clear();
        _nearChunklets = Bounds3i.Empty;
        _chestHighlighterService.PutAllAndStopService();
        _nativeAdsService.PutAllAndStopService();
        _bookServiceFactory.Release(_books);
        // Null lets the next Initialize create a new service; until then the calls on _books do
        // nothing.
        _books = null;
    }

    private static void RemoveOf<T>(
        ConcurrentDictionary<Vector3i, T> table, Vector3i chunkletPosition, Action<Vector3i, T>? onRemoved = null)
    {
        if (table.IsEmpty)
            return;
        // A ConcurrentDictionary allows removal while it is enumerated. TryRemove hands over the
        // value that was really taken out, so onRemoved runs once for each removed entry.
        foreach (var (position, _) in table)
        {
            if (Chunklet.ToChunkletPosition(position) == chunkletPosition && table.TryRemove(position, out var value))
                onRemoved?.Invoke(position, value);
        }
    }

    private static Vector3i[] PositionsIn(ICollection<Vector3i> positions, Vector3i chunkletPosition) =>
        positions.Count == 0 ? [] : [.. positions.Where(position => Chunklet.ToChunkletPosition(position) == chunkletPosition)];
}
