/*
 * Supplies the words shown during play, from the compass points to the respawn choices, all from
 * the Game sheet. The property's name serves as the key, except in ChooseRespawnType, which passes
 * one. Nothing here formats or counts; callers pick the entry that suits their state.
 */
namespace Voxmoor.Enums;

public static partial class LangResources
{
    /// <summary>The game screen.</summary>
    public static class Game
    {
        private const string SheetTitle = "Game";

        public static string Chat => Text(SheetTitle);
        public static string BlockCatalog => Text(SheetTitle);
        public static string BrokeFestBlock => Text(SheetTitle);
        public static string CloseDirectionArrow => Text(SheetTitle);
        /// <summary>
        /// A separate entry from the one above, for an arrow that has a target; the caller decides
        /// which applies.
        /// </summary>
        public static string CloseDirectionArrowWithTarget => Text(SheetTitle);
        public static string CreativeSpawnOccupiedZoneLeave => Text(SheetTitle);
        public static string DistanceToTargetChunk => Text(SheetTitle);
        public static string Dropped => Text(SheetTitle);
        public static string Dropping => Text(SheetTitle);
        public static string East => Text(SheetTitle);
        public static string GameMenu => Text(SheetTitle);
        public static string Inventory => Text(SheetTitle);
        public static string Level => Text(SheetTitle);
        public static string MapHint => Text(SheetTitle);
        public static string Menu => Text(SheetTitle);
        public static string North => Text(SheetTitle);
        public static string PickUp => Text(SheetTitle);
        public static string ProtectInventory => Text(SheetTitle);
        public static string RespawnAtDeathPoint => Text(SheetTitle);
        public static string RespawnAtHomePoint => Text(SheetTitle);
        public static string SearchItem => Text(SheetTitle);
        public static string South => Text(SheetTitle);
        /// <summary>
        /// These five entries differ in the units they name, from days down to seconds. The caller
        /// must pick the one that fits its duration, since no threshold is kept here.
        /// </summary>
        public static string TTLDaysHours => Text(SheetTitle);
        public static string TTLHoursMinutes => Text(SheetTitle);
        public static string TTLMinutesSeconds => Text(SheetTitle);
        public static string TTLHoursMinutesSeconds => Text(SheetTitle);
        public static string TTLDays => Text(SheetTitle);
        public static string West => Text(SheetTitle);
        public static string YouAreDead => Text(SheetTitle);
        public static string SpawnZone => Text(SheetTitle);
        /// <summary>
        /// Looked up as RespawnType, a key close to RespawnMode below but separate from it.
        /// </summary>
        public static string ChooseRespawnType => Text(SheetTitle, "RespawnType");
        public static string SaveYourItems => Text(SheetTitle);
        public static string RespawnMode => Text(SheetTitle);
        public static string Removed => Text(SheetTitle);
    }
}
