/*
 * Places a banner on a floor or a wall, with its colour and direction packed into one metadata
 * byte. The item's metadata, 0 to 15, is the index of its name and colour; anything else falls
 * back to the first name and to white. UpdateLocalization has to run before GetName, which reads
 * only the names stored by it.
 */
using Voxmoor.Controller.Game;
using Voxmoor.Model.Map.Block;
using Keys = Voxmoor.Enums.LangResources.Items;

namespace Voxmoor.Model.Map.Item.Data;

/// <summary>Its metadata is its colour.</summary>
public class ItemBanner : Item
{
    /// <summary>
    /// The position is the metadata: 0 is the plain banner, 1 orange, 15 black. Moving an entry
    /// would rename items that exist.
    /// </summary>
    private static readonly string[] ItemKeys =
    [
        Keys.Banner, Keys.BannerOrange, Keys.BannerMagenta, Keys.BannerLightBlue, Keys.BannerYellow, Keys.BannerLime,
        Keys.BannerPink, Keys.BannerGrey, Keys.BannerLightGrey, Keys.BannerCyan, Keys.BannerPurple, Keys.BannerBlue,
        Keys.BannerBrown, Keys.BannerGreen, Keys.BannerRed, Keys.BannerBlack,
    ];

    private readonly string[] _itemNames = new string[ItemKeys.Length];

    public ItemBanner(short id) : base(id, BlockFactory.BannerId) => MaxStackSize = 16;

    public override int SubItemsCount => ItemKeys.Length;

    public override bool IsValidInventoryMetadata(short metadata) => metadata >= 0 && metadata < ItemKeys.Length;

    public override Color GetColor(short metadata) =>
        IsValidInventoryMetadata(metadata) ? BlockColors.GetColor(metadata) : Color.White;

    /// <summary>
    /// The rgb passed in plays no part; without metadata the result is white.
    /// </summary>
    public override int? GetColorOrDefaultValue(int? rgb, short? metadata) =>
        BlockColors.PackColor((Color32)(metadata is { } value ? GetColor(value) : Color.White));

    public override string GetName(short metadata) => _itemNames[IsValidInventoryMetadata(metadata) ? metadata : 0];

    public override void UpdateLocalization()
    {
        for (var i = 0; i < ItemKeys.Length; i++)
            _itemNames[i] = LangResources.Get(ItemKeys[i], "Items");
    }

    protected override bool Use(in ItemUsage usage, out InteractionResult result)
    {
        var isStanding = usage.Side == CardinalDirections.Top;
        var block = usage.Map.GetBlock(isStanding ? BlockFactory.BannerId : BlockFactory.WallBannerId);
        if (!block.CanBePlaced(usage.Side, usage.HitPosition, out result))
            return false;
        // A standing banner turns with the player in sixteenths, a hanging one follows the side
        // that was hit.
        var direction = isStanding
            ? Placing.SixteenthsOfTurn(usage.Player.CurrentRotationY)
            : block.GetMetadata(usage.Side, usage.HitPosition).DataLo;
        // The shift leaves the low four bits to the direction: variant 3 becomes 3 << 4 = 48
        // before the mask.
        var color = (usage.Variant << 4) & BlocksDataValue.BannerColorMask;
        usage.Put(block, (byte)(color | (direction & BlocksDataValue.BannerDirectionMask)), usage.BuildPosition);
        return true;
    }
}
