using GameEngine.Ui.Widgets;
using Voxmoor.Tools.UiExtensions;
using Zorv.View;

namespace Voxmoor.View.Shared.DropDown;

/// <summary>Leads to the parts of a drop-down inside a window's template.</summary>
public sealed class DropDownTemplate : BaseTemplate
{
    public Sprite Background { get; set; } = null!;
    public UIButtonAdv Button { get; set; } = null!;
    public Panel ItemUIPanel { get; set; } = null!;
    public Sprite LightGreyBackground { get; set; } = null!;
    public Panel Panel { get; set; } = null!;
}

/// <summary>Where the list opens.</summary>
public enum DropDownPosition
{
    Auto = 0,
    Above = 1,
    Below = 2,
}
