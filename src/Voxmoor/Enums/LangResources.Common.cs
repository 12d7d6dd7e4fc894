/*
 * Holds the texts that are not tied to one window, read from the Common sheet by property name on
 * each access. GameTypeExtensions takes the names of the survival and creative modes from here,
 * and DaysBehind picks between two of the entries. Since no property passes a key, renaming one
 * also changes the entry it asks for.
 */
namespace Voxmoor.Enums;

public static partial class LangResources
{
    /// <summary>Words that many windows share.</summary>
    public static class Common
    {
        /// <summary>
        /// Public, so code outside can name this sheet in a lookup of its own.
        /// </summary>
        public const string SheetTitle = "Common";

        public static string Add => Text(SheetTitle);
        public static string BackToGame => Text(SheetTitle);
        public static string Christmas => Text(SheetTitle);
        public static string Coins => Text(SheetTitle);
        public static string Confirm => Text(SheetTitle);
        public static string Connecting => Text(SheetTitle);
        public static string Cost => Text(SheetTitle);
        public static string Create => Text(SheetTitle);
        /// <summary>
        /// ToLocalizedString returns this for GameType.Creative, so a change to the entry reaches
        /// its callers too.
        /// </summary>
        public static string CreativeMode => Text(SheetTitle);
        /// <summary>
        /// DaysBehind returns this for a count of exactly 1 and Days for the rest, so 0, 2 and 21
        /// give Days. It yields the word alone, without the number.
        /// </summary>
        public static string Day => Text(SheetTitle);
        public static string Days => Text(SheetTitle);
        public static string EmptyHere => Text(SheetTitle);
        public static string FilterChat => Text(SheetTitle);
        public static string GotIt => Text(SheetTitle);
        public static string Halloween => Text(SheetTitle);
        public static string ItemType => Text(SheetTitle);
        public static string Later => Text(SheetTitle);
        public static string Letsgo => Text(SheetTitle);
        public static string Learn => Text(SheetTitle);
        public static string Map => Text(SheetTitle);
        public static string NeedHelp => Text(SheetTitle);
        public static string No => Text(SheetTitle);
        public static string Options => Text(SheetTitle);
        public static string Place => Text(SheetTitle);
        public static string Play => Text(SheetTitle);
        public static string PlayersAll => Text(SheetTitle);
        public static string PlayersNear => Text(SheetTitle);
        public static string Price => Text(SheetTitle);
        public static string QuitToTitle => Text(SheetTitle);
        public static string Realms => Text(SheetTitle);
        public static string Reconnect => Text(SheetTitle);
        public static string Refresh => Text(SheetTitle);
        public static string Rename => Text(SheetTitle);
        public static string Respawn => Text(SheetTitle);
        public static string RespawnIn => Text(SheetTitle);
        public static string Restoration => Text(SheetTitle);
        public static string Restoring => Text(SheetTitle);
        public static string Saving => Text(SheetTitle);
        public static string SingleplayerSurvivalMode => Text(SheetTitle);
        /// <summary>
        /// The name that ToLocalizedString gives to GameType.Survival; SingleplayerSurvivalMode is
        /// a separate entry that it does not use.
        /// </summary>
        public static string SurvivalMode => Text(SheetTitle);
        public static string Teleport => Text(SheetTitle);
        public static string Teleportation => Text(SheetTitle);
        public static string TeleportToFreeChunk => Text(SheetTitle);
        public static string Tips => Text(SheetTitle);
        public static string Yes => Text(SheetTitle);
        public static string You => Text(SheetTitle);
        public static string YouHave => Text(SheetTitle);
        /// <summary>
        /// Declared as object, so a caller that needs a string has to convert it, though it can go
        /// straight into formatting or interpolation.
        /// </summary>
        public static object Top => Text(SheetTitle);
        public static string Fight => Text(SheetTitle);

        /// <summary>The word behind a number of days.</summary>
        public static string DaysBehind(int count) => count == 1 ? Common.Day : Common.Days;
    }
}
