/*
 * Closes in on the newest target only, without a queue or timing. TryAddMove replaces the target,
 * and TryGetNextPosition steps _currentPosition towards it. Initialize puts both at the same
 * place, so nothing moves until another target comes; the move interval isn't used.
 */
using Voxmoor.Model.Common;
using Voxmoor.Model.Network.Multiplayer;

namespace Voxmoor.View.Entity.Interpolation;

/// <summary>Closes a part of the remaining way in each frame.</summary>
/// <param name="interpolationCoef">The part in a frame of 1/60 s.</param>
public class SmoothMovementInterpolator(
    float interpolationCoef = SmoothMovementInterpolator.DefaultInterpolationCoef,
    float precision = SmoothMovementInterpolator.DefaultPrecision) : IEntityMovementInterpolator
{
    public const float DefaultInterpolationCoef = 0.25f;
    public const float DefaultPrecision = 0.01f;

    private readonly float _interpolationCoef = MathU.Clamp01(interpolationCoef);
    private EntityMove _currentPosition;
    private EntityMove _targetPosition;

    public void Initialize(Vector3 worldPosition, Vector3 rotation, int moveIntervalMs) =>
        _currentPosition = _targetPosition = new EntityMove(worldPosition, rotation);

    public bool TryAddMove(EntityMove move)
    {
        if (move.EqualsTo(_targetPosition))
            return false;
        _targetPosition = move;
        return true;
    }

    public bool TryGetNextPosition(ref MapPosition nextMapPosition)
    {
        var target = _targetPosition.MapPosition;
        var current = _currentPosition.MapPosition;
        // The remaining way would shrink without ever ending, so a small rest is skipped: the
        // target becomes the current place and the result is false. The default tolerances are
        // 0.01 and 0.1.
        if (current.EqualToWithPrecision(target, precision, 10 * precision))
        {
            nextMapPosition = target;
            _currentPosition = _targetPosition;
            return false;
        }

        var part = PerFrame.Share(_interpolationCoef);
        nextMapPosition = new MapPosition(
            Vector3.Lerp(current.WorldPosition, target.WorldPosition, part),
            current.Rotation.SmoothRotationTo(target.Rotation, part));
        // The next frame starts from here. With a share of 0.25, a way of 8 blocks shrinks to 6,
        // then to 4.5.
        _currentPosition.MapPosition = nextMapPosition;
        return true;
    }
}
