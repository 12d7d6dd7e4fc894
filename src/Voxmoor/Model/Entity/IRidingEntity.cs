namespace Voxmoor.Model.Entity;

/// <summary>Something to sit on.</summary>
public interface IRidingEntity : ILivingMapEntity
{
    /// <summary>The local player steers it.</summary>
    bool ControlledByPlayer { get; set; }

    /// <summary>0 when nobody steers.</summary>
    long DriverId { get; set; }

    bool HasPassenger { get; set; }

    /// <summary>From its feet to the rider's.</summary>
    Vector3 MountedOffset { get; }
}
