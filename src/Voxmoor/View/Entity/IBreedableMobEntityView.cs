namespace Voxmoor.View.Entity;

public interface IBreedableMobEntityView : IMobEntityView
{
    /// <summary>Takes over how old the server says it is.</summary>
    /// <returns>Whether it is shown as a baby and has grown up.</returns>
    bool IsGrowing(int serverMaturity);
}
