namespace Voxmoor.Service.Network.ConnectionStates;

public enum ProcessConnectionStateResult
{
    NoAction = 0,

    /// <summary>The others should hear of it.</summary>
    FireEvent = 1,
}
