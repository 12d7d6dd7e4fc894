/*
 * Describes a trader that can't be attacked and answers Trade whatever item is held.
 */
using Voxmoor.Data.Entities;
using Voxmoor.Enums.View;
using Voxmoor.Model.Map;
using Voxmoor.Protocol;

namespace Voxmoor.Model.Entity;

public class TraderEntity(IMap map) : LivingMapEntity(map), ITraderEntity
{
    /// <summary>
    /// A squared distance, which spares the root: 100 stands for 10.
    /// </summary>
    public int MaxSquareDistanceToLookObject => 100;
    public pShopType ShopType { get; set; }
    public override BodySize BoxSize => BodySizes.Trader;
    public override bool CanBeAttacked => false;

    public override EntityInteractionType GetInteractionType(short itemId, short metadata) => EntityInteractionType.Trade;
}
