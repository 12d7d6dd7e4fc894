using System.Collections.Concurrent;
using GameEngine.Injection;

namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>Builds each builder once, when the first kind asks for it.</summary>
public class BlockBuilderFactory(Container kernel) : IBlockBuilderFactory
{
    private readonly ConcurrentDictionary<Type, IBlockBuilder> _builders = new();

    public IBlockBuilder CreateAlongSideBlockBuilder() => Get<AlongSideBlockBuilder>();
    public IBlockBuilder CreateAnvilBuilder() => Get<AnvilBuilder>();
    public IBlockBuilder CreateAsymmetricBuilder() => Get<AsymmetricBlockBuilder>();
    public IBlockBuilder CreateBambooBuilder() => Get<BambooBuilder>();
    public IBlockBuilder CreateBeaconBlockBuilder() => Get<BeaconBlockBuilder>();
    public IBlockBuilder CreateBedBuilder() => Get<BedBlockBuilder>();
    public IBlockBuilder CreateBrewingStandBlockBuilder() => Get<BrewingStandBuilder>();
    public IBlockBuilder CreateButtonBuilder() => Get<ButtonBuilder>();
    public IBlockBuilder CreateCactusBuilder() => Get<CactusBuilder>();
    public IBlockBuilder CreateCakeBuilder() => Get<CakeBuilder>();
    public IBlockBuilder CreateCauldronBuilder() => Get<CauldronBuilder>();
    public IBlockBuilder CreateCobbleStoneWallBuilder() => Get<CobbleStoneWallBuilder>();
    public IBlockBuilder CreateColoredBlockBuilder() => Get<ColoredBlockBuilder>();
    public IBlockBuilder CreateColoredCrossPaneBuilder() => Get<ColoredCrossPaneBuilder>();
    public IBlockBuilder CreateCrossBuilder() => Get<CrossBuilder>();
    public IBlockBuilder CreateCrossPaneBuilder() => Get<CrossPaneBuilder>();
    public IBlockBuilder CreateDirectionalBlockBuilder() => Get<DirectionalBlockBuilder>();
    public IBlockBuilder CreateDirtWithGrassBuilder() => Get<DirtWithGrassBuilder>();
    public IBlockBuilder CreateDoorBlockBuilder() => Get<DoorBuilder>();
    public IBlockBuilder CreateDoublePlantsBuilder() => Get<DoublePlantsBuilder>();
    public IBlockBuilder CreateFenceBuilder() => Get<FenceBuilder>();
    public IBlockBuilder CreateFenceGateBuilder() => Get<FenceGateBuilder>();
    public IBlockBuilder CreateFireBuilder() => Get<FireBuilder>();
    public IBlockBuilder CreateFlowerPotBuilder() => Get<FlowerPotBuilder>();
    public IBlockBuilder CreateFlowingBuilder() => Get<FlowingBuilder>();
    public IBlockBuilder CreateGrassBuilder() => Get<GrassBuilder>();
    public IBlockBuilder CreateGridBuilder() => Get<GridBuilder>();
    public IBlockBuilder CreateHoneyBlockBuilder() => Get<HoneyBlockBuilder>();
    public IBlockBuilder CreateHopperBuilder() => Get<HopperBuilder>();
    public IBlockBuilder CreateLeavesBuilder() => Get<LeavesBuilder>();
    public IBlockBuilder CreateLeverBuilder() => Get<LeverBuilder>();
    public IBlockBuilder CreateLilyPadBuilder() => Get<LilyPadBlockBuilder>();
    public IBlockBuilder CreateLogBlockBuilder() => Get<LogBuilder>();
    /// <summary>The map's controller asks the same one for its effect.</summary>
    public IBlockBuilder CreatePortalBuilder() => kernel.Resolve<IPortalBuilder>();

    public IBlockBuilder CreatePressurePlateBuilder() => Get<PressurePlateBuilder>();
    public IBlockBuilder CreateQuartzBlockBuilder() => Get<QuartzBlockBuilder>();
    public IBlockBuilder CreateRedstoneComparatorBuilder() => Get<RedstoneComparatorBuilder>();
    public IBlockBuilder CreateRedstoneRepeaterBuilder() => Get<RedstoneRepeaterBuilder>();
    public IBlockBuilder CreateRedstoneWireBuilder() => Get<RedstoneWireBuilder>();
    public IBlockBuilder CreateSimpleBlockBuilder() => Get<BlockBuilder>();
    public IBlockBuilder CreateSimpleLightBlockBuilder() => Get<SimpleLightBlockBuilder>();
    public IBlockBuilder CreateSlabBuilder() => Get<SlabBuilder>();
    public IBlockBuilder CreateSlimeBlockBuilder() => Get<SlimeBlockBuilder>();
    public IBlockBuilder CreateSnowPlateBuilder() => Get<SnowPlateBuilder>();
    public IBlockBuilder CreateStainedGlassBlockBuilder() => Get<StainedGlassBlockBuilder>();
    public IBlockBuilder CreateStairsBlockBuilder() => Get<StairsBuilder>();
    public IBlockBuilder CreateStandingBannerBuilder() => Get<StandingBannerBuilder>();
    public IBlockBuilder CreateStandingSignBuilder() => Get<StandingSignBuilder>();
    public IBlockBuilder CreateStemBuilder() => Get<StemBuilder>();
    public IBlockBuilder CreateTorchBuilder() => Get<TorchBuilder>();
    public IBlockBuilder CreateTrapBlockBuilder() => Get<TrapDoorBuilder>();
    public IBlockBuilder CreateTripwireBuilder() => Get<TripwireBuilder>();
    public IBlockBuilder CreateTripwireHookBuilder() => Get<TripwireHookBuilder>();
    public IBlockBuilder CreateVinesBuilder() => Get<VinesBuilder>();
    public IBlockBuilder CreateWallBannerBuilder() => Get<WallBannerBuilder>();

    private IBlockBuilder Get<T>() where T : class, IBlockBuilder =>
        _builders.GetOrAdd(typeof(T), static (_, container) => container.Instantiate<T>(), kernel);
}
