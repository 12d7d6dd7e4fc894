namespace Voxmoor.View.Entity;

/// <summary>The view of a mob that can wear armour.</summary>
public interface IArmoredMobEntityView : IArmedMobEntityView;
