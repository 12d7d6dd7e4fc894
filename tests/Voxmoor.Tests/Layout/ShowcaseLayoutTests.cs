using System.Reflection;
using GameEngine;
using GameEngine.Graphics;
using GameEngine.Loop;
using GameEngine.Ui;
using Showcase;
using Voxmoor.Enums;
using Voxmoor.Model.Persistence;
using Voxmoor.Tools;
using Xunit;

namespace Voxmoor.Tests.Layout;

/// <summary>The showcase's windows, which are full of sample data, are whole on every screen. A new page is measured by itself.</summary>
public sealed class ShowcaseLayoutTests : IDisposable
{
    private static readonly string[] Sets = ["ClanPages", "DialogPages", "GameWindowPages", "MenuPages", "SharedPages", "SocialPages"];

    public static TheoryData<string> Languages => [.. LanguageWrapper.Table.Languages];

    public void Dispose()
    {
        Speak("en");
        Screen.Reset();
        EngineSystems.Reset();
        SynchronizationContext.SetSynchronizationContext(null);
    }

    [Theory]
    [MemberData(nameof(Languages))]
    public void WindowsAreWhole(string language)
    {
        using var log = new LogCapture();
        var check = new LayoutCheck();
        foreach (var page in Sets.SelectMany(static set => typeof(Stage).Assembly.GetType($"Showcase.Pages.{set}", true)!.GetMethods()))
        {
            if (page.GetCustomAttribute<ShowcasePageAttribute>() is not { Name: var name } || name.Contains("hud"))
                continue;
            EngineSystems.Reset();
            Speak(language);
            var stage = new Stage();
            page.CreateDelegate<Action<Stage>>()(stage);
            Run(stage.Frames);
            check.OnAllScreens(name, UiRoot.Active!.SceneObject, static () => Run(4));
        }

        check.AssertWhole();
    }

    private static void Speak(string language)
    {
        Prefs.Account.CurrentLanguage.Value = language;
        LangResources.SwitchLanguage(language);
    }

    private static void Run(int frames)
    {
        for (var i = 0; i < frames; i++)
            GameLoop.Step();
    }
}
