/*
 * Controls the bar with the player's position and privilege labels, forwarding data and colours to
 * the widget. Whether the bar may open is decided by a flag that the game mode sets, and ShowView
 * obeys it. The generic class serves any position widget; the creative one adds the map support
 * state and turns a click on the bar into a signal for the minimap.
 */
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Testables.Interface;
using Voxmoor.Signals.Map.Navigation;
using Voxmoor.View.Game.HUD.Position;

namespace Voxmoor.Controller.Game.HUD.PositionInfo;

public interface IPositionInfoController : IUIElementController, IReleasable
{
    bool PositionLabelEnabled { get; }
    bool PrivilegeLabelEnabled { get; }
    Transform PositionLabelTransform { get; }
    Transform PrivilegeLabelTransform { get; }
    Widget Widget { get; }

    /// <summary>
    /// Separate from the flag for the whole bar: it is passed to the view and doesn't open a closed
    /// bar.
    /// </summary>
    void EnablePrivilegeLabel(bool enable);

    /// <summary>Whether the mode has the bar at all.</summary>
    void SetPositionInfoLabelsEnabled(bool enable);

    void SetScale(float scale);

    void Update(CardinalDirections direction, Vector2i chunkPosition);

    void UpdateHudColors(Color color);

    void UpdateLocalAndWorldPosition(Vector3i localPosition, Vector3i worldPosition, int chunkletLookRadius);
}

public interface ICreativePositionInfoController : IPositionInfoController
{
    void SetMapSupportedState(bool isSupported);
}

/// <summary>
/// Generic so that a derived controller can reach the extra members of its own widget type through
/// View.
/// </summary>
public class PositionInfoController<T> : BaseWidgetController<T>, IPositionInfoController where T : class, IPositionInfoWidget
{
    /// <summary>
    /// False at first, so ShowView has no effect until the mode has enabled the bar.
    /// </summary>
    private bool _labelsEnabled;

    /// <summary>
    /// Read from the scene object, so there is no copy here that could go stale.
    /// </summary>
    public bool PositionLabelEnabled => PositionLabelTransform.SceneObject.ActiveSelf;
    public bool PrivilegeLabelEnabled => PrivilegeLabelTransform.SceneObject.ActiveSelf;
    public Transform PositionLabelTransform => View.PositionLabelTransform;
    public Transform PrivilegeLabelTransform => View.PrivilegeLabelTransform;
    public Widget Widget => View.UiWidget;

    public void EnablePrivilegeLabel(bool enable) => View.EnablePrivilegeLabel(enable);

    public void SetPositionInfoLabelsEnabled(bool enable)
    {
        _labelsEnabled = enable;
        // Disabling closes an open bar at once, but enabling doesn't open it: the caller still has
        // to call ShowView.
        if (!enable && IsShown)
            CloseView();
    }

    /// <summary>
    /// A refused call is dropped, not remembered, so it has to be repeated after enabling.
    /// </summary>
    public override void ShowView()
    {
        if (_labelsEnabled)
            base.ShowView();
    }

    public void SetScale(float scale) => View.SetScale(scale);

    public void Update(CardinalDirections direction, Vector2i chunkPosition) => View.Update(direction, chunkPosition);

    public void UpdateHudColors(Color color) => View.UpdateHudColors(color);

    public void UpdateLocalAndWorldPosition(Vector3i localPosition, Vector3i worldPosition, int chunkletLookRadius) =>
        View.UpdateLocalAndWorldPosition(localPosition, worldPosition, chunkletLookRadius);
}

public sealed class CreativePositionInfoController : PositionInfoController<ICreativePositionInfoWidget>, ICreativePositionInfoController
{
    public void SetMapSupportedState(bool isSupported) => View.SetMapSupportedState(isSupported);

    protected override void Init(ICreativePositionInfoWidget view)
    {
        base.Init(view);
        // The controller doesn't open the map itself: it logs the click and publishes a signal for
        // whoever handles it.
        view.PositionBarClicked += () =>
        {
            AnalyticsWrapper.LogEventWithParameters("PositionInfoView", "click", "PositionBar");
            Publish(new ShowMinimapSignal());
        };
    }
}
