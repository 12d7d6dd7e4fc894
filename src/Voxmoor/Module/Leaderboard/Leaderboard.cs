/*
 * Keeps the latest leaderboard of the room that was asked for. The controller sets RoomId, the
 * network service raises the event, and Update replaces the rows and publishes a signal on which
 * the dialog reads them.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Network;
using Voxmoor.Service.Tools;
using Voxmoor.Signals.Leaderboard.Model;
using Zorv.Model;

namespace Voxmoor.Module.Leaderboard;

public class Leaderboard : BaseModel, ILeaderboard
{
    private readonly IToolsService _toolsService;
    private readonly IProcessEventService _processEventService;
    private readonly List<LeaderboardStatItems> _stats = [];

    /// <summary>By the server's clock.</summary>
    private long _nextSeasonTimeMs;

    public Leaderboard(IToolsService toolsService, IProcessEventService processEventService)
    {
        _toolsService = toolsService;
        _processEventService = processEventService;
        processEventService.LeaderboardEvent += Update;
    }

    public long RoomId { get; set; }
    public IReadOnlyList<LeaderboardStatItems> Stats => _stats;

    /// <summary>
    /// Worked out anew at each read, so it counts down without further events, and it stops at zero
    /// once the season's end has passed.
    /// </summary>
    public TimeSpan TimeToNewSeason => TimeSpan.FromMilliseconds(Math.Max(0, _nextSeasonTimeMs - Now));

    private long Now => _toolsService.TimeController.ServerTimeMilliseconds;

    public void Update(pLeaderBoardEvent e)
    {
        if (e.RoomId != RoomId)
            return;
        // Turns the remaining time into a point in time: 90 seconds become now plus 90000
        // milliseconds. An event without the value keeps the earlier end.
        if (e.HasSecondsTillReset)
            _nextSeasonTimeMs = Now + e.SecondsTillReset * 1000;
        // The list behind Stats is refilled in place, so the signal is sent only after it is
        // complete.
        _stats.Clear();
        if (e.Player != null)
            _stats.Add(new LeaderboardStatItems(0, e.Player));
        _stats.AddRange(e.Leaders.Select(leader => new LeaderboardStatItems(leader.Rating, leader)));
        Publish<LeaderboardUpdatedSignal>();
    }

    public override void Dispose()
    {
        // Otherwise the service would keep this model alive and go on calling it.
        _processEventService.LeaderboardEvent -= Update;
        base.Dispose();
    }
}
