/*
 * A vehicle that keeps its driver, passenger and speed as plain state set from outside. It offers
 * boarding until it has a passenger, whatever item is held.
 */
using Voxmoor.Data.Entities;
using Voxmoor.Enums.View;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Item;

namespace Voxmoor.Model.Entity;

public class BoatEntity(IMap map) : LivingMapEntity(map), IBoatEntity
{
    public const float DefaultSpeedMultiplier = 0.07f;

    public float SpeedMultiplier { get; set; } = DefaultSpeedMultiplier;
    public bool ControlledByPlayer { get; set; }
    public long DriverId { get; set; }
    public bool HasPassenger { get; set; }
    public Vector3 MountedOffset => Vector3.Zero;
    public override BodySize BoxSize => BodySizes.Boat;
    /// <summary>
    /// Entity.MoveEntity tries a step up only for heights above 0.
    /// </summary>
    public override float StepHeight => 0;
    public override bool CanCollideWithPlayer => false;

    public override EntityInteractionType GetInteractionType(ItemStack itemStack) =>
        HasPassenger ? EntityInteractionType.None : EntityInteractionType.Board;
}
