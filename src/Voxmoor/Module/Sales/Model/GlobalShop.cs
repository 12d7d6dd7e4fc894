/*
 * Holds the GlobalShop catalogue, which Shops also uses for rooms of unknown shop type.
 */
using Voxmoor.Model.Core.Sales;
using Voxmoor.Model.Options;
using Voxmoor.Protocol;

namespace Voxmoor.Module.Sales.Model;

public class GlobalShop(IServicesShop services, IAccount account)
    : Shop(pShopType.GlobalShop, requiresItemsUnderCategory: true, services, account), IGlobalShop;
