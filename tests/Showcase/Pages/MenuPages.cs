/*
 * Puts the windows behind the main menu on a showcase stage, filled with made-up data. A page
 * prepares a container, binds what its view needs, creates and shows the view, then drives it into
 * the state to be looked at; bindings come first because creating the view resolves them. The
 * three room pages go through ShowRooms and the season and tip pages through ShowSeason. Variants
 * come from environment variables, so one page can show several states without new code.
 */
using Voxmoor.Config;
using Voxmoor.Enums;
using Voxmoor.Enums.View;
using Voxmoor.Model.Options;
using Voxmoor.Model.View.OwnedRooms;
using Voxmoor.Module.LatestUpdate.Controller;
using Voxmoor.Module.LatestUpdate.View;
using Voxmoor.Protocol;
using Voxmoor.Service.Configuration;
using Voxmoor.View.Factory;
using Voxmoor.View.MainMenu.OnlineHelpView;
using Voxmoor.View.OwnedRooms;
using Voxmoor.View.OwnedRooms.List;
using Voxmoor.View.Shared.DropDown.DropDownItem;
using Voxmoor.View.Shared.Options;

namespace Showcase.Pages;

/// <summary>The windows behind the main menu. `SHOW` names a part of one, such as a group of the options.</summary>
internal static class MenuPages
{
    /// <summary>
    /// Read anew from the environment at every use. An unset variable becomes an empty string,
    /// which the pages take as a request for their default.
    /// </summary>
    private static string Part => Environment.GetEnvironmentVariable("SHOW") ?? "";

    /// <summary>
    /// Needs only a substitute configuration service, and shows the options as they are supported
    /// for a creative rentable game.
    /// </summary>
    [ShowcasePage("options")]
    public static void Options(Stage stage)
    {
        stage.Frames = 20;
        var container = Windows.Prepare(stage);
        container.BindSubstitute<IGameConfigurationService>();
        var view = container.Instantiate<OptionsView>();
        view.SetOptionsSupport(GlobalGameType.CreativeRentable);
        container.Resolve<Zorv.View.IViewStack>().Show(view);
        // A missing or unknown name falls back to Profile instead of failing. TryParse is
        // case-sensitive here, so `profile` only reaches Profile through that fallback. The choice
        // is deferred until after the view has been shown.
        stage.Later(() => view.SelectGroup(Enum.TryParse<OptionsGroupType>(Part, out var group) ? group : OptionsGroupType.Profile));
    }

    /// <summary>`SHOW` names another season.</summary>
    [ShowcasePage("season")]
    public static void Season(Stage stage) =>
        ShowSeason<Voxmoor.View.MainMenu.MainMenuView.MainMenuView>(stage, static (view, season) => view.LoadSeasonalResources(season));

    /// <summary>
    /// Fills the loading screen by hand, as no game is being loaded. `TIP` picks a survival tip by
    /// its index and must be a whole number, since int.Parse throws on other text; without it no
    /// tip is set.
    /// </summary>
    [ShowcasePage("season-loading")]
    public static void SeasonWhileLoading(Stage stage) => ShowSeason<Voxmoor.View.ProgressBar.ProgressBarView>(stage, static (view, season) =>
    {
        view.ShowBackground();
        view.GameModeLabel.Text = "Survival";
        if (Environment.GetEnvironmentVariable("TIP") is { } tip)
            view.SetTip(TipType.Survival, int.Parse(tip));
        view.LoadSeasonalResources(season);
    });

    /// <summary>
    /// Finds the tip that needs the most room, to see whether the layout holds it. The season
    /// argument is ignored, so `SHOW` changes nothing here.
    /// </summary>
    [ShowcasePage("loading-tip")]
    public static void LongestTip(Stage stage) => ShowSeason<Voxmoor.View.ProgressBar.ProgressBarView>(stage, static (view, _) =>
    {
        // Pairs every tip type with the indexes 0 to Count - 1 of its tips. A type without tips
        // yields an empty range and adds no pair.
        var tips = Enum.GetValues<TipType>().SelectMany(static type => Enumerable.Range(0, GlobalConfig.Instance.GetTips(type).Count), ValueTuple.Create);
        // The resource key is the type and index joined by an underscore, such as `Survival_3`. A
        // tip without a text counts as length 0, and among equally long ones the first found wins.
        var (type, index) = tips.MaxBy(static tip => LangResources.TryGet(out var text, $"{tip.Item1}_{tip.Item2}", "Tips", false) ? text.Length : 0);
        view.GameModeLabel.Text = "Survival";
        view.SetTip(type, index);
        view.SetProgress(60);
    });

