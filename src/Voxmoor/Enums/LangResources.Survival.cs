/*
 * Supplies the texts of survival item windows such as the anvil, chest, furnace and crafting, and
 * of status effects. The property's name is the key and "Survival" the sheet; LangResources.Text
 * passes both to LanguageWrapper at each read. A new text needs a property here and an entry of
 * exactly the same name on the sheet.
 */
namespace Voxmoor.Enums;

public static partial class LangResources
{
    /// <summary>Item windows of survival maps.</summary>
    public static class Survival
    {
        private const string SheetTitle = "Survival";

        public static string Anvil => Text(SheetTitle);
        public static string Armor => Text(SheetTitle);
        public static string AvailableIngredients => Text(SheetTitle);
        public static string BuyAllPrivateChestSlots => Text(SheetTitle);
        public static string BuyPrivateChestSlots => Text(SheetTitle);
        /// <summary>
        /// Has an entry of its own next to BuyPrivateChestSlots, so the two have to be reworded
        /// separately.
        /// </summary>
        public static string BuyPrivateChestSlotsConfirmation => Text(SheetTitle);
        public static string CatalogHint => Text(SheetTitle);
        public static string Chest => Text(SheetTitle);
        public static string Craft => Text(SheetTitle);
        public static string CraftAll => Text(SheetTitle);
        public static string DeleteAbove => Text(SheetTitle);
        public static string DeleteOwn => Text(SheetTitle);
        public static string EnchantmentTable => Text(SheetTitle);
        public static string Furnace => Text(SheetTitle);
        public static string FurnaceFuel => Text(SheetTitle);
        /// <summary>
        /// Shares only a prefix with Furnace and FurnaceFuel; the lookup uses the full name, not
        /// the prefix.
        /// </summary>
        public static string FurnaceIngredient => Text(SheetTitle);
        public static string HitPlayer => Text(SheetTitle);
        public static string MoveHint => Text(SheetTitle);
        public static string NegativeEffects => Text(SheetTitle);
        public static string NoEffects => Text(SheetTitle);
        public static string PositiveEffects => Text(SheetTitle);
        public static string PrivateChest => Text(SheetTitle);
        public static string Repair => Text(SheetTitle);
        /// <summary>
        /// Repair, RepairIngredient and RepairSource are three independent keys, so renaming one
        /// leaves the others working.
        /// </summary>
        public static string RepairIngredient => Text(SheetTitle);
        public static string RepairSource => Text(SheetTitle);
        public static string Result => Text(SheetTitle);
        public static string Sort => Text(SheetTitle);
        public static string StatusEffect => Text(SheetTitle);
        public static string DropArea => Text(SheetTitle);
        public static string TakeAll => Text(SheetTitle);
    }
}
