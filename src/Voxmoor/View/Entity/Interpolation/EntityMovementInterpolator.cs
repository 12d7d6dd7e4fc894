/*
 * Turns queued moves into a place for each frame. TryAddMove puts moves in the queue;
 * TryGetNextPosition first takes over the moves that are due by the server's clock, then blends
 * from _startPoint to _endPoint. Initialize must run before both, since it creates the queue and
 * sets the interval.
 */
using Voxmoor.Model.Common;
using Voxmoor.Model.Network.Multiplayer;
using Voxmoor.Service.Tools;

namespace Voxmoor.View.Entity.Interpolation;

/// <summary>
/// Plays queued moves one after the other by the server's clock. It slows down a little when the queue runs dry and hurries
/// when it grows.
/// </summary>
public class EntityMovementInterpolator(IToolsService toolsService) : IEntityMovementInterpolator
{
    private const float SpeedModifierIncreaseCoef = 1.01f;
    private const float SpeedModifierDecreaseCoef = 0.99f;
    private const int EntityMoveTTL = 1000;
    private const float YawPrecision = 0.000001f;

    private CircularQueue<EntityMove>? _moves;
    private EntityMove _startPoint;
    private EntityMove _endPoint;
    private EntityMove _prevMove;
    private float _speedModifier = 1;
    private long _lastServerTime;
    private int _defaultMoveIntervalMs;

    private long Now => toolsService.TimeController.ServerTimeMilliseconds;

    public void Initialize(Vector3 worldPosition, Vector3 rotation, int moveIntervalMs)
    {
        if (moveIntervalMs < 1)
            throw new ArgumentOutOfRangeException(nameof(moveIntervalMs), "moveIntervalMs should be greater than 0");
        _defaultMoveIntervalMs = moveIntervalMs;
        _lastServerTime = Now;
        // The last entity's moves don't count for the next one.
        _startPoint = _endPoint = _prevMove = new EntityMove(worldPosition, rotation);
        // Room for 1000 ms of moves: an interval of 50 gives 20 places, one above 1000 still gives
        // 1.
        if (_moves == null)
            _moves = new CircularQueue<EntityMove>(Math.Max(1, EntityMoveTTL / moveIntervalMs));
        else
            _moves.Clear();
    }

    public bool TryAddMove(EntityMove move)
    {
        // Compared with the last move accepted, not the one being played, so a repeated place
        // doesn't fill the queue.
        if (move.EqualsTo(_prevMove))
            return false;
        _prevMove = move;
        _moves!.Enqueue(move);
        return true;
    }

    public bool TryGetNextPosition(ref MapPosition nextMapPosition)
    {
        var now = Now;
        Advance(now);
        // One waiting move is the wanted state, so the modifier drifts back towards 1, for example
        // from 1.05 to 1.0395.
        if (_moves!.Count == 1)
            _speedModifier *= _speedModifier > 1 ? SpeedModifierDecreaseCoef : SpeedModifierIncreaseCoef;
        if (now < _endPoint.StartMs)
            return false;

        var end = _endPoint.MapPosition;
        // The move is over or has no way to show: jump to its end, and report false once the
        // entity is shown there.
        if (_endPoint.EndMs < now || _endPoint.IsInstant)
        {
            if (nextMapPosition.WorldPosition == end.WorldPosition &&
                MathU.Approximately(nextMapPosition.Yaw, end.Yaw, YawPrecision))
            {
                return false;
            }

            nextMapPosition = end;
            return true;
        }

        // A move from 1000 to 1050 ms gives 0.4 at 1020. Max keeps a move without length from
        // dividing by zero.
        var part = MathU.Clamp01((now - _endPoint.StartMs) / (float)Math.Max(1, _endPoint.EndMs - _endPoint.StartMs));
        nextMapPosition = new MapPosition(
            Vector3.Lerp(_startPoint.WorldPosition, end.WorldPosition, part),
            _startPoint.MapPosition.Rotation.SmoothRotationTo(end.Rotation, part));
        return true;
    }

    private void Advance(long now)
    {
        while (_moves!.Count > 0 && _endPoint.EndMs < now)
        {
            // A move that follows without a pause starts where the last one ended.
            var lateness = _endPoint.EndMs >= _lastServerTime ? now - _endPoint.EndMs : 0;
            _startPoint = _endPoint;
            _endPoint = _moves.Dequeue();
            // Counted after the dequeue: none left raises the modifier, two or more lower it,
            // exactly one leaves it to the caller.
            if (_moves.Count == 0)
                _speedModifier *= SpeedModifierIncreaseCoef;
            else if (_moves.Count > 1)
                _speedModifier *= SpeedModifierDecreaseCoef;
            _endPoint.UpdateTiming(now, _defaultMoveIntervalMs, _speedModifier);
            // With an end at 1000, the last call at 990 and now at 1010, the shift is 10 ms. An
            // end before the last call means a pause, and the shift is 0.
            _endPoint.ShiftBack(lateness);
        }

        _lastServerTime = now;
    }
}
