namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>Builds the meshes of items in hands and on the ground.</summary>
public partial interface IItemMeshBuilder;
