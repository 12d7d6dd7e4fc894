/*
 * Opens showcase pages on a fresh engine and steps the number of frames that each stage asks for.
 * PagesOpen takes the registered pages one by one and fails on console errors. WindowsAreWhole
 * goes through the page sets once per language and lets LayoutCheck measure the windows on its
 * screen sizes. Engine, language and screen are global, so they are set up before each page and
 * put back in Dispose.
 */
using System.Reflection;
using GameEngine;
using GameEngine.Diagnostics;
using GameEngine.Graphics;
using GameEngine.Loop;
using GameEngine.Ui;
using Showcase;
using Voxmoor.Enums;
using Voxmoor.Model.Persistence;
using Voxmoor.Tools;
using Xunit;

namespace Voxmoor.Tests.Layout;

/// <summary>
/// All pages of the showcase open. Its windows, which are full of sample data, are whole on every screen. A new page is tried by itself.
/// </summary>
public sealed class ShowcaseLayoutTests : IDisposable
{
    /// <summary>
    /// Names of classes in Showcase.Pages, looked up by reflection; a name that does not exist
    /// throws.
    /// </summary>
    private static readonly string[] Sets = ["ClanPages", "DialogPages", "GameWindowPages", "MenuPages", "SharedPages", "SocialPages"];

    /// <summary>All but the one that starts a whole game and ends with the process.</summary>
    public static TheoryData<string> Pages => [.. ShowcasePageAttribute.Pages.Keys.Where(static page => page != "game-windows").Order()];

    public static TheoryData<string> Languages => [.. LanguageWrapper.Table.Languages];

    public void Dispose()
    {
        Speak("en");
        Screen.Reset();
        EngineSystems.Reset();
        SynchronizationContext.SetSynchronizationContext(null);
    }

    [Theory]
    [MemberData(nameof(Pages))]
    public void PagesOpen(string name)
    {
        EngineSystems.Reset();
        var errors = new List<string>();
        void Listen(string text, string trace, ConsoleMessageKind kind)
        {
            if (kind is ConsoleMessageKind.Error or ConsoleMessageKind.Exception)
                errors.Add(text);
        }

        // Listening starts before the stage is made, so that errors from building it count too.
        EngineConsole.MessageReceived += Listen;
        var stage = new Stage();
        ShowcasePageAttribute.Pages[name](stage);
        Run(stage.Frames);
        EngineConsole.MessageReceived -= Listen;
        Assert.Empty(errors);
    }

    [Theory]
    [MemberData(nameof(Languages))]
    public void WindowsAreWhole(string language)
    {
        using var log = new LogCapture();
        var check = new LayoutCheck();
        foreach (var page in Sets.SelectMany(static set => typeof(Stage).Assembly.GetType($"Showcase.Pages.{set}", true)!.GetMethods()))
        {
            // GetMethods also returns inherited methods such as ToString, which have no attribute
            // and drop out here.
            if (page.GetCustomAttribute<ShowcasePageAttribute>() is not { Name: var name } || name.Contains("hud"))
                continue;
            EngineSystems.Reset();
            // The language is set after the reset and before the page is built, so its texts are
            // made in it.
            Speak(language);
            var stage = new Stage();
            page.CreateDelegate<Action<Stage>>()(stage);
            Run(stage.Frames);
            check.OnAllScreens(name, UiRoot.Active!.SceneObject, static () => Run(4));
        }

        // Asserted after the loop, so one failure lists the faults of all measured pages.
        check.AssertWhole();
    }

    private static void Speak(string language)
    {
        // The stored preference and the loaded texts are separate, and both must change together.
        Prefs.Account.CurrentLanguage.Value = language;
        LangResources.SwitchLanguage(language);
    }

    private static void Run(int frames)
    {
        for (var i = 0; i < frames; i++)
            GameLoop.Step();
    }
}
