/*
 * Plays through a survival map and then a creative one, starting one thing after another under a
 * scene name, by which LongestFrames labels its frames. During runs an action inside a frame and
 * lets time pass; Visit uses it to open a window and then closes that with Escape. Joining and
 * leaving go without a scene, so that loading isn't counted. Run reports on this alone, while Play
 * can also be the first part of a longer measurement.
 */
using GameEngine.Input;
using Voxmoor.Enums.Audio;
using Voxmoor.Enums.View;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.Protocol;
using Voxmoor.Service.Audio;
using Voxmoor.Signals.Account.Navigation;
using Voxmoor.Signals.Chat.Navigation;
using Voxmoor.Signals.Friendship.Navigation;
using Voxmoor.Signals.Map.Armor.Navigation;
using Voxmoor.Signals.Map.BlockEntity.Navigation;
using Voxmoor.Signals.Map.Craft.Navigation;
using Voxmoor.Signals.Map.Enchant.Navigation;
using Voxmoor.Signals.Map.GameMenu;
using Voxmoor.Signals.Map.Inventory.Navigation;
using Voxmoor.Signals.Map.PlayerList;
using Voxmoor.Signals.Map.Repair.Navigation;
using Voxmoor.Signals.Sound;
using Voxmoor.Tools.Map;
using Zorv.Signal;
using Zorv.View;

namespace Voxmoor.Benchmarks.Games;

/// <summary>What happens on a map for the first time, and so has most to load: music, sounds, windows and mobs.</summary>
internal static class FirstTimes
{
    private static readonly Vector3i Somewhere = new(3, 60, 5);

    /// <summary>
    /// The name labels the frames in the report. The signals come in as an argument because they
    /// can be resolved only once a game runs, after this table may have been made.
    /// </summary>
    private static readonly (string Name, Action<MySignals> Open)[] Windows =
    [
        ("game menu", static signals => signals.Publish(new ShowGameMenuSignal())),
        ("inventory", static signals => signals.Publish(new ShowPlayerInventoryViewSignal())),
        ("chat", static signals => signals.Publish(new ShowChatViewSignal())),
        ("crafting", static signals => signals.Publish(new ShowCraftingWindowSignal(null))),
        ("armour", static signals => signals.Publish(new ShowArmorViewSignal(SurvivalInventoryArmorButtonType.Default))),
        ("private chest", static signals => signals.Publish(new ShowPrivateChestView(Somewhere))),
        ("furnace", static signals => signals.Publish(new ShowBlockEntityViewSignal(61, Somewhere))),
        ("anvil", static signals => signals.Publish(new ShowRepairViewSignal(Somewhere))),
        ("enchanting", static signals => signals.Publish(new ShowEnchantingTableViewSignal(Somewhere))),
        ("players", static signals => signals.Publish(new ShowPlayersListViewSignal(true))),
        ("friends", static signals => signals.Publish(new ShowFriendsViewSignal())),
        ("profile", static signals => signals.Publish(new ShowPlayerProfileSignal(true))),
        ("options", static _ => PlayedGame.Get<Controller.IViewControllerManager>().ShowOptionsWindow(true)),
        ("shop", static signals => signals.Publish(new Signals.Sales.Navigation.ShowShopSignal(null, static () => true))),
    ];

    public static void Run()
    {
        using var game = new PlayedGame(isDrawn: false);
        game.ToMenu();
        // Begins only after the menu is reached, so the start of the game isn't measured. It is
        // disposed before the game, in the reverse order of their creation.
        using var frames = new LongestFrames();
        Play(game, frames);
        frames.Report();
    }

    /// <summary>From the menu and back to it.</summary>
    public static void Play(PlayedGame game, LongestFrames frames)
    {
        var signals = PlayedGame.Get<MySignals>();
        game.Join(PlayedGame.Survival);
        During("music", () => BgMusic.Instance!.Play("EPIC"), 2);
        // 0.02 seconds don't wait for a sound to end; what counts is the frame that starts it.
        foreach (var sound in Enum.GetValues<PlayerAudioType>())
            During($"sound {sound}", () => signals.Publish(new PlayPlayerSoundSignal(sound)), 0.02);
        // Set directly, without During, because the robot's input itself spreads over many frames.
        frames.Scene = "digging";
        game.Robot.Look(0, -2000);
        game.Robot.Hold(2, MouseButton.Left);
        foreach (var (name, open) in Windows)
            Visit(name, open);
        foreach (var kind in MobKind.All.Values.Where(kind => kind.Type != pMapEntityType.BeeQueen))
        {
            // The mob is added on the server's own loop, 30 blocks along X and 3 up from the
            // player. The call doesn't wait for that, so the 0.3 seconds also give the mob time to
            // reach the client.
            During($"{kind.Type}", () => game.OnServer(player =>
                player.Room.Life.Add(new Mob(player.Room, kind, player.Place with { X = player.Place.X + 30, Y = player.Place.Y + 3 }))), 0.3);
        }

        // Without a scene the frames of leaving and joining are dropped. Otherwise they'd count
        // under the last mob's name.
        frames.Scene = null;
        game.Leave();

        game.Join(PlayedGame.Creative);
        // The same signal as for the inventory above, sent in the creative game and reported under
        // a name of its own.
        Visit("catalogue", static signals => signals.Publish(new ShowPlayerInventoryViewSignal()));
        frames.Scene = null;
        game.Leave();

        void Visit(string name, Action<MySignals> open)
        {
            var stack = PlayedGame.Get<ViewStack>();
            // Remembers the view on top before the window opens, since its return to the top is
            // the sign that everything above it is closed.
            var map = stack.Peek();
            During(name, () => open(signals), 1);
            // A window that opened another needs more than one Escape. The check comes before each
            // key press, so nothing is pressed if no window opened. After five tries it goes on
            // without an error.
            for (var tries = 0; tries < 5 && !stack.IsOnTop(map); tries++)
            {
                frames.Scene = $"closing {name}";
                game.Robot.Press(Key.Escape);
                game.Robot.Wait(0.3);
            }
        }

        void During(string scene, Action action, double seconds)
        {
            // Must be set before the action is queued, so that the frame which runs it already
            // bears its name.
            frames.Scene = scene;
            // Within a frame, where it is measured.
            Core.Tasks.Tasks.Root.ExecInMain(action, taskName: () => scene);
            // Makes sure that two frames pass even when the time to wait is shorter than that.
            game.Robot.Frames(2);
            game.Robot.Wait(seconds);
        }
    }
}
