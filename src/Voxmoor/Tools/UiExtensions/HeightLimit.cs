using GameEngine.Scene;
using GameEngine.Ui.Widgets;

namespace Voxmoor.Tools.UiExtensions;

/// <summary>Keeps a widget that fills its parent from growing beyond a height; the spare room lies above and below it.</summary>
public sealed class HeightLimit : Behaviour
{
    public int Height { get; set; }

    protected override void OnUpdate()
    {
        var widget = GetComponent<Widget>()!;
        var spare = Math.Max(0, SceneObject.Parent!.GetComponent<Widget>()!.Height - Height);
        (widget.BottomAnchor.Absolute, widget.TopAnchor.Absolute) = (spare / 2, spare / 2 - spare);
    }
}
