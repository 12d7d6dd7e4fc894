/*
 * Adds a delay, a lock and torches that follow its power to the diode slab. Its state is packed
 * above the two direction bits, and the static methods unpack it. RegisterTexture calls the base
 * first for the shared torches and then cuts the lock bar.
 */
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>Bits 2 and 3 are the delay, bit 4 locks it, bit 5 tells that it has power.</summary>
public class RedstoneRepeaterBlock(short id) : RedstoneDiodeBlock(id)
{
    private Rect _lockSideTexture;
    private Rect _lockTopTexture;

    /// <summary>
    /// Six bits are in use: two each for direction and delay, one each for lock and power.
    /// </summary>
    public override int MaxAllowedMetadataValue => 63;

    protected override string PoweredTile => "powered_repeater";

    protected override int DetailVertices => 40;

    /// <summary>
    /// Gives 0 to 3: metadata 9 is 1001 in binary, the mask leaves 8, and the shift makes it 2.
    /// </summary>
    public static int GetDelay(byte metadata) => (metadata & BlocksDataValue.RepeaterDelayMask) >> 2;

    public static bool IsPowered(byte metadata) => metadata.IsFlagEnabled(BlocksDataValue.RepeaterPowered);

    /// <summary>
    /// Right and left show the short ends of the bar; the other faces take the long strip.
    /// </summary>
    public Rect GetLockTexture(CubeFace face) =>
        face is CubeFace.Right or CubeFace.Left ? _lockSideTexture : _lockTopTexture;

    public Rect GetTorchTexture(CubeFace face, byte metadata) => GetTorchFace(face, IsPowered(metadata));

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        UseBuilder(blockBuilderFactory.CreateRedstoneRepeaterBuilder());

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        base.RegisterTexture(materialResources);
        var bar = materialResources.GetBlockTextureRect("bedrock");
        _lockSideTexture = Cut(bar, 0.125f, 0.125f);
        _lockTopTexture = Cut(bar, 0.75f, 0.125f);
    }

    protected override bool ShowsPower(byte metadata) => IsPowered(metadata);
}
