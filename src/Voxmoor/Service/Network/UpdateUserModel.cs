namespace Voxmoor.Service.Network;

/// <summary>Changes of the account that a caller asks for. An empty field asks for none.</summary>
public record struct UpdateUserModel
{
    public string? Nickname { get; set; }
    public long? SkinId { get; set; }

    /// <summary>The device's token for push messages.</summary>
    public string? PushId { get; set; }

    public bool? IsAway { get; set; }
    public string? Language { get; set; }
    public bool? RejectsTradeInvitations { get; set; }
    public bool? RejectsClanInvitations { get; set; }

    /// <summary>Bit n set: notifications of kind n are off.</summary>
    public long? NotificationSettingsBits { get; set; }
}
