namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>Builds the hand that players see of themselves.</summary>
public interface IHandBuilder
{
    /// <summary>In its pose on the screen, around its own middle.</summary>
    IMeshData BuildTool();

    /// <summary>Takes over the player's skin.</summary>
    void UpdateSkin();
}
