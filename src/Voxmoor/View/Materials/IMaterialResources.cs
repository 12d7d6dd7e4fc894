namespace Voxmoor.View.Materials;

/// <summary>The materials and texture atlases of the game.</summary>
public partial interface IMaterialResources
{
    /// <summary>The place of a tile or picture; the zero rectangle for an unknown name.</summary>
    Rect GetBlockTextureRect(string name);
}
