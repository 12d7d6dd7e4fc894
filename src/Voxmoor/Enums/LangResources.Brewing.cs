/*
 * Gives the brewing texts, with each key passed outright because the keys are in capitals, unlike
 * the property names.
 */
namespace Voxmoor.Enums;

public static partial class LangResources
{
    /// <summary>The brewing stand.</summary>
    public static class Brewing
    {
        private const string SheetTitle = "Brewing";

        public static string Fuel => Text(SheetTitle, "FUEL");
        public static string Ingredient => Text(SheetTitle, "INGREDIENT");
        public static string Result => Text(SheetTitle, "RESULT");
    }
}
