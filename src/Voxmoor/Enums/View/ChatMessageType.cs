namespace Voxmoor.Enums.View;

/// <summary>The kinds of chat line.</summary>
public enum ChatMessageType
{
    Message = 0,
    System = 1,
    Death = 2,
    MapEvent = 3,
    ClanMessage = 4,
}
