/*
 * Holds the view of what the player sits on and derives the riding state, the seat's yaw and the
 * camera's turn from it. Assigning a view notes the seat's yaw in _lastSeatYaw, and TurnWithSeat
 * later turns the look by what the seat has turned since. RidesTamed joins the state with the
 * mob's taming, and GetArmorInventoryType asks it kind by kind.
 */
using Voxmoor.Enums.View;
using Voxmoor.Signals.Map.Player.Model;
using Voxmoor.View.Entity;

namespace Voxmoor.Model.Entity;

// What the player sits on.
public partial class Player
{
    private IRidingEntityView? _ridingEntityView;
    private float _lastSeatYaw;

    public IRidingEntityView? RidingEntityView
    {
        get => _ridingEntityView;
        set
        {
            var (view, state) = (_ridingEntityView, RidingState);
            _ridingEntityView = value;
            // Without this, the next TurnWithSeat would add the gap between the old seat's yaw and
            // the new one's to the look.
            _lastSeatYaw = SeatYaw;
            if (view != value || state != RidingState)
                _signals.Publish(new MyPlayerUpdatedSignal());
        }
    }

    /// <summary>
    /// The second arm comes before the boat's, so a boat that the player doesn't steer is
    /// UncontrolledRiding.
    /// </summary>
    public RidingState RidingState => _ridingEntityView switch
    {
        null => RidingState.None,
        { RidingEntity.ControlledByPlayer: false } => RidingState.UncontrolledRiding,
        IBoatEntityView => RidingState.ControlledBoat,
        _ => RidingState.ControlledRidingMob,
    };

    /// <summary>
    /// The look is in the world, so the seat's part comes off: a look at 100 in a seat at 30 leaves
    /// 70.
    /// </summary>
    public Quaternion CameraTargetRotation => Rotations.FromEuler(Rotation.X, Rotation.Y - SeatYaw, 0);

    /// <summary>0 when not riding.</summary>
    public float SeatYaw => _ridingEntityView?.RidingEntity.Rotation.Y ?? 0;

    public void TurnWithSeat()
    {
        var turn = MathU.DeltaAngle(_lastSeatYaw, SeatYaw);
        // Noted even when the look stays as it is; otherwise a later change of state would bring
        // in old turns at once.
        _lastSeatYaw = SeatYaw;
        if (turn != 0 && RidingState is RidingState.UncontrolledRiding or RidingState.ControlledBoat)
            Rotation = Rotation with { Y = Rotation.Y + turn };
    }

    /// <summary>Sits on a tame mob of this kind that belongs to the player.</summary>
    public bool RidesTamed<T>() where T : class =>
        RidingState.IsRidingMob() &&
        _ridingEntityView!.RidingEntity is T and ITamableMobEntity { TamingState: TamingState.TamedByMe };

    public SurvivalInventoryArmorButtonType GetArmorInventoryType() =>
        // Mules are donkeys, too.
        RidesTamed<IMuleMob>() ? SurvivalInventoryArmorButtonType.Mule :
        RidesTamed<IDonkeyMob>() ? SurvivalInventoryArmorButtonType.Donkey :
        RidesTamed<IHorseMob>() ? SurvivalInventoryArmorButtonType.Horse :
        RidesTamed<ICamelMob>() ? SurvivalInventoryArmorButtonType.Camel :
        SurvivalInventoryArmorButtonType.Default;
}
