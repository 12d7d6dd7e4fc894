/*
 * Shows the map HUD, the inventory windows and item icons on showcase pages, built from the game's
 * own classes, with substitutes where no fitting class is found. A page goes through ShowHud,
 * ShowInventory or ShowIcons, and these start from Prepare, which returns a container with a
 * sample world, the item set and a substitute player. BindTemplate and Make then build views and
 * controllers through Try, which binds a missing contract and builds again. Data comes last, by
 * Fill and the page's own callback, because the controllers must exist before signals are
 * published to them.
 */
using System.Numerics;
using GameEngine.Injection;
using GameEngine.Scene;
using Voxmoor.Controller.Game;
using Voxmoor.Controller.Game.HUD;
using Voxmoor.DI;
using Voxmoor.Enums;
using Voxmoor.Enums.View;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Map.Item.Data;
using Voxmoor.Module.Map.Inventory.Controller;
using Voxmoor.Module.Map.Inventory.Model;
using Voxmoor.Module.Map.Inventory.View;
using Voxmoor.Protocol;
using Voxmoor.Service.Map;
using Voxmoor.Signals.Map.Inventory.Model;
using Voxmoor.Signals.Map.Inventory.Navigation;
using Voxmoor.Signals.Map.Player.Model;
using Voxmoor.Tools.Pool;
using Voxmoor.View;
using Voxmoor.View.Factory;
using Voxmoor.View.Game;
using Voxmoor.View.Materials;
using Zorv.Signal;

namespace Showcase.Pages;

/// <summary>The HUD of a map with its real parts, over stand-ins of the game.</summary>
internal static class HudPages
{
    /// <summary>
    /// The index of an entry is the inventory slot it gets in Fill, so an entry added in the middle
    /// shifts those after it. Size is cast to byte there and must stay at 255 or below: 300 would
    /// turn into 44.
    /// </summary>
    private static readonly (int Id, int Size, int Damage)[] Things =
    [
        (276, 1, 300), (257, 1, 220), (3, 64, 0), (5, 23, 0), (53, 12, 0), (44, 8, 0), (260, 5, 0), (50, 40, 0), (261, 1, 100), (58, 1, 0), (20, 16, 0),
        (264, 3, 0), (297, 7, 0), (306, 1, 0), (6, 4, 0), (35, 32, 0), (17, 64, 0), (18, 12, 0), (54, 1, 0), (61, 1, 0), (85, 9, 0), (373, 1, 0),
    ];

    [ShowcasePage("hud-survival")]
    public static void Survival(Stage stage) => ShowHud<SurvivalHUDController>(stage, (_, hud) =>
    {
        // 13 and 15 repeat Health and FoodPoints of the substitute player in Prepare; keep them
        // equal, or the player and these direct calls would disagree.
        hud.SetHealth(13, false);
        hud.SetHunger(15, false);
        hud.ShowOxygenStats(true);
        hud.SetOxygen(6);
        hud.SetAbsorption(5);
        hud.SetBattleMode(true, 400);
        hud.SetEntityActionButtonType(EntityInteractionType.Ride);
        hud.AddSystemMessage(LangResources.ActionErrors.CantShowStoreInBattle, SystemMessagesType.Warning, FontType.Ui);
    });

    [ShowcasePage("hud-creative")]
    public static void Creative(Stage stage) => ShowHud<CreativeHUDController>(stage, (_, hud) =>
    {
        hud.SetMapSupported(true);
        hud.SetChunkRentEnabled(true);
        hud.Show();
        hud.UpdateTTLInfo("3d 4h", ChunkRentStatus.RentedByCurrentPlayer);
        hud.UpdateHUDColor(ChunkRentStatus.RentedByCurrentPlayer, false, false);
        hud.ShowDirectionArrow(DirectionArrowType.SignPost, new Vector3(100, 64, 300));
    });

