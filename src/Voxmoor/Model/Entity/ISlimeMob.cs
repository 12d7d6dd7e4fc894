namespace Voxmoor.Model.Entity;

public interface ISlimeMob : IMobEntity
{
    /// <param name="size">1, 2 or 4 half blocks.</param>
    void Initialize(int size);
}
