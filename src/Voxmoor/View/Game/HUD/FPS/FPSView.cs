/*
 * Counts frames and the unscaled time they took while the view is shown, and about once a second
 * writes their average to a label. OnEngineUpdate does all of it, and starts the count from zero
 * after each write.
 */
using GameEngine.Timing;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;
using UIWidget = GameEngine.Ui.Widgets.Widget;

namespace Voxmoor.View.Game.HUD.FPS;

public interface IFPSView : IBaseWidget;

/// <summary>Frames a second, written once a second.</summary>
public sealed class FPSView : GameWidget, IFPSView
{
    private static readonly Color LowFPSColor = Color.FromBytes(247, 99, 105);
    private static readonly Color MediumFPSColor = Color.FromBytes(220, 137, 63);

    [Specify("Label")] private readonly Label _label = null!;
    [Specify] private readonly UIWidget _widget = null!;
    private float _time;
    private int _frames;
    private float _lastUpdate;

    public FPSView([Resource("View/Game/HUD/FPS", ScenePath = HudPaths.Hud)] TestableSceneObject obj, ILocalizationService localizationService)
        : base(obj, localizationService) => _widget.SetUnifiedAnchor(SafeAreaTransform?.Parent);

    protected override bool HasLegacyAlignment => false;

    public override void OnEngineUpdate()
    {
        // Hidden frames add neither to the time nor to the count, so the two stay in step.
        if (!IsShown)
            return;
        _time += FrameTime.UnscaledDeltaTime;
        _frames++;
        if (FrameTime.Time - _lastUpdate < 1)
            return;
        _lastUpdate = FrameTime.Time;
        var fps = _frames / _time;
        // 45 frames in 1.5 seconds give 30, which is white; 20 gets the medium colour and 8 the
        // low one. As the limit is 29.9, a rate of 29.95, written as 30, is white too.
        _label.Color = fps < 10 ? LowFPSColor : fps < 29.9f ? MediumFPSColor : Color.White;
        _label.Text = $"FPS {fps:0}";
        (_time, _frames) = (0, 0);
    }
}
