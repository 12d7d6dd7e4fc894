/*
 * Turns metadata into a kind of wood, which picks the texture and the name, and asks for a boat
 * where the item is used. WoodOf stands before each array access: metadata outside 0 to 5 counts
 * as oak, so no index runs out of range. RegisterTexture has to fill the rectangles before GetFace
 * can return them.
 */
using Voxmoor.Controller.Game;
using Voxmoor.View.Materials;
using Keys = Voxmoor.Enums.LangResources.Items;

namespace Voxmoor.Model.Map.Item.Data;

/// <summary>Its metadata is the wood.</summary>
public class ItemBoat(short id) : Item(id)
{
    private const string TexturePrefix = "boat_";

    /// <summary>
    /// Same order as BoatMetadata, which is its index. Its length also sets the number of variants
    /// and of textures.
    /// </summary>
    private static readonly string[] NameKeys =
    [
        Keys.OakSmallBoat, Keys.SpruceSmallBoat, Keys.BirchSmallBoat, Keys.JungleSmallBoat, Keys.AcaciaSmallBoat,
        Keys.DarkOakSmallBoat,
    ];

    private readonly Rect[] _boatTextures = new Rect[NameKeys.Length];

    /// <summary>
    /// The numbers are the item's metadata, and the member names go into the texture names, so
    /// renaming one changes the texture that is looked up.
    /// </summary>
    public enum BoatMetadata
    {
        Oak = 0,
        Spruce = 1,
        Birch = 2,
        Jungle = 3,
        Acacia = 4,
        DarkOak = 5,
    }

    public override int SubItemsCount => NameKeys.Length;

    public override bool IsValidInventoryMetadata(short metadata) => metadata >= 0 && metadata < NameKeys.Length;

    /// <summary>
    /// Metadata 5 gives "boat_darkoak", in lower case and without a second underscore; 6 gives
    /// "boat_oak".
    /// </summary>
    public string GetTextureName(short metadata) => TexturePrefix + WoodOf(metadata).ToString().ToLowerInvariant();

    public override Rect GetFace(short metadata, int? rgb) => _boatTextures[(int)WoodOf(metadata)];

    public override string GetName(short metadata) => LangResources.Get(NameKeys[(int)WoodOf(metadata)], "Items");

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        for (short i = 0; i < _boatTextures.Length; i++)
            _boatTextures[i] = materialResources.GetBlockTextureRect(GetTextureName(i));
    }

    /// <summary>Names are looked up whenever they are asked for.</summary>
    public override void UpdateLocalization()
    {
    }

    /// <summary>Asks for a boat in a free cell.</summary>
    protected override bool Use(in ItemUsage usage, out InteractionResult result)
    {
        var target = usage.BuildPosition;
        // The cell need not be empty: a replaceable material is enough.
        if (!usage.Map.GetBlockMaterial(target).Replaceable)
            return Refuse(InteractionResult.Failed, out result);
        usage.Apply(target, usage.Map.GetBlockData(target));
        return Succeed(out result);
    }

    private BoatMetadata WoodOf(short metadata) =>
        IsValidInventoryMetadata(metadata) ? (BoatMetadata)metadata : BoatMetadata.Oak;
}
