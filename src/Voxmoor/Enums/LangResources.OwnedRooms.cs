/*
 * Supplies the texts for making, finding, changing and deleting players' rooms. Each property's
 * name doubles as its key on the sheet "OwnedRooms", filled in by the compiler when it calls
 * LangResources.Text. The class only reads texts; it holds no room data and carries out none of
 * the actions it names.
 */
namespace Voxmoor.Enums;

public static partial class LangResources
{
    /// <summary>Players' own rooms.</summary>
    public static class OwnedRooms
    {
        private const string SheetTitle = "OwnedRooms";

        public static string AccessType => Text(SheetTitle);
        /// <summary>
        /// Short names like All, Type and Save are keys as they stand, so moving such a property to
        /// another class would look the same word up on that class's sheet.
        /// </summary>
        public static string All => Text(SheetTitle);
        public static string Create => Text(SheetTitle);
        public static string DeleteRoom => Text(SheetTitle);
        public static string DeleteRoomInfoMessage => Text(SheetTitle);
        public static string DifficultyLabel => Text(SheetTitle);
        public static string Entries => Text(SheetTitle);
        public static string Expire => Text(SheetTitle);
        public static string FindByName => Text(SheetTitle);
        public static string FixedPartOfDayLabel => Text(SheetTitle);
        public static string FriendsAccess => Text(SheetTitle);
        public static string InstantBreakLabel => Text(SheetTitle);
        /// <summary>
        /// Like and Likes are two entries; no plural is formed in code.
        /// </summary>
        public static string Like => Text(SheetTitle);
        public static string Likes => Text(SheetTitle);
        public static string MapName => Text(SheetTitle);
        public static string MapType => Text(SheetTitle);
        public static string FlatLand => Text(SheetTitle);
        public static string HillyLand => Text(SheetTitle);
        public static string MobsModeLabel => Text(SheetTitle);
        public static string Modify => Text(SheetTitle);
        public static string MyMaps => Text(SheetTitle);
        /// <summary>
        /// Separate from MapName: one asks for "Name", the other for "MapName".
        /// </summary>
        public static string Name => Text(SheetTitle);
        public static string Newest => Text(SheetTitle);
        public static string PrivateAccess => Text(SheetTitle);
        public static string PvpLabel => Text(SheetTitle);
        public static string Save => Text(SheetTitle);
        public static string TopByLikes => Text(SheetTitle);
        public static string TopByOnline => Text(SheetTitle);
        public static string Type => Text(SheetTitle);
        public static string Upload => Text(SheetTitle);
    }
}
