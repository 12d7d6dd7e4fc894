/*
 * Supplies a view without content of its own: the template only hands its full-screen and
 * safe-area widgets to the base class through two overrides, and the view reports that the game
 * camera is shown.
 */
using GameEngine.Ui.Widgets;
using Voxmoor.Service.Localization;
using Voxmoor.View;

namespace Voxmoor.Module.Map.Empty.View;

public sealed class EmptyViewTemplate : BaseVxmrTemplate
{
    public Widget FullScreenWidget { get; set; } = null!;
    public Widget SafeAreaWidget { get; set; } = null!;

    public override Widget? GetFullscreenBackground() => FullScreenWidget;

    public override Widget? GetSafeArea() => SafeAreaWidget;
}

/// <summary>Hides everything but the world.</summary>
public sealed class EmptyView(EmptyViewTemplate template, ILocalizationService localizationService)
    : View<EmptyViewTemplate>(template, localizationService)
{
    public override bool ShowsGameCamera() => true;
}
