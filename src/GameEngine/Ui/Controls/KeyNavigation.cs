/*
 * Moves the UI selection between the enabled KeyNavigation objects by key. Components enter a
 * shared list when enabled and leave it when disabled; OnKey picks a target from that list, by
 * reading order or by direction, and Select hands it to UiEvents.
 */
using System.Numerics;
using GameEngine.Input;
using GameEngine.Scene;
using GameEngine.Ui.Events;
using GameEngine.Ui.Widgets;

namespace GameEngine.Ui.Controls;

/// <summary>
/// Lets the player walk from object to object, and click with Enter. Tab goes on as one reads, an arrow to the nearest one in its
/// direction.
/// </summary>
public class KeyNavigation : UiEventReceiver
{
    private static readonly List<KeyNavigation> Active = [];

    protected internal override void OnEnabled() => Active.Add(this);

    protected internal override void OnDisabled() => Active.Remove(this);

    protected internal override void OnKey(Key key)
    {
        // Inside a text the arrows move the caret.
        var isText = GetComponent<InputField>() is not null;
        switch (key)
        {
            case Key.Tab:
                Select(NextInReadingOrder(Keyboard.Shift ? -1 : 1));
                break;
            case Key.Enter or Key.KeypadEnter when !isText:
                Keyboard.UsePress(key);
                UiEvents.Send(SceneObject, static r => r.OnClick());
                break;
            case Key.Up when !isText:
                Select(Nearest(Vector2.UnitY));
                break;
            case Key.Down when !isText:
                Select(Nearest(-Vector2.UnitY));
                break;
            case Key.Left when !isText:
                Select(Nearest(-Vector2.UnitX));
                break;
            case Key.Right when !isText:
                Select(Nearest(Vector2.UnitX));
                break;
        }
    }

    private static void Select(SceneObject? next)
    {
        // No target, or an inactive one, leaves the selection where it is.
        if (next is not { ActiveInHierarchy: true })
            return;
        UiEvents.Selected = next;
    }

    private SceneObject? NextInReadingOrder(int step)
    {
        // Heights are rounded to steps of 0.02, so slightly uneven objects count as one row: 0.501
        // and 0.496 both give 25. Higher rows come first, then smaller X.
        var order = Active.Where(n => Panel.Of(n.SceneObject)?.Depth == Panel.Of(SceneObject)?.Depth)
            .OrderByDescending(n => MathF.Round(n.Transform.Position.Y * 50)).ThenBy(n => n.Transform.Position.X).ToList();
        // Adding the count keeps the index from going negative: step -1 from 0 of 4 gives 3, the
        // last.
        return order.Count < 2 ? null : order[(order.IndexOf(this) + step + order.Count) % order.Count].SceneObject;
    }

    private SceneObject? Nearest(Vector2 direction)
    {
        SceneObject? best = null;
        var least = float.MaxValue;
        foreach (var other in Active)
        {
            var way = other.Transform.Position - Transform.Position;
            var along = Vector2.Dot(new Vector2(way.X, way.Y), direction);
            // Leaves out itself and what lies level with it or behind it in this direction.
            if (other == this || along <= 1e-4f)
                continue;
            var aside = new Vector2(way.X, way.Y) - direction * along;
            // Distance to the side counts three times. Going right, an object at (3, 0) scores 3
            // and beats one at (1, 1), which scores 4.
            var distance = along + aside.Length() * 3;
            if (distance >= least)
                continue;
            least = distance;
            best = other.SceneObject;
        }

        return best;
    }
}
