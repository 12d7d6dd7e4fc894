using GameEngine.Ui.Widgets;
using Zorv.View;

namespace Voxmoor.View.Ui;

public enum StretchType
{
    /// <summary>As wide as the panel around it.</summary>
    FullFillRow = 0,

    /// <summary>As wide as the template is.</summary>
    Simple = 1,
}

/// <summary>Stands on the template of every row.</summary>
public class UIListItemTemplate : BaseTemplate
{
    public Widget Widget { get; set; } = null!;

    public StretchType StretchType { get; set; }

    /// <summary>The panel around the row; found when the row starts.</summary>
    public Panel? ParentPanel { get; set; }

    public virtual void UpdateAnchors()
    {
        ParentPanel ??= Panel.Of(SceneObject) ?? throw new InvalidOperationException($"There is no panel around {SceneObject.Path}");
        if (StretchType == StretchType.Simple)
            return;
        Widget.LeftAnchor.Target = Widget.RightAnchor.Target = ParentPanel.Transform;
        Widget.LeftAnchor.Absolute = Widget.RightAnchor.Absolute = 0;
        Widget.ResetAndUpdateAnchors();
    }

    protected override void OnStart() => UpdateAnchors();
}
