namespace Voxmoor.Model.Core.Sales;

// Under these names the container knows the shops.
public interface IGlobalShop : IShop;

public interface ITraderShop : IShop;

public interface IDailyBonusesShop : IShop;

public interface IEggWarsShop : IShop;

public interface IProShop : IShop;
