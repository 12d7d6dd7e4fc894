/*
 * Checks that preferences survive on disk, that secret keys go to a file of their own and that
 * damaged files do not stop the program. Opening a second store over the same temporary folder
 * plays a restart. Disposing a store, or calling Flush, gets its values written before the next
 * one reads them. The folder lock that keeps two programs apart is tested here too.
 */
using GameEngine.Platform;
using Xunit;

namespace GameEngine.Tests.Platform;

public sealed class PreferencesTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("preferences").FullName;

    private string Plain => Path.Combine(_folder, "preferences.json");

    private string Secrets => Path.Combine(_folder, "secrets.json");

    public void Dispose() => Directory.Delete(_folder, true);

    [Fact]
    public void ValuesSurviveARestartAndSecretsLieApart()
    {
        using (var store = Open())
        {
            store.SetInt("int", 5);
            store.SetFloat("float", 0.1f);
            store.SetString("text", "ü\n");
            store.SetString("secret", "hidden");
            store.SetInt("gone", 1);
            store.DeleteKey("gone");
        }

        using var again = Open();
        Assert.Equal((5, 0.1f, "ü\n", "hidden"),
            (again.GetInt("int"), again.GetFloat("float"), again.GetString("text"), again.GetString("secret")));
        // The key exists but holds a text, so a request for a number gets the default.
        Assert.Equal(7, again.GetInt("text", 7));
        Assert.False(again.HasKey("gone"));
        Assert.DoesNotContain("hidden", File.ReadAllText(Plain));
        // Unix file modes do not exist on Windows; elsewhere only the owner may read or write the
        // secrets.
        if (!OperatingSystem.IsWindows())
            Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(Secrets));
    }

    /// <summary>
    /// The cases are JSON that breaks off, an empty file, and well-formed JSON with a null where a
    /// text belongs.
    /// </summary>
    [Theory]
    [InlineData("{\"Integers\":{\"a\":1")]
    [InlineData("")]
    [InlineData("{\"Texts\":{\"a\":null}}")]
    public void ADamagedFileIsSetAside(string content)
    {
        File.WriteAllText(Plain, content);
        using var store = Open();
        Assert.False(store.HasKey("a"));
        store.SetInt("b", 2);
        store.Flush();

        var aside = Assert.Single(Directory.GetFiles(_folder, "*damaged*"));
        // The damaged content is kept unchanged under another name, while the store goes on with
        // an empty file.
        Assert.Equal(content, File.ReadAllText(aside));
        using var again = Open();
        Assert.Equal(2, again.GetInt("b"));
    }

    [Fact]
    public void ANewSecretMovesOverAndOutlivesTheDamageOfEitherFile()
    {
        // This store treats no key as secret, so the value lands in the plain file, from where the
        // next opening has to move it.
        using (var before = new PreferencesInFiles(_folder, _ => false))
            before.SetString("secret", "hidden");
        Open().Dispose();
        Assert.DoesNotContain("hidden", File.ReadAllText(Plain));

        // The damage is done in turn on the same folder, so each pass builds on the repair of the
        // one before: with the spare broken last, the secrets file broken in the second pass must
        // be good again.
        foreach (var damaged in new[] { Plain, Secrets, Secrets + ".spare" })
        {
            File.WriteAllText(damaged, "{");
            using var store = Open();
            Assert.Equal("hidden", store.GetString("secret"));
        }
    }

    [Fact]
    public void AFolderBelongsToOneProgramAtATime()
    {
        // The folder does not exist yet; taking the lock has to create it.
        var folder = Path.Combine(_folder, "new");
        using (Assert.IsType<FolderLock>(FolderLock.TryTake(folder)))
            Assert.Null(FolderLock.TryTake(folder));
        // Succeeds only because the using above gave the lock back.
        using var free = FolderLock.TryTake(folder);
        Assert.NotNull(free);
    }

    private PreferencesInFiles Open() => new(_folder, key => key == "secret");
}
