namespace Voxmoor.Enums.View;

/// <summary>How clan members are sorted.</summary>
public enum ClanMembersSortingType
{
    Role = 0,
    Nickname = 1,
    Online = 2,
}
