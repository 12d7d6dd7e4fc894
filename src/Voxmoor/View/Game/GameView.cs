/*
 * Holds the HUD widgets of a running game and drives them. Widgets add themselves, are anchored to
 * the root widget and get a call in each engine update until they are removed. Player input is
 * processed after them in the same update and once more in the late update. Showing and hiding the
 * view is passed on to the controller.
 */
using Testables.Interface;
using Voxmoor.Controller.Game;
using Voxmoor.Service.Localization;
using Voxmoor.Service.UserInput;
using UIWidget = GameEngine.Ui.Widgets.Widget;

namespace Voxmoor.View.Game;

/// <summary>Lies over the world while the player is on a map; hears the player's input only while no window lies over it.</summary>
public sealed class GameView(GameViewTemplate template, ILocalizationService localizationService, IPlayerInputService playerInputService)
    : View<GameViewTemplate>(template, localizationService), IGameView
{
    private readonly HashSet<IGameWidget> _widgets = [];
    /// <summary>
    /// Kept between frames so that the copy of the set needs no new list each time.
    /// </summary>
    private readonly List<IGameWidget> _updated = [];
    /// <summary>
    /// Null until SetController is called; showing or hiding the view before that notifies nobody.
    /// </summary>
    private IGameProcessController? _controller;

    public int Height => Template.Widget.Height;

    protected override bool HasLegacyAlignment => true;

    private UIWidget Root => Template.Widget;

    public void SetController(IGameProcessController controller) => _controller = controller;

    public void Add(IGameWidget widget)
    {
        // Adding a widget twice keeps one entry, so it is not updated twice per frame, but it is
        // anchored again.
        _widgets.Add(widget);
        widget.SetAnchor(Root);
        // The new part has the depths of its template.
        Invalidate();
    }

    public void Remove(IGameWidget widget) => _widgets.Remove(widget);

    public override bool ShowsGameCamera() => true;

    public override bool EnablesGameInput() => true;

    public override IList<IReleasable> Release()
    {
        Template.ForceDispose();
        return base.Release();
    }

    protected override void OnVisible()
    {
        base.OnVisible();
        Invalidate();
        _controller?.OnViewVisible();
    }

    protected override void OnHidden()
    {
        base.OnHidden();
        _controller?.OnViewHidden();
    }

    protected override void OnEngineUpdate()
    {
        base.OnEngineUpdate();
        // Parts may come and go meanwhile.
        _updated.Clear();
        // The loop runs over a copy, as changing the set while it is enumerated would throw. A
        // widget removed during the loop still gets its call in this frame, and one added waits
        // for the next.
        _updated.AddRange(_widgets);
        foreach (var widget in _updated)
        {
            // Caught per widget, so one that fails stops neither the others nor the input below.
            try
            {
                widget.OnEngineUpdate();
            }
            catch (Exception e)
            {
                Log.Error($"Failed to Update {widget.GetType().Name}", e);
            }
        }

        playerInputService.OnEngineUpdate();
    }

    protected override void OnEngineLateUpdate()
    {
        base.OnEngineLateUpdate();
        playerInputService.OnEngineLateUpdate();
    }
}
