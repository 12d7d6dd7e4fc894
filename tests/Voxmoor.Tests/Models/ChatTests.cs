/*
 * Adds lines to a Chat and reads them back by type, and checks which messages it sends on to the
 * server. Say speaks as a player with a given id, while Lines returns the texts that are kept. The
 * account has the id 1, which makes a line the player's own. Prefs are static, so Dispose resets
 * those that the tests change.
 */
using Voxmoor.Enums.View;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Options;
using Voxmoor.Model.Persistence;
using Voxmoor.Module.Chat;
using Voxmoor.Protocol;
using Voxmoor.Service.Network;
using Xunit;
using Tasks = Voxmoor.Core.Tasks.Tasks;

namespace Voxmoor.Tests.Models;

public sealed class ChatTests : IDisposable
{
    private readonly IProcessActionService _actions = Substitute.For<IProcessActionService>();
    private readonly ChatSettings _settings = new();
    private readonly Chat _chat;

    public ChatTests()
    {
        var account = Substitute.For<IAccount>();
        account.Id.Returns(1);
        // A new map.
        Tasks.Game.Cancel();
        _chat = new Chat(_actions, account, _settings, new ItemStackFactory());
    }

    public void Dispose()
    {
        Prefs.EnableChat.Reset();
        Prefs.MutedEnemyIds.Reset();
        Prefs.ChatFilterSelection.Reset();
    }

    [Fact]
    public void LinesTellWhoSpeaks()
    {
        Say("Bo", "hi", 2);
        Say("Me", "hello", 1);
        Say("Bo", "hi owls", 2, ChatMessageType.ClanMessage, new pClan { Id = 3, Tag = "OWL" });
        _chat.Add(ChatMessageType.Death, null, "Ann fell", null);
        _chat.Add(ChatMessageType.System, null, "Welcome", null);
        // The player's own name is put in green and the colour then set back to white. Lines
        // without a speaker have no name in brackets, and the clan's line stays out of the global
        // chat.
        Assert.Equal(["<Bo> hi", "<[00FF00]Me[FFFFFF]> hello", "☠ Ann fell", "Welcome"], Lines(ChatType.Global));
        Assert.Equal(["<OWL> <Bo> hi owls"], Lines(ChatType.Clan));
    }

    [Fact]
    public void PlayersChooseWhomTheyHear()
    {
        // The id 1234 is the beginning of the muted one, so ids must be compared as a whole and
        // not as parts of the text.
        Prefs.MutedEnemyIds.Value = "12345";
        _settings.SetExcludedLanguages("de;fr");
        Say("Muted", "a", 12345);
        Say("Other", "b", 1234);
        Say("German", "c", 5, language: "de");
        Assert.Equal(["<Other> b"], Lines(ChatType.Global));
    }

    [Fact]
    public void OldLinesGo()
    {
        for (var i = 1; i <= 65; i++)
            _chat.Add(ChatMessageType.System, null, $"{i}", null);
        // Of 65 lines the first has gone, so 64 are kept.
        Assert.Equal("2", Lines(ChatType.Global).First());
        _chat.Clear();
        Assert.Empty(Lines(ChatType.Global));
    }

    [Fact]
    public void MessagesWearThePlayersColourAndNeedAChat()
    {
        _chat.Send("hello", ChatType.Global);
        _chat.Send("hello", ChatType.Clan);
        Prefs.EnableChat.Value = false;
        _chat.Send("hello", ChatType.Global);
        // Of the three messages only the first goes out: the second is for a clan that this
        // account wasn't given, and the third comes after the chat was switched off.
        Assert.Single(_actions.ReceivedCalls());
        _actions.Received().ChatAction("[FFFFFF]hello");
    }

    /// <summary>
    /// The limit of 100 is above the 64 lines that are kept, so it cuts nothing off.
    /// </summary>
    private IEnumerable<string> Lines(ChatType type) => _chat.GetMessagesQuantityOfType(type, 100).Select(line => line.Message);

    private void Say(
        string name, string text, long id, ChatMessageType type = ChatMessageType.Message, pClan? clan = null, string language = "") =>
        _chat.Add(type, name, text, new pPlayer { User = new pUser { Id = id, Nickname = name, Clan = clan, Language = language } });
}
