/*
 * Reads the source files of the repository as text and checks two rules: folders of a project use
 * only those that come before them in a given order, and no line is longer than the limit. Both
 * tests get their files from Sources, which works from Root, and gather all breaches before they
 * fail, so that one run names each of them. Since nothing is parsed, mentions in comments and
 * strings count like code.
 */
using System.Text.RegularExpressions;
using Xunit;

namespace House.Tests;

/// <summary>The rules for the source that the compiler can't keep.</summary>
public sealed class HouseTests
{
    private const int LongestLine = 160;

    /// <summary>
    /// Also used by RunTests to find the script it copies.
    /// </summary>
    internal static readonly string Root = FindRoot();

    /// <param name="order">From the bottom up. A folder may use those before it.</param>
    [Theory]
    [InlineData("GameEngine",
        "Maths Diagnostics Timing Injection Localization Tweening Scene Loop Resources Input Graphics Audio Text Animation Physics Particles Ui Platform")]
    [InlineData("Voxmoor.LocalServer", "Common World Net Accounts Terrain Play Requests Web")]
    public void FoldersDependOnEachOtherInOneDirection(string project, string order)
    {
        var folders = order.Split(' ');
        // Finds a folder behind the project's name, as in "GameEngine.Scene;", or alone in front
        // of a type, as in " Physics.Body(". Only the first form can start with the project's
        // name, since the second starts with a space or a bracket; the filter below tells them
        // apart by that.
        var mention = new Regex($@"(?:\b{project}\.|[\s(<](?=\w+\.[A-Z]\w+[.(]))({string.Join('|', folders)})[.;]");
        var breaches = new List<string>();
        foreach (var file in Sources(Path.Combine("src", project)))
        {
            // Files directly in the project's folder belong to no layer and are passed over.
            if (Path.GetRelativePath(Path.Combine(Root, "src", project), file).Split(Path.DirectorySeparatorChar) is not [var own, _, ..])
                continue;
            // A new folder fails here until it is given a place in the order.
            Assert.Contains(own, folders);
            breaches.AddRange(mention.Matches(File.ReadAllText(file))
                .Where(match => match.Value.StartsWith(project) || Declares(project, match.Groups[1].Value, match))
                .Select(match => match.Groups[1].Value)
                .Where(used => folders.IndexOf(used) > folders.IndexOf(own))
                .Select(used => $"{own}/{Path.GetFileName(file)} uses {used}"));
        }

        Assert.True(breaches.Count == 0, string.Join('\n', breaches));
    }

    [Fact]
    public void LinesFitOnTheScreen()
    {
        var tooLong = from file in Sources("src").Concat(Sources("tests")).Concat(Sources("benchmarks"))
                      let lines = File.ReadAllLines(file)
                      where !Path.GetFileName(file).StartsWith("PixelGlyphs") // drawn sheets
                      from number in Enumerable.Range(0, lines.Length)
                      where lines[number].Length > LongestLine
                      select $"{Path.GetRelativePath(Root, file)}:{number + 1}";

        Assert.True(!tooLong.Any(), string.Join('\n', tooLong));
    }

    /// <summary>Tells "Folder.Type", written without a using line, from a member that has the name of a folder.</summary>
    private static bool Declares(string project, string folder, Match mention) =>
        Sources(Path.Combine("src", project, folder)).Any(file => Regex.IsMatch(mention.Result("$'"), $@"\A{Path.GetFileNameWithoutExtension(file)}\b"));

    /// <summary>
    /// Only the path below the root is searched for "bin" and "obj", so a checkout that itself lies
    /// in a folder of such a name still has sources.
    /// </summary>
    private static IEnumerable<string> Sources(string folder) =>
        Directory.EnumerateFiles(Path.Combine(Root, folder), "*.cs", SearchOption.AllDirectories)
            .Where(file => !Path.GetRelativePath(Root, file).Split(Path.DirectorySeparatorChar).Any(name => name is "bin" or "obj"));

    /// <summary>
    /// Climbs from the folder of the test build to the first one with the solution file, so the
    /// tests have to run from somewhere below it.
    /// </summary>
    private static string FindRoot()
    {
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        while (!File.Exists(Path.Combine(folder.FullName, "Voxmoor.slnx")))
            folder = folder.Parent!;
        return folder.FullName;
    }
}