    /// <summary>
    /// With `SHOW` set, its value must name a HelpType, as Enum.Parse throws otherwise, and 1 is
    /// passed as the second argument. Without it the view gets 0xFFFF and 10.
    /// </summary>
    [ShowcasePage("help")]
    public static void Help(Stage stage) => Windows.Show<OnlineHelpView>(stage, view =>
        view.Initialize(Part.Length > 0 ? Enum.Parse<HelpType>(Part) : (HelpType)0xFFFF, Part.Length > 0 ? 1 : 10));

    [ShowcasePage("update")]
    public static void Update(Stage stage)
    {
        var container = Windows.Prepare(stage);
        Windows.BindTemplate(container, "View/MainMenu/LatestUpdateWindow");
        container.BindSubstitute<ILatestUpdateController>();
        var view = container.Instantiate<LatestUpdateDialog>();
        container.Resolve<Zorv.View.IViewStack>().Show(view);
        // Only the exact word `News` selects the news; anything else, an empty value included,
        // shows the critical update.
        if (Part == "News")
            view.SetWhatIsNew();
        else
            view.SetCriticalUpdate();
    }

    [ShowcasePage("rooms")]
    public static void Rooms(Stage stage) => ShowRooms(stage, Part);

    [ShowcasePage("room-new")]
    public static void NewRoom(Stage stage) => ShowRooms(stage, "Create");

    [ShowcasePage("room-edit")]
    public static void EditRoom(Stage stage) => ShowRooms(stage, "Edit");

    /// <summary>
    /// Shared by the three room pages. The part is an OwnedRoomWindowState name, or `Create` or
    /// `Edit` for the room editor, or empty for the Survival state.
    /// </summary>
    private static void ShowRooms(Stage stage, string part)
    {
        stage.Frames = 30;
        var container = Windows.Prepare(stage);
        // The open generic binding serves the factory of any item type, so the template factory
        // resolved further down needs no binding of its own.
        container.Bind(typeof(IPoolableFactory<>)).To(typeof(PoolableFactory<>));
        container.Bind<IStringDropDownItem>().To<StringDropDownItem>();
        container.Bind<IDropDownPriceItem>().To<DropDownPriceItem>();
        container.Bind<ITemplateListItem>().To<TemplateListItem>();
        container.Bind<IOwnedRoomsListItem>().To<OwnedRoomsListItem>();
        container.Bind<IOwnedRoomsExtendedListItem>().To<OwnedRoomsExtendedListItem>();
        container.Bind<ILabelListItemFactory<IOwnedRoomsListItem>>().To<OwnedRoomsListItemsFactory>();
        container.Bind<ILabelListItemFactory<IOwnedRoomsExtendedListItem>>().To<OwnMapsListItemsFactory>();
        container.BindSubstitute<IAccount>();
        var view = container.Instantiate<OwnedRoomsView>();
        container.Resolve<Zorv.View.IViewStack>().Show(view);
        view.UpdateOwnMapsTabLabel(1, 2);
        // These ids are what TemplateId refers to: the edited room below uses 2, and the listed
        // rooms use them among others.
        foreach (var template in new pMapTemplate[] { new() { Id = 1, Name = "Flat" }, new() { Id = 2, Name = "Hills" } })
            view.CreateOwnedRoomPartialWidget.SetTemplateItem(template, container.Resolve<IPoolableFactory<ITemplateListItem>>().Create());
        // The remainders mix the cases a list has to draw. Room 1 has a long name, template 1,
        // owner 1 and Survival; room 2 has a short name, template 2, owner 0 and Creative; room 3
        // has template -1 and a null flag where room 1 has true and room 2 false.
        var rooms = Enumerable.Range(1, 12).Select(i => new Room(new pRoom
        {
            Id = i,
            Name = i % 3 == 1 ? $"The great castle of the northern lake {i}" : $"Hut {i}",
            TemplateId = i % 4 == 3 ? -1 : i % 3,
            Likes = i * 7,
            Visits = i * 91,
            Online = i % 5,
            DaysTillExpiration = 365 - i,
            OwnerId = i % 2,
            GameMode = i % 2 == 0 ? pGameMode.Creative : pGameMode.Survival,
        }, 1, Voxmoor.Model.Core.FriendshipStatus.None, i % 3 == 0 ? null : i % 3 == 1, i == 2)).ToList();
        stage.Later(() =>
        {
            // Both names are also members of OwnedRoomsEditType, so the part can be parsed
            // straight into the edit mode. The early return keeps the list code below from parsing
            // them as a window state, which would throw if it has no such members.
            if (part is "Create" or "Edit")
            {
                view.ShowCreateRoomWindow(new pRoom { Name = "Hut", TemplateId = 2, GameMode = pGameMode.Survival, JoinPrivilege = pMapPrivilege.All },
                    Enum.Parse<OwnedRoomsEditType>(part));
                view.CreateOwnedRoomPartialWidget.SetEditRoomPrice(Voxmoor.Model.Core.Sales.Money.Gems(40));
                return;
            }

            view.SetState(part.Length > 0 ? Enum.Parse<OwnedRoomWindowState>(part) : OwnedRoomWindowState.Survival);
            if (part == "OwnMaps")
                view.ShowOwnMapsPartial();
            if (part == "Find")
                view.ShowFindRoomsPartial();
            // Own maps and search results fill one list each, while other states fill three: by
            // likes, by online and newest.
            foreach (var filter in part == "OwnMaps" ? [OwnedRoomsFilter.OwnMaps] : part == "Find" ? [OwnedRoomsFilter.Found]
                         : new[] { OwnedRoomsFilter.ByLikes, OwnedRoomsFilter.ByOnline, OwnedRoomsFilter.Newest })
            {
                var model = new OwnedRoomListWindowViewModel();
                // A search page passes null instead of the rooms, which shows the list without any
                // results. The other lists get their own copy of the same twelve rooms.
                model.SetItems(part == "Find" ? null : [.. rooms], filter);
                view.SetListsContent(model, filter);
            }
        });
    }

