/*
 * Builds a centred row of dots, one for each mode, and reports which of them was clicked.
 * Initialize replaces the whole row and then calls Select, which can also be called alone as the
 * carousel turns. The dots are keyed by the mode's Index, not by its place in the list.
 */
using GameEngine.Resources;
using GameEngine.Ui.Events;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Voxmoor.Model.View.GameConfiguration;
using Voxmoor.Templates;

namespace Voxmoor.View.MainMenu.GameModeSelect;

/// <summary>A dot for each mode; the one in the middle shines.</summary>
public sealed class PageIndicator(TestableSceneObject obj) : TestableComponent(obj)
{
    private const string Dot = "View/MainMenu/PageDot";
    private const float Step = 2.6f;
    private const float Faint = 0.5f;

    private readonly Dictionary<int, Widget> _items = [];

    /// <summary>With the index of the dot's mode.</summary>
    public event Action<int>? Clicked;

    public void Initialize(List<GameConfigurationMode> modes, int currentModeIndex)
    {
        foreach (var dot in _items.Values)
            dot.SceneObject.Destroy();
        _items.Clear();
        if (modes.Count < 2)
            return;
        var parent = ((EngineSceneObject)Obj).obj;
        for (var i = 0; i < modes.Count; i++)
        {
            var dot = TemplateLibrary.Instantiate(Dot, $"{modes[i].Index}", parent).GetComponent<Widget>()!;
            dot.RaisedTo(parent.GetComponent<Widget>()!.Depth + 1);
            dot.Transform.LocalScale = Vector3.One;
            // Centres the row on the parent: with three modes and a dot width of 10 the dots lie
            // at -26, 0 and 26, with two modes at -13 and 13.
            dot.Transform.LocalPosition = new Vector3(dot.Width * Step * (i - (modes.Count - 1) / 2f), 0, 0);
            // A copy for each dot: the handlers would share the loop's i, which has run past the
            // end of the list by the time of a click.
            var index = modes[i].Index;
            EventListener.Of(dot.SceneObject).Clicked += _ => Clicked?.Invoke(index);
            _items[index] = dot;
        }

        Select(currentModeIndex);
    }

    public void Select(int index)
    {
        foreach (var (key, dot) in _items)
            dot.Alpha = key == index ? 1 : Faint;
    }
}
