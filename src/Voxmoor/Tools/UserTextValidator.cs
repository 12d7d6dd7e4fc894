/*
 * Checks text as a whole or one character at a time. ValidatePlayerName calls ValidateName, which
 * passes the name rule on to ValidateText. That one looks for a refused character, then at the
 * length, then for bad words, and stops at the first failure. The text goes in by reference and
 * may come back changed, so a caller must go on with the returned text.
 */
using System.Text.RegularExpressions;
using Voxmoor.Data.Texts;

namespace Voxmoor.Tools;

/// <summary>Checks what players type before it goes to the server.</summary>
public static partial class UserTextValidator
{
    // For single characters, while the player types.

    public static bool IsValidNameSymbol(char symbol) => PlayerTexts.IsNameSymbol(symbol);

    /// <summary>
    /// Letters of other scripts pass, such as "é" or "я". An emoji made of two surrogates fails, as
    /// neither half is a letter, and so do tabs and line breaks.
    /// </summary>
    public static bool IsValidChatMessageSymbol(char symbol) => IsValidASCIISymbol(symbol) || char.IsLetter(symbol);

    /// <summary>Printable ones.</summary>
    public static bool IsValidASCIISymbol(char symbol) => symbol is >= ' ' and <= '~';

    public static bool CheckLatinLettersAndNumbers(char symbol) => char.IsAsciiLetterOrDigit(symbol);

    /// <summary>
    /// An empty message passes, since no character fails.
    /// </summary>
    public static bool IsValidChatMessage(string message) => message.All(IsValidChatMessageSymbol);

    public static bool CheckEmail(string email) => EmailRegex().IsMatch(email);

    public static string? ValidatePlayerName(ref string name, int minNicknameLength, int maxNicknameLength)
    {
        var error = ValidateName(ref name, minNicknameLength, maxNicknameLength);
        // An empty name gets here without an error only if the minimum length is 0 or less;
        // otherwise the length message stands.
        return string.IsNullOrEmpty(error) && name.Length == 0 ? LangResources.Messages.EnterNameLabel : error;
    }

    public static string? ValidateName(ref string name, int minNicknameLength, int maxNicknameLength) =>
        ValidateText(ref name, minNicknameLength, maxNicknameLength, IsValidNameSymbol);

    /// <param name="title">Is corrected, so that the player can go on from there.</param>
    /// <returns>What is wrong with it, for the player; none when it is fine.</returns>
    public static string? ValidateText(ref string title, int minLength, int maxLength, Func<char, bool> validationFunction)
    {
        var wrong = title.ValidateText(validationFunction);
        if (wrong >= 0)
        {
            var symbol = title[wrong];
            // Keeps what came before the refused character: if "#" is refused, "ab#cd" becomes
            // "ab". The character is read first, as it is gone after the cut.
            title = title[..wrong];
            return string.Format(LangResources.Errors.ErrorInputTextIllegalSymbol, symbol);
        }

        // Spaces at the ends don't count towards the length, so " ab " is too short for a minimum
        // of 3.
        title = title.Trim();
        if (title.Length < minLength || title.Length > maxLength)
        {
            // With a maximum of 5, "abcdefg" becomes "abcde". Math.Min leaves a text that is too
            // short whole, where a range beyond its end would throw.
            title = title[..Math.Min(title.Length, maxLength)];
            return string.Format(LangResources.ActionErrors.InvalidInputTextLength, minLength, maxLength);
        }

        if (!BadWordFilter.ContainsBadWord(title))
            return null;
        title = "";
        return LangResources.Errors.ErrorInputTextBadWord;
    }

    [GeneratedRegex(
        @"\A(?:[a-z0-9!#$%&'*+/=?^_`{|}~-]+(?:\.[a-z0-9!#$%&'*+/=?^_`{|}~-]+)*@(?:[a-z0-9](?:[a-z0-9-]*[a-z0-9])?\.)+[a-z0-9](?:[a-z0-9-]*[a-z0-9])?)\Z",
        RegexOptions.IgnoreCase | RegexOptions.CultureInvariant, matchTimeoutMilliseconds: 1000)]
    private static partial Regex EmailRegex();
}
