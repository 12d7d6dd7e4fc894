/*
 * Lets callers mark a breedable mob as hungry or not.
 */
namespace Voxmoor.Model.Entity;

public interface IBreedableMobEntity : IMobEntity
{
    void SetHungry(bool isHungry);
}
