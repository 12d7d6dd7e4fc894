using GameEngine.Ui.Widgets;
using Zorv.View;

namespace Voxmoor.View.Shared.ToolButton;

/// <summary>
/// The faces of a block seen from above at an angle, of which the upper ones belong to the higher step of stairs, and a plain
/// picture for all other things.
/// </summary>
public sealed class ToolIconTemplate : BaseTemplate
{
    public Widget Widget { get; set; } = null!;
    public TextureWidget FlatIconSprite { get; set; } = null!;
    public TextureWidget IconLeftSprite { get; set; } = null!;
    public TextureWidget IconRightSprite { get; set; } = null!;
    public TextureWidget IconTopLeftSprite { get; set; } = null!;
    public TextureWidget IconTopRightSprite { get; set; } = null!;
    public TextureWidget IconTopSprite { get; set; } = null!;
    public TextureWidget IconTopTopSprite { get; set; } = null!;
}
