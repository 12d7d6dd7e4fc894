namespace Voxmoor.Model.Entity;

// Under these names the container knows the kinds that carry players.
public interface IPigMob : IRidingMob;

public interface IHorseMob : IRidingMob;

public interface IDonkeyMob : IRidingMob;

public interface IMuleMob : IDonkeyMob;

public interface ICamelMob : IRidingMob;
