/*
 * Shows a room's ranking on request and closes seasons. Tick compares the current season with the
 * last settled one and calls Settle on a change, which ranks the ended scores, pays through Award
 * and then removes them. Coins are credited at once, but the news of a prize waits in the
 * account's UntoldPrizes until TellPrizes finds the player online. Describe and Settle share Rank,
 * so both order players alike.
 */
using Voxmoor.LocalServer.Accounts;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.Play.Texts;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play;

/// <summary>Ranks the players of each room, and pays the best of the small games when their season is over.</summary>
internal sealed class Leaderboards(Realm realm)
{
    private const int MostShown = 50;

    /// <summary>
    /// Starts at 0 and isn't stored, so that the first Tick after a start also settles what ended
    /// in the meantime.
    /// </summary>
    private long _settledSeason;

    /// <summary>The prizes of the first places, in coins.</summary>
    public static IReadOnlyList<long> Prizes { get; } = [1000, 750, 500, .. Enumerable.Repeat(250L, 7)];

    public pLeaderBoardEvent Describe(long room, Account reader)
    {
        var answer = new pLeaderBoardEvent { RoomId = room, SecondsTillReset = Score.SecondsTillReset };
        // Without a score this season there is no place and no prize.
        if (reader.FindScore(room) == null)
            answer.Player = new pPlayerStats { User = realm.People.Describe(reader) };
        var entries = realm.Accounts.All.Where(account => account.FindScore(room) != null).Select(account => (account, account.FindScore(room)!));
        // The reader is kept at any place: as number 73 he gets his own line with rating 73, but
        // isn't among the leaders.
        foreach (var (i, (account, score)) in Rank(entries).Index().Where(entry => entry.Index < MostShown || entry.Item.Account == reader))
        {
            var line = score.Describe();
            (line.User, line.Rating) = (realm.People.Describe(account), i + 1);
            // The clone keeps his own line apart from the one that may go into the list.
            if (account == reader)
                answer.Player = line.Clone();
            if (i < MostShown)
                answer.Leaders.Add(line);
        }
        return answer;
    }

    public void Tick()
    {
        if (_settledSeason != Score.Season)
            Settle();
    }

    /// <summary>Pays for every season that is over, also for one that ended while the server was off, and forgets its scores.</summary>
    public void Settle()
    {
        _settledSeason = Score.Season;
        foreach (var room in RoomKind.Shared.Where(kind => kind.HasLeaderboard).Select(kind => kind.Id))
        {
            // Accounts without a score here compare as null and drop out. The list is fixed now,
            // because the scores are removed below.
            var ended = realm.Accounts.All.Where(account => account.Scores.GetValueOrDefault(room)?.Since < _settledSeason)
                .Select(account => (Account: account, Score: account.Scores[room])).ToList();
            // Each ended season is ranked and paid by itself. Scores without a game win nothing,
            // but are removed all the same.
            foreach (var season in ended.Where(entry => entry.Score.Games > 0).GroupBy(entry => entry.Score.Since))
            {
                foreach (var (i, (account, _)) in Rank(season).Take(Prizes.Count).Index())
                    Award(account, new Prize(i + 1, Prizes[i]));
            }
            // Removal comes after the payment and keeps a second Settle from paying again.
            ended.ForEach(entry => entry.Account.Scores.Remove(room));
        }
    }

    public void TellPrizes(Account account)
    {
        // For a player who is offline the prizes stay in the list, so this must be called again
        // once he is online.
        if (account.UntoldPrizes.Count == 0 || !realm.Online.TryGetValue(account.Id, out var session))
            return;
        foreach (var (place, coins) in account.UntoldPrizes)
            realm.People.Notify(account, pNotification.LeaderBoardReward, new Line("Server/SeasonReward", place, coins));
        // Cleared only after all are told, so that each prize is announced once.
        account.UntoldPrizes.Clear();
        realm.People.SendAccount(session);
    }

    /// <summary>
    /// Fewer deaths decide last. Complete ties keep the order in which they came in, as LINQ sorts
    /// stably, and still get different places.
    /// </summary>
    private static IEnumerable<(Account Account, Score Score)> Rank(IEnumerable<(Account Account, Score Score)> entries) => entries
        .OrderByDescending(entry => entry.Score.Wins).ThenByDescending(entry => entry.Score.Kills)
        .ThenByDescending(entry => entry.Score.Games).ThenBy(entry => entry.Score.Deaths);

    private void Award(Account account, Prize prize)
    {
        account.Coins += prize.Coins;
        account.UntoldPrizes.Add(prize);
        TellPrizes(account);
    }
}
