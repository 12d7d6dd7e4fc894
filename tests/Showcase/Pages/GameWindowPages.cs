/*
 * Shows the windows of a map without a game or a server: real controllers, models and views run
 * over substituted services and sample items. Each page calls Open, directly or through a helper,
 * which fills a container, makes the controller and publishes the signal that opens the window.
 * Pages that need content then schedule it with stage.Later, so it reaches the model after the
 * window is there. Models are bound as single objects, which lets a page resolve the same one the
 * controller works with.
 */
using GameEngine.Injection;
using Voxmoor.Ads;
using Voxmoor.Controller;
using Voxmoor.Controller.Game;
using Voxmoor.Controller.Game.Windows.RegionsMapWindow;
using Voxmoor.Enums.View;
using Voxmoor.Model.Core;
using Voxmoor.Model.Inventories;
using Voxmoor.Model.Map.Block.Entities;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Options;
using Voxmoor.Module.ControlsHelp.Controller;
using Voxmoor.Module.GameOver.Controller;
using Voxmoor.Module.GameOver.View;
using Voxmoor.Module.Map.BlockEntities.Brewing;
using Voxmoor.Module.Map.BlockEntities.FurnaceEntity;
using Voxmoor.Module.Map.Craft;
using Voxmoor.Module.Map.Craft.Controller;
using Voxmoor.Module.Map.Craft.Model;
using Voxmoor.Module.Map.Craft.View;
using Voxmoor.Module.Map.Death.Controller;
using Voxmoor.Module.Map.Death.Model;
using Voxmoor.Module.Map.Death.View;
using Voxmoor.Module.Map.EnchantmentTable.Controller;
using Voxmoor.Module.Map.EnchantmentTable.Model;
using Voxmoor.Module.Map.GameMenu.Controller;
using Voxmoor.Module.Map.Inventories;
using Voxmoor.Module.Map.Inventory.Controller;
using Voxmoor.Module.Map.Inventory.Model;
using Voxmoor.Module.Map.Repair.Controller;
using Voxmoor.Module.Map.Repair.Model;
using Voxmoor.Module.Map.Sign;
using Voxmoor.Module.Map.Trade.Controller;
using Voxmoor.Module.Map.Trade.Model;
using Voxmoor.Protocol;
using Voxmoor.Service.Enchantment;
using Voxmoor.Service.Tools;
using Voxmoor.Signals.ControlsHelp;
using Voxmoor.Signals.Death.Navigation;
using Voxmoor.Signals.Map.BlockEntity.Navigation;
using Voxmoor.Signals.Map.Craft.Navigation;
using Voxmoor.Signals.Map.Enchant.Navigation;
using Voxmoor.Signals.Map.GameMenu;
using Voxmoor.Signals.Map.Navigation;
using Voxmoor.Signals.Map.Repair.Navigation;
using Voxmoor.Signals.Map.Sign;
using Voxmoor.View.Game.Windows.RegionsMapWindowView;
using Voxmoor.View.Shared.ToolButton;
using Zorv.Signal;

namespace Showcase.Pages;

/// <summary>The windows of a map with sample things in them.</summary>
internal static class GameWindowPages
{
    /// <summary>
    /// Inside this class the name means this path, not the type whose Show method the dialog pages
    /// call.
    /// </summary>
    private const string Windows = "View/Game/Windows";

    /// <summary>
    /// 0x7FFFFFFF sets all bits except the sign bit, so every button with a positive flag is
    /// enabled.
    /// </summary>
    [ShowcasePage("game-menu")]
    public static void GameMenu(Stage stage) => Open<GameMenuController>(stage, "View/Game/GameMenu", new ShowGameMenuSignal(), container =>
        container.BindSubstitute<IHUDInitializer>().EnabledGameMenuButtons.Returns((GameMenuButtonType)0x7FFFFFFF));

    [ShowcasePage("death")]
    public static void Death(Stage stage) => ShowDeath(stage, RespawnSettings.None);

