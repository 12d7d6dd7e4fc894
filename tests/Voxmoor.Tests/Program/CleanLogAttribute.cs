/*
 * Collects the games of the running test and checks their logs when it ends. A game is registered
 * through Watch, and After, which runs for every test because the attribute stands on the
 * assembly, reads, prints and clears the list.
 */
using System.Reflection;
using Xunit;
using Xunit.v3;

[assembly: Voxmoor.Tests.Program.CleanLog]

namespace Voxmoor.Tests.Program;

/// <summary>After each test: attaches the log of every whole game that it played, and fails it for errors that it didn't expect.</summary>
[AttributeUsage(AttributeTargets.Assembly)]
public sealed class CleanLogAttribute : BeforeAfterTestAttribute
{
    private static readonly List<WholeGame> Played = [];

    public static void Watch(WholeGame game)
    {
        Assert.True(TestContext.Current.TestClass?.TestClassNamespace == typeof(WholeGame).Namespace,
            $"Whole games belong in {typeof(WholeGame).Namespace}, where ./test gives each a process of its own.");
        Played.Add(game);
    }

    public override void After(MethodInfo methodUnderTest, IXunitTest test)
    {
        var problems = string.Concat(Played.Select(game => game.Problems));
        foreach (var game in Played)
        {
            // Each entry is cut where its stack trace begins. The lock keeps other threads from
            // adding lines meanwhile.
            lock (game.Lines)
                game.Lines.ForEach(line => TestContext.Current.TestOutputHelper?.WriteLine(line.Text.Split("\n   at ")[0].TrimEnd()));
        }

        // Cleared before the check, so a failure doesn't leave its games to the next test.
        Played.Clear();
        Assert.True(problems.Length == 0, $"Errors in the log:\n{problems}");
    }
}
