using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;
using Voxmoor.LocalServer.Play;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Texts;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Tests;

public class TranslationTests(ServerFixture fixture) : IClassFixture<ServerFixture>
{
    [Fact]
    public void EveryLineIsTranslatedIntoEveryLanguageWithAllItsValues()
    {
        var languages = Directory.GetFiles(Source("Voxmoor.Content/Texts/Languages")).Select(Path.GetFileNameWithoutExtension).Concat(["uk", "de"]).Order();
        var inCode = Directory.GetFiles(Source("Voxmoor.LocalServer"), "*.cs", SearchOption.AllDirectories)
            .SelectMany(file => Regex.Matches(File.ReadAllText(file), """Line\.Of\(\$"([^"]*)"\)""")).Select(match => Numbered(match.Groups[1].Value));
        var festivals = Enumerable.Range(0, 365).Select(day => Festival.At(new DateTime(2030, 1, 1).AddDays(day)));
        var inTables = Goals.Achievements.Concat(Goals.Daily).SelectMany(goal => goal.Subjects.Append(goal.Name).Append(goal.Info))
            .Concat(festivals.SelectMany(festival => new[] { festival.Name, festival.Info }));

        Assert.NotEmpty(inCode);
        Assert.Empty(inCode.Concat(inTables).Except(Translations.All.Keys).Except(GameNames.All.Keys));
        Assert.Equal(languages, GameNames.All["Flint"].Keys.Order());
        Assert.All(Translations.All, line =>
        {
            Assert.Equal(languages, line.Value.Keys.Order());
            Assert.All(line.Value.Values, text => Assert.Equal(Values(line.Key), Values(text)));
        });
    }

    [Fact]
    public async Task APlayerReadsTheServerInTheLanguageHeChose()
    {
        await using var client = await RawClient.LogInAsync(fixture.Server, "reader");
        await client.Send(new pUpdateUserAccountAction { Language = "de" });
        var tasks = (await client.JoinAsync(2)).Player.Achievements.Tasks;
        Assert.Contains(tasks, task => task.Name == "Die Bienenkönigin");
        Assert.Equal("Züchte: Kuh", tasks.Single(task => task.Id == "breed_cow").Info);
    }

    private static string Numbered(string interpolated)
    {
        var next = 0;
        return Regex.Replace(interpolated, "{[^}]*}", _ => $"{{{next++}}}");
    }

    private static IEnumerable<string> Values(string text) => Regex.Matches(text, "{[^}]*}").Select(match => match.Value).Order();

    private static string Source(string folder, [CallerFilePath] string thisFile = "") => Path.Combine(Path.GetDirectoryName(thisFile)!, "../../src", folder);
}
