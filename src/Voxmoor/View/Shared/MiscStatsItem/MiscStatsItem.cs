/*
 * Shows a timed state as an icon on a ground that empties as ticks pass. Initialize stores the
 * first and last tick and fills the ground; after that the owner has to call Update with the
 * current tick, since nothing here counts time by itself.
 */
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Testables.Module;
using Voxmoor.Enums.View;
using Voxmoor.Tools.Pool;
using Voxmoor.View.Game.Shared;

namespace Voxmoor.View.Shared.MiscStatsItem;

/// <summary>The sign of a state that ends at a known time; its ground runs out until then.</summary>
public interface IMiscStatsItem : IPoolable, ITestableComponent, IReleasable
{
    int Height { get; }

    void Initialize(ITransform parent, MiscStatsType type, long initializationTick, long tillTick);

    void Update(long currentTick);
}

public sealed class MiscStatsItem([Resource("View/Game/HUD/MiscStatsItem")] TestableSceneObject obj) : RuntimeInstantiatedItem(obj), IMiscStatsItem
{
    [Specify] private readonly Sprite _background = null!;
    [Specify("Icon")] private readonly Sprite _icon = null!;
    private long _initializationTick;
    /// <summary>
    /// A double, so that the division in Update keeps its fraction instead of being cut to a whole
    /// number.
    /// </summary>
    private double _tillTick;

    public int Height => _background.Height;

    public void Initialize(ITransform parent, MiscStatsType type, long initializationTick, long tillTick)
    {
        (_initializationTick, _tillTick) = (initializationTick, tillTick);
        _icon.SpriteName = $"HUD/{type}Icon";
        Initialize(parent, type.ToString());
        _background.FillAmount = 1;
    }

    public void Update(long currentTick)
    {
        var length = _tillTick - _initializationTick;
        // From tick 100 to 300, tick 150 gives 1 - 50 / 200 = 0.75. A span of zero or less shows
        // an empty ground and avoids the division.
        _background.FillAmount = length > 0 ? (float)(1 - (currentTick - _initializationTick) / length) : 0;
    }
}
