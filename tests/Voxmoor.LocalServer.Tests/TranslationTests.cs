/*
 * Holds the server's own texts against the English language file, and shows that a player gets
 * them in the language he picked. The first test reads source files and static tables: it gathers
 * the terms the server can say and compares them with the file in both directions. The second goes
 * through the fixture's running server with a raw client.
 */
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;
using Voxmoor.Data.Texts;
using Voxmoor.LocalServer.Play;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Tests;

public class TranslationTests(ServerFixture fixture) : IClassFixture<ServerFixture>
{
    /// <summary>Voxmoor.Tests compares the languages with each other.</summary>
    [Fact]
    public void TheServerSaysEachOfItsTextsAndNoOther()
    {
        var texts = LanguageFile.Read(File.ReadAllText(Source("Voxmoor.Content/Texts/en.json"))).ToDictionary();
        // Group 1 is the term, group 2 the comma right behind the closing quote, if there is one.
        // The comma stands for arguments that follow.
        var inCode = Directory.GetFiles(Source("Voxmoor.LocalServer"), "*.cs", SearchOption.AllDirectories)
            .SelectMany(file => Regex.Matches(File.ReadAllText(file), @"""(Server/\w+)""(,?)")).ToArray();
        // 365 days from 1 January cover the whole of 2030. Festivals that last several days come
        // up repeatedly, and the set below drops the repeats.
        var festivals = Enumerable.Range(0, 365).Select(day => Festival.At(new DateTime(2030, 1, 1).AddDays(day)));
        var inTables = Goals.Achievements.Concat(Goals.Daily).SelectMany(goal => goal.Subjects.Append(goal.Name).Append(goal.Info))
            .Concat(festivals.SelectMany(festival => new[] { festival.Name, festival.Info })).Select(line => line.Term);
        var said = inCode.Select(match => match.Groups[1].Value).Concat(inTables).ToHashSet();

        Assert.Empty(said.Except(texts.Keys));
        // Terms under other prefixes are left out, because nothing gathered here could account for
        // them.
        Assert.Empty(texts.Keys.Where(term => term.Split('/')[0] is "Server" or "Goals" or "Festivals").Except(said));
        // A term followed by a comma must have a "{0}" to fill, and one without a comma must not.
        Assert.All(inCode, match => Assert.Equal(texts[match.Groups[1].Value].Contains("{0}"), match.Groups[2].Length > 0));
    }

    [Fact]
    public async Task APlayerReadsTheServerInTheLanguageHeChose()
    {
        await using var client = await RawClient.LogInAsync(fixture.Server, "reader");
        // Has to come before joining, since the task texts are read from the answer to the join.
        await client.Send(new pUpdateUserAccountAction { Language = "de" });
        var tasks = (await client.JoinAsync(2)).Player.Achievements.Tasks;
        Assert.Contains(tasks, task => task.Name == "Die Bienenkönigin");
        Assert.Equal("Züchte: Kuh", tasks.Single(task => task.Id == "breed_cow").Info);
    }

    /// <summary>
    /// The compiler fills in the path of this source file, so the sources are found from there and
    /// not from the folder the tests run in.
    /// </summary>
    private static string Source(string folder, [CallerFilePath] string thisFile = "") => Path.Combine(Path.GetDirectoryName(thisFile)!, "../../src", folder);
}
