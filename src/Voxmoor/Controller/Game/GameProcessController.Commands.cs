/*
 * Runs the slash commands typed into the chat: frame limits, time of day, map dumps, lookups of
 * chunks and blocks, and sample messages. ProcessedChatCommand checks the right to use them, finds
 * the command and passes its arguments on, most of them read by Numbers. Coordinates are typed
 * without the map offset, and the lookups apply it before they ask the map. The /add command goes
 * through AddSamples to AddChatMessageByCommand, which subclasses can extend.
 */
using System.Globalization;
using GameEngine.Loop;
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Map;
using Voxmoor.Protocol;
using Voxmoor.Signals.Popup.Navigation;
using Voxmoor.Tools.Plugins;
using Tasks = Voxmoor.Core.Tasks.Tasks;

namespace Voxmoor.Controller.Game;

// What testers type into the chat.
public abstract partial class GameProcessController
{
    /// <summary>
    /// Upper limits for typed values; the lower limit is 1 in both cases, so a typed 0 or negative
    /// number becomes 1.
    /// </summary>
    private const int MaxTypedFrameRate = 1000;
    private const int MaxTypedBudgetMilliseconds = 1000;
    private const string GiftIcon = "Shared/GiftBox";

    private static readonly string[] Names =
    [
        "Liam", "Noah", "Oliver", "William", "Elijah", "James", "Benjamin", "Lucas", "Mason", "Ethan",
        "Olivia", "Emma", "Ava", "Sophia", "Isabella", "Charlotte", "Amelia", "Mia", "Harper", "Evelyn",
    ];

    protected static string GetRandomNameForChatCommand() => Names[Random.Shared.Next(Names.Length)];

    protected static string GenerateMessageForChatCommand() => $"Hi, {GetRandomNameForChatCommand()}! How you doin'?";

    /// <summary>
    /// Stricter than ProcessedChatCommand: outside debug builds it does nothing, even for a
    /// privileged account. An unknown type is ignored without a message.
    /// </summary>
    protected virtual void AddChatMessageByCommand(string messageType, bool maxLenght)
    {
        if (!DeviceInfo.IsDebugBuild)
            return;
        switch (messageType)
        {
            case "system":
                ShowWarning(GenerateMessageForChatCommand());
                break;
            case "top_notification" or "tn":
                ShowSample(null, false);
                break;
            case "top_icon":
                ShowSample(GiftIcon, false);
                break;
            case "top_dialog":
                ShowSample(null, true);
                break;
            case "top_dialog_icon":
                ShowSample(GiftIcon, true);
                break;
            case "top_all_icon":
                ShowSample(GiftIcon, false);
                ShowSample(GiftIcon, true);
                break;
            case "top_all_simple":
                ShowSample(null, false);
                ShowSample(null, true);
                break;
            case "chat":
                AddSampleChatMessage(maxLenght);
                break;
        }
    }

    /// <summary>
    /// Reads exactly count whole numbers after the first skip characters, or returns null. "/chunk
    /// 4 -7" with 7 and 2 gives [4, -7]; "/chunk 4" and "/chunk 4 x" give null, and words beyond
    /// the count are ignored.
    /// </summary>
    private static int[]? Numbers(string message, int skip, int count)
    {
        var words = message.Length > skip
            ? message[skip..].Split(' ', StringSplitOptions.RemoveEmptyEntries).Take(count).ToArray() : [];
        var numbers = new int[count];
        for (var i = 0; i < count; i++)
        {
            if (i >= words.Length || !int.TryParse(words[i], NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out numbers[i]))
                return null;
        }

        return numbers;
    }

    private void ProcessedChatCommand(string message)
    {
        // Debug builds let everyone in; other builds need the privilege status.
        if (!DeviceInfo.IsDebugBuild && !Services.Account.IsPrivilegeStatus)
            return;
        if (message.Contains("/mspf"))
        {
            if (Numbers(message, 6, 1) is [var milliseconds])
            {
                // The budget is kept in ticks of 100 ns: 12 ms become 120,000.
                Tasks.MaxFrameBudgetTicks =
                    Math.Clamp(milliseconds, 1, MaxTypedBudgetMilliseconds) * TimeSpan.TicksPerMillisecond;
            }
        }
        else if (message.Contains("/fps") && Numbers(message, 5, 1) is [var rate])
        {
            Application.TargetFrameRate = Math.Clamp(rate, 1, MaxTypedFrameRate);
        }

        // A second chain, tested whatever the first one did. /chunklet has to come before /chunk,
        // which it contains; the other way round "/chunklet 1 2 3" would end up in LogChunk.
        if (message.Contains("/night"))
        {
            SetPartOfDay(pPartOfDay.Night);
        }
        else if (message.Contains("/dump"))
        {
            MapController.DumpMapStateToReport();
        }
        else if (message.Contains("/teleport"))
        {
            // The service is told of the teleport before the command goes out as a chat action.
            Services.TeleportService.StartChatCommandTeleport(true);
            Actions.ChatAction(message);
        }
        else if (message.Contains("/chunklet"))
        {
            LogChunklet(Numbers(message, 10, 3));
        }
        else if (message.Contains("/chunk"))
        {
            LogChunk(Numbers(message, 7, 2));
        }
        else if (message.Contains("/blockdata"))
        {
            LogBlock(message);
        }
        else if (message.StartsWith("/add", StringComparison.Ordinal))
        {
            AddSamples(message.Split(' '));
        }
        else if (message.StartsWith("/logger on", StringComparison.Ordinal))
        {
            ReporterManager.InstantiateOrEnableTemplate();
        }
        else if (message.StartsWith("/logger off", StringComparison.Ordinal))
        {
            ReporterManager.Disable();
        }
    }

