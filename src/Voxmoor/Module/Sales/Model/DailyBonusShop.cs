using Voxmoor.Model.Core.Sales;
using Voxmoor.Model.Options;
using Voxmoor.Protocol;

namespace Voxmoor.Module.Sales.Model;

/// <summary>One reward for each day.</summary>
public class DailyBonusShop(IServicesShop services, IAccount account)
    : Shop(pShopType.DailyBonusShop, requiresItemsUnderCategory: false, services, account), IDailyBonusesShop;
