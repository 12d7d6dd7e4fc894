/*
 * Turns the names of animator states and parameters into numbers once, when the class is
 * initialized, so that callers can pass an int instead of hashing a string each time. The strings
 * are what the animators must know; a field can be renamed freely, but a changed string yields
 * another number and no longer reaches the same state or parameter.
 */
using GameEngine.Animation;

namespace Voxmoor.Model.Common;

/// <summary>The numbers of the states and parameters that animators of players and mobs share.</summary>
public static class AnimatorParams
{
    /// <summary>The layer of what the arms do.</summary>
    public const int HandsLayer = 1;

    /// <summary>
    /// These are readonly fields and not constants because HashOf runs at run time, so they can't
    /// serve as case labels or default arguments.
    /// </summary>
    public static readonly int Dig = Animator.HashOf("Dig");
    public static readonly int IsSitting = Animator.HashOf("IsSitting");
    public static readonly int IsSleeping = Animator.HashOf("IsSleeping");
    public static readonly int SitInBoat = Animator.HashOf("SitInBoat");
    public static readonly int IsFlying = Animator.HashOf("IsFlying");
    public static readonly int Forward = Animator.HashOf("Forward");
    public static readonly int Strafe = Animator.HashOf("Strafe");
    public static readonly int IsSwimming = Animator.HashOf("IsSwimming");
    /// <summary>
    /// Here the field and the string differ: the animator's name is MovementSpeed.
    /// </summary>
    public static readonly int MovementSpeedMultiplier = Animator.HashOf("MovementSpeed");
    public static readonly int SwordAttack = Animator.HashOf("SwordAttack");
    public static readonly int Attack = Animator.HashOf("Attack");
    public static readonly int IsEating = Animator.HashOf("IsEating");
    public static readonly int IsSprinting = Animator.HashOf("IsSprinting");
    public static readonly int IsDying = Animator.HashOf("IsDying");
    public static readonly int IsRolling = Animator.HashOf("IsRolling");
    public static readonly int HoldingLeftShield = Animator.HashOf("HoldingLeftShield");
    public static readonly int HandGesture = Animator.HashOf("HandGesture");
    public static readonly int IsHealing = Animator.HashOf("IsHealing");
    public static readonly int SummonBee = Animator.HashOf("SummonBee");
    public static readonly int TookDamage = Animator.HashOf("TookDamage");
}
