/*
 * Opens the windows of a survival map one after another in a single game, and waits for each to
 * appear. Windows whose signals need no subject come from WindowSignals.OfSurvival and are closed
 * again through the view stack, down to the GameView. Those in AboutSomething get a made-up
 * subject and only have to turn up in the scene.
 */
using Voxmoor.Controller.Game.Windows.PlayerProfileWindow;
using Voxmoor.Controller.Game.Windows.UserInfoWindow;
using Voxmoor.DI;
using Voxmoor.Enums;
using Voxmoor.Enums.View;
using Voxmoor.Model.Network.Multiplayer;
using Voxmoor.Module.Map.Inventory.Model;
using Voxmoor.Protocol;
using Voxmoor.Service;
using Voxmoor.Signals.Account.Navigation;
using Voxmoor.Signals.Death.Navigation;
using Voxmoor.Signals.Map.Armor.Navigation;
using Voxmoor.Signals.Map.BlockEntity.Navigation;
using Voxmoor.Signals.Map.Craft.Navigation;
using Voxmoor.Signals.Map.Enchant.Navigation;
using Voxmoor.Signals.Map.HomePoints.Navigation;
using Voxmoor.Signals.Map.Navigation;
using Voxmoor.Signals.Map.Repair.Navigation;
using Voxmoor.Signals.Map.Sign;
using Voxmoor.Signals.UserInfo.Navigation;
using Voxmoor.Tools.Map;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Game;
using Xunit;
using Zorv.Signal;
using Zorv.View;

namespace Voxmoor.Tests.Program;

/// <summary>The windows of a map find everything that they need in a running game.</summary>
public sealed class GameWindowsTests
{
    /// <summary>
    /// An arbitrary cell without any of the blocks that the signals claim. The windows open because
    /// the signal itself brings the block's id and position.
    /// </summary>
    private static readonly Vector3i Somewhere = new(3, 60, 5);

    /// <summary>Windows whose signals say what they are about.</summary>
    private static readonly (string View, Action<MySignals> Open)[] AboutSomething =
    [
        ("CraftView", static signals => signals.Publish(new ShowCraftingWindowSignal(null))),
        ("PaletteBlockEntityView", static signals => signals.Publish(new ShowPaletteBlockEntityViewSignal(54, Somewhere))),
        ("PrivateChestView", static signals => signals.Publish(new ShowPrivateChestView(Somewhere))),
        ("FurnaceView", static signals => signals.Publish(new ShowBlockEntityViewSignal(61, Somewhere))),
        ("BrewingStandView", static signals => signals.Publish(new ShowBlockEntityViewSignal(117, Somewhere))),
        ("ArmorView", static signals => signals.Publish(new ShowArmorViewSignal(SurvivalInventoryArmorButtonType.Default))),
        ("MobInventoryView", static signals => signals.Publish(new ShowArmorViewSignal(SurvivalInventoryArmorButtonType.Horse))),
        ("RepairView", static signals => signals.Publish(new ShowRepairViewSignal(Somewhere))),
        ("EnchantmentTableView", static signals => signals.Publish(new ShowEnchantingTableViewSignal(Somewhere))),
        ("SignView", static signals => signals.Publish(new ShowSignViewSignal(Somewhere))),
        ("HomePointEditDialog", static signals => signals.Publish(new PutHomePointSignal(Somewhere))),
        ("UserInfoView", static signals => signals.Publish(new ShowUserInfoViewSignal(
            UserInfoWindowModel.CreateFrom(new EnemyInfo(7, "Somebody", 0)), UserInfoShowSource.Chat, UserInfoTeleportButtonStatus.Enabled))),
        ("PlayerProfileView", static signals => signals.Publish(new ShowPlayerProfileSignal(true))),
        ("PlayerStatsDialog", static _ => AppInstaller.Main!.Container.Resolve<IPlayerStatsWindowController>().Show(new pUserStats())),
        ("DeathView", static signals => signals.Publish(new ShowDeathViewSignal("", "", RespawnSettings.All))),
        ("GameOverView", static signals => signals.Publish(new ShowGameOverSignal(null))),
    ];

    [Fact]
    public void AllWindowsOfSurvivalOpen()
    {
        using var game = new WholeGame();
        game.Enter(MenuCard.Survival);
        var signals = game.Get<MySignals>();

        // A private chest grows on the spot.
        signals.Publish(new ShowPrivateChestView(Somewhere));
        game.Robot.Click("BuySlotsButton");
        game.ClickText("Yes");
        // The bonus icon goes out once the slots are bought, so this waits for the purchase itself
        // and not just for the dialog to close.
        game.Until(() => !SharedMapContext.Instance!.Resolve<PrivateChest>().IsBonusIconShouldBeEnabled, "the new slots");

        var stack = game.Get<IViewStack>();
        foreach (var signal in WindowSignals.OfSurvival)
        {
            signals.Publish(signal);
            // With no window open the GameView is on top, so anything else there shows that the
            // signal has opened something.
            game.Until(() => Top() is not GameView, $"the window of {signal}", 5);
            game.Robot.Wait(0.1);
            // Closing one window may uncover another: with A and B over the GameView, the loop
            // closes B, then A, and then ends. Each signal thus starts from the bare GameView.
            while (Top() is var window and not GameView)
            {
                stack.OnBackButtonClicked(window);
                // Without this wait the next round could find the same window still on top and
                // close it twice.
                game.Until(() => Top() != window, $"the end of {window}", 5);
            }
        }

        // Nothing closes these windows here, so the top of the stack would say little about the
        // newest one. Each is looked up by its object's name under the UI root instead.
        foreach (var (view, open) in AboutSomething)
        {
            open(signals);
            // It needn't stay: there are no such blocks, which the server says soon.
            game.Until(() => UiExtensions.UIRoot.SceneObject.Find(view) != null, view, 5);
            // Lets the window run for a moment before the next signal, so that it does more than
            // just get created.
            game.Robot.Wait(0.1);
        }

        // The last visible view is the uppermost. Last throws on an empty stack, so at least the
        // GameView has to be there.
        IView Top() => stack.VisibleViews().Last();
    }
}
