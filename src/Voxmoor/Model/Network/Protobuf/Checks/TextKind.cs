namespace Voxmoor.Model.Network.Protobuf.Checks;

internal enum TextKind
{
    /// <summary>Written by the server, which may use markup and several lines.</summary>
    Server,

    /// <summary>What a player has called himself or a thing.</summary>
    Name,

    /// <summary>One line that a player has written.</summary>
    Line,

    /// <summary>A line that may begin with its author's colour.</summary>
    Chat,

    /// <summary>A few lines that a player has written.</summary>
    Lines,
}
