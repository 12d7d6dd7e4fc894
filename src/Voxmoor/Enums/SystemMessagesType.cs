namespace Voxmoor.Enums;

/// <summary>The kinds of line over the hot bar.</summary>
public enum SystemMessagesType
{
    Message = 0,
    Warning = 1,
    Error = 2,
}
