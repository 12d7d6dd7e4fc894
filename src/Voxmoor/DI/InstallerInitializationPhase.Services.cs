/*
 * Registers the working classes behind the game: configuration, light and textures, the network,
 * builders for blocks and items, input, factories, and services for clans, notifications and
 * enchantments. Most are Single, as they are shared tools or hold state that must agree across the
 * program. The network classes and the downloader are Transient, so that each user works with its
 * own. The order of the lines matters little, since a binding only says what to make when it is
 * asked for.
 */
using Service.PushMessaging;
using Voxmoor.Model.Environment;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Particles;
using Voxmoor.Service;
using Voxmoor.Service.ChunkContent;
using Voxmoor.Service.Clans;
using Voxmoor.Service.Clans.Icon;
using Voxmoor.Service.Configuration;
using Voxmoor.Service.CrashWatcher;
using Voxmoor.Service.Enchantment;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.Service.InventoryProtection;
using Voxmoor.Service.Map;
using Voxmoor.Service.NativeAds;
using Voxmoor.Service.Network;
using Voxmoor.Service.Notification;
using Voxmoor.Service.Options;
using Voxmoor.Service.Survival;
using Voxmoor.Service.Tools;
using Voxmoor.Service.UserInput;
using Voxmoor.Tools.Pool;
using Voxmoor.View.Factory;
using Voxmoor.View.Game.HUD.Controls;

namespace Voxmoor.DI;

public sealed partial class InstallerInitializationPhase
{
    /// <summary>Services, builders and factories.</summary>
    private void BindServices()
    {
        // Reachable by its class and by its interfaces, with one object behind them, so options
        // loaded through one contract are seen through the others.
        SingleAndInterfaces<OptionsService>();
        Single<IGameConfigurationService, GameConfigurationService>();
        Single<IGameConfigurationProcessor, GameConfigurationProcessor>();
        Single<IAnimateTexturesService, AnimateTexturesService>();
        Single<IBlocksProcessService, BlocksProcessService>();
        Single<ILightCalculationService, LightCalculationService>();
        Single<ITextureMapService, TextureMapService>();
        Single<ICoordinatesOffsetService, CoordinatesOffsetService>();
        Single<IToolsService, ToolsService>();
        Single<IProcessActionService, ProcessActionService>();
        // Service, reader and writer are new for each request, so two connections do not share
        // buffers or position. The Func bound in BindConnection relies on this: each call of it
        // resolves a fresh service.
        Transient<INetworkService, NetworkService>();
        Transient<INetworkReader, NetworkReader>();
        Transient<INetworkWriter, NetworkWriter>();
        Single<IRayBoxCollisionService, RayBoxCollisionService>();
        Single<IBlockBuilder, BlockBuilder>();
        Single<IChunkletBuilder, ChunkletBuilder>();
        Single<IFlowerPotBuilder, FlowerPotBuilder>();
        // The one block builder in this group without an interface; its users name the class.
        Single<HoneyBlockBuilder>();
        Single<IHandBuilder, HandBuilder>();
        Single<IItemMeshBuilder, ItemMeshBuilder>();
        Single<IPortalBuilder, PortalBuilder>();
        Single<ITextureMeshCreator, TextureMeshCreator>();
        Single<IBiomeColorService, BiomeColorService>();
        // This line and the next bind the same contract without an id to tell them apart. Whoever
        // uses IBiomeColorGen has to reckon with two generators, and a further biome adds a line
        // here.
        Single<IBiomeColorGen, DefaultBiomeColorGen>();
        Single<IBiomeColorGen, SwamplandBiomeColorGen>();
        Single<IPlayerInputService, PlayerInputService>();
        Single<ITouchInputController, TouchInputController>();
        Single<IKeyboardInputService, KeyboardInputService>();
        Single<IFingerInputService, FingerInputService>();
        Single<IEntityInteractionService, EntityInteractionService>();
        Single<IFingerGesturesWrapper, FingerGesturesWrapper>();
        Single<IChunkContentProvider, ChunkContentProvider>();
        Single<IChunkletSceneObjectFactory, ChunkletSceneObjectFactory>();
        Single<IChunkletColliderFactory, ChunkletColliderFactory>();
        Single<IBlockBuilderFactory, BlockBuilderFactory>();
        // The factory is Single while IChunkContent itself is Transient in BindModels: one maker,
        // many products. IMeshDataFactory and IMeshData are split in the same way.
        Single<IChunkContentFactory, ChunkContentFactory>();
        Single<IMeshDataFactory, MeshDataFactory>();
        Single<IBlockDataFactory, BlockDataFactory>();
        Single<IBlockFactory, BlockFactory>();
        Single<IItemStackFactory, ItemStackFactory>();
        // Given as Type objects because the type argument stays open; a pool for a new type needs
        // no line of its own.
        Open(typeof(IPoolableFactory<>), typeof(PoolableFactory<>));
        Single<ISceneObjectPoolFactory, SceneObjectPoolFactory>();
        Single<IParticleFactory, ParticleFactory>();
        // Transient, so that downloads running side by side do not share one object.
        Transient<IDownloader, Downloader>();
        Single<IPushMessagingService, PushMessagingService>();
        Single<IServerNotificationListenerService, ServerNotificationListenerService>();
        Single<IPortalActivationService, PortalActivationService>();
        Single<IEnchantmentService, EnchantmentService>();
        Single<IInventoryProtectionService, InventoryProtectionService>();
        // Uses AtOnce, as does the crash watcher at the end, where the neighbours use Single. Keep
        // the difference when moving lines, as it is about when the object is made.
        AtOnce<IClansService, ClansService>();
        Single<IRedDotNotificationService, RedDotNotificationService>();
        Single<IClanLogosContainer, ClanLogosContainer>();
        Single<IClanIconCreationService, ClanIconCreationService>();
        AtOnce<ICrashWatcherService, CrashWatcherService>();
    }
}
