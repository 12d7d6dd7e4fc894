global using MessageType = Voxmoor.Protocol.pMessage.Types.Type;