    [ShowcasePage("death-options")]
    public static void DeathOptions(Stage stage)
    {
        var container = ShowDeath(stage, RespawnSettings.All | RespawnSettings.PlaySurvival);
        // The view is opened by the signal in Open, so its options can be toggled only some frames
        // later.
        stage.Later(() => container.Resolve<DeathView>().ToggleRespawnOptionsView(), 10);
    }

    [ShowcasePage("death-protection")]
    public static void DeathProtection(Stage stage) => ShowDeath(stage, RespawnSettings.InventoryPotion);

    [ShowcasePage("game-over")]
    public static void GameOver(Stage stage) => ShowGameOver(stage, true);

    [ShowcasePage("game-over-lost")]
    public static void GameLost(Stage stage) => ShowGameOver(stage, false);

    /// <summary>
    /// The empty template path makes Open skip the template; the binding loop there covers the
    /// view.
    /// </summary>
    [ShowcasePage("controls-help")]
    public static void ControlsHelp(Stage stage) => Open<ControlsHelpController>(stage, "", new ShowControlsHelpViewSignal());

    [ShowcasePage("chest")]
    public static void Chest(Stage stage)
    {
        var container = Open<PaletteBlockEntityController>(stage,
            $"{Windows}/PaletteBlockEntity",
            new ShowPaletteBlockEntityViewSignal(54, default),
            container =>
            container.BindSelfAndInterfaces<PaletteBlockEntity>().Single());
        // The 27 stacks are sent as an update after opening, the way contents reach a chest whose
        // window is already shown.
        stage.Later(() => container.Resolve<PaletteBlockEntity>().Update(Things(27)), 10);
    }

    [ShowcasePage("private-chest")]
    public static void PrivateChest(Stage stage)
    {
        var container = Open<PrivateChestController>(stage, $"{Windows}/PrivateChest", new ShowPrivateChestView(default), container =>
            container.BindSelfAndInterfaces<PrivateChest>().Single());
        stage.Later(() => container.Resolve<PrivateChest>().Update(Things(27)), 10);
    }

    [ShowcasePage("furnace")]
    public static void Furnace(Stage stage)
    {
        // Bind gives the container the furnace as a single object, so the one resolved on the next
        // line is the one the window shows.
        var container = Open<FurnaceController>(stage, $"{Windows}/FurnaceWindow", new ShowBlockEntityViewSignal(61, default), Bind<Furnace>);
        // Seen from time 0, the fire has used 40 of its 140 units and the cooking 60 of 120, so
        // both indicators stand partway, the second at half.
        Fill(stage, container, container.Resolve<Furnace>(), new pBlockEntity
        {
            Type = pBlockEntityType.Furnace,
            Inventory = Things(3),
            Furnace = new pFurnace
            {
                BurningTimer = new pTimer { StartTime = -40, EndTime = 100 },
                CookingTimer = new pTimer { StartTime = -60, EndTime = 60 }
            },
        });
    }

    [ShowcasePage("brewing-stand")]
    public static void BrewingStand(Stage stage)
    {
        var container = Open<BrewingStandController>(stage, $"{Windows}/BrewingStandWindow", new ShowBlockEntityViewSignal(117, default), Bind<BrewingStand>);
        // Five slots, of which the first and the fourth are empty. Seen from time 0, the brewing
        // has run 60 of 100 units.
        Fill(stage, container, container.Resolve<BrewingStand>(), new pBlockEntity
        {
            Type = pBlockEntityType.BrewingStand,
            Inventory = new pInventory { ItemStacks = { Stack(0, 0), Stack(373, 1), Stack(373, 1), Stack(0, 0), Stack(377, 5) } },
            BrewingStand = new pBrewingStand { FuelLevel = 0.7f, BrewingTimer = new pTimer { StartTime = -60, EndTime = 40 } },
        });
    }

