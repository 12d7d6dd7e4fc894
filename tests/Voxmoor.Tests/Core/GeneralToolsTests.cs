/*
 * Checks static helpers for numbers, texts, resource logging and object printing, mostly by
 * running a row of inputs against a row of results in the same order. Only the resource test
 * touches shared state, and it restores that itself.
 */
using System.Runtime.CompilerServices;
using GameEngine.Resources;
using Voxmoor.Tools;
using Voxmoor.Tools.Utils;
using Xunit;
using Zorv;
using static Voxmoor.Tools.Tools;

namespace Voxmoor.Tests.Core;

public sealed class GeneralToolsTests
{
    [Fact]
    public void NumbersAreClampedAndSearched()
    {
        // The limit counts to both sides of zero: 300 is -60, which is held at -20 and returned as
        // 340.
        Assert.Equal([350, 340, 20, 10, 180], new float[] { 350, 300, 45, 10, 180 }.Select(angle => ClampAngle(angle, 20)));
        // Gives the position of a single set bit, counted from 1, and -1 for no bit or several.
        Assert.Equal([-1, 1, -1, 4, 32], new[] { 0, 1, 6, 8, int.MinValue }.Select(FindPosition));
        var draws = Enumerable.Range(0, 4000).Select(_ => GetIndexByWeight([1, 0, 3])).ToList();
        Assert.DoesNotContain(1, draws);
        // Weight 3 of 4 makes about 3000 of 4000 draws; the margin of 250 is some nine standard
        // deviations, so chance won't fail the test.
        Assert.InRange(draws.Count(index => index == 2), 2750, 3250);
    }

    [Fact]
    public void TextsAreRead()
    {
        Assert.Equal(["0.1.2.255"], new[] { "0.1.2.255", "1.2.3.256", "1.2.3", "1.2.3.4.5", "1..3.4", "", null }.Where(ValidateIPv4));
        Assert.Equal([DayOfWeek.Friday, DayOfWeek.Monday], new[] { " friday ", "Fryday" }.Select(text => EnumTryParse(text, DayOfWeek.Monday)));
        // The script part is skipped, and a name without a country gives nothing.
        Assert.Equal(["pt:BR", "sr:RS", ""], new[] { "pt-BR", "sr-Latn-RS", "en" }.Select(name => $"{LanguageTools.GetLangAndCountry(name)}"));
    }

    [Fact]
    public void AWatchedLoadIsLoggedAndStillGivesItsResource()
    {
        using var log = new LogCapture();
        var level = Log.Default.MinLevel;
        // Watcher and level are static, so both are put back in the finally block.
        ResourceLibrary.Offer("Tests/Watched", () => new TextAsset("Watched", "text"));
        (ResourceLibrary.Watcher, Log.Default.MinLevel) = (new ResourceAPILogger(), Log.Level.Info);
        try
        {
            Assert.Equal("text", ResourceLibrary.Load<TextAsset>("Tests/Watched")?.Text);
            Assert.Matches(@"^Load\(Tests/Watched, \S+TextAsset\) Time: \S+ !+$", Assert.Single(log.Lines).Text);
        }
        finally
        {
            (ResourceLibrary.Watcher, Log.Default.MinLevel) = (null, level);
        }
    }

    [Fact]
    public void ObjectsAndCallersAreSpelledOut()
    {
        var chest = new Box("chest", new Box("bag", null, []), [new Box("pot", null, [])]);
        // Indentation starts at 1 and grows by two for a nested object and by three for a list
        // item. A null property still prints its name.
        Assert.Equal([" Name: chest", " Inner:", "   Name: bag", "   Inner:", "    Name: pot", "    Inner:"],
            PrintProperties(chest, 1).Split(Environment.NewLine, StringSplitOptions.RemoveEmptyEntries));
        Assert.Equal("Caller(first, second)", Caller("", ""));
    }

    /// <summary>
    /// The helper reads the call stack and names the method that called Asking. Inlining either
    /// method would remove a frame and change the answer.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static string Caller(string first, string second) => first + Asking() + second;

    [MethodImpl(MethodImplOptions.NoInlining)]
    private static string Asking() => GetCurrentMethod().Trim();

    private sealed record Box(string Name, Box? Inner, List<Box> Others);
}
