/*
 * Declares interfaces without members of their own, so the base of each decides what a type test
 * matches. Most young kinds extend the adult's interface and therefore pass for the adult too.
 */
namespace Voxmoor.Model.Entity;

// Under these names views ask for their mobs. A new kind needs none: its view can ask for the class.
public interface IBatMob : IMobEntity;

public interface ICreeperMob : IMobEntity;

public interface IEndermanMob : IMobEntity;

public interface IEvokerMob : IMobEntity;

public interface IMagicFlowerMob : IMobEntity;

public interface IPhantomMob : IMobEntity;

public interface ISilverfishMob : IMobEntity;

public interface ISkeletonMob : IMobEntity;

public interface ISpiderMob : IMobEntity;

/// <summary>
/// Also matches a test for ISpiderMob, so test for the scorpion first where the two differ.
/// </summary>
public interface IScorpionMob : ISpiderMob;

public interface IUnknownMob : IMobEntity;

public interface IVexMob : IMobEntity;

public interface IVindicatorMob : IMobEntity;

public interface IWitchMob : IMobEntity;

public interface IZombieMob : IMobEntity;

public interface IZombieBabyMob : IZombieMob;

public interface IBeeMob : IBreedableMobEntity;

public interface IBeeBabyMob : IBeeMob;

/// <summary>
/// Extends the breedable base directly, so no adult's interface matches it, unlike the calf or the
/// chick.
/// </summary>
public interface ICamelBabyMob : IBreedableMobEntity;

public interface IChickenMob : IBreedableMobEntity;

public interface IChickMob : IChickenMob;

public interface ICowMob : IBreedableMobEntity;

public interface ICalfMob : ICowMob;

public interface IFoxMob : IBreedableMobEntity;

public interface IFoxBabyMob : IFoxMob;

public interface IGoatMob : IBreedableMobEntity;

public interface IGoatlingMob : IGoatMob;

/// <summary>
/// A lamb is matched as a sheep as well.
/// </summary>
public interface ILambMob : ISheepMob;

public interface IOstrichMob : IBreedableMobEntity;

public interface IOstrichBabyMob : IOstrichMob;

public interface IPandaMob : IBreedableMobEntity;

public interface IPandaBabyMob : IPandaMob;

public interface IPigletMob : IBreedableMobEntity;

public interface IRabbitMob : IBreedableMobEntity;

public interface IRabbitChildMob : IRabbitMob;

/// <summary>
/// Tamable kinds start here; they offer what ITamableMobEntity asks for.
/// </summary>
public interface IIronGolemMob : ITamableMobEntity;

public interface IOcelotMob : ITamableMobEntity;

public interface IOcelotKittenMob : IOcelotMob;

/// <summary>
/// Matches IWolfMob too, so code for wolves also gets wolflings.
/// </summary>
public interface IWolflingMob : IWolfMob;