    [ShowcasePage("hud-lists")]
    public static void Lists(Stage stage) => ShowHud<CreativeHUDController>(stage, (container, hud) =>
    {
        hud.SetChunkRentEnabled(true);
        hud.EnableManualHighlighting(true);
        hud.Show();
        foreach (var name in new[] { "DropDownButton", "Button" })
        {
            // Opens a drop-down list without a click by switching on its "Items" child. The check
            // for that child skips buttons that share the name but have no list, and First throws
            // if no button fits, so a renamed button stops the page.
            Voxmoor.Tools.UiExtensions.UiExtensions.UIRoot.SceneObject.GetComponentsInChildren<Voxmoor.Tools.UiExtensions.UIButtonAdv>(true)
                .First(button => button.Name == name && button.SceneObject.Find("Items") != null).SceneObject.Find("Items")!.SetActive(true);
        }
    });

    [ShowcasePage("hud-small-game")]
    public static void SmallGame(Stage stage) => ShowHud<MiniGameHUDController>(stage, (_, hud) =>
    {
        hud.SetHealth(20, true);
        hud.SetHunger(20, false);
        hud.UpdateStatsWidget(["Players left: 7", "Kills: 2", "Time: 3:20"]);
        hud.ShowCenterAlertMessage("The game starts in 5 seconds", 60);
    });

    [ShowcasePage("inventory-survival")]
    public static void SurvivalInventory(Stage stage) =>
        ShowInventory<ISurvivalInventory, SurvivalInventory, SurvivalInventoryController>(stage, "SurvivalInventory");

    [ShowcasePage("inventory-creative")]
    public static void CreativeInventory(Stage stage) =>
        ShowInventory<ICreativeInventory, CreativeInventory, CreativeInventoryController>(stage, "CreativeInventory");

    /// <summary>The icons of all flat things, or with a number all variants of those whose ids follow it: `icons 256`.</summary>
    [ShowcasePage("icons")]
    public static void Icons(Stage stage)
    {
        // Argument 0 is the program and 1 the page, so the number is argument 2. A missing or
        // unreadable one gives 0, which selects from all ids with three variants each.
        var first = int.TryParse(Environment.GetCommandLineArgs().ElementAtOrDefault(2), out var number) ? number : 0;
        // The given id itself is included, and each item then shows up to 64 variants. Because
        // ShowIcons cuts the list at 220 icons, a higher starting number is the way to reach later
        // ids.
        ShowIcons(stage, items => items.ItemsByCategories.Values.SelectMany(ids => ids).Where(id => id >= first).Order()
            .Where(id => items[id] is { InventoryBlockType: InventoryBlockType.Flat, DontAddToPalette: false })
            .SelectMany(id => VariantsOf(items[id]).Take(first > 0 ? 64 : 3).Select(metadata => ItemStack.CreateItemStack(id, 1, metadata))));
    }

    /// <summary>Armour, blades and shields in all their looks, and in a colour.</summary>
    [ShowcasePage("icons-looks")]
    public static void Looks(Stage stage) => ShowIcons(stage, items => items.ItemsByCategories.Values.SelectMany(ids => ids).Order()
        .Where(id => items[id] is ItemArmor or ItemAxe or ItemSword or ItemShield)
        .SelectMany(id => Enumerable.Range(0, 9).Select(look => ItemStack.CreateItemStack(id, 1, rgb: look << 24 | 0x3366CC))
            .DistinctBy(stack => stack.Item.GetFace(0, stack.RGB))));

    /// <summary>
    /// Tries metadata from 0 to 8999 and stops once SubItemsCount valid values are found. The scan
    /// is lazy, so a caller that takes three ends it sooner; an item with a count of 0 yields
    /// nothing and gets no icon.
    /// </summary>
    private static IEnumerable<int> VariantsOf(Item item) =>
        Enumerable.Range(0, 9000).Where(metadata => item.IsValidInventoryMetadata((short)metadata)).Take(item.SubItemsCount);

    private static void ShowIcons(Stage stage, Func<IItemSet, IEnumerable<ItemStack>> choose)
    {
        var container = Prepare(stage);
        // 220 icons fill the grid of 20 columns and 11 rows; the rest of the sequence is never
        // computed.
        foreach (var (i, stack) in choose(container.Resolve<IItemSet>()).Take(20 * 11).Index())
        {
            // Needs a new icon on each call, so the binding of ItemIconTemplate in Prepare must
            // stay without Single().
            var icon = container.Resolve<ItemIconTemplate>();
            icon.Initialize(stack);
            icon.SceneObject.Transform.LocalScale = new Vector3(0.3f);
            // Cells are 42 apart and the full grid is centred: x runs from -399 to 399 and y from
            // 210 down to -210. Icon 45 is in column 5 of row 2, at (-189, 126).
            icon.SceneObject.Transform.LocalPosition = new Vector3(i % 20 * 42 - 399, 210 - i / 20 * 42, 0);
        }
    }