    [ShowcasePage("craft")]
    public static void Craft(Stage stage)
    {
        var container = Open<CraftController>(stage, $"{Windows}/CraftWindow", new ShowCraftingWindowSignal(new Voxmoor.Tools.Map.Vector3i(1, 2, 3)),
            container =>
        {
            // The factory and the model are shared, while the list item view is bound without
            // Single, as the list needs many of them.
            container.BindSelfAndInterfaces<CraftRecipeFactory>().Single();
            container.BindSelfAndInterfaces<Craft>().Single();
            container.Bind<CraftListItemView>();
            container.Bind<CraftListItemTemplate>().ToTemplate("View/Game/Widget/CraftListItem", "CraftListItem");
        });
        stage.Later(() =>
        {
            var craft = container.Resolve<Craft>();
            // Copied with ToArray because selecting an item can change the list that is being
            // read. If there is no group the loop does nothing.
            foreach (var group in craft.RecipesListItems.Where(item => item.IsGroup).Take(1).ToArray())
                craft.SelectListItem(group.Id);
            // Searched again after the group was selected, so it sees the list as it is now. It
            // throws if there is no single recipe.
            craft.SelectListItem(craft.RecipesListItems.First(item => !item.IsGroup).Id);
        }, 10);
    }

    [ShowcasePage("repair")]
    public static void Repair(Stage stage)
    {
        var container = Open<RepairController>(stage, $"{Windows}/RepairWindow", new ShowRepairViewSignal(null),
            container => container.BindSelfAndInterfaces<Repair>().Single());
        stage.Later(() =>
        {
            var repair = container.Resolve<Repair>();
            // Pairs of main slot and repair slot: the first item goes to repair slot 0, the second
            // to slot 1.
            foreach (var (from, to) in new[] { (0, 0), (1, 1) })
            {
                // A move takes two calls, first the slot with the item and then the slot that
                // receives it.
                repair.TryMove(repair.MainSlots.ElementAt(from));
                repair.TryMove(repair.RepairSlots[to]);
            }

            // The network service is a substitute and answers nothing, so the server's hint with
            // price and result is handed to the model here.
            repair.Update(new pMixItemsHintEvent { RequestId = 1001, Result = { new pMixItemsHint { Id = 1, Price = 12, Result = Stack(276, 1) } } });
        }, 10);
    }

    [ShowcasePage("enchantment-table")]
    public static void Enchantment(Stage stage)
    {
        var container = Open<EnchantmentTableController>(stage,
            $"{Windows}/EnchantmentTableWindow",
            new ShowEnchantingTableViewSignal(new Voxmoor.Tools.Map.Vector3i(1, 2, 3)),
            container =>
        {
            container.BindSelfAndInterfaces<EnchantmentTable>().Single();
            // The argument only serves to name the method; with any argument the substitute
            // returns these two offers.
            container.BindSubstitute<IEnchantmentService>().UpdateEnchantmentData(null!).ReturnsForAnyArgs(
            [
                new("Zubor kel nita", 1, 10, ItemStack.CreateItemStack(276, 1, 0), 1, "Sharpness I"),
                new("Amar zet", 2, 25, ItemStack.CreateItemStack(276, 1, 0), 2, "Sharpness II\nUnbreaking I"),
            ]);
        });
        stage.Later(() =>
        {
            var table = container.Resolve<EnchantmentTable>();
            // An item has to lie on the table before hints are asked for, then the answer is given
            // by hand, and only then can one of the offers be selected.
            table.TryMove(table.MainSlots.First());
            table.UpdateHint();
            table.Update(new pMixItemsHintEvent { RequestId = 1 });
            table.SelectResult(2);
        }, 10);
    }

    [ShowcasePage("trade")]
    public static void Trade(Stage stage)
    {
        // Open needs some signal to publish, but this one does not open the trade; the window is
        // shown below by ShowView.
        var container = Open<TradeController>(stage, $"{Windows}/TradeWindow", new ShowItemInfoWidgetSignal(null),
            container => container.BindSelfAndInterfaces<Trade>().Single());
        stage.Later(() =>
        {
            var trade = container.Resolve<Trade>();
            // The trade has a partner before the view is shown, and the contract and the chat
            // follow on the open window.
            trade.AcceptTrading(new pUser { Id = 7, Nickname = "Somebody" });
            container.Resolve<TradeController>().ShowView();
            trade.UpdateTradeContract(new pTradeContract { MyItems = Things(5), PartnerItems = Things(9), PartnerDecision = true });
            // Eleven messages, from 2 to 12 diamonds: the even ones come from Somebody, the odd
            // ones from Ann. That many lines show how the chat deals with a longer talk.
            for (var diamonds = 2; diamonds <= 12; diamonds++)
            {
                trade.AppendChatMessage(diamonds % 2 == 0
                    ? $"[FF7200]Somebody[-] [FF00E4]{diamonds} diamonds for the sword?"
                    : $"[09DE11]<Ann>[-] [7800FF]Rather {diamonds}!");
            }
        }, 10);
    }

