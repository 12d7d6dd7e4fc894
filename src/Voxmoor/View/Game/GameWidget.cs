/*
 * Base of the HUD parts, which joins the game view on injection and leaves it on Dispose or
 * Release. Between the two the view calls OnEngineUpdate in each of its updates.
 */
using GameEngine.Injection;
using Testables;
using Testables.Interface;
using Voxmoor.Service.Localization;
using UIWidget = GameEngine.Ui.Widgets.Widget;

namespace Voxmoor.View.Game;

/// <summary>Registers with the in-game view, which places it and calls it in every frame.</summary>
public abstract class GameWidget(TestableSceneObject obj, ILocalizationService localizationService) : BaseWidget(obj, localizationService), IGameWidget
{
    private IGameView? _gameWidgets;

    [Inject]
    public void Initialize(IGameView gameView)
    {
        _gameWidgets = gameView;
        // The view calls SetAnchor back from within Add, so an override runs before Initialize
        // returns.
        _gameWidgets.Add(this);
    }

    public virtual void OnEngineUpdate()
    {
    }

    public virtual void SetAnchor(UIWidget parent)
    {
    }

    public override void Dispose()
    {
        // Null if the injection has not happened; then there is nothing to leave.
        _gameWidgets?.Remove(this);
        base.Dispose();
    }

    public override IList<IReleasable> Release()
    {
        _gameWidgets?.Remove(this);
        return base.Release();
    }
}
