using Voxmoor.LocalServer.Play.Players;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Texts;

/// <summary>The ways in which the server tells a player on a map something.</summary>
internal static class Notices
{
    private const int AlertTicks = 100;

    /// <summary>Large letters in the middle of the screen. Only the small games and the boss fight show them.</summary>
    public static void Alert(this Player player, Line line, string? sound = null)
    {
        var alert = new pTextMessageEvent { Type = pTextMessageType.Alert, Body = { line.For(player.Account) }, DisplayTimeout = AlertTicks };
        if (sound != null)
            alert.Sound = sound;
        player.Send(alert);
    }

    /// <summary>A short line over the hotbar, or in the chat of a creative map, where clients show no such lines.</summary>
    public static void Inform(this Player player, Line line)
    {
        if (player.Room.IsCreative)
            player.Whisper(line);
        else
            player.Send(new pTextMessageEvent { Type = pTextMessageType.Info, Body = { line.For(player.Account) } });
    }

    /// <summary>A line in the chat that nobody else reads.</summary>
    public static void Whisper(this Player player, Line line)
    {
        // On creative maps clients pass over the server's own chat lines, but show a message without an author.
        if (player.Room.IsCreative)
            player.Send(new pMapChatEvent { Message = line.For(player.Account) });
        else
            player.Send(new pTextMessageEvent { Type = pTextMessageType.Chat, Body = { line.For(player.Account) } });
    }

    /// <param name="sound">One of the keys that clients have a sound for.</param>
    public static void Play(this Player player, string sound) => player.Send(new pTextMessageEvent { Sound = sound });
}
