namespace Voxmoor.Enums;

/// <summary>Whose a tamable mob is.</summary>
public enum TamingState
{
    Wild = 0,
    TamedByFriendOrClanMate = 1,
    TamedByOtherPlayer = 2,
    TamedByMe = 3,
}
