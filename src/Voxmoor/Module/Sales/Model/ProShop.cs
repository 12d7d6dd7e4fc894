/*
 * Holds the ProShop catalogue, in which root items that aren't packs are skipped.
 */
using Voxmoor.Model.Core.Sales;
using Voxmoor.Model.Options;
using Voxmoor.Protocol;

namespace Voxmoor.Module.Sales.Model;

public class ProShop(IServicesShop services, IAccount account)
    : Shop(pShopType.ProShop, requiresItemsUnderCategory: true, services, account), IProShop;
