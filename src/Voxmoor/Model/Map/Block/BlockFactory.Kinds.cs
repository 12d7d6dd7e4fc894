/*
 * Builds the Block object behind each block id. Each method pairs an id constant with the class
 * that gives the kind its behaviour, adds a material, a flag or biomeColorService where the
 * constructor takes one, and passes the new object through Complete before returning it as a plain
 * Block. The methods don't call each other, so their order in the class has no effect. Each call
 * makes a new object: calling one twice gives two objects with the same id, and a Map or hardness
 * set on one doesn't reach the other. Cells store only id and metadata, so the id chosen here ties
 * a cell to its behaviour.
 */
using Voxmoor.Model.Map.Block.Data;

namespace Voxmoor.Model.Map.Block;

// One operation for each kind, in the order of their numbers.
public partial class BlockFactory
{
    /// <summary>
    /// Block.Tap treats a result with AirId as a removal and breaks the cell instead of storing it.
    /// BlockData.IsEmpty doesn't name AirId; it asks whether the upper 16 bits are zero. Id 0 with
    /// metadata 5 and light 0x11 is 0x1105, below 0x10000, and so counts as empty despite its
    /// metadata and light.
    /// </summary>
    public Block CreateAirBlock() => Complete(new AirBlock(AirId));
    public Block CreateStoneBlock() => Complete(new StoneBlock(StoneId));
    /// <summary>
    /// Takes biomeColorService, as do the liquids, leaves, grass, vines, lily pads and double
    /// plants. A change to that service's contract therefore has to be checked against all of these
    /// classes.
    /// </summary>
    public Block CreateDirtWithGrassBlock() => Complete(new DirtWithGrassBlock(DirtWithGrassId, biomeColorService));
    public Block CreateDirtBlock() => Complete(new DirtBlock(DirtId));
    /// <summary>
    /// A plain Block has no behaviour of its own, only what its id, its material and its settings
    /// give. The base constructor derives the light from the material: opacity 0 if the material is
    /// transparent or translucent, otherwise 15.
    /// </summary>
    public Block CreateCobbleBlock() => Complete(new Block(CobbleId, BlockMaterial.Stone));
    public Block CreateWoodenPlanksBlock() => Complete(new WoodenPlanksBlock(WoodenPlanksId));
    public Block CreateSaplingBlock() => Complete(new SaplingBlock(SaplingId, BlockMaterial.Plants));
    /// <summary>
    /// BlockData.IsIndestructible compares a cell's id with BedrockId and never looks at this
    /// object. Block.IsBlockBreakable is a separate test, which looks for a hardness of -1, so
    /// changing the hardness alone leaves the cell's answer as it was.
    /// </summary>
    public Block CreateBedrockBlock() => Complete(new Block(BedrockId, BlockMaterial.Stone));
    /// <summary>
    /// Moving and still water are two kinds with the same class and material, told apart here by
    /// id. BlockData.IsFluid accepts the whole range from WaterId to StillLavaId, so an id inside
    /// that range makes any kind's cells count as fluid.
    /// </summary>
    public Block CreateWaterBlock() => Complete(new FlowingBlock(WaterId, BlockMaterial.Water, biomeColorService));
    public Block CreateStillWaterBlock() =>
        Complete(new FlowingBlock(StillWaterId, BlockMaterial.Water, biomeColorService));
    /// <summary>
    /// The base constructor calls a liquid translucent unless IsLava holds, and IsLava looks at the
    /// id, not at the material. A further lava kind with another id would need adding to IsLava, or
    /// it would come out translucent like water.
    /// </summary>
    public Block CreateLavaBlock() => Complete(new FlowingBlock(LavaId, BlockMaterial.Lava, biomeColorService));
    public Block CreateStillLavaBlock() =>
        Complete(new FlowingBlock(StillLavaId, BlockMaterial.Lava, biomeColorService));
    public Block CreateSandBlock() => Complete(new SandBlock(SandId));
    public Block CreateGravelBlock() => Complete(new GravelBlock(GravelId));
    /// <summary>
    /// OreBlock serves gold, iron, coal, lapis lazuli, diamond and emerald ore, and the id is the
    /// only argument. Whatever differs between these ores has to be found through it. Redstone ore
    /// has a class of its own.
    /// </summary>
    public Block CreateGoldOreBlock() => Complete(new OreBlock(GoldOreId));
    public Block CreateIronOreBlock() => Complete(new OreBlock(IronOreId));
    public Block CreateCoalOreBlock() => Complete(new OreBlock(CoalOreId));
    /// <summary>
    /// Logs go under WoodId, while planks have WoodenPlanksId. Mixing up the two constants would
    /// put the wrong class behind both ids.
    /// </summary>
    public Block CreateLogBlock() => Complete(new LogBlock(WoodId));
    public Block CreateLeavesBlock() => Complete(new LeavesBlock(LeavesId, biomeColorService));
    public Block CreateSpongeBlock() => Complete(new SpongeBlock(SpongeId));
    /// <summary>
    /// The class counts here, not just the material: Block.IsGlass tests for GlassBlock or
    /// StainedGlassBlock. A plain Block made with BlockMaterial.Glass would not pass as glass.
    /// </summary>
    public Block CreateGlassBlock() => Complete(new GlassBlock(GlassId, BlockMaterial.Glass));
    public Block CreateLapisLazuliOreBlock() => Complete(new OreBlock(LapisLazuliOreId));
    /// <summary>
    /// Unlike the gold, iron, diamond and emerald blocks, which are OreStorageBlock, this is a
    /// plain Block. Changes to OreStorageBlock therefore don't reach it, nor the coal block further
    /// down.
    /// </summary>
    public Block CreateLapisLazuliBlock() => Complete(new Block(LapisLazuliBlockId, BlockMaterial.Iron));
    public Block CreateDispenserBlock() => Complete(new DispenserBlock(DispenserId));
    public Block CreateSandStoneBlock() => Complete(new SandStoneBlock(SandStoneId));
    public Block CreateNoteBlock() => Complete(new NoteBlock(NoteBlockId));
    public Block CreateBedBlock() => Complete(new BedBlock(BedBlockId));
    public Block CreateCobwebBlock() => Complete(new CobwebBlock(WebId, BlockMaterial.Web));
    /// <summary>
    /// This is the plant; the ground with grass on it is DirtWithGrassId. The material is Vines, as
    /// for double plants, and not Plants, which saplings and lily pads get.
    /// </summary>
    public Block CreateGrassBlock() => Complete(new GrassBlock(GrassId, BlockMaterial.Vines, biomeColorService));
    public Block CreateDeadBushBlock() => Complete(new DeadBushBlock(DeadBushId));
    public Block CreateWoolBlock() => Complete(new WoolBlock(WoolId));
    public Block CreateDandelionBlock() => Complete(new FlowerBlock(DandelionId));
    /// <summary>
    /// The poppy class stands behind FlowersId, while the dandelion has both an id and a class of
    /// its own.
    /// </summary>
    public Block CreatePoppyBlock() => Complete(new PoppyBlock(FlowersId));
    public Block CreateBrownMushroomBlock() => Complete(new MushroomBlock(BrownMushroomId));
    public Block CreateRedMushroomBlock() => Complete(new MushroomBlock(RedMushroomId));
    public Block CreateGoldBlock() => Complete(new OreStorageBlock(GoldBlockId));
    public Block CreateIronBlock() => Complete(new OreStorageBlock(IronBlockId));
    /// <summary>
    /// Double and single slabs are separate kinds, so turning one into the other takes a new id in
    /// the cell, not just new metadata.
    /// </summary>
    public Block CreateDoubleSlabBlock() => Complete(new DoubleStoneSlabBlock(DoubleSlabId));
    /// <summary>
    /// BlockData.IsPartlyTransparent lists SlabId, WoodSlabId and RedSandstoneSlabId by name.
    /// Another single slab needs its id added there too, or its cells won't count as half open to
    /// light; the double slabs are left out of that list.
    /// </summary>
    public Block CreateSlabBlock() => Complete(new StoneSlabBlock(SlabId));
    public Block CreateBrickBlock() => Complete(new Block(BrickBlockId, BlockMaterial.Stone));
    public Block CreateTNTBlock() => Complete(new TNTBlock(TNTId));
    public Block CreateBookshelfBlock() => Complete(new BookshelfBlock(BookshelfId));
    public Block CreateMossStoneBlock() => Complete(new Block(MossStoneId, BlockMaterial.Stone));
    public Block CreateObsidianBlock() => Complete(new ObsidianBlock(ObsidianId));
    public Block CreateTorchBlock() => Complete(new TorchBlock(TorchId));
    public Block CreateFireBlock() => Complete(new FireBlock(FireId));
    public Block CreateMobSpawnerBlock() => Complete(new MobSpawnerBlock(MobSpawnerBlockId, BlockMaterial.Stone));
    /// <summary>
    /// StairsBlock is told its material, so one class covers wooden, stone, brick and quartz
    /// stairs. Both kinds of sandstone stairs use SandStoneStairs instead.
    /// </summary>
    public Block CreateWoodStairsBlock() => Complete(new StairsBlock(WoodStairsId, BlockMaterial.Wood));
    public Block CreateChestBlock() => Complete(new ChestBlock(ChestId, BlockMaterial.Wood));
    public Block CreateRedstoneWireBlock() =>
        Complete(new RedstoneWireBlock(RedstoneDustBlockId, BlockMaterial.Circuits));
    public Block CreateDiamondOreBlock() => Complete(new OreBlock(DiamondOreId));
    public Block CreateDiamondBlock() => Complete(new OreStorageBlock(DiamondBlockId));
    public Block CreateWorkbenchBlock() => Complete(new WorkbenchBlock(WorkBenchId));
    public Block CreateCropsBlock() => Complete(new CropsBlock(CropsBlockId));
    public Block CreateFarmlandBlock() => Complete(new FarmlandBlock(FarmlandId));
    /// <summary>
    /// A Block is shared by all cells of its kind, so a flag on it can't tell one furnace from
    /// another. Burning is therefore a second kind: the cell changes between FurnaceId and
    /// FurnaceActiveId, and each id must get the matching flag.
    /// </summary>
    public Block CreateFurnaceBlock() => Complete(new FurnaceBlock(FurnaceId, isActive: false));
    public Block CreateActiveFurnaceBlock() => Complete(new FurnaceBlock(FurnaceActiveId, isActive: true));
    public Block CreateStandingSignBlock() => Complete(new StandingSignBlock(SignId, BlockMaterial.Wood));
    /// <summary>
    /// Wooden and iron doors share DoorBlock; id and material are all that this call tells the
    /// class about the difference. The trap doors follow the same pattern.
    /// </summary>
    public Block CreateWoodDoorBlock() => Complete(new DoorBlock(WoodDoorId, BlockMaterial.Wood));
    public Block CreateLadderBlock() => Complete(new LadderBlock(LadderId));
    public Block CreateStoneStairsBlock() => Complete(new StairsBlock(StoneStairsId, BlockMaterial.Stone));
    /// <summary>
    /// The wall sign and the standing sign have separate ids and classes, so a change meant for
    /// both has to be made with both classes in mind. The banners are split in the same way.
    /// </summary>
    public Block CreateWallSignBlock() => Complete(new WallSignBlock(WallSignId, BlockMaterial.Wood));
    public Block CreateLeverBlock() => Complete(new LeverBlock(LeverId, BlockMaterial.Circuits));
    /// <summary>
    /// Stone and wooden plates share one class, so a plate can know which sort it is only from the
    /// id or the material given here.
    /// </summary>
    public Block CreateStonePressurePlateBlock() =>
        Complete(new PressurePlateBlock(StonePressurePlateId, BlockMaterial.Stone));
    public Block CreateIronDoorBlock() => Complete(new DoorBlock(IronDoorId, BlockMaterial.Iron));
    public Block CreateWoodPressurePlateBlock() =>
        Complete(new PressurePlateBlock(WoodPressurePlateId, BlockMaterial.Wood));
    /// <summary>
    /// As with the furnace, lit and unlit ore are two kinds of one class, and the flag has to agree
    /// with the id. If both got the same flag, changing a cell's id would no longer change what the
    /// flag controls.
    /// </summary>
    public Block CreateRedstoneOreBlock() => Complete(new RedstoneOreBlock(RedstoneOreId, glowing: false));
    public Block CreateLitRedstoneOreBlock() => Complete(new RedstoneOreBlock(GlowingRedstoneOreId, glowing: true));
    /// <summary>
    /// Unlike the ore and the furnace, the torches get no flag. The id alone separates off from on,
    /// so exchanging the two constants would exchange the states.
    /// </summary>
    public Block CreateRedstoneTorchOffBlock() => Complete(new RedstoneTorchBlock(RedTorchOffId));
    public Block CreateRedstoneTorchOnBlock() => Complete(new RedstoneTorchBlock(RedTorchOnId));
    public Block CreateStoneButtonBlock() => Complete(new ButtonBlock(StoneButtonId, BlockMaterial.Circuits));
    /// <summary>
    /// SnowId is the plate, and SnowBlockId is the full block of snow.
    /// </summary>
    public Block CreateSnowPlateBlock() => Complete(new SnowPlateBlock(SnowId, BlockMaterial.Snow));
    public Block CreateIceBlock() => Complete(new IceBlock(IceId));
    public Block CreateSnowBlock() => Complete(new SnowBlock(SnowBlockId));
    public Block CreateCactusBlock() => Complete(new CactusBlock(CactusId));
    public Block CreateClayBlock() => Complete(new ClayBlock(ClayBlockId));
    public Block CreateSugarCaneBlock() => Complete(new SugarCaneBlock(SugarCaneBlockId));
    public Block CreateJukeBoxBlock() => Complete(new JukeboxBlock(JukeboxId));
    public Block CreateFenceBlock() => Complete(new FenceBlock(FenceId));
    /// <summary>
    /// The same class also makes the jack-o'-lantern, with blockType true. Flag and id have to be
    /// changed together, as nothing here checks that they agree.
    /// </summary>
    public Block CreatePumpkinBlock() => Complete(new PumpkinBlock(PumpkinId, blockType: false));
    public Block CreateNetherrackBlock() => Complete(new NetherrackBlock(NetherrackId));
    public Block CreateSoulSandBlock() => Complete(new SoulSandBlock(SoulSandId));
    public Block CreateGlowStoneBlock() => Complete(new GlowStoneBlock(GlowStoneId, BlockMaterial.Glass));
    /// <summary>
    /// BlockData.IsDestroyable rules out NetherPortalId, so a player can't aim at a portal cell,
    /// just as with fluids and stubs.
    /// </summary>
    public Block CreatePortalBlock() => Complete(new PortalBlock(NetherPortalId));
    public Block CreateJackOLanternBlock() => Complete(new PumpkinBlock(JackOLanternId, blockType: true));
    public Block CreateCakeBlock() => Complete(new CakeBlock(CakeId));
    /// <summary>
    /// There is one id for repeaters, where torches and lamps have an off and an on id. What a
    /// repeater cell stores about its state has to fit in its metadata.
    /// </summary>
    public Block CreateRepeaterBlock() => Complete(new RedstoneRepeaterBlock(RepeaterId));
    public Block CreateStainedGlassBlock() => Complete(new StainedGlassBlock(StainedGlassId));
    public Block CreateTrapDoorBlock() => Complete(new TrapDoorBlock(TrapDoorId, BlockMaterial.Wood));
    public Block CreateMonsterEggBlock() => Complete(new MonsterEggBlock(SilverFishBlockId));
    public Block CreateStoneBrickBlock() => Complete(new StoneBrickBlock(StoneBrickId));
    public Block CreateHugeBrownMushroomBlock() => Complete(new HugeMushroomBlock(HugeBrownMushroomId));
    public Block CreateHugeRedMushroomBlock() => Complete(new HugeMushroomBlock(HugeRedMushroomId));
    public Block CreateIronBarsBlock() => Complete(new IronBars(IronBarsId, BlockMaterial.Iron));
    public Block CreateGlassPaneBlock() => Complete(new GlassPane(GlassPaneId, BlockMaterial.Glass));
    public Block CreateMelonBlock() => Complete(new MelonBlock(MelonBlockId));
    /// <summary>
    /// The fruit is given as an id and not as a Block, so no pumpkin object is needed to make the
    /// stem. It has to be the id that CreatePumpkinBlock uses, and the melon stem pairs with
    /// MelonBlockId in the same way.
    /// </summary>
    public Block CreatePumpkinStemBlock() => Complete(new StemBlock(PumpkinStemId, fruitId: PumpkinId));
    public Block CreateMelonStemBlock() => Complete(new StemBlock(MelonStemId, fruitId: MelonBlockId));
    public Block CreateVinesBlock() => Complete(new VinesBlock(VinesId, biomeColorService));
    public Block CreateFenceGateBlock() => Complete(new FenceGateBlock(FenceGateId));
    public Block CreateBrickStairsBlock() => Complete(new StairsBlock(BrickStairsId, BlockMaterial.Stone));
    public Block CreateStoneBrickStairsBlock() => Complete(new StairsBlock(StoneBrickStairsId, BlockMaterial.Stone));
    public Block CreateMyceliumBlock() => Complete(new MyceliumBlock(MyceliumId));
    public Block CreateLilyPadBlock() => Complete(new LilyPadBlock(LilyPadId, BlockMaterial.Plants, biomeColorService));
    public Block CreateNetherBrickBlock() => Complete(new Block(NetherBrickId, BlockMaterial.Stone));
    public Block CreateNetherBrickStairsBlock() => Complete(new StairsBlock(NetherBrickStairsId, BlockMaterial.Stone));
    public Block CreateEnchantmentTable() => Complete(new EnchantmentTable(EnchantmentTableId));
    public Block CreateBrewingStandBlock() => Complete(new BrewingStandBlock(BrewingStandId, BlockMaterial.Iron));
    public Block CreateCauldronBlock() => Complete(new CauldronBlock(CauldronId, BlockMaterial.Iron));
    /// <summary>
    /// Both lamps are plain Blocks of the same material, so they leave the constructor alike except
    /// for their ids. Any difference in light or look has to be set by id afterwards.
    /// </summary>
    public Block CreateRedstoneLampOffBlock() => Complete(new Block(RedstoneLampOffId, BlockMaterial.RedStoneLight));
    public Block CreateRedstoneLampOnBlock() => Complete(new Block(RedstoneLampOnId, BlockMaterial.RedStoneLight));
    public Block CreateDoubleWoodSlabBlock() => Complete(new DoubleWoodSlabBlock(DoubleWoodSlabId));
    public Block CreateWoodSlabBlock() => Complete(new WoodSlabBlock(WoodSlabId));
    public Block CreateSandstoneStairsBlock() => Complete(new SandStoneStairs(SandstoneStairsId, BlockMaterial.Stone));
    public Block CreateEmeraldOreBlock() => Complete(new OreBlock(EmeraldOreId));
    /// <summary>
    /// The private chest lives under EnderChestId and is given Stone, whereas the ordinary and the
    /// trapped chest are given Wood.
    /// </summary>
    public Block CreatePrivateChestBlock() => Complete(new PrivateChestBlock(EnderChestId, BlockMaterial.Stone));
    public Block CreateTripwireHookBlock() => Complete(new TripwireHookBlock(TripwireHookId, BlockMaterial.Circuits));
    public Block CreateTripwireBlock() => Complete(new TripwireBlock(TripwireId, BlockMaterial.Circuits));
    public Block CreateEmeraldBlock() => Complete(new OreStorageBlock(EmeraldBlockId));
    public Block CreateSpruceWoodStairsBlock() => Complete(new StairsBlock(SpruceWoodStairsId, BlockMaterial.Wood));
    public Block CreateBirchWoodStairsBlock() => Complete(new StairsBlock(BirchWoodStairsId, BlockMaterial.Wood));
    public Block CreateJungleWoodStairsBlock() => Complete(new StairsBlock(JungleWoodStairsId, BlockMaterial.Wood));
    public Block CreateCommandBlock() => Complete(new CommandBlock(CommandBlockId));
    public Block CreateBeaconBlock() => Complete(new BeaconBlock(BeaconId, BlockMaterial.Glass));
    public Block CreateCobbleStoneWallBlock() =>
        Complete(new CobbleStoneWallBlock(CobbleStoneWallId, BlockMaterial.Stone));
    public Block CreateFlowerPotBlock() => Complete(new FlowerPotBlock(FlowerPotId, BlockMaterial.Circuits));
    public Block CreateCarrotBlock() => Complete(new CarrotBlock(CarrotBlockId));
    public Block CreatePotatoBlock() => Complete(new PotatoBlock(PotatoBlockId));
    /// <summary>
    /// Wooden buttons get Circuits, as the stone one does, so the material can't tell them apart;
    /// only the id can. This holds for the coloured woods further down as well.
    /// </summary>
    public Block CreateWoodenButtonBlock() => Complete(new ButtonBlock(WoodButtonId, BlockMaterial.Circuits));
    public Block CreateHeadBlock() => Complete(new HeadBlock(HeadId, BlockMaterial.Circuits));
    public Block CreateAnvilBlock() => Complete(new AnvilBlock(AnvilId, BlockMaterial.Anvil));
    public Block CreateTrappedChestBlock() => Complete(new TrappedChestBlock(TrappedChestId, BlockMaterial.Wood));
    public Block CreateComparatorBlock() => Complete(new RedstoneComparatorBlock(ComparatorId));
    public Block CreateDaylightDetectorBlock() =>
        Complete(new DaylightDetectorBlock(DaylightDetectorId, BlockMaterial.Wood));
    /// <summary>
    /// Block.IsNormalCube is false for a kind whose CanProvidePower is set, even if it fills its
    /// cell and its material is opaque. Setting that property here would thus also change the
    /// answer for code that asks about normal cubes.
    /// </summary>
    public Block CreateRedstoneBlock() => Complete(new RedstoneBlock(RedstoneBlockId, BlockMaterial.Iron));
    public Block CreateHopperBlock() => Complete(new HopperBlock(HopperBlockId, BlockMaterial.Iron));
    public Block CreateQuartzBlock() => Complete(new QuartzBlock(QuartzId, BlockMaterial.Stone));
    public Block CreateQuartzStairsBlock() => Complete(new StairsBlock(QuartzStairsId, BlockMaterial.Stone));
    public Block CreateDropperBlock() => Complete(new DropperBlock(DropperId));
    public Block CreateStainedClayBlock() => Complete(new StainedClayBlock(StainedClayId));
    public Block CreateStainedGlassPane() => Complete(new StainedGlassPane(StainedGlassPaneId));
    public Block CreateAcaciaStairsBlock() => Complete(new StairsBlock(AcaciaStairsId, BlockMaterial.Wood));
    public Block CreateDarkOakStairsBlock() => Complete(new StairsBlock(DarkOakStairsId, BlockMaterial.Wood));
    public Block CreateSlimeBlock() => Complete(new SlimeBlock(SlimeBlockId, BlockMaterial.Clay));
    /// <summary>
    /// The texture name is set after Complete, so it replaces whatever name the block had by then.
    /// SetTextureName returns the same object, which keeps the chain usable as the result. Only
    /// debug builds get the "barrier" texture name.
    /// </summary>
    public Block CreateBarrierBlock() => Complete(new BarrierBlock(BarrierId, BlockMaterial.Barrier))
        .SetTextureName(DeviceInfo.IsDebugBuild ? "barrier" : "");
    /// <summary>
    /// The class is the one that wooden trap doors use; Iron as the material and the id are what
    /// set this one apart.
    /// </summary>
    public Block CreateIronTrapDoorBlock() => Complete(new TrapDoorBlock(IronTrapDoorId, BlockMaterial.Iron));
    public Block CreatePrismarineBlock() => Complete(new PrismarineBlock(PrismarineId, BlockMaterial.Stone));
    public Block CreateHayBaleBlock() => Complete(new HayBaleBlock(HayBale));
    public Block CreateCarpetBlock() => Complete(new CarpetBlock(CarpetId, BlockMaterial.Carpet));
    public Block CreateHardenedClayBlock() => Complete(new HardenedClayBlock(HardenedClayId));
    public Block CreateCoalBlock() => Complete(new Block(CoalBlockId, BlockMaterial.Stone));
    public Block CreateDoublePlantBlock() =>
        Complete(new DoublePlantBlock(DoublePlantsId, BlockMaterial.Vines, biomeColorService));
    public Block CreateStandingBannerBlock() => Complete(new StandingBannerBlock(BannerId));
    public Block CreateWallBannerBlock() => Complete(new WallBannerBlock(WallBannerId));
    /// <summary>
    /// Red sandstone and its stairs reuse the classes of ordinary sandstone, so changes to those
    /// reach both colours. The red slabs have classes of their own.
    /// </summary>
    public Block CreateRedSandStoneBlock() => Complete(new SandStoneBlock(RedSandstoneId));
    public Block CreateRedSandstoneStairsBlock() =>
        Complete(new SandStoneStairs(RedSandstoneStairsId, BlockMaterial.Stone));
    public Block CreateDoubleRedSandstoneSlabBlock() =>
        Complete(new DoubleRedSandstoneSlabBlock(DoubleRedSandstoneSlabId));
    public Block CreateRedSandstoneSlabBlock() => Complete(new RedSandstoneSlabBlock(RedSandstoneSlabId));
    /// <summary>
    /// Gates and fences are given no material, so every wood, crimson and warped included, differs
    /// here in its id alone.
    /// </summary>
    public Block CreateSpruceFenceGateBlock() => Complete(new FenceGateBlock(SpruceFenceGateId));
    public Block CreateBirchFenceGateBlock() => Complete(new FenceGateBlock(BirchFenceGateId));
    public Block CreateJungleFenceGateBlock() => Complete(new FenceGateBlock(JungleFenceGateId));
    public Block CreateDarkOakFenceGateBlock() => Complete(new FenceGateBlock(DarkOakFenceGateId));
    public Block CreateAcaciaFenceGateBlock() => Complete(new FenceGateBlock(AcaciaFenceGateId));
    public Block CreateSpruceFenceBlock() => Complete(new FenceBlock(SpruceFenceId));
    public Block CreateBirchFenceBlock() => Complete(new FenceBlock(BirchFenceId));
    public Block CreateJungleFenceBlock() => Complete(new FenceBlock(JungleFenceId));
    public Block CreateDarkOakFenceBlock() => Complete(new FenceBlock(DarkOakFenceId));
    public Block CreateAcaciaFenceBlock() => Complete(new FenceBlock(AcaciaFenceId));
    public Block CreateSpruceDoorBlock() => Complete(new DoorBlock(SpruceDoorId, BlockMaterial.Wood));
    public Block CreateBirchDoorBlock() => Complete(new DoorBlock(BirchDoorId, BlockMaterial.Wood));
    public Block CreateJungleDoorBlock() => Complete(new DoorBlock(JungleDoorId, BlockMaterial.Wood));
    public Block CreateAcaciaDoorBlock() => Complete(new DoorBlock(AcaciaDoorId, BlockMaterial.Wood));
    public Block CreateDarkOakDoorBlock() => Complete(new DoorBlock(DarkOakDoorId, BlockMaterial.Wood));
    public Block CreateTvBlock() => Complete(new Block(TvBlockId, BlockMaterial.Unused));
    /// <summary>
    /// Despite the id's name this is not a StemBlock and has no fruit id; it stands beside the
    /// carrot and potato classes, which also take nothing but an id.
    /// </summary>
    public Block CreateBeetrootBlock() => Complete(new BeetrootBlock(BeetrootStemId));
    /// <summary>
    /// GrassPath is an id constant, like HayBale, though both lack the usual ending. A search for
    /// names ending in Id misses them.
    /// </summary>
    public Block CreateGrassPathBlock() => Complete(new GrassPathBlock(GrassPath));
    /// <summary>
    /// Carrots, potatoes and beetroot have their own classes, but this is a plain Block. It leaves
    /// the constructor with IsCube true, the default, so anything that should make it less than a
    /// full cell has to be set afterwards.
    /// </summary>
    public Block CreateNetherWartBlock() => Complete(new Block(NetherWartBlockId, BlockMaterial.Plants));
    public Block CreateBoneBlock() => Complete(new BoneBlock(BoneBlockId, BlockMaterial.Stone));
    public Block CreateObserverBlock() => Complete(new ObserverBlock(ObserverId, BlockMaterial.Stone));
    public Block CreateLuckyBlock() => Complete(new Block(LuckyBlockId, BlockMaterial.Unused));
    /// <summary>
    /// BlockDataFactory.StubBlockData puts this id in cells read where no column is loaded. Looking
    /// up the kind of such a cell leads to this object, while BlockData.IsStub and IsDestroyable
    /// decide by the id alone.
    /// </summary>
    public Block CreateStubBlock() => Complete(new StubBlock(StubBlockId, BlockMaterial.Unused));
    public Block CreateAcaciaButtonBlock() => Complete(new ButtonBlock(AcaciaButtonId, BlockMaterial.Circuits));
    public Block CreateBirchButtonBlock() => Complete(new ButtonBlock(BirchButtonId, BlockMaterial.Circuits));
    public Block CreateDarkOakButtonBlock() => Complete(new ButtonBlock(DarkOakButtonId, BlockMaterial.Circuits));
    public Block CreateJungleButtonBlock() => Complete(new ButtonBlock(JungleButtonId, BlockMaterial.Circuits));
    public Block CreateSpruceButtonBlock() => Complete(new ButtonBlock(SpruceButtonId, BlockMaterial.Circuits));
    public Block CreateAcaciaTrapDoorBlock() => Complete(new TrapDoorBlock(AcaciaTrapDoorId, BlockMaterial.Wood));
    public Block CreateBirchTrapDoorBlock() => Complete(new TrapDoorBlock(BirchTrapDoorId, BlockMaterial.Wood));
    public Block CreateDarkOakTrapDoorBlock() => Complete(new TrapDoorBlock(DarkOakTrapDoorId, BlockMaterial.Wood));
    public Block CreateJungleTrapDoorBlock() => Complete(new TrapDoorBlock(JungleTrapDoorId, BlockMaterial.Wood));
    public Block CreateSpruceTrapDoorBlock() => Complete(new TrapDoorBlock(SpruceTrapDoorId, BlockMaterial.Wood));
    /// <summary>
    /// The plates of the single woods all get Wood, the same as the older wooden plate, so only the
    /// id says which wood it is.
    /// </summary>
    public Block CreateAcaciaPressurePlateBlock() =>
        Complete(new PressurePlateBlock(AcaciaPressurePlateId, BlockMaterial.Wood));
    public Block CreateBirchPressurePlateBlock() =>
        Complete(new PressurePlateBlock(BirchPressurePlateId, BlockMaterial.Wood));
    public Block CreateDarkOakPressurePlateBlock() =>
        Complete(new PressurePlateBlock(DarkOakPressurePlateId, BlockMaterial.Wood));
    public Block CreateJunglePressurePlateBlock() =>
        Complete(new PressurePlateBlock(JunglePressurePlateId, BlockMaterial.Wood));
    public Block CreateSprucePressurePlateBlock() =>
        Complete(new PressurePlateBlock(SprucePressurePlateId, BlockMaterial.Wood));
    public Block CreateBambooBlock() => Complete(new BambooBlock(BambooId, BlockMaterial.Bamboo));
    /// <summary>
    /// Crimson and warped doors, trap doors, stairs and plates are treated as wood: same classes,
    /// same material. A rule keyed to BlockMaterial.Wood therefore covers them too.
    /// </summary>
    public Block CreateCrimsonDoorBlock() => Complete(new DoorBlock(CrimsonDoorId, BlockMaterial.Wood));
    public Block CreateWarpedDoorBlock() => Complete(new DoorBlock(WarpedDoorId, BlockMaterial.Wood));
    public Block CreateCrimsonTrapDoorBlock() => Complete(new TrapDoorBlock(CrimsonTrapDoorId, BlockMaterial.Wood));
    public Block CreateWarpedTrapDoorBlock() => Complete(new TrapDoorBlock(WarpedTrapDoorId, BlockMaterial.Wood));
    public Block CreateCrimsonStairsBlock() => Complete(new StairsBlock(CrimsonStairsId, BlockMaterial.Wood));
    public Block CreateWarpedStairsBlock() => Complete(new StairsBlock(WarpedStairsId, BlockMaterial.Wood));
    public Block CreateCrimsonFenceBlock() => Complete(new FenceBlock(CrimsonFenceId));
    public Block CreateWarpedFenceBlock() => Complete(new FenceBlock(WarpedFenceId));
    public Block CreateCrimsonFenceGateBlock() => Complete(new FenceGateBlock(CrimsonFenceGateId));
    public Block CreateWarpedFenceGateBlock() => Complete(new FenceGateBlock(WarpedFenceGateId));
    public Block CreateWarpedButtonBlock() => Complete(new ButtonBlock(WarpedButtonId, BlockMaterial.Circuits));
    public Block CreateCrimsonButtonBlock() => Complete(new ButtonBlock(CrimsonButtonId, BlockMaterial.Circuits));
    public Block CreateCrimsonPressurePlateBlock() =>
        Complete(new PressurePlateBlock(CrimsonPressurePlateId, BlockMaterial.Wood));
    public Block CreateWarpedPressurePlateBlock() =>
        Complete(new PressurePlateBlock(WarpedPressurePlateId, BlockMaterial.Wood));
    public Block CreateFestBlock() => Complete(new FestBlock(FestId, BlockMaterial.Unused));
    /// <summary>
    /// Hive and nest have separate classes but the same material.
    /// </summary>
    public Block CreateBeehiveBlock() => Complete(new BeehiveBlock(BeehiveId, BlockMaterial.Wood));
    public Block CreateBeeNestBlock() => Complete(new BeeNestBlock(BeeNestId, BlockMaterial.Wood));
    /// <summary>
    /// Honey shares Clay with the slime block, so whatever depends on that material applies to
    /// both. The honeycomb block has it too, but as a plain Block without special behaviour.
    /// </summary>
    public Block CreateHoneyBlock() => Complete(new HoneyBlock(HoneyBlockId, BlockMaterial.Clay));
    public Block CreateHoneycombBlock() => Complete(new Block(HoneycombBlockId, BlockMaterial.Clay));
}
