/*
 * Shows views whether a horse is armoured and in which colour.
 */
namespace Voxmoor.Model.Entity;

public interface IHorseMob : IRidingMob
{
    Color32 ArmorColor { get; }
    bool Armored { get; }
}
