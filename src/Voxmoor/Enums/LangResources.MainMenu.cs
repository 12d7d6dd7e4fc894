/*
 * Supplies the texts of the main menu, including registration, email confirmation and password
 * entry. Each property hands the sheet title to LangResources.Text, and the compiler adds the
 * property's own name as the key, so reading Bonus asks LanguageWrapper for "Bonus" on the sheet
 * "MainMenu". Renaming a property therefore changes the key it asks for. Nothing is stored here: a
 * string read before SwitchLanguage stays in the old language until the property is read again.
 */
namespace Voxmoor.Enums;

public static partial class LangResources
{
    /// <summary>The main menu and signing in.</summary>
    public static class MainMenu
    {
        private const string SheetTitle = "MainMenu";

        public static string Bonus => Text(SheetTitle);
        /// <summary>
        /// Windows has a Change too; the key is the same, but the sheet differs, so the two can
        /// hold different texts.
        /// </summary>
        public static string Change => Text(SheetTitle);
        public static string CheckEmailLabel => Text(SheetTitle);
        public static string CheckEmailMessage => Text(SheetTitle);
        public static string Claim => Text(SheetTitle);
        public static string ClassicalPC => Text(SheetTitle);
        public static string ConfirmEmailLabel => Text(SheetTitle);
        public static string EmailConfirmation => Text(SheetTitle);
        public static string EmailRegistration => Text(SheetTitle);
        public static string EnterEmailLabel => Text(SheetTitle);
        public static string EnterEmailMessage => Text(SheetTitle);
        public static string EnterNicknameLabel => Text(SheetTitle);
        public static string EnterNicknameMessage => Text(SheetTitle);
        /// <summary>
        /// ParentalControl asks for the same key on its own sheet, so a new wording here leaves the
        /// one there as it is.
        /// </summary>
        public static string EnterPasswordLabel => Text(SheetTitle);
        public static string EnterPasswordMessage => Text(SheetTitle);
        public static string ExitConfirmation => Text(SheetTitle);
        public static string More => Text(SheetTitle);
        public static string NicknameCorrected => Text(SheetTitle);
        public static string Quit => Text(SheetTitle);
        public static string Rate => Text(SheetTitle);
        public static string RegistrationButton => Text(SheetTitle);
        public static string ResetPasswordButton => Text(SheetTitle);
        public static string TouchSurface => Text(SheetTitle);
        public static string Version => Text(SheetTitle);
        public static string WindowsStoreInputType => Text(SheetTitle);
        public static string WrongPasswordMessage => Text(SheetTitle);
        public static string HavingFun => Text(SheetTitle);
        public static string RateThanks => Text(SheetTitle);
    }
}
