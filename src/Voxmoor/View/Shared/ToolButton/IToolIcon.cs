using GameEngine.Ui.Widgets;
using Testables.Interface;
using Voxmoor.Model.Map;
using Voxmoor.Tools.Pool;

namespace Voxmoor.View.Shared.ToolButton;

/// <summary>The picture of an item.</summary>
public interface IToolIcon : IPoolable, ITestableComponent, IReleasable
{
    /// <summary>The icon's size. Only the width counts when it is set.</summary>
    Vector2 Scale { get; set; }

    TextureWidget[] Sprites { get; }

    Widget Widget { get; }

    void Clear();

    void Initialize(MapItem mapItem, float alpha);

    void UpdateDepth(int depth);
}
