using Voxmoor.Controller.Game;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.Model.Particles;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block;

// What kinds answer in their own way. Here stands the plain cube.
public partial class Block
{
    /// <summary>A tap opens a window.</summary>
    public virtual bool CanBeOpened => false;

    public virtual Vector3 DefaultSize => Vector3.One;

    public virtual OffsetType GetOffsetType => OffsetType.None;

    public virtual bool HasComparatorInputOverride => false;

    public virtual bool IsEmpty => false;

    /// <summary>Hides the faces of its neighbours, if it is solid too.</summary>
    public virtual bool IsFullyOpaque => Material.IsOpaque && IsCube;

    /// <summary>A tap or a touch changes it.</summary>
    public virtual bool IsInteractive => false;

    public virtual bool IsSolid => Material.IsSolid;

    public virtual bool IsStub => false;

    /// <summary>Variant i is the item with metadata i.</summary>
    public virtual int SubBlocksCount => 1;

    public virtual IEnumerable<int> SubBlocksList => [1];

    public virtual bool MetadataIsAvailable => false;

    /// <summary>Placing passes the player's direction to <see cref="GetMetadata(CardinalDirections, Vector3i)"/>, not the clicked side.</summary>
    public virtual bool IsPlacedRelativePlayer => true;

    public virtual bool IsAllowedMetadata(byte metadata) => IsValidInventoryMetadata(metadata);

    public virtual bool IsValidInventoryMetadata(short metadata) => SubBlocksCount <= 1 || metadata < SubBlocksCount;

    public virtual void BreakBlock(Vector3i position, bool sendEvent)
    {
        if (IsBlockBreakable)
            Map.RemoveBlockData(position, sendEvent, notifyNeighbour: sendEvent);
    }

    /// <summary>Whether a block of this kind may be put against a side of a cell.</summary>
    public virtual bool CanBePlaced(CardinalDirections side, Vector3i hitPosition, out InteractionResult interactionResult)
    {
        var target = hitPosition + side;
        if (target.Y >= Chunk.MaxModifiableY)
            interactionResult = InteractionResult.ModifyUpperBlocks;
        else if (Map.GetChunk(Chunk.ToChunkPosition(target)).IsSpawnChunk)
            interactionResult = InteractionResult.SpawnZone;
        else if (Map.GetBlock(target).IsReplaceable(target))
            interactionResult = InteractionResult.Success;
        else
            interactionResult = InteractionResult.Failed;
        return interactionResult == InteractionResult.Success;
    }

    /// <summary>Puts the second cell of a kind that fills two.</summary>
    public virtual void DependentPut(byte metadata, Vector3i blockPos)
    {
    }

    /// <summary>From the cell to the one whose light falls on a face.</summary>
    public virtual Vector3i GetAlphaCoords(CubeFace face, byte metadata) => IsTransparent ? Vector3i.Zero : face;

    /// <summary>The boxes that players aim at and touch; mostly those that stop bodies.</summary>
    public virtual Bounds[] GetSelectedBoundingBoxes(Vector3i position, byte metadata) =>
        GetCollisionBoundingBoxes(position, metadata);

    /// <summary>Multiplies the texture.</summary>
    public virtual Color GetColor(byte metadata) => Color.White;

    public virtual CardinalDirections GetDirection(int metadata, Vector3i position) => GetDirection(metadata);

    public virtual CardinalDirections GetDirection(int metadata) => CardinalDirections.North;

