/*
 * Registers windows, widgets, dialogs, list rows and the player's views in the main container.
 * Nearly every call queues a phase of its own through the helpers of this class, and nothing is
 * built here: an object appears when something first asks for it. The helper decides its lifetime:
 * Single shares one object, Transient sets no sharing, and Named keeps one for each id. Template
 * and TemplateObject tie a class to a template by path and name, so a renamed template shows up
 * only when it's resolved, not when it's compiled.
 */
using Voxmoor.View;
using Voxmoor.View.Entity;
using Voxmoor.View.Entity.Player;
using Voxmoor.View.Friendship;
using Voxmoor.View.Game.HUD.Stats.HungerStats;
using Voxmoor.View.Game.HUD.Stats.LivesStats;
using Voxmoor.View.MainMenu.GameModeSelect.GameModeListItem;
using Voxmoor.View.MainMenu.MainMenuView;
using Voxmoor.View.OwnedRooms.List;
using Voxmoor.View.OwnedRooms.Partial;
using Voxmoor.View.Particle;
using Voxmoor.View.ProgressBar;
using Voxmoor.View.Shared.AdsTools;
using Voxmoor.View.Shared.DropDown.DropDownItem;
using Voxmoor.View.Shared.ListItems;
using Voxmoor.View.Shared.MiscStatsItem;
using Voxmoor.View.Shared.Scroll;
using Voxmoor.View.Shared.SpriteDisplayer;
using Voxmoor.View.Shared.StatusEffectItem;
using Voxmoor.View.Shared.ToolButton;
using Voxmoor.View.Shared.Windows.DialogWindow;
using Voxmoor.View.Shared.Windows.HomePointWindow;
using Voxmoor.View.Shared.Windows.MultipleInputWindow;
using Voxmoor.View.Shared.Windows.ReportWindow;
using Voxmoor.View.Shared.Windows.WayPointWindow;
using Voxmoor.View.Store.BuyStoreItemWindow;

namespace Voxmoor.DI;

