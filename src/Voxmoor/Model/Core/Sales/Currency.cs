namespace Voxmoor.Model.Core.Sales;

/// <summary>What prices are paid in.</summary>
public enum Currency
{
    Coins = 0,
    Gems = 1,
    Coupons = 2,
    Minicoins = 3,
}
