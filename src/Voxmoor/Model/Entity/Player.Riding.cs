using Voxmoor.Enums.View;
using Voxmoor.Signals.Map.Player.Model;
using Voxmoor.View.Entity;

namespace Voxmoor.Model.Entity;

// What the player sits on.
public partial class Player
{
    private IRidingEntityView? _ridingEntityView;

    public IRidingEntityView? RidingEntityView
    {
        get => _ridingEntityView;
        set
        {
            var (view, state) = (_ridingEntityView, RidingState);
            _ridingEntityView = value;
            if (view != value || state != RidingState)
                _signals.Publish(new MyPlayerUpdatedSignal());
        }
    }

    public RidingState RidingState => _ridingEntityView switch
    {
        null => RidingState.None,
        { RidingEntity.ControlledByPlayer: false } => RidingState.UncontrolledRiding,
        IBoatEntityView => RidingState.ControlledBoat,
        _ => RidingState.ControlledRidingMob,
    };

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
