namespace Voxmoor.Enums.View;

/// <summary>A member's rank in a clan.</summary>
public enum ClanRole
{
    None = 0,
    Soldier = 1,
    Officer = 2,
    Leader = 3,
}
