/*
 * Holds the TraderShop catalogue, in which root items that aren't packs are skipped.
 */
using Voxmoor.Model.Core.Sales;
using Voxmoor.Model.Options;
using Voxmoor.Protocol;

namespace Voxmoor.Module.Sales.Model;

public class TraderShop(IServicesShop services, IAccount account)
    : Shop(pShopType.TraderShop, requiresItemsUnderCategory: true, services, account), ITraderShop;