    [ShowcasePage("sign")]
    public static void Sign(Stage stage)
    {
        var container = Open<SignViewController>(stage, "", new ShowSignViewSignal(default));
        // Waits a little longer than the other pages before it reaches for the input of the view.
        stage.Later(() => container.Resolve<SignView>().Input.Value = "Welcome to\nmy garden!", 15);
    }

    [ShowcasePage("regions")]
    public static void Regions(Stage stage)
    {
        var container = Open<RegionsMapViewController>(stage, "", new ShowItemInfoWidgetSignal(null), container =>
        {
            // One map view is shared, while each region gets an item of its own.
            container.Bind<IRegionsMapView>().To<RegionsMapView>().Single();
            container.Bind<IMapRegionItem>().To<MapRegionItem>();
        });
        // Places nine regions in a 3 by 3 grid with steps of 50. For i = 5 this gives X = 100, Z =
        // 50, template 1 and 15 players.
        stage.Later(() => container.Resolve<RegionsMapViewController>().Show([.. Enumerable.Range(0, 9).Select(i =>
            new pMapRegion { Center = new pChunkPosition { X = i % 3 * 50, Z = i / 3 * 50 }, TemplateId = i % 4, PlayersCount = i * 3 })]), 10);
    }

    /// <summary>
    /// Returns the container so that DeathOptions can go on working with the opened view.
    /// </summary>
    private static Container ShowDeath(Stage stage, RespawnSettings settings) =>
        Open<DeathController>(stage,
            "View/Shared/Windows/DeathWindow",
            new ShowDeathViewSignal("Ann - fell from a high place", "(12, -4)", settings),
            container =>
            container.BindSelfAndInterfaces<Death>().Single());

    /// <summary>
    /// The flag decides three things together: the winner has rank 1 and cannot spectate, the loser
    /// has rank 4 and can.
    /// </summary>
    private static void ShowGameOver(Stage stage, bool won) =>
        Open<GameOverController>(stage, "View/Shared/Windows/GameOverWindow", new ShowGameOverSignal(new pGameOverEvent
        {
            IsWinner = won,
            Winner = new pUser { Nickname = "SomebodyWithALongName" },
            Reward = new pMoney { Amount = 45, Currency = pCurrency.Coins },
            CanSpectate = !won,
            Rank = won ? 1 : 4,
            SecondsPlayed = 125,
            Kills = 3,
        }), container => container.Bind<IGameOverView>().To<GameOverView>().Single());

    /// <summary>
    /// Binds what the windows of furnace and brewing stand have in common. T must be single, or the
    /// page would fill another object than the one on screen.
    /// </summary>
    private static void Bind<T>(Container container) where T : BlockEntity
    {
        container.BindSelfAndInterfaces<EntityInventory>();
        container.BindSelfAndInterfaces<T>().Single();
        container.Bind<SlotListItemView>();
    }

    /// <summary>
    /// Completes the record and delivers it once the window is open.
    /// </summary>
    private static void Fill(Stage stage, Container container, BlockEntity entity, pBlockEntity record)
    {
        record.ChunkPosition = new pChunkPosition();
        stage.Later(() =>
        {
            // The entity has its contents before the signal tells the others that it is opened.
            entity.Update(record);
            container.Resolve<MySignals>().Publish(new BlockEntityOpenedSignal(record.Type));
        }, 10);
    }

