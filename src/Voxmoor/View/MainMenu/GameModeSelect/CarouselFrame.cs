using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.View.MainMenu.GameModeSelect;

/// <summary>
/// Moves the carousel's frame sideways, so that no side of the screen is empty while cards are hidden beyond the other one.
/// The chosen card stays in the middle of the frame; a row that fits the screen stands still.
/// </summary>
public sealed class CarouselFrame : Behaviour
{
    public UIScrollViewAdv List { get; set; } = null!;
    public Transform Cards { get; set; } = null!;

    protected override void OnLateUpdate()
    {
        // While the level changes, the first child is a card that has been taken apart.
        if (Cards.Children is not [var first, ..] || first.GetComponent<Widget>() is not { } card)
            return;
        var length = Cards.Children[^1].LocalPosition.X - first.LocalPosition.X;
        var panel = List.Panel;
        // A drag beyond the row's ends moves the cards, as in any list.
        var scrolled = Math.Clamp(panel.LocalRect.Center.X - panel.Transform.InverseTransformPoint(first.Position).X, 0, length);
        var room = Math.Min(length, SceneObject.Parent!.GetComponent<Widget>()!.Width - card.Width) / 2;
        // What is hidden comes in evenly over the whole way, so that the row follows every drag.
        var middle = length > 0 ? float.Lerp(room, length - room, scrolled / length) : 0;
        Transform.LocalPosition = Transform.LocalPosition with { X = scrolled - middle };
    }
}
