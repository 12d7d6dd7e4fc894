/*
 * Registers the state that the rest of the program reads and changes: options, block and item
 * sets, the account, the player, the map, sounds and the models behind list windows. Nearly
 * everything is Single, since two copies of the player or the map would drift apart. What exists
 * many times over, such as chunk contents and meshes, is Transient.
 */
using Voxmoor.Controller.Shared.Spinner;
using Voxmoor.Model.Audio;
using Voxmoor.Model.Core;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Environment;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Network.Protobuf;
using Voxmoor.Model.Options;
using Voxmoor.Model.View.Clans;
using Voxmoor.Model.View.Game.Windows.ListWindows.ChatListWindow;
using Voxmoor.Model.View.HomePoints;
using Voxmoor.Model.View.WayPoints;
using Voxmoor.Model.View.Windows;
using Voxmoor.View.Materials;
using Voxmoor.View.Shared.SpinnerView;

namespace Voxmoor.DI;

public sealed partial class InstallerInitializationPhase
{
    /// <summary>What the game knows: options, blocks, players, mobs, sounds.</summary>
    private void BindModels()
    {
        Transient<ISpinner, Spinner>();
        Single<ISpinnerController, SpinnerController>();
        Single<ISpinnerView, SpinnerView>();
        Single<IClansRatingWindowItemsListViewModel, ClansRatingWindowItemsListViewModel>();
        Single<IMyClanWindowItemsListViewModel, MyClanWindowItemsListViewModel>();
        Single<IClanApplicantItemsListViewModel, ClanApplicantItemsListViewModel>();
        Single<IChatListViewModel, ChatListViewModel>();
        Transient<IUserStatsListViewModel, UserStatsListViewModel>();
        // Each point type is closed by hand and has its own line. A list over a further type needs
        // another line, since these two do not cover it.
        Transient<IPointsWindowItemsListViewModel<IPoint>, PointsWindowItemsListViewModel<IPoint>>();
        Transient<IPointsWindowItemsListViewModel<WayPoint>, PointsWindowItemsListViewModel<WayPoint>>();
        Single<IProtoEventParser, ProtoEventParser>();
        Single<IProtoEventFactory, ProtoEventFactory>();
        Single<IEditableOptions, Options>();
        // IOptions leads on to IEditableOptions instead of naming Options again. Because that
        // contract is Single, readers and writers hold the same object, and a changed option is
        // visible to both.
        Phase(static container => container.Bind<IOptions>().ToContract<IEditableOptions>());
        Single<IBlockSet, BlockSet>();
        Single<IItemSet, ItemSet>();
        Single<IItemBlockValidator, ItemBlockValidator>();
        Single<IMaterialResources, MaterialResources>();
        SingleAndInterfaces<SetupProtocolSettings>();
        Single<IAccount, Account>();
        // The one Player can be asked for by its class or by an interface it implements, and the
        // answer is the same object. The inventory below works the same way.
        SingleAndInterfaces<Player>();
        SingleAndInterfaces<PlayerInventory>();
        Single<IMap, Map>();
        // Chunks must not share contents or meshes, so each request makes a new one.
        Transient<IChunkContent, ChunkContent>();
        Transient<IMeshData, MeshData>();
        Single<IRender, Render>();
        Single<IAudio, Audio>();
        Single<IMobAttackAudio, MobAttackAudio>();
        Single<IMobHurtAudio, MobHurtAudio>();
        Single<IMobSpecificAudio, MobSpecificAudio>();
        Single<IMobIdleAudio, MobIdleAudio>();
        Single<IMobDieAudio, MobDieAudio>();
        Single<IGuiAudio, GuiAudio>();
        Single<IMiniGamesAudio, MiniGamesAudio>();
        Single<IPlayerAudio, PlayerAudio>();
        Single<IMultipleInputWindowViewModel, MultipleInputWindowViewModel>();
        Single<HomePointEditViewModel>();
        Single<WayPointEditViewModel>();
        Single<IWeatherSettings, WeatherSettings>();
    }
}
