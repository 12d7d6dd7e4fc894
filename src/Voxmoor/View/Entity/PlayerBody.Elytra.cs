/*
 * Opens and folds the wings. One angle in degrees stands for both: ElytraRotation applies it about
 * two mirrored axes, and RotateElytra moves it over time with a tween.
 */
using GameEngine.Tweening;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

// Wings.
public partial class PlayerBody
{
    private const float WingSeconds = 0.5f;

    /// <summary>The right wing, wide open.</summary>
    private static readonly Quaternion OpenWing = Rotations.FromEuler(5, 15, 55);

    /// <summary>
    /// Between 56 and 58 degrees for the open wing. It has to stand below OpenWing, because static
    /// fields are initialized in textual order.
    /// </summary>
    public static readonly float ElytraMaxRotationAngle = AngleOf(OpenWing);

    /// <summary>
    /// The vector part of a quaternion points along its axis of rotation.
    /// </summary>
    private static readonly Vector3 RightElytraAxis = new(OpenWing.X, OpenWing.Y, OpenWing.Z);

    // Mirrored
    private static readonly Vector3 LeftElytraAxis = new(OpenWing.X, -OpenWing.Y, -OpenWing.Z);

    private ValueTween<float>? _elytraTween;

    public float ElytraRotation
    {
        get => AngleOf(_template.RightElytra.LocalRotation);
        set
        {
            _template.RightElytra.LocalRotation = Rotations.AngleAxis(value, RightElytraAxis);
            _template.LeftElytra.LocalRotation = Rotations.AngleAxis(value, LeftElytraAxis);
        }
    }

    public void SetElytraMaterial(IMaterialResources materialResources)
    {
        ElytraRenderer.SharedMaterial = materialResources.GetToolArmorMaterial(MaterialFeature.None);
        ElytraRenderer.SetTextureScaleOffset(ScaleOffset(materialResources.GetToolArmorTextureRect("Elytra")));
    }

    public void RotateElytra(float angle)
    {
        angle = MathU.Clamp(angle, 0, ElytraMaxRotationAngle);
        if (_elytraTween is { IsPlaying: true } running)
        {
            // A running tween is given a new end, so that two never drive the wings at once.
            running.ChangeEnd(angle);
            return;
        }

        _elytraTween = Tweens.To(() => ElytraRotation, value => ElytraRotation = value, angle, WingSeconds).SetEase(Ease.Linear)
            .OnComplete(() => _elytraTween = null);
    }

    /// <summary>
    /// W is the cosine of half the angle. The clamp keeps a rounding error beyond 1 from making
    /// Acos return NaN.
    /// </summary>
    private static float AngleOf(Quaternion rotation) => 2 * MathF.Acos(MathU.Clamp(rotation.W, -1, 1)) * Rotations.ToDegrees;

    private void EnableElytra(bool needEquip) => Show(ElytraRenderer.SceneObject, needEquip);
}
