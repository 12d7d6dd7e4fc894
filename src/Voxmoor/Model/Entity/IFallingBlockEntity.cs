namespace Voxmoor.Model.Entity;

public interface IFallingBlockEntity : IMapEntity
{
    Map.Block.Block Block { get; }
    byte Metadata { get; }

    /// <param name="blockTdl">A cell as messages carry it.</param>
    void Initialize(int blockTdl);
}
