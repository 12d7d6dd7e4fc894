/*
 * Resizes the window of a running game and compares where the parts are with a game that had that
 * size from its start, or with the same game before the change. AtEachSize sets the sizes in turn,
 * and the first once more, and notes a rectangle for each path in the topmost view. Play does that
 * for the HUD and then for the list of achievements, and AssertSame compares two such pictures.
 */
using System.Numerics;
using GameEngine.Graphics;
using GameEngine.Maths;
using Voxmoor.Controller.Game.HUD.SystemMessagesWindow;
using Voxmoor.Enums;
using Voxmoor.Enums.View;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.Protocol;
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
        // One size gives two pictures, Narrow and Narrow again; the other game gives Wide, Narrow,
        // Wide. So wide[1] is the narrow window after a change, and wide[2] the wide one after the
        // way back.
        var narrow = Play(Narrow);
        var wide = Play(Wide, Narrow);
        AssertSame(narrow[0], wide[1]);
        AssertSame(wide[0], wide[2]);
    }

    [Fact]
    public void TheLineOfMessagesStaysAboveTheHeartsOfAMount()
    {
        using var game = new WholeGame(arguments: ["--size", $"{Wide.Width}x{Wide.Height}"]);
        game.Enter(MenuCard.Creative);
        game.OnServer(player =>
        {
            // The horse is made and mounted on the server, so the test needs no aiming; the client
            // learns of the ride afterwards.
            var horse = new Mob(player.Room, MobKind.All[pMapEntityType.Horse], player.Place);
            horse.BelongTo(player);
            player.Room.Life.Add(horse);
            player.Room.Riding.Change(player, horse);
        });
        game.Until(() => game.Get<Model.Entity.Player>().RidingState != RidingState.None, "the ride");
        game.Robot.Wait(0.5);
        game.Get<ISystemMessagesWidgetController>().Add("Hello", SystemMessagesType.Message, FontType.Ui);
        var places = AtEachSize(game, Wide, Narrow);
        // AssertSame would also pass if the line of messages were missing from both pictures, so
        // its presence is checked first.
        Assert.Contains(places[0].Keys, static path => path.Contains("SystemMessages"));
        AssertSame(places[0], places[2]);
    }

    /// <summary>Where the parts of the HUD and of a long list are, at each size of the window in turn, and at the first again.</summary>
    private static List<Dictionary<string, Rect>> Play(params (int Width, int Height)[] sizes)
    {
        using var game = new WholeGame(arguments: ["--size", $"{sizes[0].Width}x{sizes[0].Height}"]);
        game.Enter(MenuCard.Survival);
        var hud = AtEachSize(game, sizes);
        game.Get<MySignals>().Publish(new ShowAchievementViewSignal());
        game.Until(() => game.Robot.Sees("AchievementsView"), "the list");
        game.Robot.Wait(0.5);
        // Joins the HUD and the list of the same size into one picture. ToDictionary throws if a
        // path is in both.
        return [.. hud.Zip(AtEachSize(game, sizes), static (hud, list) => hud.Concat(list).ToDictionary())];
    }

    private static List<Dictionary<string, Rect>> AtEachSize(WholeGame game, params (int Width, int Height)[] sizes)
    {
        return [.. sizes.Append(sizes[0]).Select(Measure)];

        Dictionary<string, Rect> Measure((int Width, int Height) size)
        {
            Screen.SetSize(size.Width, size.Height);
            game.Robot.Frames(5);
            var window = (Voxmoor.View.View)game.Get<IViewStack>().VisibleViews().Last();
            // Several widgets can share a path, which ToDictionary would refuse, so the first one
            // stands for it.
            return LayoutCheck.PlacesIn(window.RootSceneObject).DistinctBy(static part => part.Key.SceneObject.Path)
                .ToDictionary(static part => part.Key.SceneObject.Path, static part => part.Value);
        }
    }

    /// <summary>
    /// Each expected part must be there, and the shifts of its two corners may add up to 2: 0.5 and
    /// 1 pass, 1.5 and 1 don't. Parts that only the actual picture has are ignored.
    /// </summary>
    private static void AssertSame(Dictionary<string, Rect> expected, Dictionary<string, Rect> actual) =>
        Assert.DoesNotContain(expected, part => !actual.TryGetValue(part.Key, out var now)
            || Vector2.Distance(now.Min, part.Value.Min) + Vector2.Distance(now.Max, part.Value.Max) > 2);
}