    /// <summary>
    /// Builds the game view and a HUD controller of the given type, lets the setup run, then fills
    /// in data. The callback runs after the common data, so what a page sets there wins over the
    /// defaults.
    /// </summary>
    internal static void ShowHud<THud>(Stage stage, Action<Container, THud> fill) where THud : class, IHUDController
    {
        var container = Prepare(stage);
        // Binds the HUD's interfaces up front, leaving alone those Prepare has bound. The query is
        // lazy, so HasBinding is asked just before each Bind. Generic definitions are left out, as
        // Bind could not make a substitute for an open type.
        foreach (var part in typeof(IGameView).Assembly.GetTypes().Where(type => type is { IsInterface: true, IsGenericTypeDefinition: false } &&
                     (type.Namespace!.StartsWith("Voxmoor.View.Game", StringComparison.Ordinal)
                         || type.Namespace.StartsWith("Voxmoor.Module.Map.HUD", StringComparison.Ordinal) ||
                         type.Namespace.StartsWith("Voxmoor.View.Shared", StringComparison.Ordinal)
                         || type.Namespace.StartsWith("Voxmoor.Controller.Game.HUD", StringComparison.Ordinal))
                         && !container.HasBinding(type)))
        {
            Bind(container, part);
        }

        // Its namespace is outside the four scanned above, so it is bound by hand.
        Bind(container, typeof(Voxmoor.Controller.Map.IMapSceneObjectController));
        BindTemplate(container, "View/Game/Game", "UIRoot");
        var game = Make<IGameView>(container);
        // The scene path of the hotbar runs through GameView, which is why the game view is made
        // first.
        BindTemplate(container, "View/Game/HUD/Hotbar", "UIRoot/GameView/Game/HUD");
        // Only the small game's page calls UpdateStatsWidget, so the widget's template is loaded
        // for that controller alone.
        if (typeof(THud) == typeof(MiniGameHUDController))
            BindTemplate(container, "View/Game/HUD/MiniGame/MiniGameStatsWidget", "UIRoot/GameView/Game");
        var hud = Make<THud>(container);
        container.Resolve<Zorv.View.IViewStack>().Show(game);
        var mode = Substitute.For<IHUDInitializer>();
        // Makes each member of the substitute that returns a bool answer true, so the HUD is
        // initialized with all such options on.
        mode.ReturnsForAll(true);
        hud.Initialize(mode);
        // The HUD is set up step by step.
        for (var i = 0; i < 12; i++)
            GameEngine.Loop.GameLoop.Step();
        {
            hud.Show();
            hud.UpdatePositionInfo(40,
                new Voxmoor.Tools.Map.Vector2i(-12, 107),
                new Voxmoor.Tools.Map.Vector3i(3, 64, 9),
                ChunkRentStatus.AvailableForRent,
                true);
            // Fill publishes the shared inventory and player signals; the page's callback has to
            // follow it to keep its own values.
            Fill(container);
            fill(container, hud);
            hud.SelectHotbarSlot(2);
        }
    }

    /// <summary>
    /// The name picks the window template under View/Game/Windows, so it must match a template
    /// there. Model, template, controller and views are bound before Make, because Try would
    /// otherwise choose a binding of its own for a missing one.
    /// </summary>
    private static void ShowInventory<TContract, TModel, TController>(Stage stage, string name)
        where TModel : class, TContract where TController : class, Voxmoor.Controller.IUIElementController where TContract : class
    {
        var container = Prepare(stage);
        container.Bind<TContract>().To<TModel>().Single();
        BindTemplate(container, $"View/Game/Windows/{name}", "UIRoot");
        container.Bind<TController>().Single();
        foreach (var view in new[] { typeof(SurvivalInventoryView), typeof(CreativeInventoryView) })
            container.Bind(view).Single();
        Make<TController>(container);
        Fill(container);
        // Sent last: the controller made above has to exist to receive it, and the slots are
        // filled by then.
        container.Resolve<MySignals>().Publish(new ShowPlayerInventoryViewSignal());
        stage.Frames = 40;
    }

