/*
 * Holds what banners share: the rule for placing them, the colour of the cloth and the tiles of
 * its parts. The metadata has two readings here: GetColor takes the cell's value, while GetFace
 * takes the number of the part to draw. RegisterTexture cuts the rects to the sizes of the parts
 * and must run before GetFace.
 */
using Voxmoor.Controller.Game;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>A cloth on a bar. Bits 4 to 7 are its colour.</summary>
public abstract class BannerBlock : AsymmetricBlock
{
    private Rect _frontBannerTexture;
    private Rect _frontCrossbarTexture;
    private Rect _sideBannerTexture;
    private Rect _sideCrossbarTexture;
    private Rect _topBannerTexture;

    protected BannerBlock(short id) : base(id, BlockMaterial.Wood) => MakeOpenShape();

    public override bool IsPlacedRelativePlayer => false;

    /// <summary>
    /// The base rule is asked first, and its refusal keeps its own result. After that the block
    /// that was hit, not the cell to fill, must be solid.
    /// </summary>
    public override bool CanBePlaced(CardinalDirections side, Vector3i hitPosition, out InteractionResult interactionResult) =>
        base.CanBePlaced(side, hitPosition, out interactionResult)
        && Decide(Map.GetBlock(hitPosition) is { IsEmpty: false, IsSolid: true }, out interactionResult);

    /// <summary>
    /// The low four bits are dropped: 0x35 gives colour 3.
    /// </summary>
    public override Color GetColor(byte metadata) => BlockColors.GetColor(metadata >> 4);

    public override Vector2 GetCrashParticleFace(byte metaData) => CrumbsOf(_frontBannerTexture);

    /// <param name="metadata">The <see cref="BannerPartType"/>.</param>
    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata)
    {
        var isEnd = face is CubeFace.Right or CubeFace.Left;
        // Part numbers other than the crossbar's take the cloth's tiles below.
        if (metadata == (byte)BannerPartType.Crossbar)
            return isEnd ? _sideCrossbarTexture : _frontCrossbarTexture;
        if (isEnd)
            return _sideBannerTexture;
        return face is CubeFace.Front or CubeFace.Back ? _frontBannerTexture : _topBannerTexture;
    }

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        // Comes first, since the crossbar is cut from the inherited _texture.
        base.RegisterTexture(materialResources);
        var cloth = materialResources.GetBlockTextureRect("BannerCloth");
        // The fractions follow the model's sizes in sixteenths: 13 wide is 0.8125 and half a
        // sixteenth thick is 0.03125, so the cloth isn't stretched across. The crossbar's 0.125 is
        // 2 sixteenths.
        _frontBannerTexture = Cut(cloth, 0.8125f, 1);
        _sideBannerTexture = Cut(cloth, 0.03125f, 1);
        _topBannerTexture = Cut(cloth, 0.8125f, 0.03125f);
        _sideCrossbarTexture = Cut(_texture, 0.125f, 0.125f, 0, 28);
        _frontCrossbarTexture = Cut(_texture, 0.8125f, 0.125f, 3, 28);
    }
}
