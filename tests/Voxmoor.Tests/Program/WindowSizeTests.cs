using System.Numerics;
using GameEngine.Graphics;
using GameEngine.Maths;
using Voxmoor.Signals.Achievements.Navigation;
using Voxmoor.Tests.Layout;
using Xunit;
using Zorv.Signal;
using Zorv.View;

namespace Voxmoor.Tests.Program;

public sealed class WindowSizeTests
{
    private static readonly (int Width, int Height) Narrow = (640, 720), Wide = (1280, 720);

    [Fact]
    public void AfterAChangeTheHudAndAnOpenListLookAsIfTheWindowHadAlwaysBeenSo()
    {
        var narrow = Play(Narrow);
        var wide = Play(Wide, Narrow);
        AssertSame(narrow[0], wide[1]);
        AssertSame(wide[0], wide[2]);
    }

    /// <summary>Where the parts of the HUD and of a long list are, at each size of the window in turn, and at the first again.</summary>
    private static List<Dictionary<string, Rect>> Play(params (int Width, int Height)[] sizes)
    {
        using var game = new WholeGame(arguments: ["--size", $"{sizes[0].Width}x{sizes[0].Height}"]);
        game.Enter(MenuCard.Survival);
        var hud = AtEachSize();
        game.Get<MySignals>().Publish(new ShowAchievementViewSignal());
        game.Until(() => game.Robot.Sees("AchievementsView"), "the list");
        game.Robot.Wait(0.5);
        return [.. hud.Zip(AtEachSize(), static (hud, list) => hud.Concat(list).ToDictionary())];

        List<Dictionary<string, Rect>> AtEachSize() => [.. sizes.Append(sizes[0]).Select(size =>
        {
            Screen.SetSize(size.Width, size.Height);
            game.Robot.Frames(5);
            var window = (Voxmoor.View.View)game.Get<IViewStack>().VisibleViews().Last();
            return LayoutCheck.PlacesIn(window.RootSceneObject).DistinctBy(static part => part.Key.SceneObject.Path)
                .ToDictionary(static part => part.Key.SceneObject.Path, static part => part.Value);
        })];
    }

    private static void AssertSame(Dictionary<string, Rect> expected, Dictionary<string, Rect> actual) =>
        Assert.DoesNotContain(expected, part => !actual.TryGetValue(part.Key, out var now)
            || Vector2.Distance(now.Min, part.Value.Min) + Vector2.Distance(now.Max, part.Value.Max) > 2);
}
