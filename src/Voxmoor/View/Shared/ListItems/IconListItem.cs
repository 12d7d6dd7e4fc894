/*
 * Adds an icon, set by sprite name, to a label row, and meets the selection contract with a method
 * that does nothing unless a subclass overrides it.
 */
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Service.Localization;

namespace Voxmoor.View.Shared.ListItems;

/// <summary>A row with a small picture beside its text.</summary>
public class IconListItem([Resource("View/Shared/ListItems/IconListItem")] TestableSceneObject obj, ILocalizationService localizationService)
    : LabelListItem(obj, localizationService), IIconListItem
{
    [Specify("Icon")] private readonly Sprite _icon = null!;

    public void SetIconSpriteName(string spriteName) => _icon.SpriteName = spriteName;

    public virtual void Select(bool state)
    {
    }
}
