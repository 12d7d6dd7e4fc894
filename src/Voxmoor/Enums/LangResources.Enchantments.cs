/*
 * Reads the enchanting texts by property name; the sheet is called Enchantment, in the singular,
 * so the class name cannot stand in for it.
 */
namespace Voxmoor.Enums;

public static partial class LangResources
{
    /// <summary>The enchanting table.</summary>
    public static class Enchantments
    {
        public const string SheetTitle = "Enchantment";

        public static string Costs => Text(SheetTitle);
        public static string Enchant => Text(SheetTitle);
        public static string NotEnoughIngredientToEnchant => Text(SheetTitle);
        public static string Unknown => Text(SheetTitle);
    }
}
