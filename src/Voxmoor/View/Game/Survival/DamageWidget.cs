/*
 * Shows a hit in one of two ways: a flash if the enemy position is practically zero, or else a
 * mark on a circle in the enemy's direction. Each way has its own alpha tween and its own bit in
 * _activeDamage. Show sets the bit and restarts the tween, the tween's end clears the bit, and the
 * object goes inactive once no bit is left.
 */
using GameEngine.Ui;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Testables.Module;
using Voxmoor.View.UIRootInheritor;
using UIWidget = GameEngine.Ui.Widgets.Widget;

namespace Voxmoor.View.Game.Survival;

public interface IDamageWidget : ITestableComponent, IReleasable
{
    void Show(Vector3 playerPosition, float playerYAngle, Vector3 enemyPosition);
}

/// <summary>The screen flashes red; a mark on a circle tells where the blow came from.</summary>
public sealed class DamageWidget : TestableComponent, IDamageWidget
{
    private const int DamageCircleRadius = 130;
    private const byte DamageMask = 1;
    private const byte DirectionalDamageMask = 2;

    [Specify("Flash")] private readonly TweenAlpha _damageTween = null!;
    [Specify("Direction")] private readonly TweenAlpha _directionalDamage = null!;
    [Specify] private readonly UIWidget _widget = null!;
    private byte _activeDamage;

    public DamageWidget([Resource("View/Game/Survival/Damage", ScenePath = HudPaths.Game)] TestableSceneObject obj, IUIRootInheritor uiRoot) : base(obj)
    {
        SetLocalScale(1);
        SetLocalPosition(0, 0, 0);
        SetLocalRotation(Quaternion.Identity);
        _damageTween.Finished += () => RemoveDamageType(DamageMask);
        _directionalDamage.Finished += () => RemoveDamageType(DirectionalDamageMask);
        // Both start unseen, because activating the object for one would also bring up the other.
        _damageTween.Value = _directionalDamage.Value = 0;
        Obj.SetActive(false);
        _widget.SetAnchor(uiRoot.Transform, 0, 0, 0, 0);
    }

    public void Show(Vector3 playerPosition, float playerYAngle, Vector3 enemyPosition)
    {
        Obj.SetActive(true);
        if (enemyPosition.LengthSquared() < 1e-10f)
        {
            AddDamageType(DamageMask);
            Restart(_damageTween);
            return;
        }

        var way = new Vector2(enemyPosition.X - playerPosition.X, enemyPosition.Z - playerPosition.Z);
        way = way.Length() > 0.00001f ? Vector2.Normalize(way) : Vector2.Zero;
        // Turns the world direction into the player's view, with ahead as up. At a yaw of 90 an
        // enemy towards +X has the way (1, 0), which becomes (0, 130), the top; one towards +Z
        // becomes (-130, 0), the left, and the mark is turned by 90 degrees.
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(playerYAngle));
        var place = new Vector3(way.X * cos - way.Y * sin, way.X * sin + way.Y * cos, 0) * DamageCircleRadius;
        _directionalDamage.Transform.LocalPosition = place;
        // If both stand on one spot there is no direction: the mark sits in the middle and keeps
        // its last turn.
        if (place != Vector3.Zero)
            _directionalDamage.Transform.LocalEulerAngles = new Vector3(0, 0, float.RadiansToDegrees(MathF.Atan2(-place.X, place.Y)));
        AddDamageType(DirectionalDamageMask);
        Restart(_directionalDamage);
    }

    public void AddDamageType(byte mask) => _activeDamage |= mask;

    public void RemoveDamageType(byte mask)
    {
        // With both running the value is 3; the end of the flash makes it 3 & 254 = 2, which keeps
        // the object active for the mark.
        _activeDamage &= (byte)~mask;
        if (_activeDamage == 0)
            Obj.SetActive(false);
    }

    public IList<IReleasable> Release()
    {
        Obj.Destroy();
        return [];
    }

    private static void Restart(TweenAlpha tween)
    {
        tween.ResetToBeginning();
        tween.PlayForward();
    }
}