    internal static void Fill(Container container)
    {
        var signals = container.Resolve<MySignals>();
        // The size goes out before the slots, so that slots 0 to 21 fall within a known inventory
        // of 41. The remaining 19 get no signal.
        signals.Publish(new MyInventorySizeUpdatedSignal(41));
        for (var i = 0; i < Things.Length; i++)
            signals.Publish(new MyInventorySlotUpdatedSignal(i, ItemStack.CreateItemStack(Things[i].Id, (byte)Things[i].Size, Things[i].Damage)));
        // These two signals carry no values; the matching health, armour and effects are set on
        // the substitute player in Prepare.
        signals.Publish(new StatusEffectsUpdatedSignal());
        signals.Publish(new MyPlayerUpdatedSignal());
    }

    /// <summary>
    /// Sets up what the pages share. The sample world has a container of its own, and its services
    /// are passed on as instances, so that blocks, map, materials and mesh builder belong to one
    /// and the same world.
    /// </summary>
    internal static Container Prepare(Stage stage)
    {
        var container = Windows.Prepare(stage);
        stage.Frames = 40;
        var world = new SampleWorld();
        container.Bind<IMaterialResources>().ToInstance(world.Container.Resolve<IMaterialResources>());
        // The object is dropped at once, so only what its constructor does counts here.
        _ = new Voxmoor.Model.Core.PlayerSkins(world.Container.Resolve<IMaterialResources>());
        container.Bind<ICoordinatesOffsetService>().ToInstance(world.Container.Resolve<ICoordinatesOffsetService>());
        container.Bind<IBlockSet>().ToInstance(world.Blocks);
        container.Bind<IMap>().ToInstance(world.Map);
        container.Bind<IItemMeshBuilder>().ToInstance(world.Container.Resolve<IItemMeshBuilder>());
        container.Bind<IItemFactory>().To<ItemFactory>().Single();
        // Answers true to every bool question, so no item is refused for its block.
        container.BindSubstitute<IItemBlockValidator>().ReturnsForAll(true);
        container.Bind<IItemStackFactory>().To<ItemStackFactory>().Single();
        container.Bind<IItemSet>().To<ItemSet>().Single();
        // The result is ignored; the call makes the item set get built here, after the factories
        // and the validator bound above.
        container.Resolve<IItemSet>();
        // A substitute returns defaults such as 0 and false for plain values, so whatever the HUD
        // should show of the player has to be set here.
        var player = container.BindSubstitute<IPlayer>();
        player.IsAlive.Returns(true);
        player.Health.Returns(13);
        player.FoodPoints.Returns(15);
        player.ArmorPoints.Returns(11);
        player.StatusEffectsList.Returns(
        [
            new(0, 900, pStatusEffectType.MovementSpeed, 0), new(1, 4000, pStatusEffectType.Regeneration, 0), new(0, 300, pStatusEffectType.Poison, 0),
        ]);
        // Open generic bindings: a request for IPoolableFactory of some type is met by
        // PoolableFactory of that type, without a line for each.
        container.Bind(typeof(IPoolableFactory<>)).To(typeof(PoolableFactory<>));
        container.Bind(typeof(IButtonEvents<>)).To(typeof(ButtonEvents<>));
        container.Bind<SlotAnimationFactory>().Single();
        container.Bind<SlotMovementAnimation>();
        container.Bind<InventorySlotWidget>();
        container.Bind<InventorySlotTemplate>().ToTemplate("View/Game/Widget/InventorySlot", "InventorySlot");
        // Icons are assigned to UIRoot when instantiated, so callers such as ShowIcons only set
        // scale and position.
        container.Bind<ItemIconTemplate>().ToTemplate("View/Game/Widget/ItemIcon", "ItemIcon")
            .OnInstantiated((_, icon) => ((Component)icon).SceneObject.AssignScenePath("UIRoot"));
        return container;
    }

