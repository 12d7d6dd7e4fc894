using System.Text.RegularExpressions;
using GameEngine.Text;
using Google.Protobuf;
using Google.Protobuf.Reflection;
using Voxmoor.Protocol;

namespace Voxmoor.Model.Network.Protobuf.Checks;

/// <summary>Cuts texts to a length that labels can bear, and keeps players from writing in the server's or each other's name.</summary>
internal static partial class TextRules
{
    private const int MaxNameLength = 64, MaxLineLength = 512, MaxServerLength = 4096;
    private const int MaxPlayerLines = 6, MaxServerLines = 64;

    public static TextKind KindOf(FieldDescriptor field) => $"{field.ContainingType.Name}.{field.Name}" switch
    {
        "pUser.nickname" or "pUser.language" or "pClan.name" or "pClan.tag" or "pClan.language" or "pRoom.name" or "pMapEntity.name"
            or "pRentedChunk.title" or "pHomePoint.name" or "pWayPoint.name" or "pNicknameCorrectedEvent.old_value" => TextKind.Name,
        "pFriendChatEvent.message" or "pFriendshipRequestEvent.message" or "pClanApplicant.message" or "pPrivateChatEvent.message" => TextKind.Line,
        "pMapChatEvent.message" or "pClanChatEvent.message" => TextKind.Chat,
        "pSign.title" or "pClan.description" => TextKind.Lines,
        _ => TextKind.Server,
    };

    public static string Clean(string text, TextKind kind, IMessage record) => kind switch
    {
        _ when IsHarmless(text) => text,
        TextKind.Name => Plain(text, MaxNameLength, 1),
        TextKind.Line => Plain(text, MaxLineLength, 1),
        TextKind.Lines => Plain(text, MaxLineLength, MaxPlayerLines),
        // A chat line without an author is the server's own.
        TextKind.Chat when record is not pMapChatEvent { Source: null } => ChatLine(text),
        _ => Cut(text, MaxServerLength, MaxServerLines),
    };

    /// <summary>Most texts are: short, in printable ASCII, and without marks.</summary>
    private static bool IsHarmless(ReadOnlySpan<char> text) => text.Length <= MaxNameLength && !text.ContainsAnyExceptInRange(' ', '~') && !text.Contains('[');

    private static string ChatLine(string text)
    {
        var color = LeadingColor().Match(text).Value;
        return color + Plain(text[color.Length..], MaxLineLength, 1);
    }

    private static string Plain(string text, int maxLength, int maxLines)
    {
        text = LayoutCharacter().Replace(Cut(text, maxLength, maxLines), " ");
        // Taking out one mark can join the halves of another.
        while (MarkupText.Strip(text) is var stripped && stripped.Length < text.Length)
            text = stripped;
        return text;
    }

    /// <summary>Lines beyond the last one are joined to it.</summary>
    private static string Cut(string text, int maxLength, int maxLines)
    {
        if (text.Length > maxLength)
            text = text[..(char.IsHighSurrogate(text[maxLength - 1]) ? maxLength - 1 : maxLength)];
        if (text.AsSpan().Count('\n') < maxLines)
            return text;
        var lines = text.Split('\n', maxLines);
        lines[^1] = lines[^1].Replace('\n', ' ');
        return string.Join('\n', lines);
    }

    [GeneratedRegex(@"^\[[0-9A-Fa-f]{6}\]")]
    private static partial Regex LeadingColor();

    /// <summary>Control characters other than the line feed, other ends of lines, and changes of the writing direction.</summary>
    [GeneratedRegex(@"[\p{Cc}\u2028-\u202E\u2066-\u2069-[\n]]")]
    private static partial Regex LayoutCharacter();
}
