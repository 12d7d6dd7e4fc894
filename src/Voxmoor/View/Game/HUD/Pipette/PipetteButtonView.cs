/*
 * Shows the pipette's button, passes its clicks on through an event and scales it for the HUD.
 * Whether it is active is kept in the button alone, so there is no second copy that could differ
 * from what is seen.
 */
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;
using UIWidget = GameEngine.Ui.Widgets.Widget;

namespace Voxmoor.View.Game.HUD.Pipette;

public interface IPipetteButtonView : IBaseWidget
{
    event Action? Clicked;

    /// <summary>The next touched block is picked.</summary>
    bool IsActive { get; set; }

    void SetScale(float buttonScale);
}

public sealed class PipetteButtonView : BaseWidget, IPipetteButtonView
{
    /// <summary>
    /// What a caller's scale of 1 comes to; 1.5 gives a local scale of 0.6.
    /// </summary>
    private const float Scale = 0.4f;

    [Specify("Button")] private readonly UIStateButton _button = null!;
    [Specify] private readonly UIWidget _root = null!;

    public PipetteButtonView([Resource("View/Game/HUD/Pipette", ScenePath = HudPaths.Game)] TestableSceneObject obj, ILocalizationService localizationService)
        : base(obj, localizationService)
    {
        SetScale(1);
        _root.SetUnifiedAnchor(SafeAreaTransform);
        // Clicked is read at each click, so handlers may be added at any time after construction.
        _button.Clicked += () => Clicked?.Invoke();
    }

    public event Action? Clicked;

    public bool IsActive
    {
        get => _button.Active;
        set => _button.Active = value;
    }

    public void SetScale(float buttonScale) => SetLocalScale(buttonScale * Scale);
}
