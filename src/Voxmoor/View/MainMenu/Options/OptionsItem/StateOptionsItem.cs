using Testables;

namespace Voxmoor.View.MainMenu.Options.OptionsItem;

/// <summary>The icon itself shows the state.</summary>
public sealed class StateOptionsItem(TestableSceneObject obj) : ClickableOptionsItem(obj)
{
    public override void SetValue(object? value) => Icon.SpriteName = (string)value!;
}
