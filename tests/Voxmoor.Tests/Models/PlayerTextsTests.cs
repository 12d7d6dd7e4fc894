/*
 * Checks the rules for texts that players type: names, mail addresses and chat words. The name
 * check both reports a problem and corrects the text through its ref parameter. The word filter
 * takes its mode from static settings, which the test sets before each call and puts back
 * afterwards.
 */
using Voxmoor.Tools;
using Xunit;

namespace Voxmoor.Tests.Models;

public class PlayerTextsTests
{
    /// <summary>
    /// Outer spaces are trimmed without complaint. A forbidden character cuts the name off at that
    /// point, and 20 letters are cut to 16; both are reported. A name under 3 letters is reported
    /// but cannot be corrected, so it stays as typed.
    /// </summary>
    [Theory]
    [InlineData("  Anna  ", "Anna", false)]
    [InlineData("Олена 7", "Олена 7", false)]
    [InlineData("An#na", "An", true)]
    [InlineData("An\tna", "An", true)]
    [InlineData("Al", "Al", true)]
    [InlineData("ABCDEFGHIJKLMNOPQRST", "ABCDEFGHIJKLMNOP", true)]
    public void NamesAreCheckedAndCorrected(string typed, string corrected, bool isWrong)
    {
        Assert.Equal(isWrong, UserTextValidator.ValidatePlayerName(ref typed, 3, 16) != null);
        Assert.Equal(corrected, typed);
    }

    /// <summary>
    /// The refused cases have a doubled dot, a leading space, a domain without a dot and a domain
    /// part that begins with a hyphen.
    /// </summary>
    [Theory]
    [InlineData("Ann.Lee+x@Example.co.uk", true)]
    [InlineData("ann..lee@example.com", false)]
    [InlineData(" ann@example.com", false)]
    [InlineData("ann@example", false)]
    [InlineData("ann@-example.com", false)]
    public void AddressesLookLikeAddresses(string address, bool isValid) =>
        Assert.Equal(isValid, UserTextValidator.CheckEmail(address));

    /// <summary>
    /// Each covered character becomes one asterisk, so the length stays the same. Bad letters
    /// inside a longer word are left alone unless the simple check is on, as "ohshit" shows, while
    /// Chinese text is covered without any spaces around the word.
    /// </summary>
    [Theory]
    [InlineData("Nu är det slut, sluta!", false, "Nu är det slut, sluta!")]
    [InlineData("Scunthorpe, putative", false, "Scunthorpe, putative")]
    [InlineData("hi!Sh1tty puta!", false, "hi!****** ****!")]
    [InlineData("你好fuck你是傻逼吗", false, "你好****你是**吗")]
    [InlineData("ohshit", false, "ohshit")]
    [InlineData("ohshit", true, "oh****")]
    public void BadWordsAreCoveredAndHarmlessOnesAreNot(string typed, bool isSimpleCheck, string shown)
    {
        (BadWordFilter.SimpleCheck, BadWordFilter.Mode) = (isSimpleCheck, BadWordFilter.ReplaceMode.LeetSpeak);
        // The result is kept until the settings are restored, because a failing assertion would
        // otherwise leave them changed for other tests.
        var covered = BadWordFilter.ReplaceBadWords(typed);
        (BadWordFilter.SimpleCheck, BadWordFilter.Mode) = (false, BadWordFilter.ReplaceMode.Default);
        Assert.Equal(shown, covered);
    }
}
