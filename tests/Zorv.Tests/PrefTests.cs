/*
 * Checks that preferences of each supported type are stored, read back, removed and reset, also
 * when the stored text is damaged. The constructor puts an in-memory store in place of the static
 * one, and Dispose puts the earlier one back. Creating a second Pref with the same key plays the
 * part of a restart, because it has to take its value from the store.
 */
using System.Numerics;
using GameEngine.Maths;
using GameEngine.Platform;
using Xunit;
using Zorv.Extensions;
using Zorv.Persistence;
using Zorv.Tools;

namespace Zorv.Tests;

public sealed class PrefTests : IDisposable
{
    private readonly LogCapture _log = new();
    /// <summary>
    /// Field initializers run before the constructor body, so this holds the store that was set
    /// before the test.
    /// </summary>
    private readonly IPreferenceStore _before = Preferences.Store;
    private readonly PreferencesInMemory _store = new();

    public PrefTests() => Preferences.Store = _store;

    [Flags]
    private enum Kind
    {
        One = 1,
        Two = 2,
    }

    public void Dispose()
    {
        Preferences.Store = _before;
        // The name is static and keeps prefs away from the store while set, so leaving it would
        // disturb later tests.
        App.RunningTestName = null;
        _log.Dispose();
    }

    [Fact]
    public void EveryTypeSurvivesARestart()
    {
        // Each default differs from the value written, so a pref that failed to read and fell back
        // would be noticed. The values include separators, combined flags and a float that prints
        // with an exponent.
        RoundTrip(key => Pref.Create(key, 1), -7);
        RoundTrip(key => Pref.Create(key, 1f), 0.1f);
        RoundTrip(key => Pref.Create(key, "a"), "b;|");
        RoundTrip(key => Pref.Create(key, true), false);
        RoundTrip(key => Pref.Create(key, Kind.One), Kind.Two | Kind.One);
        RoundTrip(key => Pref.Create(key, 1L), long.MinValue);
        RoundTrip(key => Pref.Create(key, DateTime.MinValue), DateTime.UtcNow);
        RoundTrip(key => Pref.Create(key, Color.White), new Color(0.5f, 0.25f, 1));
        RoundTrip(key => Pref.Create(key, Vector2.Zero), new Vector2(0.00001f, -3.5f));
    }

    [Fact]
    public void OldAndDamagedValuesAreRead()
    {
        // None of these values may log an error. An unreadable colour part counts as 0, a decimal
        // comma is accepted, and a third part is ignored for a Vector2. Unreadable longs and dates
        // and the undefined enum number 99 give the default.
        _store.SetString("color", "1;2");
        _store.SetString("part", "a;0.5;1");
        _store.SetString("vector", "1,5;2;0");
        _store.SetString("exponent", "1E-05;0;0");
        _store.SetString("long", "x");
        _store.SetString("date", "x");
        _store.SetInt("enum", 99);
        Assert.Equal(Color.White, Pref.Create("color", Color.Black).Value);
        Assert.Equal(new Color(0, 0.5f, 1), Pref.Create("part", Color.Black).Value);
        Assert.Equal(new Vector2(1.5f, 2), Pref.Create("vector", Vector2.Zero).Value);
        Assert.Equal(0.00001f, Pref.Create("exponent", Vector2.Zero).Value.X);
        Assert.Equal(5, Pref.Create("long", 5L).Value);
        Assert.Equal(DateTime.MinValue, Pref.Create("date", DateTime.MinValue).Value);
        Assert.Equal(Kind.Two, Pref.Create("enum", Kind.Two).Value);
        Assert.Empty(_log.Lines);

        // Too many, too few or empty parts give zero and one error each. A trailing minus, as in
        // 2-, still reads as -2.
        Assert.All(["1;2;3;4", "1", "", "1;2;"], text => Assert.Equal(Vector3.Zero, text.SemicolonSeparatedStringToVector3()));
        Assert.Equal(4, _log.Errors.Count());
        Assert.Equal(new Vector3(-1, -2, 0), "-1;2-;0".SemicolonSeparatedStringToVector3());
    }

    [Fact]
    public void RemoveForgetsAndResetStoresTheDefault()
    {
        var seen = new List<int>();
        // The callback hears each assignment, even of an equal value, so 4 comes twice. Remove and
        // Reset then each report the default 3, but only Reset writes it to the store.
        var pref = Pref.Create("key", 3).OnSet(seen.Add);
        pref.Value = 4;
        pref.Value = 4;
        pref.Remove();
        Assert.False(pref.Exists());
        Assert.False(_store.HasKey("key"));
        pref.Reset();
        Assert.True(pref.Exists());
        Assert.Equal(3, _store.GetInt("key"));
        Assert.Equal([4, 4, 3, 3], seen);
    }

    [Fact]
    public void TestsNeitherReadNorWriteTheStoreAndStartWithDefaults()
    {
        _store.SetInt("key", 9);
        App.RunningTestName = "one";
        var pref = Pref.Create("key", 1);
        pref.Value = 2;
        Assert.Equal(9, _store.GetInt("key"));
        // Values set during a test belong to that test's name, so under the new name the pref is
        // back at its default.
        App.RunningTestName = "two";
        Assert.Equal(1, pref.Value);
    }

    [Fact]
    public void AListIsStoredAsAWhole()
    {
        var list = new PrefsList<string>("list") { "a", "b" };
        Assert.Equal("""{"Items":["a","b"]}""", _store.GetString("list"));
        Assert.False(list.Remove("x"));
        Assert.Equal(["a", "b"], new PrefsList<string>("list"));

        // Broken JSON gives an empty list rather than an exception.
        _store.SetString("list", "{");
        Assert.Empty(new PrefsList<string>("list"));
    }

    /// <summary>
    /// The two calls of create give separate prefs, which share only the key.
    /// </summary>
    private static void RoundTrip<T>(Func<string, Pref<T>> create, T value)
    {
        var key = typeof(T).Name;
        create(key).Value = value;
        Assert.Equal(value, create(key).Value);
    }
}
