/*
 * Reads the error texts from their own sheet, with the property's name as the key, since no call
 * passes one. Friendship also draws on this class when a request is refused because of its
 * message.
 */
namespace Voxmoor.Enums;

public static partial class LangResources
{
    /// <summary>Mistakes in what was typed, and lost connections.</summary>
    public static class Errors
    {
        private const string SheetTitle = "Errors";

        public static string BadWord => Text(SheetTitle);
        public static string EnterRoomFailed => Text(SheetTitle);
        public static string Error => Text(SheetTitle);
        public static string ErrorConnection => Text(SheetTitle);
        public static string AccountNotDeleted => Text(SheetTitle);
        public static string NoBrowser => Text(SheetTitle);
        public static string NoSuchPage => Text(SheetTitle);
        public static string ReportNotSent => Text(SheetTitle);
        public static string ErrorInputTextBadWord => Text(SheetTitle);
        public static string ErrorInputTextIllegalSymbol => Text(SheetTitle);
        public static string ErrorLoginBadWord => Text(SheetTitle);
        public static string IncorrectSymbolInMessage => Text(SheetTitle);
        /// <summary>
        /// Friendship.GetOrDefault returns this for ActionError.InvalidChatMessage, so its wording
        /// also has to suit a refused friendship request.
        /// </summary>
        public static string InvalidChatMessage => Text(SheetTitle);
        public static string NameAlreadyExists => Text(SheetTitle);
        public static string SpecialCharacter => Text(SheetTitle);
    }
}