    /// <summary>
    /// Instantiates a template, named after the last part of its path, and puts it at the given
    /// scene path. The template components on the root object are then bound by their concrete
    /// type, so controllers built later receive this very view; components on child objects are not
    /// bound.
    /// </summary>
    internal static void BindTemplate(Container container, string path, string place)
    {
        var root = (SceneObject)Try(container, () => container.InstantiateTemplate(path, path.Split('/')[^1]));
        root.AssignScenePath(place);
        foreach (var component in root.Components.OfType<Zorv.View.BaseTemplate>())
            container.Bind(component.GetType()).ToInstance(component);
    }

    /// <summary>Builds something; what it needs is the class with the interface's name, or a stand-in.</summary>
    internal static T Make<T>(Container container) where T : class =>
        Try(container, () => container.HasBinding(typeof(T)) || typeof(T).IsInterface ? container.Resolve<T>() : container.Instantiate<T>());

    /// <summary>
    /// Repeats the build, adding one binding per failure, until it succeeds. The delegate may
    /// therefore run many times and must bear being repeated. An exception that Missing can't read
    /// passes the filter by and reaches the caller.
    /// </summary>
    private static T Try<T>(Container container, Func<T> make)
    {
        while (true)
        {
            try
            {
                return make();
            }
            catch (Exception e) when (Missing(e) is { } contract)
            {
                Bind(container, contract);
            }
        }
    }

    /// <summary>
    /// Reads the missing contract from the error text, so it depends on the container's exact
    /// wording. Null means the failure is of another kind or the type is not in the game's
    /// assembly.
    /// </summary>
    private static Type? Missing(Exception e)
    {
        // Nested builds may wrap the error, so the innermost exception is read, and only its first
        // line.
        var message = e.GetBaseException().Message.Split('\n')[0];
        const string start = "Nothing is bound for ";
        if (!message.Contains(start))
            return null;
        // Cuts generic arguments: "Nothing is bound for IFoo<Bar>" gives "IFoo", which the next
        // line matches with the type name "IFoo`1". Namespaces are not compared, so among types of
        // equal name the first one wins.
        var name = message.Split(start)[1].Trim().Split('<')[0];
        return typeof(IGameView).Assembly.GetTypes().FirstOrDefault(type => type.Name.Split('`')[0] == name);
    }

    /// <summary>
    /// Binds an interface to the first concrete class that implements it in the view, HUD or
    /// controller namespaces, whatever that class is called. A contract that is itself a class is
    /// bound to itself.
    /// </summary>
    private static void Bind(Container container, Type contract)
    {
        // The single | binds tighter than &&, so the four namespace tests form one group, and the
        // other conditions apply to each of them. Replacing | with || would need brackets.
        var type = contract.IsInterface
            ? contract.Assembly.GetTypes().FirstOrDefault(type => type is { IsClass: true, IsAbstract: false, IsGenericTypeDefinition: false } &&
                contract.IsAssignableFrom(type)
                && type.Namespace!.Contains(".HUD") | type.Namespace.Contains("View.") | type.Namespace.Contains("Controller.Game")
                    | type.Namespace.Contains("Controller.Shared")
                &&
                !typeof(Voxmoor.Controller.Entity.IPlayerController).IsAssignableFrom(type))
            : contract;
        // The controller is generic and the search above skips generic definitions, so its closed
        // type is named here. This must come before the null check, which would otherwise bind a
        // substitute.
        if (contract.Name == "IPositionInfoController")
            type = typeof(Voxmoor.Controller.Game.HUD.PositionInfo.PositionInfoController<Voxmoor.View.Game.HUD.Position.IPositionInfoWidget>);
        if (contract.Name == "IPositionInfoWidget")
            type = typeof(Voxmoor.View.Game.HUD.Position.PositionInfoWidget);
        // Only an interface can get here without a type. Poolable types are bound without
        // Single(), unlike the rest, which are bound as one shared object.
        if (type == null)
            container.Bind(contract).ToInstance(Substitute.For([contract], []));
        else if (typeof(IPoolable).IsAssignableFrom(type))
            container.Bind(contract).To(type);
        else
            container.Bind(contract).To(type).Single();
    }
}
