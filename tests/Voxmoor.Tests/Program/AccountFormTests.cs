/*
 * Plays the account forms of the whole game: signing up, signing in, changing the password, and
 * losing the connection in the middle of it. The robot clicks and types, and each step waits until
 * the screen or the account shows the result before the next begins. Both tests sign out first and
 * use DisconnectWhenPressed to close the session during the press that sends the sign-up form.
 * What was typed has to survive that, which shows in the invitation to sign in that follows.
 */
using GameEngine.Input;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Events;
using Voxmoor.Controller.Game;
using Voxmoor.Controller.Shared.Options;
using Voxmoor.Model.Options;
using Voxmoor.Service.Network;
using Voxmoor.View.Shared.Windows.MultipleInputWindow;
using Xunit;

namespace Voxmoor.Tests.Program;

public sealed class AccountFormTests
{
    /// <summary>
    /// The sign-in, sign-up and password forms are all this one window, so only the texts on it
    /// tell which one is open.
    /// </summary>
    private const string Form = "MultipleInputWindow";

    [Fact]
    public void WhoFillsInTheFormsHasAnAccountWithAPassword()
    {
        using var game = new WholeGame();
        game.ToMenu();
        var account = game.Get<IAccount>();
        var namesake = game.Meanwhile(() => RawClient.LogInAsync(game.Server, "namesake"));
        // Takes the name before the form asks for it, which is why the new account ends up as "eve
        // the Builder2". The change runs on the server's own loop, which owns the accounts.
        game.Meanwhile(() => game.Server.Realm.Loop.Ask(() => game.Server.Realm.Accounts.Find(namesake.Id)!.Nickname = "eve the Builder"));
        game.Robot.Click("LogOutButton");
        game.Robot.Click($"{Form}/NeutralButton");
        // A window that opens chooses its field a moment later.
        game.Robot.Wait(0.3);
        game.Type($"{Form}/TextInput", "eve@example.com");
        game.Type($"{Form}/SecondTextInput", "eve@example.com");
        game.Robot.Click($"{Form}/PositiveButton");
        // The name that the address suggests is too short.
        var form = game.Get<IMultipleInputDialog>();
        game.Until(() => form.ThirdInput.ValidationFrameSprite!.Enabled, "the mark");
        // Only the name is marked; the address in the first field passes.
        Assert.False(form.FirstInput.ValidationFrameSprite!.Enabled);

        game.Robot.Wait(0.3);
        game.Robot.Click($"{Form}/ThirdTextInput");
        InputField.Selection!.Value = "eve the Builder";
        // The connection is made again, and the guest's login on the way forgets nothing of what was typed, however busy the machine is.
        ApplicationManager.LoginPatience = TimeSpan.FromMinutes(1);
        // Has to be announced before the connection breaks, as CleanLogAttribute fails a test for
        // errors in the log that it didn't expect.
        game.Expect("without connection");
        DisconnectWhenPressed(game, shouldReconnect: false);
        game.Robot.Click($"{Form}/PositiveButton");
        game.Until(() => game.Reads("Almost done!"), "the invitation to sign in");
        game.ClickText("OK");
        game.Until(() => game.Reads("Your password"), "the form");
        game.Robot.Wait(0.3);
        game.Type($"{Form}/SecondTextInput", "secret");
        game.Robot.Click($"{Form}/PositiveButton");
        game.Until(() => account.IsLoggedIn && account.PlayerName == "eve the Builder2", "the new account");
        game.ClickText("Change");
        game.Until(() => game.Robot.Sees("PlayerProfileWindow"), "where the name can be changed");
        game.Robot.Press(Key.Escape);
        game.Until(() => game.Reads("Restore defaults"), "the options below");
        game.Robot.Press(Key.Escape);
        game.ToMenu();

        game.Robot.Click("OptionsButton");
        game.Robot.Click("UserAuthPassword/Collider");
        game.Until(() => game.Reads("Your new password"), "the form");
        game.Robot.Wait(0.3);
        // The first field takes the current password and the second the new one. "secret" was set
        // above, so "guess" has to be refused.
        game.Type($"{Form}/TextInput", "guess");
        game.Type($"{Form}/SecondTextInput", "other");
        game.Robot.Click($"{Form}/PositiveButton");
        game.Until(() => game.Reads("Your current password is wrong"), "the refusal");
        game.ClickText("OK");
        game.ClickText("Cancel");
        game.Robot.Press(Key.Escape);

        // The server takes no new password from a map.
        game.Enter(MenuCard.Creative);
        game.Get<IOptionsController>().Show(inGame: true);
        game.Until(() => game.Reads("Change password"), "the options");
        InputQueue.MoveMouse(game.Robot.PlaceOf("UserAuthPassword/Collider"));
        game.Robot.Frames(2);
        // The button stays down for half a second, and even then the form that opened from the
        // menu must not appear.
        game.Robot.Hold(0, MouseButton.Left);
        game.Robot.Wait(0.5);
        Assert.False(game.Reads("Your new password"));
    }

    /// <summary>Whoever has tried to sign in with an unknown address is logged in as nobody while he fills in the next form.</summary>
    [Fact]
    public void AConnectionLostWhileNobodyIsLoggedInCostsNothingThatWasTyped()
    {
        // Set before the game starts, so that its first login already has this patience.
        ApplicationManager.LoginPatience = TimeSpan.FromMinutes(1);
        using var game = new WholeGame();
        game.Expect("without connection");
        game.ToMenu();
        game.Robot.Click("LogOutButton");
        game.Type($"{Form}/TextInput", "eve@example.com");
        game.Type($"{Form}/SecondTextInput", "secret");
        game.Robot.Click($"{Form}/PositiveButton");
        game.Until(() => game.Reads("Repeat your e-mail"), "the form for a new account");
        game.Type($"{Form}/TextInput", "eve@example.com");
        game.Type($"{Form}/SecondTextInput", "eve@example.com");
        game.Robot.Click($"{Form}/ThirdTextInput");
        InputField.Selection!.Value = "eve the Builder";
        // Here the session may reconnect by itself, while the other test closes it for good and
        // leaves the new connection to the form.
        DisconnectWhenPressed(game, shouldReconnect: true);
        game.Robot.Click($"{Form}/PositiveButton");
        game.Until(() => game.Reads("Almost done!"), "the invitation to sign in");
    }

    /// <summary>The button is released while the old connection still closes.</summary>
    private static void DisconnectWhenPressed(WholeGame game, bool shouldReconnect)
    {
        // Acts on the next press anywhere, so it must be called directly before the click that is
        // meant.
        UiEvents.Pressed += Disconnect;

        void Disconnect(UiTouch press)
        {
            // Unsubscribes first, so that one call closes one session and later presses do
            // nothing.
            UiEvents.Pressed -= Disconnect;
            game.Get<IProcessActionService>().CloseSession(shouldReconnect);
        }
    }
}
