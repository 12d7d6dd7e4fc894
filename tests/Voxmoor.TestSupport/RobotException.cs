namespace Voxmoor.TestSupport;

/// <summary>The game didn't do what the robot waited for, or a click went astray.</summary>
public sealed class RobotException(string message) : Exception(message);
