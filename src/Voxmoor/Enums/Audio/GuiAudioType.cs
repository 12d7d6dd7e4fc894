namespace Voxmoor.Enums.Audio;

/// <summary>The sounds of the interface.</summary>
public enum GuiAudioType
{
    Warning = 0,
    Bonus = 1,
    ButtonClick = 2,
    Coins = 3,
    Notification = 4,
    PhotoShoot = 5,
    SignPost = 6,
    DestinationReached = 7,
    TradeComplete = 8,
}
