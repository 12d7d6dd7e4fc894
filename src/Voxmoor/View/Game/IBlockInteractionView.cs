using Testables.Interface;

namespace Voxmoor.View.Game;

/// <summary>The frame around the block that the player points at, and its cracks.</summary>
public interface IBlockInteractionView : IReleasable
{
    /// <summary>Other cracks show now; carries their place in the atlas, all zero for none.</summary>
    event Action<Rect>? BreakCursorChanged;

    /// <param name="breakTime">Seconds until the block breaks; without it there are no cracks.</param>
    /// <returns>Whether another block is marked now.</returns>
    bool HighlightBlock(Vector3i position, float? breakTime);

    void HideBlockHighlighting();
}
