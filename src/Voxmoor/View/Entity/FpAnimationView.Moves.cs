/*
 * Starts and ends the clips for digging, building, walking, eating and shielding. Ending is mostly
 * gentle: a looping swing is switched to play once, a shield runs its clip backwards, and a meal
 * gets a closing clip. A clip's wrap mode and speed double as state, since later calls read them
 * to tell a loop from a single swing and a rising shield from a sinking one. WalkOn queues the
 * steps again after an interruption.
 */
using GameEngine.Animation;

namespace Voxmoor.View.Entity;

// Swings, meals, steps and shields.
public partial class FpAnimationView
{
    private bool _isLeftShieldActivated;

    public void PlayDigAnimation(bool once)
    {
        // A running loop is left alone, even when a single swing is asked for: a restart would
        // make it jerk, and a change to Once would end the digging.
        if (Hand.IsPlaying(DigAnimation) && Hand[DigAnimation].Wrap == ClipWrap.Loop)
            return;
        Play(DigAnimation, once ? ClipWrap.Once : ClipWrap.Loop);
    }

    public void PlayAttackAnimation() => PlayDigAnimation(true);

    public void PlaySwordAttackAnimation() => PlayDigAnimation(true);

    public void PlayBuildAnimation() => Play(BuildAnimation, ClipWrap.Once);

    public void PlayWalkAnimation()
    {
        _isMoving = _player is { IsMoving: true, RidingState: RidingState.None, IsGravity: true, IsInWater: false, IsInLava: false };
        // Steps also stop below a speed multiplier of 1 in size, so 0.5 halts the clip although
        // _isMoving stays true.
        if (!_isMoving || MathU.Abs(_player.SpeedMultiplier) < 1)
            Hand.Stop(WalkAnimation);
        // A step would end the drawing of a bow, and with it the strength of the shot.
        else if (!Hand.IsPlaying(DigAnimation) && !_player.RangeWeaponIsCharging)
            Hand.CrossFade(WalkAnimation);
    }

    public void StartLeftHandShieldBlocking()
    {
        if (Hand.IsPlaying(RightShieldAnimation))
            PlayBack(Hand, RightShieldAnimation);
        // PlayBack leaves the speed at -1 and the constructor sets 0, so it must be set to raise
        // the shield. ClampForever then holds the raised pose.
        LeftHand[LeftShieldAnimation].Speed = 1;
        LeftHand.Wrap = ClipWrap.ClampForever;
        LeftHand.Play(LeftShieldAnimation);
        _isLeftShieldActivated = true;
    }

    public void StartRightHandShieldBlocking()
    {
        // One that sinks after a blow goes up again.
        if (Hand.IsPlaying(RightShieldAnimation) && Hand[RightShieldAnimation].Speed > 0)
            return;
        Hand[RightShieldAnimation].Speed = 1;
        Play(RightShieldAnimation, ClipWrap.ClampForever);
    }

    public void StopShieldBlockingAnimations()
    {
        // Goes before the flag is cleared, because it does nothing once _isLeftShieldActivated is
        // false.
        StopLeftHandShieldBlocking();
        if (Hand.IsPlaying(RightShieldAnimation) && Hand[RightShieldAnimation].Speed > 0)
            PlayBack(Hand, RightShieldAnimation);
        _isLeftShieldActivated = false;
    }

    /// <summary>
    /// Lowers a shield from the end of its clip to the start. The negative speed also marks it as
    /// sinking, so callers that test for a speed above 0 don't start the lowering twice.
    /// </summary>
    private static void PlayBack(ClipPlayer hand, string animation)
    {
        var state = hand[animation];
        state.Wrap = ClipWrap.Once;
        state.Speed = -1;
        state.NormalizedTime = 1;
    }

    private void Play(string animation, ClipWrap wrap)
    {
        Hand[animation].Wrap = wrap;
        Hand.Play(animation);
    }

    private void StopLeftHandShieldBlocking()
    {
        if (_isLeftShieldActivated && LeftHand[LeftShieldAnimation].Speed > 0)
            PlayBack(LeftHand, LeftShieldAnimation);
    }

    /// <summary>The running swing ends.</summary>
    private void StopDigAnimation()
    {
        // Single swings end by themselves. A loop gets Once, so that the blow under way is
        // completed and not cut off.
        if (!Hand.IsPlaying(DigAnimation) || Hand[DigAnimation].Wrap != ClipWrap.Loop)
            return;
        Hand[DigAnimation].Wrap = ClipWrap.Once;
        WalkOn();
    }

    private void StartEatAnimation()
    {
        Hand.Play(EatBegin);
        Hand[EatDo].Wrap = ClipWrap.Loop;
        Hand.PlayQueued(EatDo);
    }

    private void StopEatAnimation()
    {
        // NoGesture also arrives when nobody was eating; without this check, Hand.Stop would cut
        // off whatever clip was playing.
        if (!Hand.IsPlaying(EatDo) && !Hand.IsPlaying(EatBegin))
            return;
        Hand[EatDo].Wrap = ClipWrap.Once;
        Hand.Stop();
        Hand.Play(EatEnd);
        WalkOn();
    }

    private void WalkOn()
    {
        if (_isMoving)
            Hand.PlayQueued(WalkAnimation);
    }
}