    private void LogChunklet(int[]? numbers)
    {
        // The list pattern also turns away null, so a mistyped command ends here, as does a
        // chunklet that is only a stub.
        if (numbers is not [var x, var y, var z]
            || Map.GetChunkletData(Offset.ApplyOffset(new Vector3i(x, y, z))) is not { IsStub: false } chunklet)
        {
            return;
        }

        Log.Info(() => $"chunklet: {chunklet.Position} IsInFrustrum: {chunklet.IsInFrustum} DirtyStatus: {chunklet.QueuedDirtyStatus}"
            + $" IsBuilding: {chunklet.IsBuilding}; chunklet.IsBuilt: {chunklet.IsBuilt}; chunklet.IsStub: {chunklet.IsStub}");
    }

    private void LogChunk(int[]? numbers)
    {
        if (numbers is not [var x, var z])
            return;
        var position = Offset.ApplyOffset(new Vector2i(x, z));
        if (Map.GetChunk(position.X, position.Z) is { IsStub: false } chunk)
            Log.Info(() => $"chunk: {new Vector2i(x, z)} IsSpawnChunk: {chunk.IsSpawnChunk} TTL: {chunk.TTL} IsReady: {chunk.IsReady}");
    }

    private void LogBlock(string message)
    {
        // Without arguments the block under the player's feet is meant. This position already
        // belongs to the local map and gets no offset.
        var position = Player.Position3I + Vector3i.Down;
        // Trimmed first, so that a trailing space is not taken for arguments.
        if (message.Trim().Contains(' '))
        {
            if (Numbers(message, 11, 3) is not [var x, var y, var z])
                return;
            var typed = new Vector3i(x, y, z);
            // The offset counts in chunks, so the typed position is split into chunk and local
            // part, the chunk is shifted, and the two are joined again.
            var chunk = Offset.ApplyOffset(Chunk.ToChunkPosition(typed));
            position = Chunk.ToWorldPosition(chunk, Chunk.ToLocalPosition(typed));
        }

        var cell = Map.GetBlockData(position);
        Log.Warn($"block pos: {position} block.Id: {cell.Id} blockData: {cell.Metadata} blockData.Light: {cell.Light}"
            + $" blockData.SkyLight: {cell.SkyLight} blockData.BlockLight: {cell.BlockLight}");
    }

    /// <param name="words">/add, a type, how many, and whether they are long.</param>
    private void AddSamples(string[] words)
    {
        if (words.Length < 2)
            return;
        // "/add chat" adds one message, "/add chat 3 max" three long ones. A count that is no
        // number cancels the command, and 0 or less adds nothing.
        var count = 1;
        if (words.Length > 2 && !int.TryParse(words[2], out count))
            return;
        for (var i = 0; i < count; i++)
            AddChatMessageByCommand(words[1], words is [_, _, _, "max"]);
    }

    private void ShowSample(string? icon, bool isDialog) => Publish(new ShowPopupSignal(
        GenerateMessageForChatCommand(), isDialog ? LangResources.Common.Yes : null, isDialog ? LangResources.Common.No : null,
        iconPath: icon, soundKey: isDialog ? GuiAudioType.Notification : GuiAudioType.Bonus));

    private void AddSampleChatMessage(bool isLong)
    {
        var text = GenerateMessageForChatCommand();
        if (isLong)
        {
            // With a limit of 100 and a name of 8 characters the text gets 100 - 8 - 10 = 82.
            // Math.Max keeps at least 1 when the name uses up the limit.
            var length = Math.Max(1, Services.ToolsService.SetupProtocolSettings.MaxChatMessageLength - Player.Name.Length - 10);
            // Adds greetings until the text is long enough; the surplus is cut off afterwards.
            while (text.Length < length)
                text += " " + GenerateMessageForChatCommand();
            text = text[..length];
        }

        // Takes the normal path for messages, so the chat preference and the bubble rules apply to
        // samples, too.
        AddChatMessage(new pPlayer { User = new pUser { Nickname = GetRandomNameForChatCommand() } }, text);
    }
}
