/*
 * Plays a heartbeat and briefly narrows the camera's field of view while the player has the
 * Heartbeat effect. A signal brings the effect to Update, which stores it with its end time and
 * starts Loop; each Loop sends one Pulse to the main thread and sets the timer for the next round.
 * Loop stops by itself once the effect is gone or its time is over.
 */
using GameEngine.Diagnostics;
using GameEngine.Graphics;
using GameEngine.Tweening;
using Voxmoor.Controller;
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Persistence;
using Voxmoor.Model.StatusEffects;
using Voxmoor.Protocol;
using Voxmoor.Signals.Map.Player.Model;
using Voxmoor.Signals.Sound;
using Zorv.Inject;
using Zorv.Signal;

namespace Voxmoor.Module.Map.StatusEffects;

public interface IHeartbeatStatusEffectView : IDisposable;

/// <summary>The player's heart is heard once a second, and the view narrows with it.</summary>
public sealed class HeartbeatStatusEffectView : IHeartbeatStatusEffectView, ILazyDisposable
{
    private const int EffectAnimationPeriodInMilliseconds = 1000;
    /// <summary>
    /// Time for one direction, so a pulse takes 0.4 of the 1 second between two beats.
    /// </summary>
    private const float PulseSeconds = 0.2f;
    /// <summary>
    /// Taken off the player's setting: a field of view of 70 goes down to 65 and back.
    /// </summary>
    private const int Narrower = 5;

    private readonly MySignals _signals;
    private readonly Timer _timer;
    private volatile StatusEffect? _effect;
    /// <summary>
    /// On the clock of Environment.TickCount64. It is shared with the timer's thread, hence the
    /// Volatile calls.
    /// </summary>
    private long _endTime;

    public HeartbeatStatusEffectView(IPlayer player, MySignals signals)
    {
        _signals = signals;
        _timer = Guard.Timer(Loop);
        _signals.Subscribe<StatusEffectsUpdatedSignal>(_ => Update(player.Get(pStatusEffectType.Heartbeat)));
    }

    public void Dispose()
    {
        // The signals go first, so that no later update starts the loop again; the null then stops
        // a round that hasn't yet checked the effect.
        _signals.Dispose();
        _effect = null;
        _timer.Dispose();
    }

    private void Update(StatusEffect? effect)
    {
        _effect = effect;
        if (effect == null)
        {
            _timer.Change(Timeout.Infinite, Timeout.Infinite);
            return;
        }

        Loggers.Effects.Info(() => $"HeartbeatEffect - Update statusEffect {effect.Type}, {effect.StartActivateTime}, {effect.TicksLeft}: ");
        // Written before Loop is called, which would otherwise compare the time with the end of an
        // earlier effect.
        Volatile.Write(ref _endTime, Environment.TickCount64 + effect.TicksLeft * TimeController.MillisecondsPerTick);
        Loop();
    }

    /// <remarks>Later rounds come from a pool thread.</remarks>
    private void Loop()
    {
        // The field is copied once, as another thread may set it to null between the check and the
        // use.
        if (_effect is not { } effect || Environment.TickCount64 >= Volatile.Read(ref _endTime))
        {
            Loggers.Effects.Info(static () => "EffectAnimationLoop - Stopping timer");
            return;
        }
        Tasks.Map.ExecInMain(Pulse);
        Loggers.Effects.Info(() => $"EffectAnimationLoop - RestartTimer statusEffect {effect.Type}, {effect.StartActivateTime}, {effect.TicksLeft}: ");
        try
        {
            // Fires only once, so each round has to check the effect again before there is
            // another.
            _timer.Change(EffectAnimationPeriodInMilliseconds, Timeout.Infinite);
        }
        catch (ObjectDisposedException)
        {
            // The map was left meanwhile.
        }
    }

    private void Pulse()
    {
        // Without a camera this beat is left out, sound included, but the loop goes on.
        if (Camera.Main is not { } camera)
            return;
        _signals.Publish(new PlayPlayerSoundSignal(PlayerAudioType.Heartbeat));
        // Taken from the setting and not from the camera, which may still be narrowed, so the view
        // always returns to the player's choice.
        float usual = Prefs.FieldOfView.Value;
        Tweens.Sequence()
            .Append(Tweens.To(() => camera.FieldOfView, value => camera.FieldOfView = value, usual - Narrower, PulseSeconds).SetEase(Ease.InCubic))
            .Append(Tweens.To(() => camera.FieldOfView, value => camera.FieldOfView = value, usual, PulseSeconds).SetEase(Ease.InCubic))
            .OnComplete(() => camera.FieldOfView = usual);
    }
}
