namespace Voxmoor.Model.Entity;

public interface IBeeQueenMob : IMobEntity
{
    /// <summary>Where whoever heals her is.</summary>
    Vector3? HealerPosition { get; set; }
}
