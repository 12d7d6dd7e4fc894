namespace Voxmoor.View.Entity;

// What shows each kind of creature and thing that the server moves. Whoever needs more of one adds to its contract.

public partial interface IZombieBabyMobView : IMobEntityView;

public partial interface IZombieAdultMobView : IMobEntityView;

public partial interface ICalfMobView : IMobEntityView;

public partial interface ICowMobView : IMobEntityView;

public partial interface ILambMobView : IMobEntityView;

public partial interface ISheepAdultMobView : IMobEntityView;

public partial interface ISpiderMobView : IMobEntityView;

public partial interface IPigletMobView : IMobEntityView;

public partial interface ISkeletonMobView : IMobEntityView;

public partial interface ICreeperMobView : IMobEntityView;

public partial interface IChickMobView : IMobEntityView;

public partial interface IChickenAdultMobView : IMobEntityView;

public partial interface ISlimeMobView : IMobEntityView;

public partial interface IRabbitChildMobView : IMobEntityView;

public partial interface IRabbitMobView : IMobEntityView;

public partial interface IWitchMobView : IMobEntityView;

public partial interface ILightningEntityView : IMapEntityView;

public partial interface ISnowballEntityView : IMapEntityView;

public partial interface IEggEntityView : IMapEntityView;

public partial interface ISpawnEggEntityView : IMapEntityView;

public partial interface IArrowEntityView : IMapEntityView;

public partial interface ISplashEntityView : IMapEntityView;

public partial interface IFireballEntityView : IMapEntityView;

public partial interface IUnknownProjectileEntityView : IMapEntityView;

public partial interface IFallingBlockEntityView : IMapEntityView;

public partial interface IOcelotKittenMobView : IMobEntityView;

public partial interface IOcelotMobView : IMobEntityView;

public partial interface IWolflingMobView : IMobEntityView;

public partial interface IWolfMobView : IMobEntityView;

public partial interface IEndermanMobView : IMobEntityView;

public partial interface ISilverfishMobView : IMobEntityView;

public partial interface IIronGolemMobView : IMobEntityView;

public partial interface ITNTItemView : IMapEntityView;

public partial interface ICamelBabyMobView : IMobEntityView;

public partial interface ICamelMobView : IRidingMobView;

public partial interface IGoatlingMobView : IMobEntityView;

public partial interface IGoatMobView : IMobEntityView;

public partial interface IOstrichBabyMobView : IMobEntityView;

public partial interface IOstrichMobView : IMobEntityView;

public partial interface IScorpionMobView : IMobEntityView;

public partial interface IVindicatorMobView : IMobEntityView;

public partial interface IVexMobView : IMobEntityView;

public partial interface IEvokerMobView : IMobEntityView;

public partial interface IEvokerFangsEntityView : IMapEntityView;

public partial interface IUnknownMobView : IMobEntityView;

public partial interface IHorseMobView : IRidingMobView;

public partial interface IFoalMobView : IMobEntityView;

public partial interface IDonkeyMobView : IRidingMobView;

public partial interface IDonkeyBabyMobView : IMobEntityView;

public partial interface IMuleMobView : IRidingMobView;

public partial interface IMuleBabyMobView : IMobEntityView;

public partial interface IPandaMobView : IMobEntityView;

public partial interface IPandaBabyMobView : IMobEntityView;

public partial interface IFoxMobView : IMobEntityView;

public partial interface IFoxBabyMobView : IMobEntityView;

public partial interface IBatMobView : IMobEntityView;

public partial interface IPhantomMobView : IMobEntityView;
