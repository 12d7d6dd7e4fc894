using GameEngine.Injection;

namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>Hands the kinds their builders, which they share.</summary>
public class BlockBuilderFactory(Container kernel) : IBlockBuilderFactory
{
    public IBlockBuilder CreateAlongSideBlockBuilder() => kernel.Resolve<IAlongSideBlockBuilder>();
    public IBlockBuilder CreateAnvilBuilder() => kernel.Resolve<IAnvilBuilder>();
    public IBlockBuilder CreateAsymmetricBuilder() => kernel.Resolve<IAsymmetricBlockBuilder>();
    public IBlockBuilder CreateBambooBuilder() => kernel.Resolve<IBambooBuilder>();
    public IBlockBuilder CreateBeaconBlockBuilder() => kernel.Resolve<IBeaconBlockBuilder>();
    public IBlockBuilder CreateBedBuilder() => kernel.Resolve<IBedBlockBuilder>();
    public IBlockBuilder CreateBrewingStandBlockBuilder() => kernel.Resolve<IBrewingStandBuilder>();
    public IBlockBuilder CreateButtonBuilder() => kernel.Resolve<IButtonBuilder>();
    public IBlockBuilder CreateCactusBuilder() => kernel.Resolve<ICactusBuilder>();
    public IBlockBuilder CreateCakeBuilder() => kernel.Resolve<ICakeBuilder>();
    public IBlockBuilder CreateCauldronBuilder() => kernel.Resolve<ICauldronBuilder>();
    public IBlockBuilder CreateCobbleStoneWallBuilder() => kernel.Resolve<ICobbleStoneWallBuilder>();
    public IBlockBuilder CreateColoredBlockBuilder() => kernel.Resolve<IColoredBlockBuilder>();
    public IBlockBuilder CreateColoredCrossPaneBuilder() => kernel.Resolve<IColoredCrossPaneBuilder>();
    public IBlockBuilder CreateCrossBuilder() => kernel.Resolve<ICrossBuilder>();
    public IBlockBuilder CreateCrossPaneBuilder() => kernel.Resolve<ICrossPaneBuilder>();
    public IBlockBuilder CreateDirectionalBlockBuilder() => kernel.Resolve<IDirectionalBlockBuilder>();
    public IBlockBuilder CreateDirtWithGrassBuilder() => kernel.Resolve<IDirtWithGrassBuilder>();
    public IBlockBuilder CreateDoorBlockBuilder() => kernel.Resolve<IDoorBuilder>();
    public IBlockBuilder CreateDoublePlantsBuilder() => kernel.Resolve<IDoublePlantsBuilder>();
    public IBlockBuilder CreateFenceBuilder() => kernel.Resolve<IFenceBuilder>();
    public IBlockBuilder CreateFenceGateBuilder() => kernel.Resolve<IFenceGateBuilder>();
    public IBlockBuilder CreateFireBuilder() => kernel.Resolve<IFireBuilder>();
    public IBlockBuilder CreateFlowerPotBuilder() => kernel.Resolve<IFlowerPotBuilder>();
    public IBlockBuilder CreateFlowingBuilder() => kernel.Resolve<IFlowingBuilder>();
    public IBlockBuilder CreateGrassBuilder() => kernel.Resolve<IGrassBuilder>();
    public IBlockBuilder CreateGridBuilder() => kernel.Resolve<IGridBuilder>();
    public IBlockBuilder CreateHoneyBlockBuilder() => kernel.Resolve<HoneyBlockBuilder>();
    public IBlockBuilder CreateHopperBuilder() => kernel.Resolve<IHopperBuilder>();
    public IBlockBuilder CreateLeavesBuilder() => kernel.Resolve<ILeavesBuilder>();
    public IBlockBuilder CreateLeverBuilder() => kernel.Resolve<ILeverBuilder>();
    public IBlockBuilder CreateLilyPadBuilder() => kernel.Resolve<ILilyPadBlockBuilder>();
    public IBlockBuilder CreateLogBlockBuilder() => kernel.Resolve<ILogBuilder>();
    public IBlockBuilder CreatePortalBuilder() => kernel.Resolve<IPortalBuilder>();
    public IBlockBuilder CreatePressurePlateBuilder() => kernel.Resolve<IPressurePlateBuilder>();
    public IBlockBuilder CreateQuartzBlockBuilder() => kernel.Resolve<IQuartzBlockBuilder>();
    public IBlockBuilder CreateRedstoneComparatorBuilder() => kernel.Resolve<IRedstoneComparatorBuilder>();
    public IBlockBuilder CreateRedstoneRepeaterBuilder() => kernel.Resolve<IRedstoneRepeaterBuilder>();
    public IBlockBuilder CreateRedstoneWireBuilder() => kernel.Resolve<IRedstoneWireBuilder>();
    public IBlockBuilder CreateSimpleBlockBuilder() => kernel.Resolve<IBlockBuilder>();
    public ISimpleLightBlockBuilder CreateSimpleLightBlockBuilder() => kernel.Resolve<ISimpleLightBlockBuilder>();
    public IBlockBuilder CreateSlabBuilder() => kernel.Resolve<ISlabBuilder>();
    public IBlockBuilder CreateSlimeBlockBuilder() => kernel.Resolve<ISlimeBlockBuilder>();
    public IBlockBuilder CreateSnowPlateBuilder() => kernel.Resolve<ISnowPlateBuilder>();
    public IBlockBuilder CreateStainedGlassBlockBuilder() => kernel.Resolve<IStainedGlassBlockBuilder>();
    public IBlockBuilder CreateStairsBlockBuilder() => kernel.Resolve<IStairsBuilder>();
    public IBlockBuilder CreateStandingBannerBuilder() => kernel.Resolve<IStandingBannerBuilder>();
    public IBlockBuilder CreateStandingSignBuilder() => kernel.Resolve<IStandingSignBuilder>();
    public IBlockBuilder CreateStemBuilder() => kernel.Resolve<IStemBuilder>();
    public IBlockBuilder CreateTorchBuilder() => kernel.Resolve<ITorchBuilder>();
    public IBlockBuilder CreateTrapBlockBuilder() => kernel.Resolve<ITrapDoorBuilder>();
    public IBlockBuilder CreateTripwireBuilder() => kernel.Resolve<ITripwireBuilder>();
    public IBlockBuilder CreateTripwireHookBuilder() => kernel.Resolve<ITripwireHookBuilder>();
    public IBlockBuilder CreateVinesBuilder() => kernel.Resolve<IVinesBuilder>();
    public IBlockBuilder CreateWallBannerBuilder() => kernel.Resolve<IWallBannerBuilder>();
}
