/*
 * Holds what flat power devices share: they need an opaque floor, drop without it and store their
 * direction in the two lowest bits. Subclasses say through ShowsPower how their metadata tells
 * power, and through PoweredTile and DetailVertices how they look. RegisterTexture prepares the
 * torch faces once, and GetTorchFace then only picks between them.
 */
using Voxmoor.Controller.Game;
using Voxmoor.Data.Blocks;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>A low slab with torches. Bits 0 and 1 tell where it leads.</summary>
public abstract class RedstoneDiodeBlock : AsymmetricBlock
{
    private const byte TopBit = 1 << (int)CubeFace.Top;
    private const byte BottomBit = 1 << (int)CubeFace.Bottom;

    private Rect _sideTexture;
    private Rect _poweredTopTexture;
    private DiodeTorch _poweredTorch;
    private DiodeTorch _unpoweredTorch;

    protected RedstoneDiodeBlock(short id) : base(id, BlockMaterial.Circuits)
    {
        MakeOpenShape();
        CanProvidePower = true;
    }

    public override bool IsInteractive => true;

    protected abstract string PoweredTile { get; }

    /// <summary>The corners of the torches and bars on the slab.</summary>
    protected abstract int DetailVertices { get; }

    /// <summary>
    /// The floor is checked first, and the base check runs only if it passes. The result therefore
    /// comes from Decide on a bad floor and from the base otherwise.
    /// </summary>
    public override bool CanBePlaced(CardinalDirections side, Vector3i hitPosition, out InteractionResult interactionResult) =>
        Decide(Map.GetBlock(hitPosition + side + Vector3i.Down).IsFullyOpaque, out interactionResult)
        && base.CanBePlaced(side, hitPosition, out interactionResult);

    public override CardinalDirections GetDirection(int metadata) => BlockDirections.Of(Id, metadata);

    /// <summary>
    /// Only bits 0 and 1 are used, so the flags above them start cleared. East gives 1; North and
    /// the directions not listed give 2.
    /// </summary>
    public override BlockMetadata GetMetadata(CardinalDirections direction, Vector3i cursorPos) => new(direction switch
    {
        CardinalDirections.South => 0,
        CardinalDirections.East => 1,
        CardinalDirections.West => 3,
        _ => 2,
    });

    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata)
    {
        if (face is not (CubeFace.Top or CubeFace.Bottom))
            return _sideTexture;
        return ShowsPower(metadata) ? _poweredTopTexture : _texture;
    }

    /// <summary>
    /// The preview uses the unpowered top tile for each face, whatever the metadata says.
    /// </summary>
    public override Rect GetPreviewFace(CubeFace face, byte metaData) => _texture;

    public override byte GetVisibleFaces(BlockData blockData, Vector3i worldPos, out int vertexCount, byte initResult)
    {
        // The incoming initResult is replaced by the top bit, because the slab is lower than its
        // cell and a block above can't hide its top. The bottom bit is removed at the end, as the
        // slab lies on a fully opaque floor.
        var mask = base.GetVisibleFaces(blockData, worldPos, out vertexCount, TopBit);
        vertexCount += DetailVertices;
        return (byte)(mask & ~BottomBit);
    }

    public override void OnNeighborBlockChange(Vector3i position, Vector3i direction) =>
        DropWithoutSupport(position, direction);

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        base.RegisterTexture(materialResources);
        // Cut from _texture, so the base call has to come first. The height matches the slab,
        // which keeps the tile from being squeezed onto its low sides.
        _sideTexture = Cut(_texture, 1, SolidHeight);
        _poweredTopTexture = materialResources.GetBlockTextureRect(PoweredTile);
        _poweredTorch = new DiodeTorch(materialResources.GetBlockTextureRect("comparator_torch_on"));
        _unpoweredTorch = new DiodeTorch(materialResources.GetBlockTextureRect("comparator_torch_off"));
    }

    protected abstract bool ShowsPower(byte metadata);

    protected Rect GetTorchFace(CubeFace face, bool isOn)
    {
        var torch = isOn ? _poweredTorch : _unpoweredTorch;
        return face == CubeFace.Top ? torch.Top : torch.Side;
    }

    /// <summary>
    /// Keeps both cuts of a torch tile together, so lit and dark torches can't differ in where they
    /// are cut.
    /// </summary>
    private readonly struct DiodeTorch(Rect tile)
    {
        public Rect Side { get; } = Cut(tile, 0.25f, 0.5f, 12);

        public Rect Top { get; } = Cut(tile, 0.125f, 0.125f, 14, 6);
    }
}
