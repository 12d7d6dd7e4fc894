using Voxmoor.Protocol;

namespace Voxmoor.Model.Entity;

public interface ITraderEntity : ILivingMapEntity
{
    /// <summary>How far the trader looks, in blocks, squared.</summary>
    int MaxSquareDistanceToLookObject { get; }

    /// <summary>The shop that the trader opens.</summary>
    pShopType ShopType { get; set; }
}
