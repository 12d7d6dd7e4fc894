// The generated enumeration of message types is nested two levels deep.
global using MessageType = Voxmoor.Protocol.pMessage.Types.Type;