    /// <summary>
    /// Shows any view that has seasonal looks. The load callback runs after the view is on the
    /// stack and receives the season from `SHOW`, or Christmas when that is empty.
    /// </summary>
    private static void ShowSeason<TView>(Stage stage, Action<TView, string> load) where TView : class, Zorv.View.IView
    {
        var container = Windows.Prepare(stage);
        container.Bind(typeof(IPoolableFactory<>)).To(typeof(PoolableFactory<>));
        container.Bind<IStringDropDownItem>().To<StringDropDownItem>();
        container.Bind<Voxmoor.View.Store.Common.IMoreMoneyComponent>().To<Voxmoor.View.Store.Common.MoreMoneyComponent>();
        var view = container.Instantiate<TView>();
        container.Resolve<Zorv.View.IViewStack>().Show(view);
        load(view, Part.Length > 0 ? Part : "Christmas");
    }

    /// <summary>
    /// `SHOW` is the number of times to page to the right: `2` presses the button twice, and text
    /// that isn't a number presses it zero times.
    /// </summary>
    [ShowcasePage("servers")]
    public static void Servers(Stage stage)
    {
        stage.Frames = 20;
        var container = Windows.Prepare(stage);
        container.BindSelfAndInterfaces<Options>().Single();
        container.Bind<Voxmoor.Service.Options.IOptionsService>().To<Voxmoor.Service.Options.OptionsService>().Single();
        var configuration = new Voxmoor.Model.View.GameConfiguration.GameConfiguration();
        // Makes servers 1 to 3 with one survival mode each, tied together by ServerId. The
        // critical versions run from 163 to 165.
        for (var i = 1; i < 4; i++)
        {
            configuration.Servers.Add(new() { Id = i, Address = $"play{i}.example.org", Port = 7443, CriticalVersion = 162 + i });
            configuration.Modes.Add(new() { Id = i, ServerId = i, Type = GlobalGameType.Survival });
        }

        // The configuration must be in place before the view is created, because the substitute is
        // what hands the server list to it.
        container.BindSubstitute<IGameConfigurationService>().Configuration.Returns(configuration);
        var view = container.Instantiate<Voxmoor.View.SelectServer.SelectServerView>();
        view.Show();
        stage.Later(() =>
        {
            // The button is looked up again for every press, so no reference to it is kept while
            // the page changes.
            for (var i = 0; i < (int.TryParse(Part, out var page) ? page : 0); i++)
                view.RootSceneObject.GetComponentsInChildren<Voxmoor.Tools.UiExtensions.UIButtonAdv>().First(b => b.Name == "RightButton").OnClicked();
        });
    }
}
