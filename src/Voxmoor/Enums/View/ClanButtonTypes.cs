namespace Voxmoor.Enums.View;

/// <summary>The doors of the window with the player's clan.</summary>
public enum MyClanButtonType
{
    Chat = 0,
    ClansRating = 1,
    Settings = 2,
    UserInfo = 3,
    InviteToClan = 4,
}

public enum ClanSettingsButtonType
{
    Upgrade = 0,
    EditClan = 1,
    ViewApplicants = 2,
    LeaveClan = 3,
    NotificationSettings = 4,
}

public enum ClanApplicantsButtonType
{
    Approve = 0,
    Decline = 1,
}
