/*
 * Follows a ranged weapon from draw to release, with RangeWeaponIsCharging on the player as the
 * shared switch. PlayChargeRangeWeaponAnimation sets it and starts the clip, whose events swap the
 * mesh step by step. A bow reports its strength on release through TryToLaunchArrow, a crossbow at
 * the last mark of its clip. StopRangeWeaponAnimation clears the switch and restores the held
 * item.
 */
using GameEngine.Animation;
using Voxmoor.Data;

namespace Voxmoor.View.Entity;

// Bows and crossbows. The marks in their clips tell how far they are drawn.
public partial class FpAnimationView
{
    /// <summary>
    /// Set at the bow's second mark. From then on BowLoop takes over, so the time of BowBegin no
    /// longer tells the strength.
    /// </summary>
    private bool _isBowFullyCharged;

    private bool IsBowInHand => _player.CurrentItem.Item.Id == Ids.BowId;
    private bool IsCrossbowInHand => _player.CurrentItem.Item.Id == Ids.CrossbowId;
    private bool IsLoadingCrossbow => IsCrossbowInHand && _player.RangeWeaponIsCharging;

    public void PlayChargeRangeWeaponAnimation()
    {
        // Repeated calls during a draw must not rewind it to the start.
        if (_player.RangeWeaponIsCharging)
            return;
        _player.RangeWeaponIsCharging = true;
        _isBowFullyCharged = false;
        // Steps may be queued behind the last shot.
        Hand.Stop(WalkAnimation);
        if (IsCrossbowInHand)
        {
            ShowTool(ToolType.CrossbowStep1);
            Hand.Rewind(CrossbowAnimation);
            Hand.Play(CrossbowAnimation);
        }
        else if (IsBowInHand)
        {
            ShowTool(ToolType.BowStepOne);
            Hand.Rewind(BowBegin);
            Hand.Play(BowBegin);
        }
    }

    public void TryToLaunchArrow()
    {
        // Letting go at 0.4 of BowBegin reports 0.4. This has to precede the stop below, which
        // clears the charging flag.
        if (IsBowInHand && _player.RangeWeaponIsCharging)
            OnRangeWeaponCharged(_isBowFullyCharged ? 1 : Hand[BowBegin].NormalizedTime);
        StopRangeWeaponAnimation();
    }

    public void StopRangeWeaponAnimation()
    {
        if (!_player.RangeWeaponIsCharging)
            return;
        // Cleared before UpdateHandItem, which stops the clips of a hand that is still charging.
        // That call also replaces the mesh of the drawing stage.
        _player.RangeWeaponIsCharging = false;
        UpdateHandItem();
        if (IsCrossbowInHand)
        {
            Hand[CrossbowAnimation].NormalizedTime = 1;
        }
        else if (IsBowInHand)
        {
            Hand.Stop(BowLoop);
            Hand.Play(BowEnd);
        }

        WalkOn();
    }

    public void OnRangeWeaponCharged(float strength) => RangeWeaponCharged?.Invoke(strength);

    private void ShowTool(ToolType type) => _playerHand.ModelRenderer.Mesh = _toolMeshFactory[type];

    private void OnBowStepOne()
    {
        if (IsBowInHand)
            ShowTool(ToolType.BowStepTwo);
    }

    private void OnBowStepTwo()
    {
        if (!IsBowInHand)
            return;
        ShowTool(ToolType.BowStepThree);
        Hand[BowLoop].Wrap = ClipWrap.PingPong;
        Hand.PlayQueued(BowLoop);
        _isBowFullyCharged = true;
    }

    private void OnCrossbowStep1()
    {
        // Marks count only while a crossbow is being loaded, so one that fires after the draw has
        // ended can't bring back a stage mesh.
        if (IsLoadingCrossbow)
            ShowTool(ToolType.CrossbowStep2);
    }

    private void OnCrossbowStep2()
    {
        if (IsLoadingCrossbow)
            ShowTool(ToolType.CrossbowStep3);
    }

    private void OnCrossbowStep3()
    {
        if (IsLoadingCrossbow)
            OnRangeWeaponCharged(1);
    }
}
