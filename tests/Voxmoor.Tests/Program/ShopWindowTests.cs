using Voxmoor.Model.Options;
using Voxmoor.Signals.Sales.Navigation;
using Xunit;
using Zorv.Signal;

namespace Voxmoor.Tests.Program;

public sealed class ShopWindowTests
{
    [Fact]
    public void ASkinIsChosenBoughtAndWorn()
    {
        using var game = new WholeGame();
        game.ToMenu();
        var account = game.Get<IAccount>();
        var (coins, skin) = (account.Coins, account.SkinId);

        game.Get<MySignals>().Publish(new ShowShopSignal());
        game.Robot.Click("ShowContentButton");
        game.Robot.Click("BuyShopItemDialog/Card/BuyButton");
        game.Until(() => account.Coins < coins, "the purchase");
        game.Until(() => game.Reads("Yours"), "the word that it is bought");
        game.Robot.Click("BuyShopItemDialog/Card/EquipButton");
        game.Until(() => account.SkinId != skin, "the new skin");
    }
}
