/*
 * Supplies the chunk renting texts from one sheet, with one lookup per read. Where only the sheet
 * is passed, the property's name is the key; two properties pass a key because theirs differs from
 * the name.
 */
namespace Voxmoor.Enums;

public static partial class LangResources
{
    /// <summary>Renting chunks.</summary>
    public static class ChunkRent
    {
        private const string SheetTitle = "ChunkRent";

        public static string AmountOfDaysTitle => Text(SheetTitle);
        public static string AutohideMyChunks => Text(SheetTitle);
        public static string Available => Text(SheetTitle);
        public static string ChangesWillExpire => Text(SheetTitle);
        public static string ChunkList => Text(SheetTitle);
        public static string ChunkRentals => Text(SheetTitle);
        public static string ChunksCount => Text(SheetTitle);
        public static string ChunksPrice => Text(SheetTitle);
        public static string CleanupExpired => Text(SheetTitle);
        public static string HideMyChunks => Text(SheetTitle);
        public static string Ignore => Text(SheetTitle);
        public static string LongPressTip => Text(SheetTitle);
        public static string NotHaveRentedChunks => Text(SheetTitle);
        /// <summary>
        /// The entry is called OccupiedChunk, so without the second argument the lookup would go to
        /// Occupied instead.
        /// </summary>
        public static string Occupied => Text(SheetTitle, "OccupiedChunk");
        public static string RemoveAllExpiredChunks => Text(SheetTitle);
        public static string RemoveExpiredChunks => Text(SheetTitle);
        public static string Rent => Text(SheetTitle);
        public static string RentAll => Text(SheetTitle);
        public static string RentChunk => Text(SheetTitle);
        public static string RentFor => Text(SheetTitle);
        public static string RentTimeExpired => Text(SheetTitle);
        /// <summary>
        /// The hour and day wordings are separate entries; comparing the time left and picking one
        /// is up to the caller.
        /// </summary>
        public static string RentTimeLessThanHour => Text(SheetTitle);
        public static string RentTimeManyDays => Text(SheetTitle);
        public static string Seconds => Text(SheetTitle);
        public static string Selected => Text(SheetTitle);
        public static string ShowDirection => Text(SheetTitle);
        public static string ShowMyChunks => Text(SheetTitle);
        public static string SpawnChunk => Text(SheetTitle);
        public static string SpawnZoneBuild => Text(SheetTitle);
        /// <summary>
        /// The property and the key are spelled differently, with a double l only in the property,
        /// so the key has to stay explicit unless both are made equal.
        /// </summary>
        public static string SuccessfullChunkRent => Text(SheetTitle, "SuccessfulChunkRent");
        public static string TeleportToChunk => Text(SheetTitle);
        public static string TeleportToRentedChunkInfo => Text(SheetTitle);
        public static string Unlimited => Text(SheetTitle);
        public static string YourChunk => Text(SheetTitle);
    }
}