public sealed partial class InstallerInitializationPhase
{
    /// <summary>Windows, widgets, dialogs and their rows.</summary>
    private void BindWindows()
    {
        // Open generics can't be written as type arguments, hence typeof. One binding serves every
        // closed form: a request for the list of some T gets OwnedRoomsItemsList of the same T.
        // The compiler doesn't check here that the class fits the contract.
        Open(typeof(IOwnedRoomsItemsList<>), typeof(OwnedRoomsItemsList<>));
        // Bound without an interface, so users have to ask for the class itself.
        Transient<HomePointItemsList>();
        Transient<WayPointItemsList>();
        Single<IMainMenuView, MainMenuView>();
        Single<IPlayerEntityView, PlayerEntityView>();
        // Three views share one contract and differ only by id. A request has to carry exactly one
        // of these strings, and a misspelt one is found only at run time.
        Named<IPlayerView, FPPlayerView>("FirstPerson");
        Named<IPlayerView, TPPlayerView>("ThirdPerson");
        Named<IPlayerView, SPPlayerView>("SecondPerson");
        // Into limits a binding to the class that receives it. Each player view can thus ask for a
        // plain IAnimationView without an id and still get the one that suits it. A new player
        // view needs its own entry here.
        Phase(static container => container.Bind<IAnimationView>().To<FpAnimationView>().Into(typeof(FPPlayerView)).Single());
        // One binding covers both outside views, so the third-person and the second-person view
        // get their animation from the same Single.
        Phase(static container => container.Bind<IAnimationView>().To<TpAnimationView>().Into(typeof(TPPlayerView), typeof(SPPlayerView)).Single());
        Phase(static container => container.Bind<IPlayerCameraView>().To<FPCameraView>().Into(typeof(FPPlayerView)).Single());
        Phase(static container => container.Bind<IPlayerCameraView>().To<TPCameraView>().Into(typeof(TPPlayerView)).Single());
        // Bound by its class and not as IPlayerCameraView: the two conditional camera bindings
        // above cover only FPPlayerView and TPPlayerView, so second-person code has to ask for
        // SPCameraView.
        Single<SPCameraView>();
        Single<IPlayerHand, PlayerHand>();
        Transient<IPlayerBody, PlayerBody>();
        // No scene path is given, so null is assigned as the path when the component is
        // instantiated. The template class has to be a scene Component, because the helper casts
        // to it.
        Template<PlayerBodyTemplate>("Entity/PlayerModel", "PlayerBody");
        Transient<IBlockPlayerBody, BlockPlayerBody>();
        Template<BlockPlayerBodyTemplate>("Entity/BlockPlayerBody", "BlockPlayerBody");
        Transient<IWaterPush, WaterPush>();
        Single<IProgressBarView, ProgressBarView>();
        // Gives the template's object to LivesStatsWidget alone, placed under the HUD path. It
        // doesn't bind the widget itself. The scene path has to match the names in the UI tree.
        TemplateObject<LivesStatsWidget>("View/Game/HUD/Stats/LivesStats", "LivesStats", "UIRoot/GameView/Game/HUD");
        TemplateObject<HungerStatsWidget>("View/Game/HUD/Stats/HungerStats", "HungerStats", "UIRoot/GameView/Game/HUD");
        Single<IScreenFader, ScreenFader>();
        Single<IAverageFPS, AverageFPS>();
        // Queues its own phases at this point, so they run between those of the lines around it.
        BindParticles();
        Transient<IGlyphParticle, GlyphParticle>();
        Transient<IStatusEffectItem, StatusEffectItem>();
        Transient<ILabelListItem, LabelListItem>();
        Transient<IGameModeListItem, GameModeListItem>();
        Transient<IIconListItem, IconListItem>();
        Transient<ITextureListItem, TextureListItem>();
        Transient<ITextureSelectorScroll, TextureSelectorScroll>();
        Transient<IToolIcon, ToolIcon>();
        Template<ToolIconTemplate>("View/Shared/ToolIcon", "ToolIcon");
        Transient<IMiscStatsItem, MiscStatsItem>();
        Transient<IChatItem, ChatItem>();
        Single<IMultipleInputDialog, MultipleInputDialog>();
        Single<ThanksAfterReviewDialog>();
        Single<ITermsOfServiceFancyDialog, TermsOfServiceFancyDialog>();
        Single<ReportAbuseDialog>();
        Single<WayPointEditDialog>();
        Single<IBannerBackgroundsWidget, BannerBackgroundsWidget>();
        Transient<IStringDropDownItem, StringDropDownItem>();
        Transient<ISpawnZoneDropDownItem, SpawnZoneDropDownItem>();
        Transient<IHudDropDownItem, HudDropDownItem>();
        Transient<IRentChunkButtonTypeDropDownItem, RentChunkButtonTypeDropDownItem>();
        Single<ISpriteDisplayerWidget, SpriteDisplayerWidget>();
        // Open like the rooms list above: each type argument gets its own closed ButtonEvents.
        Open(typeof(IButtonEvents<>), typeof(ButtonEvents<>));
        Transient<IChatTypeDropDownItem, ChatTypeDropDownItem>();
        Transient<IClanRoleDropDownItem, ClanRoleDropDownItem>();
        Transient<IDropDownPriceItem, DropDownPriceItem>();
        Transient<HomePointListItem>();
        Transient<WayPointListItem>();
        Single<IRewardedVideoDialog, RewardedVideoDialog>();
        // The flag adds Single to the template binding, so the one dialog above keeps one template
        // component. The other templates in this method leave it out.
        Template<RewardedVideoDialogTemplate>("View/Store/RewardedVideoStoreItemWindow", "RewardedVideoStoreItemWindow", "UIRoot", single: true);
        Single<ICreateOwnedRoomPartialWidget, CreateOwnedRoomPartialWidget>();
        Single<IOwnMapsPartialWidget, OwnMapsPartialWidget>();
        Single<IFindRoomsPartialWidget, FindRoomsPartialWidget>();
        Single<IFriendsRoomsPartialWidget, FriendsRoomsPartialWidget>();
        Single<IRecentRoomsPartialWidget, RecentRoomsPartialWidget>();
        Single<ITwoCheckboxDialog, TwoCheckboxDialog>();
        Single<ITwoCheckboxInputDialog, TwoCheckboxInputDialog>();
    }
}
