/*
 * Serves both plain and red sandstone, each with four variants picked by metadata; the id given to
 * the constructor decides the colour. RegisterTexture and UpdateLocalization fill the arrays that
 * GetFace and GetName read, so each must run before its reader returns anything useful.
 */
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>The sides show the variant; the top is always smooth.</summary>
public class SandStoneBlock(short id) : Block(id, BlockMaterial.Stone)
{
    /// <summary>
    /// The index is the metadata and must match TextureNames: 2 is CUT_SANDSTONE here and
    /// sandstone_cut there.
    /// </summary>
    private static readonly string[] SandstoneTypes =
        ["SANDSTONE", "CHISELED_SANDSTONE", "CUT_SANDSTONE", "SMOOTH_SANDSTONE"];
    private static readonly string[] TextureNames =
        ["sandstone_side", "sandstone_chieseled", "sandstone_cut", "sandstone_smooth"];

    private readonly bool _isRedSandStone = id == BlockFactory.RedSandstoneId;
    private readonly string[] _sandstoneNames = new string[SandstoneTypes.Length];
    private readonly Rect[] _sideTextures = new Rect[TextureNames.Length];
    private Rect _topTexture;

    public override int SubBlocksCount => SandstoneTypes.Length;

    public override bool MetadataIsAvailable => true;

    /// <summary>
    /// Only metadata 0 shows its side texture underneath. On the sides, metadata past the last
    /// variant wraps round, so 5 shows side 1, whereas GetName falls back to variant 0.
    /// </summary>
    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata) => face switch
    {
        CubeFace.Top => _topTexture,
        CubeFace.Bottom => metadata == 0 ? _sideTextures[0] : _topTexture,
        _ => _sideTextures[metadata % _sideTextures.Length],
    };

    public override string GetName(byte metadata) =>
        _sandstoneNames[metadata < _sandstoneNames.Length ? metadata : 0];

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        var prefix = _isRedSandStone ? "red_" : "";
        for (var i = 0; i < TextureNames.Length; i++)
            _sideTextures[i] = materialResources.GetBlockTextureRect(prefix + TextureNames[i]);
        _topTexture = materialResources.GetBlockTextureRect(prefix + "sandstone_smooth");
    }

    public override void UpdateLocalization()
    {
        var prefix = _isRedSandStone ? "RED_" : "";
        for (var i = 0; i < SandstoneTypes.Length; i++)
            _sandstoneNames[i] = LangResources.Get(prefix + SandstoneTypes[i], "Blocks");
        Name = _sandstoneNames[0];
    }
}
