namespace Voxmoor.Model.Entity;

// Under these names views ask for what flies, falls and explodes.
public interface ISplashEntity : IDroppableItem;

public interface IEggEntity : IMapEntity;

public interface IFireballEntity : IMapEntity;

public interface ISnowballEntity : IMapEntity;

public interface IUnknownProjectileEntity : IMapEntity;

public interface ILightningEntity : IMapEntity;

public interface ITNTItem : IMapEntity;

public interface IEvokerFangsEntity : ILivingMapEntity;
