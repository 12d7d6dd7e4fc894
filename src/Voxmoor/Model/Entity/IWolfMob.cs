/*
 * A tamable mob that also has a state for its tail.
 */
namespace Voxmoor.Model.Entity;

public interface IWolfMob : ITamableMobEntity
{
    TailState TailState { get; set; }
}
