namespace Voxmoor.Model.Entity;

public interface ISheepMob : IBreedableMobEntity
{
    /// <summary>The colour of the wool, from black to white.</summary>
    int IndexTint { get; set; }

    bool WoolEnabled { get; set; }
}
