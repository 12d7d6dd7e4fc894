using Voxmoor.Controller.Shared.Spinner;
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
        Single<IChatListViewModel, ChatListViewModel>();
        Single<IProtoEventParser, ProtoEventParser>();
        Single<IProtoEventFactory, ProtoEventFactory>();
        SingleAndInterfaces<Account>();
        Single<IClanApplicantItemsListViewModel, ClanApplicantItemsListViewModel>();
        Single<IClansRatingWindowItemsListViewModel, ClansRatingWindowItemsListViewModel>();
        Single<IMyClanWindowItemsListViewModel, MyClanWindowItemsListViewModel>();
        Transient<IUserStatsListViewModel, UserStatsListViewModel>();
        SingleAndInterfaces<Options>();
        Single<PlayerSkins>();
        Single<IWeatherSettings, WeatherSettings>();
        Single<IBlockSet, BlockSet>();
        Single<IItemFactory, ItemFactory>();
        Single<IItemSet, ItemSet>();
        Single<IItemBlockValidator, ItemBlockValidator>();
        Single<IMaterialResources, MaterialResources>();
        SingleAndInterfaces<SetupProtocolSettings>();
        SingleAndInterfaces<Player>();
        SingleAndInterfaces<PlayerInventory>();
        Single<IMap, Map>();
        Transient<IChunkContent, ChunkContent>();
        Transient<IMeshData, MeshData>();
        Transient<IEnemy, Enemy>();
        Single<IMultipleInputWindowViewModel, MultipleInputWindowViewModel>();
    }
}
