/*
 * Takes both anchored widgets from one layout object, so Template must be set before either is
 * asked for.
 */
using GameEngine.Ui.Widgets;
using Voxmoor.Module;

namespace Voxmoor.View;

public abstract class BaseViewTemplate : BaseVxmrTemplate
{
    public ViewTemplateLayout Template { get; set; } = null!;

    public override Widget? GetFullscreenBackground() => Template.FullscreenBackground;

    public override Widget? GetSafeArea() => Template.SafeArea;
}
