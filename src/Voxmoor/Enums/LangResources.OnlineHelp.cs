/*
 * Supplies the texts of the help screen: labels for controls and for links such as the forum and
 * the wiki. Each read passes the sheet title and, through the caller's name, the property's name
 * to LangResources.Text, which asks LanguageWrapper. Nothing is kept between reads, and the
 * properties don't depend on one another.
 */
namespace Voxmoor.Enums;

public static partial class LangResources
{
    /// <summary>The help screen.</summary>
    public static class OnlineHelp
    {
        /// <summary>
        /// Differs from the class name, so the sheet can't be inferred from it. The properties
        /// below share this one constant, and changing it moves them all to another sheet at once.
        /// </summary>
        private const string SheetTitle = "OnlineHelpWindow";

        /// <summary>
        /// The ending "Key" is part of the name looked up, here "ActionKey". What comes back is a
        /// text for players, not a key code or a binding.
        /// </summary>
        public static string ActionKey => Text(SheetTitle);
        public static string BackwardKey => Text(SheetTitle);
        public static string BuildKey => Text(SheetTitle);
        public static string CameraKey => Text(SheetTitle);
        public static string ChatKey => Text(SheetTitle);
        /// <summary>
        /// A separate entry from ChatKey; neither falls back to the other.
        /// </summary>
        public static string ChatShowKey => Text(SheetTitle);
        public static string CreativeKeys => Text(SheetTitle);
        public static string DigKey => Text(SheetTitle);
        public static string Discord => Text(SheetTitle);
        public static string DropKey => Text(SheetTitle);
        public static string Facebook => Text(SheetTitle);
        public static string FlyDownKey => Text(SheetTitle);
        public static string FlyKey => Text(SheetTitle);
        public static string FlyUpKey => Text(SheetTitle);
        public static string Forum => Text(SheetTitle);
        public static string ForwardKey => Text(SheetTitle);
        public static string FriendsListKey => Text(SheetTitle);
        public static string HandKeys => Text(SheetTitle);
        public static string InventoryKey => Text(SheetTitle);
        public static string JumpKey => Text(SheetTitle);
        public static string LeftKey => Text(SheetTitle);
        public static string ListPlayersKey => Text(SheetTitle);
        public static string MapKey => Text(SheetTitle);
        public static string MouseShowKey => Text(SheetTitle);
        public static string MovingKeys => Text(SheetTitle);
        /// <summary>
        /// Asks for plain "Name", as OwnedRooms and Shop do on their sheets; the sheet title alone
        /// tells them apart.
        /// </summary>
        public static string Name => Text(SheetTitle);
        public static string PrivacyPolicy => Text(SheetTitle);
        public static string RentChunksKey => Text(SheetTitle);
        public static string RightKey => Text(SheetTitle);
        public static string SlotKey => Text(SheetTitle);
        public static string SneakKey => Text(SheetTitle);
        public static string SprintKey => Text(SheetTitle);
        public static string Support => Text(SheetTitle);
        public static string Twitter => Text(SheetTitle);
        /// <summary>
        /// The key copies the capitals exactly, "WebSite", so tidying the property to Website would
        /// ask for a different key.
        /// </summary>
        public static string WebSite => Text(SheetTitle);
        public static string Wiki => Text(SheetTitle);
        public static string WindowKeys => Text(SheetTitle);
        public static string YouTube => Text(SheetTitle);
    }
}
