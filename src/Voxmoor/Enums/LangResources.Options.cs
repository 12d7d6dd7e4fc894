/*
 * Supplies the texts of the options window, from graphics, sound and controls to chat, account and
 * password settings. These are labels and messages: reading EnableSound gives a text and says
 * nothing of whether sound is on. Most properties let the compiler pass their own name as the key,
 * while two name it themselves because theirs differs. LangResources.Text joins the key with the
 * sheet title and asks LanguageWrapper on each read.
 */
namespace Voxmoor.Enums;

public static partial class LangResources
{
    /// <summary>The options window.</summary>
    public static class Options
    {
        /// <summary>
        /// Text takes the sheet first and the key second, while LangResources.Get and
        /// LanguageWrapper.Get take the key first. Both arguments are strings, so the compiler does
        /// not notice when they are swapped.
        /// </summary>
        private const string SheetTitle = "Options";

        public static string AutoHideMyChunks => Text(SheetTitle);
        /// <summary>
        /// The abbreviation stays in capitals in the key, "AverageFPSInterval", as it does in
        /// "EnableFPS".
        /// </summary>
        public static string AverageFPSInterval => Text(SheetTitle);
        public static string CantChangeNickWhenInGame => Text(SheetTitle);
        public static string ChangeAuthPassword => Text(SheetTitle);
        public static string ChunkLoadRadius => Text(SheetTitle);
        public static string Classical => Text(SheetTitle);
        /// <summary>
        /// Not the same entry as Classical above: this one asks for "ClassicTexture", the other for
        /// "Classical".
        /// </summary>
        public static string ClassicTexture => Text(SheetTitle);
        public static string Controls => Text(SheetTitle);
        public static string CopyDeviceId => Text(SheetTitle);
        public static string CurrentPasswordLabel => Text(SheetTitle);
        public static string CurrentPasswordMessage => Text(SheetTitle);
        public static string CurrentTexturePack => Text(SheetTitle);
        public static string DeleteAccount => Text(SheetTitle);
        public static string DeleteAccountDescription => Text(SheetTitle);
        public static string DisableNight => Text(SheetTitle);
        /// <summary>
        /// Has its own full entry and is not put together from DisableNight, so a change to one
        /// text leaves the other alone.
        /// </summary>
        public static string DisableNightInCreative => Text(SheetTitle);
        public static string EnableAutoHighlightChunks => Text(SheetTitle);
        public static string EnableChat => Text(SheetTitle);
        public static string EnableClouds => Text(SheetTitle);
        public static string EnableFPS => Text(SheetTitle);
        public static string EnableMusic => Text(SheetTitle);
        public static string EnableNotifications => Text(SheetTitle);
        public static string EnableSound => Text(SheetTitle);
        public static string FancyGraphics => Text(SheetTitle);
        public static string FieldOfView => Text(SheetTitle);
        public static string FirstPersonNotification => Text(SheetTitle);
        /// <summary>
        /// The key says "Menu" where the property says "MainMenu", hence the explicit argument.
        /// Dropping it would ask for "GetBackToMainMenuToChangeSetting" instead.
        /// </summary>
        public static string GetBackToMainMenuToChangeSetting => Text(SheetTitle, "GetBackToMenuToChangeSetting");
        public static string Graphics => Text(SheetTitle);
        public static string HideMovePad => Text(SheetTitle);
        public static string HorizontalMovement => Text(SheetTitle);
        public static string InvertYAxis => Text(SheetTitle);
        public static string MedievalTexture => Text(SheetTitle);
        public static string ModernTexture => Text(SheetTitle);
        public static string NewPasswordLabel => Text(SheetTitle);
        public static string NewPasswordMessage => Text(SheetTitle);
        public static string Password => Text(SheetTitle);
        public static string Profile => Text(SheetTitle);
        public static string RestoreDefaults => Text(SheetTitle);
        public static string Sensitivity => Text(SheetTitle);
        public static string Shadows => Text(SheetTitle);
        public static string ShowInfoButtonOnPlayers => Text(SheetTitle);
        public static string SplitControls => Text(SheetTitle);
        public static string TechnologyTexture => Text(SheetTitle);
        public static string TexturePack => Text(SheetTitle);
        public static string ThirdPersonNotification => Text(SheetTitle);
        public static string Touch => Text(SheetTitle);
        /// <summary>
        /// Looked up whole as "TouchClassical"; it is not joined from Touch and Classical, so each
        /// of the three needs its own text.
        /// </summary>
        public static string TouchClassical => Text(SheetTitle);
        /// <summary>
        /// The key shares only the word "Renovation" with the property, so the other texture names
        /// are no guide to it: ModernTexture asks for "ModernTexture", this one for
        /// "VoxmoorRenovation".
        /// </summary>
        public static string RenovationTexture => Text(SheetTitle, "VoxmoorRenovation");
        public static string SecondPersonNotification => Text(SheetTitle);
        public static string ChatSettings => Text(SheetTitle);
        public static string ChatFilter => Text(SheetTitle);
        public static string ShowChatBubbles => Text(SheetTitle);
        public static string ShowClanChatNotifications => Text(SheetTitle);
        public static string ChatMessageColor => Text(SheetTitle);
        public static string ResetToDefault => Text(SheetTitle);
    }
}
