namespace GameEngine.Platform;

/// <summary>An operation of the push client has failed.</summary>
public sealed class PushException(int errorCode, string message) : Exception(message)
{
    public int ErrorCode { get; } = errorCode;
}
