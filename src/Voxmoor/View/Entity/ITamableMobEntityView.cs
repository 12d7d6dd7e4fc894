namespace Voxmoor.View.Entity;

/// <summary>The view of a mob that can have an owner.</summary>
public interface ITamableMobEntityView : IBreedableMobEntityView;
