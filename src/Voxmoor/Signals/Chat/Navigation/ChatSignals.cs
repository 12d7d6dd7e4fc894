using Voxmoor.Enums.View;
using Zorv.Signal;

namespace Voxmoor.Signals.Chat.Navigation;

public sealed record ShowChatViewSignal : INavigationSignal;

public sealed record HideChatWidgetSignal : INavigationSignal;

/// <summary>Lets the chat check again whether it shows; a value says whether the present game has a chat at all.</summary>
public sealed record UpdateChatStateSignal(bool? ChatAvailable = null) : INavigationSignal;

public sealed record ShowChatSettingsSignal : INavigationSignal;

public sealed record ShowFilterLanguageSignal : INavigationSignal;

public sealed record ChatUpdatedSignal : IModelUpdatedSignal;

public sealed record ChatSettingsUpdatedSignal : IModelUpdatedSignal;

public sealed record AddChatMessageSignal(
    ChatMessageType Type, string? Name, string Message, object? Metadata) : ICommandSignal;

public sealed record MapEventMessageClickedSignal(object Metadata, string Message) : ICommandSignal;

/// <summary>The part of the screen under the chat, where name plates are cut off.</summary>
public sealed record SetChatSizeShaderPosition(Vector3 Size) : ICommandSignal;

/// <summary>A developer's command for the running game.</summary>
public sealed record GpcChatCommandSignal(string Command) : ICommandSignal;
