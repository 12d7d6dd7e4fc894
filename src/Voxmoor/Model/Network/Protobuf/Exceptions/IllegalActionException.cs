namespace Voxmoor.Model.Network.Protobuf.Exceptions;

/// <summary>Something was asked of an object that it isn't made for.</summary>
public sealed class IllegalActionException(string message) : ApplicationException(message);