    public virtual Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata) => _texture;

    public virtual Rect GetPreviewFace(CubeFace face, byte metaData) => GetFace(face, CardinalDirections.North, metaData);

    /// <summary>The metadata of a placed block.</summary>
    /// <param name="cursorPos">The clicked cell, not the one that is filled.</param>
    /// <param name="currentSubBlock">The variant in the player's hand.</param>
    public virtual BlockMetadata GetMetadata(CardinalDirections direction, Vector3i cursorPos, byte currentSubBlock) =>
        SubBlocksCount < 2 ? GetMetadata(direction, cursorPos) : new BlockMetadata(currentSubBlock);

    public virtual BlockMetadata GetMetadata(CardinalDirections direction, Vector3i cursorPos) => default;

    public virtual string GetName(byte metadata) => Name;

    public virtual ParticleProperty GetParticleProperty(Vector3i pos) => ParticleProperty.Empty;

    /// <summary>The variant that the cell's item has.</summary>
    public virtual short GetSubBlockMetadata(short blockMetadata) => blockMetadata;

    public virtual void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        UseBuilder(blockBuilderFactory.CreateSimpleBlockBuilder());

    public virtual bool IsReplaceable(byte metadata) => Material.Replaceable;

    /// <summary>Whether a placed block may take the cell; the cell should be one of this kind.</summary>
    public bool IsReplaceable(Vector3i position) => IsReplaceable(Map.GetBlockData(position).Metadata);

    /// <summary>A player taps the cell.</summary>
    /// <returns>The cell to report to the server, if any.</returns>
    public virtual Vector3i? OnBlockActivated(
        Vector3i position, BlockData blockData, CardinalDirections playerDirection, string text) =>
        OnBlockActivated(position, blockData);

    public virtual Vector3i? OnBlockActivated(Vector3i position, BlockData blockData) => Tap(position, blockData, CardinalDirections.None);

    /// <summary>What is heard and seen when the metadata changes.</summary>
    public virtual UsageEffect GetUsageEffect(Vector3i position, byte newMetadata) => default;

    /// <param name="position">The cell that changed.</param>
    /// <param name="direction">From there to the cell of this kind.</param>
    public virtual void OnNeighborBlockChange(Vector3i position, Vector3i direction)
    {
    }

    /// <returns>Whether the server has to know.</returns>
    public virtual bool OnPlayerCollidedWithBlock(Vector3i position, BlockData blockData) => false;

    public virtual void RegisterTexture(IMaterialResources materialResources)
    {
        if (!string.IsNullOrEmpty(TextureName))
            _texture = materialResources.GetBlockTextureRect(TextureName);
    }

    /// <summary>The side of the world that a face of the model shows when the block looks in a direction.</summary>
    public virtual CubeFace TransformFace(CubeFace localFace, CardinalDirections dir) => localFace;

    public virtual void UpdateLocalization()
    {
        if (!string.IsNullOrEmpty(KeyName))
            Name = LangResources.Get(KeyName, "Blocks");
    }

    public static Bounds UnitBox(Vector3i position) => new((Vector3)position + HalfOne, HalfOne);

    /// <summary>A box by its corners within the cell.</summary>
    protected static Bounds BoxInCell(Vector3i position, Vector3 min, Vector3 max) =>
        Bounds.FromCenterSize((Vector3)position + (min + max) * 0.5f, max - min);

    protected static Bounds BoxInCell(Vector3i position, float minX, float minY, float minZ, float maxX, float maxY, float maxZ) =>
        BoxInCell(position, new Vector3(minX, minY, minZ), new Vector3(maxX, maxY, maxZ));

    /// <summary>A part of a tile: its size as factors, its corner in pixels from the tile's lower left.</summary>
    protected static Rect Cut(Rect tile, float width, float height, float x = 0, float y = 0) =>
        EnhancedMath.Translate(EnhancedMath.Scale(tile, width, height), x * TextureData.Pixel, y * TextureData.Pixel);

    /// <summary>Whether a neighbour covers a whole face.</summary>
    protected static bool HidesFaces(Block neighbour) => neighbour is { IsSolid: true, IsFullyOpaque: true };

    /// <summary>For kinds that don't fill their cell: light passes, and falls on them from their own cell.</summary>
    protected void MakeOpenShape()
    {
        IsCube = false;
        IsTransparent = true;
        LightOpacity = 0;
    }

    protected void UseBuilder(IBlockBuilder builder)
    {
        BlockBuilder = builder;
        Vertices = builder.Vertices;
    }
}