    /// <summary>
    /// Makes sample stacks for any number of slots by repeating 18 ids, with sizes running from 1
    /// to 5. Slot 4 gets five of item 276; slot 18 starts the ids again with 264, now with size 18
    /// % 5 + 1 = 4. Slots with id 0 are empty.
    /// </summary>
    public static pInventory Things(int count)
    {
        int[] ids = [264, 17, 263, 0, 276, 5, 0, 297, 306, 1, 4, 3, 0, 54, 61, 260, 0, 373];
        return new pInventory { ItemStacks = { Enumerable.Range(0, count).Select(i => Stack(ids[i % ids.Length], i % 5 + 1)) } };
    }

    /// <summary>
    /// Id 0 means an empty slot, so its size is forced to 0 whatever the caller asks for.
    /// </summary>
    public static pItemStack Stack(int id, int size) => new() { Item = new pItem { Type = id }, Size = id == 0 ? 0 : size };

    /// <summary>The rules of the local server, with all recipes.</summary>
    private static SetupProtocolSettings Settings()
    {
        var settings = new SetupProtocolSettings();
        // The type and its public static field are found by name at run time, so renaming either
        // still compiles and fails only here, with a null reference.
        settings.Initialize((pProtocolSettings)typeof(Voxmoor.LocalServer.LocalGameServer).Assembly.GetType("Voxmoor.LocalServer.Play.Settings")!
            .GetField("All")!.GetValue(null)!);
        return settings;
    }

    /// <summary>Makes a window's controller with its real model and view, and lets the signal open it.</summary>
    public static Container Open<TController>(Stage stage, string template, ISignal signal, Action<Container>? bind = null)
        where TController : class, IUIElementController
    {
        // The order below counts: substitutes and models first, then the page's own bindings, then
        // the controller, and the signal last.
        var container = HudPages.Prepare(stage);
        // Nothing is sent to a server; pages that need an answer give it to the model themselves.
        container.BindSubstitute<Voxmoor.Service.Network.IProcessActionService>();
        container.BindSelfAndInterfaces<PlayerInventory>().Single();
        container.BindSubstitute<IAdsManager>().ReturnsForAll(true);
        container.BindSubstitute<IToolsService>().SetupProtocolSettings.Returns(Settings());
        // Runs before the loop over the views, so a binding made by the page wins over the general
        // one.
        bind?.Invoke(container);
        if (template.Length > 0)
            HudPages.BindTemplate(container, template, "UIRoot");
        container.BindSelfAndInterfaces<TController>().Single();
        container.Bind<IToolIcon>().To<ToolIcon>();
        container.Bind<ToolIconTemplate>().ToTemplate("View/Shared/ToolIcon", "ToolIcon");
        // Binds every concrete view class of the game's modules that has no binding yet, so a page
        // need not list the views its window uses. HasBinding prevents a second binding for those
        // the page has already made.
        foreach (var type in typeof(GameMenuController).Assembly.GetTypes().Where(type =>
                     type is { IsAbstract: false, IsGenericTypeDefinition: false }
                         && type.Namespace?.StartsWith("Voxmoor.Module", StringComparison.Ordinal) == true &&
                     typeof(Voxmoor.View.IView).IsAssignableFrom(type) && !container.HasBinding(type)))
        {
            container.Bind(type).Single();
        }

        // The inventory gets its 41 stacks before the controller is made, so the window finds the
        // items at its first drawing.
        container.Resolve<PlayerInventory>().Initialize(Things(41));
        HudPages.Make<TController>(container);
        HudPages.Fill(container);
        // Publish is generic, and the variable's static type is just ISignal. A direct call would
        // publish under that type and miss listeners of the concrete signal, so the method is
        // built for the signal's runtime type. The controller already exists here and can hear it.
        typeof(MySignals).GetMethods().First(method => method is { Name: "Publish", IsGenericMethod: true } && method.GetParameters().Length == 1)
            .MakeGenericMethod(signal.GetType()).Invoke(container.Resolve<MySignals>(), [signal]);
        // Leaves enough frames for the delayed steps of the pages, which wait 10 or 15.
        stage.Frames = 40;
        return container;
    }
}
