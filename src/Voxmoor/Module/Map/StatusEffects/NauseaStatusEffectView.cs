/*
 * Sways the picture of the world while the player has nausea. Each StatusEffectsUpdatedSignal
 * leads to Update, which keeps the effect and its length and, on first need, creates the render
 * texture and hooks two rendering events. From then on OnPreRender points the world cameras at the
 * texture. OnPostRender takes them off it again and, for the main camera, has ProcessImage copy
 * the texture to the screen through the material. The hooks stay until Dispose and do nothing
 * while _effect is null.
 */
using GameEngine.Graphics;
using GameEngine.Scene;
using Testables.Module;
using Voxmoor.Controller;
using Voxmoor.Model.Entity;
using Voxmoor.Model.StatusEffects;
using Voxmoor.Protocol;
using Voxmoor.Service.Tools;
using Voxmoor.Signals.Map.Player.Model;
using Zorv.Inject;
using Zorv.Signal;

namespace Voxmoor.Module.Map.StatusEffects;

public interface INauseaStatusEffectView : IDisposable
{
    /// <summary>How far the picture sways now; 0 for not at all.</summary>
    float Distortion { get; }
}

/// <summary>
/// The world sways while the player feels sick; the interface stays still. All cameras of the world draw into a picture,
/// which is then laid over the screen through the distortion.
/// </summary>
public sealed class NauseaStatusEffectView : INauseaStatusEffectView, ILazyDisposable
{
    private const float MaxDistortion = 0.18f;
    private const float DistortionSpeed = 5;
    private const int FadeTicks = 40;

    private readonly Material _material;
    private readonly ITimeController _timeController;
    private readonly MySignals _signals;
    private RenderTexture? _renderTexture;
    private StatusEffect? _effect;
    private long _duration;
    private int _halfDuration;

    public NauseaStatusEffectView(
        [Resource("Materials/Distortion")] Material material, IToolsService toolsService, IPlayer player, MySignals signals)
    {
        _material = material;
        _timeController = toolsService.TimeController;
        _signals = signals;
        _signals.Subscribe<StatusEffectsUpdatedSignal>(_ => Update(player.Get(pStatusEffectType.Nausea), _timeController.ServerTicks));
    }

    public float Distortion { get; private set; }

    public void Dispose()
    {
        _signals.Dispose();
        // Update creates the texture and hooks the events together, so without a texture there is
        // nothing to unhook. A hook left on these static events would keep calling this view after
        // its end.
        if (_renderTexture == null)
            return;
        Rendering.PreRender -= OnPreRender;
        Rendering.PostRender -= OnPostRender;
        _renderTexture.Destroy();
        _renderTexture = null;
    }

    public void Update(StatusEffect? effect, long now)
    {
        if (effect == null && _effect == null)
            return;
        if (_renderTexture == null)
        {
            _renderTexture = new RenderTexture(Screen.Width, Screen.Height);
            _material.SetFloat("_Speed", DistortionSpeed);
            Rendering.PreRender += OnPreRender;
            Rendering.PostRender += OnPostRender;
        }

        // The first effect object is kept until the effect ends, so a renewal moves the end but
        // not the start. With a kept start of 1000, 300 ticks left at 1100 give a length of 400
        // and an end at 1400, and the picture does not fade in anew.
        if (effect == null || _effect == null)
            _effect = effect;
        if (effect == null)
            return;
        // Another potion makes the effect last longer.
        _duration = now + effect.TicksLeft - _effect!.StartActivateTime;
        _halfDuration = (int)(_duration / 2);
    }

    /// <summary>Rises at the beginning of the effect, and falls at its end.</summary>
    public void ProcessImage(long now)
    {
        // Counts the ticks between now and the middle of the effect. With a length of 200 the
        // ratio is 40 at the start (no sway), 20 after 20 ticks (0.09) and 0 from tick 40 to tick
        // 160 (0.18). An effect of 40 ticks peaks at half strength, and past the end the clamp
        // holds the sway at 0.
        var fromMiddle = Math.Abs(_effect!.StartActivateTime + _duration - now - _halfDuration);
        var ratio = Math.Clamp(fromMiddle - _halfDuration + FadeTicks, 0, FadeTicks);
        Distortion = (1 - (float)ratio / FadeTicks) * MaxDistortion;
        _material.SetFloat("_Distortion", Distortion);
        _material.SetFloat("_Scale", 1 - 2 * Distortion);
        Rendering.Copy(_renderTexture!, null, _material);
    }

    private static bool IsOfWorld(Camera camera) => camera.SceneObject.Layer is not (Layers.Ui or Layers.ToolUi);

    private void OnPreRender(Camera camera)
    {
        if (_effect == null || !IsOfWorld(camera))
            return;
        // The window may have changed its size.
        if (_renderTexture!.Width != Screen.Width || _renderTexture.Height != Screen.Height)
            _renderTexture.Resize(Screen.Width, Screen.Height);
        camera.Target = _renderTexture;
    }

    private void OnPostRender(Camera camera)
    {
        if (_effect == null || !IsOfWorld(camera))
            return;
        // The camera lets go of the texture before ProcessImage reads from it.
        camera.Target = null;
        if (camera == Camera.Main)
            ProcessImage(_timeController.ServerTicks);
    }
}
