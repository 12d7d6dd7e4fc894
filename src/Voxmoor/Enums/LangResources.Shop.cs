/*
 * Supplies the texts of the shop, covering purchases, rewards, free coins and the festival offer.
 * Properties pass the sheet title to LangResources.Text, which takes the property's name as the
 * key unless another is given. They only provide wording: whether funds or inventory space suffice
 * is not checked here.
 */
namespace Voxmoor.Enums;

public static partial class LangResources
{
    /// <summary>The shop.</summary>
    public static class Shop
    {
        /// <summary>
        /// The sheet is called "Store" although the class is Shop, so a direct call to
        /// LangResources.Get for one of these texts has to pass "Store".
        /// </summary>
        private const string SheetTitle = "Store";

        /// <summary>
        /// The key lacks the "Only" of the property's name, so it is given explicitly.
        /// </summary>
        public static string AvailableToBuyOnlyOnMap => Text(SheetTitle, "AvailableToBuyOnMap");
        public static string Buy => Text(SheetTitle);
        public static string BuyCoins => Text(SheetTitle);
        public static string DuplicateReward => Text(SheetTitle);
        public static string EmptySearchResult => Text(SheetTitle);
        public static string EnterItemName => Text(SheetTitle);
        public static string Equip => Text(SheetTitle);
        public static string FacebookPost => Text(SheetTitle);
        public static string FreeCoins => Text(SheetTitle);
        public static string InsufficientFunds => Text(SheetTitle);
        public static string Name => Text(SheetTitle);
        public static string NotEnoughInventorySpace => Text(SheetTitle);
        public static string NotInitialized => Text(SheetTitle);
        /// <summary>
        /// The gem and coin messages are separate entries, so the caller picks one by the kind of
        /// reward.
        /// </summary>
        public static string RewardSucceededGems => Text(SheetTitle);
        public static string RewardSucceededCoins => Text(SheetTitle);
        public static string Return => Text(SheetTitle);
        public static string Trader => Text(SheetTitle);
        public static string TwitterPostText => Text(SheetTitle);
        public static string FreeCoinsBuyDescription => Text(SheetTitle);
        public static string FreeCoinsMessageText => Text(SheetTitle);
        public static string Advertisement => Text(SheetTitle);
        public static string RewardIn => Text(SheetTitle);
        public static string PackItemsContains => Text(SheetTitle);
        public static string BuyFullPack => Text(SheetTitle);
        public static string FestTitle => Text(SheetTitle);
        public static string FestDescription => Text(SheetTitle);
        public static string FestTimer => Text(SheetTitle);
    }
}
