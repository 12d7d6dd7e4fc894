/*
 * Feeds task and event messages into DailyQuests and Fest and reads back what a player would see.
 * Both take the time from the substituted tools service, which reads the _now field, so a test
 * lets time pass by adding to that field. The event test also resets static time and a stored
 * preference before it begins.
 */
using Voxmoor.Model.Core;
using Voxmoor.Model.Persistence;
using Voxmoor.Module.DailyQuest.Model;
using Voxmoor.Module.Fest;
using Voxmoor.Protocol;
using Voxmoor.Service.Tools;
using Xunit;

namespace Voxmoor.Tests.Models;

/// <summary>Daily quests and seasonal events, by a server clock that stands still.</summary>
public sealed class QuestTests
{
    /// <summary>
    /// In milliseconds, like the server clock.
    /// </summary>
    private const long Hour = 60 * 60 * 1000;

    private readonly IToolsService _tools = Substitute.For<IToolsService>();
    private long _now = 1_000_000;

    /// <summary>
    /// The callback reads _now on each call; a plain value would freeze the time at construction.
    /// </summary>
    public QuestTests() => _tools.TimeController.ServerTimeMilliseconds.Returns(_ => _now);

    [Fact]
    public void OnlyQuestsThatAreOpenOrOverAreShown()
    {
        var quests = new DailyQuests(_tools);
        quests.Update(
        [
            Quest("a", pTaskState.Pending),
            Quest("b", pTaskState.Locked),
            Quest("c", pTaskState.Active),
            Quest("d", pTaskState.Expired),
            Quest("e", pTaskState.Done, 7)
        ]);
        Assert.Equal(["a", "c", "e"], quests.Tasks.Select(quest => quest.Id));
        // The 7 is the deadline of quest "e". The other quests have 0, which is not taken for the
        // next time.
        Assert.Equal((true, true, 7), (quests.HasActiveQuest, quests.HasDoneTasks, quests.NextDailyQuestsTimeMs));

        // This overload changes a single quest and leaves the others. With "c" expired no quest is
        // active, yet the play button stays off until the player is also off the map.
        quests.Update(Quest("c", pTaskState.Expired));
        Assert.Equal((false, false), (quests.HasActiveQuest, quests.IsPlayButtonEnabled));
        quests.SetOnMap(false);
        Assert.True(quests.IsPlayButtonEnabled);
    }

    [Fact]
    public void AnEventLastsAsLongAsTheServerSaysAndIsNewsOnce()
    {
        ServerTime.Update(_now);
        // The time of the last notification is a stored preference; clearing it makes the event
        // count as news, whatever ran before.
        Prefs.TimeShownFestNotification.Value = 0;
        var fest = new Fest(_tools);
        Assert.False(fest.IsFestAvailable);
        // One second less than 24 hours, so the timer reads 23:59:59.
        fest.Update(new pFest { Type = pFestType.Halloween, Name = "Night", Info = "Boo", TimeLeft = 24 * Hour - 1000 });
        Assert.Equal(("23:59:59", "Store/Pumpkin", true), (fest.TimerText, fest.GetSpriteName(), fest.HasUnread));

        fest.ProcessFestBlockDestroyed();
        Assert.False(fest.HasUnread);
        // The clock is now one second past the end, and the timer stops at zero instead of going
        // negative.
        _now += 24 * Hour;
        Assert.Equal((false, "00:00:00"), (fest.IsFestAvailable, fest.TimerText));
    }

    private static pTask Quest(string id, pTaskState state, long deadline = 0) => new() { Id = id, State = state, DeadlineTime = deadline };
}
