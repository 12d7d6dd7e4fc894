/*
 * Takes one skin through the shop's dialog: turned, bought, worn and taken off. Each step is
 * judged by its effect on the account or on the figure, and the purchase and each change of skin
 * close with a wait, since the server has to answer first.
 */
using System.Numerics;
using GameEngine.Graphics;
using GameEngine.Scene;
using Voxmoor.Model.Options;
using Voxmoor.Signals.Sales.Navigation;
using Xunit;
using Zorv.Signal;

namespace Voxmoor.Tests.Program;

public sealed class ShopWindowTests
{
    [Fact]
    public void ASkinIsChosenTurnedByAFingerBoughtWornAndTakenOffAgain()
    {
        using var game = new WholeGame();
        game.ToMenu();
        var account = game.Get<IAccount>();
        var (coins, skin) = (account.Coins, account.SkinId);

        game.Get<MySignals>().Publish(new ShowShopSignal());
        game.Robot.Click("ShowContentButton");
        var place = game.Robot.PlaceOf("BuyShopItemDialog/Card");
        // The figure is found by the dialog in its path, as other skinned figures may be in the
        // scene.
        var body = SceneRoots.All.SelectMany(root => root.GetComponentsInChildren<SkinnedRenderer>())
            .First(renderer => renderer.SceneObject.Path.Contains("BuyShopItemDialog")).Transform;
        var front = body.Rotation;
        new Fingers(game).Drag(1, place, place + new Vector2(60, 0));
        Assert.NotEqual(front, body.Rotation);

        game.Robot.Click("NextSkin");
        game.Robot.Click("BuyShopItemDialog/Card/BuyButton");
        game.Until(() => account.Coins < coins, "the purchase");
        game.Robot.Click("ShowContentButton");
        game.Robot.Click("NextSkin");
        game.Robot.Click("BuyShopItemDialog/Card/EquipButton");
        game.Until(() => account.SkinId != skin, "the new skin");
        // The dialog opens on the first skin, so one NextSkin led to the bought one, and none is
        // needed to go back.
        game.Robot.Click("ShowContentButton");
        game.Robot.Click("BuyShopItemDialog/Card/EquipButton");
        game.Until(() => account.SkinId == skin, "the first skin again");
    }
}
