/*
 * Draws the picture of an achievement entry with two widgets laid over one place, a tool icon for
 * items and a sprite for named pictures. The constructor fits the tool icon into its background
 * once; after that Show switches one of the two on and the other off, and Hide switches off both.
 */
using GameEngine.Ui.Widgets;
using Voxmoor.Model.Map.Item;
using Voxmoor.Module.Achievements.Model;
using Voxmoor.Protocol;
using Voxmoor.View.Shared.ToolButton;

namespace Voxmoor.Module.Achievements.View;

/// <summary>Shows what a task is about: the item itself where there is one, else a picture.</summary>
public sealed class AchievementIcon
{
    private const int Edge = 4;
    private const int Depth = 10;

    private readonly IItemStackFactory _itemStackFactory;
    private readonly Sprite _sprite;
    private readonly IToolIcon _toolIcon;

    public AchievementIcon(IToolIcon toolIcon, Widget place, Sprite sprite, IItemStackFactory itemStackFactory)
    {
        (_toolIcon, _sprite, _itemStackFactory) = (toolIcon, sprite, itemStackFactory);
        toolIcon.SetParent(place.SceneObject);
        // The smaller side less the edge decides the size: a place of 64 by 60 and an icon 112
        // wide give 56 / 112 = 0.5. The cast keeps the fraction.
        toolIcon.SetLocalScale(Math.Min(place.Width - Edge, place.Height - Edge) / (float)toolIcon.Widget.Width);
        toolIcon.SetLocalPosition(System.Numerics.Vector3.Zero);
        toolIcon.UpdateDepth(Depth);
    }

    public void Show(pTask task)
    {
        // The target item counts for survival tasks alone; a boss task falls through to the sprite
        // even if it carries one.
        var item = Model.Achievements.IsEqualType(task, AchievementsType.Survival) ? task.TargetItem : null;
        _toolIcon.Enabled = item != null;
        _sprite.Enabled = item == null;
        if (item != null)
            _toolIcon.Initialize(item.ToMapItem(_itemStackFactory), 1);
        else
            _sprite.SpriteName = task.IsCategory ? "Skins" : Model.Achievements.IconOf(task);
    }

    public void Hide() => _toolIcon.Enabled = _sprite.Enabled = false;
}
