/*
 * Supplies the texts for setting and entering the parental control password, looked up on the
 * sheet "ParentalControl" and mostly keyed by property name.
 */
namespace Voxmoor.Enums;

public static partial class LangResources
{
    /// <summary>Parental control.</summary>
    public static class ParentalControl
    {
        private const string SheetTitle = "ParentalControl";

        public static string ConfirmPasswordLabel => Text(SheetTitle);
        public static string ConfirmPasswordMessage => Text(SheetTitle);
        public static string EnterNewPassword => Text(SheetTitle);
        public static string EnterPasswordLabel => Text(SheetTitle);
        public static string EnterPasswordMessage => Text(SheetTitle);
        public static string EnterYourPassword => Text(SheetTitle);
        /// <summary>
        /// Here "ParentalControl" is the key, which merely matches the sheet title. Left to the
        /// default, the key would be "Name", as in Shop.
        /// </summary>
        public static string Name => Text(SheetTitle, "ParentalControl");
        public static string ParentalControlEnabled => Text(SheetTitle);
        public static string PasswordIsShort => Text(SheetTitle);
        public static string PasswordsMismatch => Text(SheetTitle);
        public static string WrongPasswordVXMR5737 => Text(SheetTitle, "WrongPasswrodVXMR5737");
    }
}
