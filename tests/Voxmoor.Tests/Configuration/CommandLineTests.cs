/*
 * Checks how the command line and the settings file are read, which of them wins, and that
 * mistakes are named clearly. Parse only collects errors, while Read and Apply carry the values
 * into static settings that the rest of the program looks at. Each test has a temporary folder for
 * its settings file, and Dispose clears the static settings and deletes the folder.
 */
using System.CommandLine.Help;
using Voxmoor.Config;
using Voxmoor.Desktop;
using Voxmoor.Enums;
using Xunit;

namespace Voxmoor.Tests.Configuration;

public sealed class CommandLineTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("voxmoor").FullName;

    private string SettingsPath => Path.Combine(_folder, "my.ini");

    public void Dispose()
    {
        // What Apply sets is static and would outlast the test, so these six keys are emptied
        // again. A test that applies another key has to add it here.
        SettingsFile.Parse("GameServer=\nTrustedRoot=\nForum=\nSupportPage=\nStorePage=\nDebugModeDigest=", SettingsPath).Apply();
        Directory.Delete(_folder, true);
    }

    [Theory]
    [InlineData("--data --seed 3", "Can't understand --data --seed")]
    [InlineData("--seed", "missing for option: '--seed'")]
    [InlineData("--sead 3", "Unrecognized command or argument '--sead'")]
    [InlineData("--root nowhere.pem", "nowhere.pem: not found")]
    [InlineData("--settings nowhere.ini", "nowhere.ini: not found")]
    [InlineData("--server host:0", "Can't understand --server host:0")]
    [InlineData("--log 17", "Can't understand --log 17")]
    [InlineData("--date 31.10.2026", "YYYY-MM-DD")]
    [InlineData("--message clanfull", "ClanFull")]
    [InlineData("--message ClanFull:anna", "Can't understand --message")]
    public void AMistakeIsNamed(string words, string message)
    {
        // Looks for one fitting message among all errors, as a mistake may cause more than one.
        // The words are split at each space, so no argument in the cases can contain one.
        Assert.Contains(CommandLine.Parse(words.Split(' ')).Errors, mistake => mistake.Message.Contains(message));
    }

    [Theory]
    [InlineData("Forun = https://example.org", "line 3: unknown key \"Forun\"")]
    [InlineData("Forum https://example.org", "line 3: \"Key = value\"")]
    [InlineData("Forum = file:///etc/passwd", "Forum must be a web address")]
    [InlineData("ConfigurationServer = http://example.org", "ConfigurationServer must be an address that begins with https://")]
    [InlineData("GameServer = example.org", "GameServer must be HOST:PORT")]
    [InlineData("TrustedRoot = root.pem", "not found")]
    [InlineData("DebugModeDigest = secret", "DebugModeDigest must be 32 hexadecimal digits")]
    [InlineData("Forum =\nForum =", "line 4: Forum is set twice")]
    public void AMistakeInTheSettingsIsNamed(string line, string message)
    {
        File.WriteAllText(SettingsPath, $"# Mine\r\n\r\n{line}\r\n");
        // Here just one error is allowed, and it must begin with the path of the file.
        var problem = Assert.Single(CommandLine.Parse(["--settings", SettingsPath]).Errors).Message;
        Assert.StartsWith(SettingsPath, problem);
        Assert.Contains(message, problem);
    }

    [Fact]
    public void HelpWinsOverMistakes()
    {
        var given = CommandLine.Parse(["--sead", "--help"]);
        Assert.Empty(given.Errors);
        Assert.IsType<HelpAction>(given.Action);
    }

    [Fact]
    public void OptionsWinOverTheSettingsWhichFindTheirFilesBesideThem()
    {
        // An empty file will do: the test only looks at where the path leads, not at what is in
        // it.
        File.WriteAllText(Path.Combine(_folder, "root.pem"), "");
        File.WriteAllText(SettingsPath, "GameServer = one:1\nTrustedRoot = root.pem\nStorePage = https://example.org/store/");
        // The server is given in both places, and the option wins. TrustedRoot comes from the file
        // alone and is looked up beside it, not in the current folder.
        CommandLine.Read(CommandLine.Parse(["--settings", SettingsPath, "--server", "two:2"])).Apply(null);
        Assert.Equal("two:2", $"{DeploymentSettings.GameServerOverride}");
        Assert.Equal(Path.Combine(_folder, "root.pem"), DeploymentSettings.TrustedRootFile);
        Assert.StartsWith("https://example.org/store/details?", PlatformDependentConstants.RateLink);
    }

    [Fact]
    public void TheLocalServerFillsInWhatTheSettingsLeaveOut()
    {
        // Both keys are present but empty, and they are treated differently. The empty GameServer
        // counts as not named and takes localhost:5, while the empty Forum stays empty though the
        // local server offers one. SupportPage isn't mentioned at all, so it is filled in.
        var mine = SettingsFile.Parse("GameServer =\nForum =", SettingsPath);
        Assert.False(mine.NamesServer);
        mine.Over(SettingsFile.Parse("GameServer = localhost:5\nForum = http://localhost/forum\nSupportPage = http://localhost/help", SettingsPath)).Apply();
        Assert.Equal(("localhost:5", "", "http://localhost/help"),
            ($"{DeploymentSettings.GameServerOverride}", CommunityLinks.Forum, DeploymentSettings.SupportPage));
    }

    [Fact]
    public void TheDocumentsListEveryKey()
    {
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        // Climbs from the folder of the built tests until one holds the document, so the tests
        // have to run from somewhere below it.
        while (!File.Exists(Path.Combine(folder.FullName, "docs/settings.md")))
            folder = folder.Parent!;
        var page = File.ReadAllText(Path.Combine(folder.FullName, "docs/settings.md"));
        // Looks for the key between backticks, so a mention within a longer word doesn't count.
        Assert.All(SettingsFile.Keys, key => Assert.Contains($"`{key}`", page));
    }
}
