namespace Voxmoor.Model.Entity;

public interface IBoatEntity : IRidingEntity
{
    /// <summary>Grows while the player rows.</summary>
    float SpeedMultiplier { get; set; }
}
