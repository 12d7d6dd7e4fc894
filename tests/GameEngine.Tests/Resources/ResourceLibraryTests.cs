/*
 * Checks how assets are found, loaded, kept and let go, using files written to a temporary folder
 * that ResourceLibrary is pointed at. A file in the custom folder takes precedence over the one
 * with the same path outside it. Further tests cover the catalogue with its asynchronous loads,
 * templates that die and are asked for again within a frame, and the opening of links. Much of the
 * state is static, so tests put back what they replace: the content folder, the console listener
 * and the link opener.
 */
using System.Runtime.CompilerServices;
using GameEngine.Diagnostics;
using GameEngine.Graphics;
using GameEngine.Injection;
using GameEngine.Loop;
using GameEngine.Maths;
using GameEngine.Platform;
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Xunit;

namespace GameEngine.Tests.Resources;

public sealed class ResourceLibraryTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("resources").FullName;

    public void Dispose()
    {
        Directory.Delete(_folder, recursive: true);
        // The library is static and would otherwise go on pointing at the deleted folder.
        ResourceLibrary.UseFolder(Path.Combine(AppContext.BaseDirectory, "content"));
    }

    [Fact]
    public void FilesLoadByPathCustomOnesWinAndNothingOutsideIsReached()
    {
        Write("Texts/a.txt", "generated");
        Write("Texts/b.txt", "b");
        Write("custom/Texts/a.txt", "custom");
        // Lies beside the test's folder, so Dispose does not remove it and the test deletes it
        // itself.
        File.WriteAllText(Path.Combine(_folder, "..", "outside.txt"), "secret");
        ResourceLibrary.UseFolder(_folder);
        Assert.Equal("custom", ResourceLibrary.Load<TextAsset>("Texts/a")?.Text);
        // The overridden file appears once, in its custom version.
        Assert.Equal(["custom", "b"], ResourceLibrary.LoadAll<TextAsset>("Texts").Select(t => t.Text));
        Assert.Null(ResourceLibrary.Load<TextAsset>("../outside"));
        // Case counts in paths, even on file systems that ignore it.
        Assert.Null(ResourceLibrary.Load<TextAsset>("texts/A"));
        File.Delete(Path.Combine(_folder, "..", "outside.txt"));
    }

    [Fact]
    public void TheCatalogueTellsWhereAnAssetLiesWithoutLoadingIt()
    {
        Write("Texts/a.txt", "generated");
        Write("custom/Texts/a.txt", "custom");
        ResourceLibrary.UseFolder(_folder);
        var locator = StartCatalogue();
        Assert.True(locator.Locate("Texts/a", typeof(TextAsset), out var file));
        Assert.Equal(Path.Combine("custom", "Texts", "a.txt"), file);
        // The type is part of the question: a text file is no answer to a request for a picture.
        Assert.False(locator.Locate("Texts/a", typeof(Texture2D), out _));
        // Nothing has been loaded so far, which shows that locating only consults the index.
        Assert.Empty(ResourceLibrary.FindObjectsOfTypeAll<TextAsset>());

        var text = ResourceLibrary.Load<TextAsset>("Texts/a");
        Assert.Same(text, Assert.Single(ResourceLibrary.FindObjectsOfTypeAll<TextAsset>()));

        static ResourceLocator StartCatalogue() => AssetCatalogue.InitializeAsync().GetAwaiter().GetResult();
    }

    [Fact]
    public void UnloadingFreesWhatNothingUsesAndKeepsTheRest()
    {
        foreach (var name in new[] { "used", "unused" })
            File.WriteAllBytes(Path.Combine(_folder, $"{name}.png"), new Texture2D(2, 2).EncodePng());
        ResourceLibrary.UseFolder(_folder);
        var used = ResourceLibrary.Load<Texture2D>("used");
        var unused = LoadAndForget();
        GC.Collect();
        // A collection alone frees nothing, because the library itself still holds the picture.
        Assert.True(unused.IsAlive);

        ResourceLibrary.UnloadUnused();
        GC.Collect();
        Assert.False(unused.IsAlive);
        // This later use also keeps the variable alive through both collections; without it the
        // picture could be freed as well.
        Assert.Same(used, ResourceLibrary.Load<Texture2D>("used"));
        Assert.Equal(2, ResourceLibrary.Load<Texture2D>("unused")?.Width);

        // Not inlined, so that no reference to the picture stays behind in the caller's stack
        // frame and keeps it alive.
        [MethodImpl(MethodImplOptions.NoInlining)]
        static WeakReference LoadAndForget() => new(ResourceLibrary.Load<Texture2D>("unused"));
    }

    /// <summary>On a slow computer a map ends and the next one begins within one frame.</summary>
    [Fact]
    public void WhoeverAsksForATemplateAfterItsEndGetsANewOneInTheSameFrame()
    {
        TemplateLibrary.Register("Tests/Board", () => new SceneObject().AddComponent<Panel>().SceneObject);
        var container = new Container();
        container.Bind<ITemplateInstantiator>().To<TemplateInstantiator>().Single();
        container.Bind<Panel>().ToTemplate("Tests/Board", "Board").Single();
        var root = new SceneObject();
        var first = container.Resolve<Panel>();
        first.Transform.SetParent(root.Transform);
        // Only marks the tree; its clean-up waits for the end of the frame, and no step is run
        // here. The container must still see that the kept panel is gone.
        root.Destroy();
        var second = container.Resolve<Panel>();
        Assert.True(second.IsAlive);
        // The late clean-up of the first panel must not make the container forget the second.
        first.SceneObject.DestroyNow();
        Assert.Same(second, container.Resolve<Panel>());
        second.SceneObject.DestroyNow();
    }

    [Fact]
    public void PicturesKeepTheColoursThatTheirAlphaHides()
    {
        // With alpha 0 a multiplied colour would become black, and with small or middling alpha it
        // would be rounded, so only an untouched round trip returns these values.
        Color32[] colors = [new(10, 200, 30, 0), new(90, 60, 20, 252), new(1, 2, 3, 255), new(255, 0, 128, 128)];
        var drawn = new Texture2D(2, 2);
        drawn.SetPixels(colors);
        File.WriteAllBytes(Path.Combine(_folder, "tile.png"), drawn.EncodePng());
        ResourceLibrary.UseFolder(_folder);
        Assert.Equal(colors, ResourceLibrary.Load<Texture2D>("tile")!.Pixels.ToArray());
    }

    [Theory]
    [InlineData(0)]
    [InlineData(60)]
    public void ADamagedCustomPictureIsNamedAndTheShippedOneTaken(int bytesLeft)
    {
        var picture = new Texture2D(64, 64).EncodePng();
        File.WriteAllBytes(Path.Combine(_folder, "tile.png"), picture);
        var custom = Directory.CreateDirectory(Path.Combine(_folder, ContentIndex.CustomFolder)).FullName;
        // An empty file and one cut off after 60 bytes: both exist and win the lookup, but cannot
        // be decoded.
        File.WriteAllBytes(Path.Combine(custom, "tile.png"), picture[..bytesLeft]);
        ResourceLibrary.UseFolder(_folder);
        var isNamed = false;
        EngineConsole.MessageReceived += Listen;
        Assert.Equal(64, ResourceLibrary.Load<Texture2D>("tile")?.Width);
        EngineConsole.MessageReceived -= Listen;
        Assert.True(isNamed);

        // A named function, so that the same listener can be removed again. Other messages may
        // arrive too; one that names the file is enough.
        void Listen(string text, string stackTrace, ConsoleMessageKind kind) => isNamed |= text.Contains(Path.Combine(custom, "tile.png"));
    }

    [Fact]
    public void ACatalogueLoadEndsOnTheMainThreadAndAReleasedOneNeverCallsBack()
    {
        Write("one.txt", "1");
        ResourceLibrary.UseFolder(_folder);
        EngineSystems.Reset();
        var calls = new List<string?>();
        var kept = AssetCatalogue.Load(new AssetReference<TextAsset>("one"));
        var missing = AssetCatalogue.Load(new AssetReference<TextAsset>("none"));
        var released = AssetCatalogue.Load(new AssetReference<TextAsset>("one"));
        // Attached after the loads have begun, which is early enough because completion is only
        // reported from a step of the loop.
        kept.Completed += h => calls.Add(h.Result?.Text);
        missing.Completed += h => calls.Add(h.Status.ToString());
        released.Completed += _ => calls.Add("released");
        AssetCatalogue.Release(released);
        Assert.True(GameLoop.StepUntil(() =>
        {
            // Gives the background work time between the steps.
            Thread.Sleep(1);
            return kept.IsDone && missing.IsDone;
        }, 5000));
        // One more step, in which the released load would have its chance to call back.
        GameLoop.Step();
        // Sorted, since the two loads may finish in either order. A missing asset completes as
        // well, with the status Failed.
        Assert.Equal(["1", "Failed"], calls.Order());
    }

    [Theory]
    [InlineData("https://example.org/a b", true)]
    [InlineData("http://example.org", true)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("calc.exe", false)]
    [InlineData("javascript:alert(1)", false)]
    [InlineData(null, false)]
    public void OnlyWebAddressesAreOpened(string? address, bool opened)
    {
        string? seen = null;
        var before = Links.Opener;
        // Takes the place of the real opener, so no browser starts, and records whether an address
        // got through.
        Links.Opener = a => (seen = a) is not null;
        Assert.Equal(opened, Links.Open(address));
        Assert.Equal(opened, seen is not null);
        Links.Opener = before;
    }

    private void Write(string path, string text)
    {
        // The path may contain folders, which are created first.
        var file = Path.Combine(_folder, path);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, text);
    }
}
