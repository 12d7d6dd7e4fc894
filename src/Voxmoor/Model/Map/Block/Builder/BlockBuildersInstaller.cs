using GameEngine.Injection;

namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>Each builder exists once, and is made when the first kind asks for it.</summary>
public class BlockBuildersInstaller : Installer
{
    public override void InstallBindings()
    {
        Single<IAlongSideBlockBuilder, AlongSideBlockBuilder>();
        Single<IAnvilBuilder, AnvilBuilder>();
        Single<IAsymmetricBlockBuilder, AsymmetricBlockBuilder>();
        Single<IBambooBuilder, BambooBuilder>();
        Single<IBeaconBlockBuilder, BeaconBlockBuilder>();
        Single<IBedBlockBuilder, BedBlockBuilder>();
        Single<IBlockBuilder, BlockBuilder>();
        Single<IBrewingStandBuilder, BrewingStandBuilder>();
        Single<IButtonBuilder, ButtonBuilder>();
        Single<ICactusBuilder, CactusBuilder>();
        Single<ICakeBuilder, CakeBuilder>();
        Single<ICauldronBuilder, CauldronBuilder>();
        Single<ICobbleStoneWallBuilder, CobbleStoneWallBuilder>();
        Single<IColoredBlockBuilder, ColoredBlockBuilder>();
        Single<IColoredCrossPaneBuilder, ColoredCrossPaneBuilder>();
        Single<ICrossBuilder, CrossBuilder>();
        Single<ICrossPaneBuilder, CrossPaneBuilder>();
        Single<IDirectionalBlockBuilder, DirectionalBlockBuilder>();
        Single<IDirtWithGrassBuilder, DirtWithGrassBuilder>();
        Single<IDoorBuilder, DoorBuilder>();
        Single<IDoublePlantsBuilder, DoublePlantsBuilder>();
        Single<IFenceBuilder, FenceBuilder>();
        Single<IFenceGateBuilder, FenceGateBuilder>();
        Single<IFireBuilder, FireBuilder>();
        Single<IFlowerPotBuilder, FlowerPotBuilder>();
        Single<IFlowingBuilder, FlowingBuilder>();
        Single<IGrassBuilder, GrassBuilder>();
        Single<IGridBuilder, GridBuilder>();
        Single<IHopperBuilder, HopperBuilder>();
        Single<ILeavesBuilder, LeavesBuilder>();
        Single<ILeverBuilder, LeverBuilder>();
        Single<ILilyPadBlockBuilder, LilyPadBlockBuilder>();
        Single<ILogBuilder, LogBuilder>();
        Single<IPortalBuilder, PortalBuilder>();
        Single<IPressurePlateBuilder, PressurePlateBuilder>();
        Single<IQuartzBlockBuilder, QuartzBlockBuilder>();
        Single<IRedstoneComparatorBuilder, RedstoneComparatorBuilder>();
        Single<IRedstoneRepeaterBuilder, RedstoneRepeaterBuilder>();
        Single<IRedstoneWireBuilder, RedstoneWireBuilder>();
        Single<ISimpleLightBlockBuilder, SimpleLightBlockBuilder>();
        Single<ISlabBuilder, SlabBuilder>();
        Single<ISlimeBlockBuilder, SlimeBlockBuilder>();
        Single<ISnowPlateBuilder, SnowPlateBuilder>();
        Single<IStainedGlassBlockBuilder, StainedGlassBlockBuilder>();
        Single<IStairsBuilder, StairsBuilder>();
        Single<IStandingBannerBuilder, StandingBannerBuilder>();
        Single<IStandingSignBuilder, StandingSignBuilder>();
        Single<IStemBuilder, StemBuilder>();
        Single<ITorchBuilder, TorchBuilder>();
        Single<ITrapDoorBuilder, TrapDoorBuilder>();
        Single<ITripwireBuilder, TripwireBuilder>();
        Single<ITripwireHookBuilder, TripwireHookBuilder>();
        Single<IVinesBuilder, VinesBuilder>();
        Single<IWallBannerBuilder, WallBannerBuilder>();
        Container.Bind<HoneyBlockBuilder>().Single();
    }

    private void Single<TContract, TClass>() where TClass : class, TContract => Container.Bind<TContract>().To<TClass>().Single();
}
