namespace Voxmoor.Model.Entity;

// Under these names views ask for the kinds that carry players.
public interface IPigMob : IRidingMob;

public interface IFoalMob : IHorseMob;

public interface IDonkeyMob : IRidingMob;

public interface IDonkeyBabyMob : IDonkeyMob;

public interface IMuleMob : IDonkeyMob;

public interface IMuleBabyMob : IDonkeyBabyMob;

public interface ICamelMob : IRidingMob;
