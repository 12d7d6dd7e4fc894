/*
 * Registers the shops, their collection and the two windows with the container. The shops are
 * single instances because they share state: the rate that the server sets on ServicesShop must be
 * the one with which the others convert prices. Each window is bound in a sub-container together
 * with its controller and template.
 */
using Voxmoor.DI.Modules;
using Voxmoor.Module.Sales.Controller;
using Voxmoor.Module.Sales.Model;
using Voxmoor.Module.Sales.View;
using Zorv.Inject;

namespace Voxmoor.Module.Sales;

/// <summary>All shops of the account, their window and the dialog that sells one thing.</summary>
public sealed class ShopInstaller(Action<ILazyDisposable>? onInstantiated = null) : VxmrModuleInstaller<ShopInstaller>(onInstantiated)
{
    private const string Folder = "View/Shop";

    public override void InstallBindings()
    {
        base.InstallBindings();
        // Each shop that Shops takes in its constructor needs a line here, so a new kind of shop
        // means a change in both places.
        Bind<ServicesShop>().Single();
        Bind<GlobalShop>().Single();
        Bind<TraderShop>().Single();
        Bind<DailyBonusShop>().Single();
        Bind<MiniGameRewardsShop>().Single();
        Bind<ProShop>().Single();
        Bind<EggWarsShop>().Single();
        Bind<Shops>().Single();
        BindWithSubContainer<ShopController, IShopView, ShopView, ShopTemplate>(Folder, "Shop", static view =>
        {
            // Buttons and list entries belong to the shop's window, so they are bound in its own
            // container.
            view.Bind<ShopCategoryButton>();
            view.Bind<ShopCategoryButtonTemplate>().ToTemplate($"{Folder}/ShopCategoryButton", "ShopCategoryButton");
            view.Bind<ShopItemListView>();
            view.Bind<ShopItemTemplate>().ToTemplate($"{Folder}/ShopItem", "ShopItem");
        });
        BindWithSubContainer<BuyShopItemDialogController, BuyShopItemDialog, BuyShopItemDialog, BuyShopItemDialogTemplate>(Folder, "BuyShopItemDialog");
    }
}
