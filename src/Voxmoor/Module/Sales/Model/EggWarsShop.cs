/*
 * Holds the EggWarsShop catalogue, in which root items that aren't packs are skipped.
 */
using Voxmoor.Model.Core.Sales;
using Voxmoor.Model.Options;
using Voxmoor.Protocol;

namespace Voxmoor.Module.Sales.Model;

public class EggWarsShop(IServicesShop services, IAccount account)
    : Shop(pShopType.EggWarsShop, requiresItemsUnderCategory: true, services, account), IEggWarsShop;
