/*
 * Runs a round of a small game. Joined enters a player in _playing, where he stays until End or
 * Left takes him out; he may remain in the room after that. Died and Left then call Decide, which
 * lets a lone survivor win, while in the mode with the queen it is Killed that ends the round for
 * everybody still playing. Moved harms whoever has fallen too low and crumbles the floor, and Tick
 * lets the queen call bees and heal.
 */
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Terrain;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Rooms;

/// <summary>
/// The rules of the small game modes: who falls or dies is out, the last one standing has won. On creative and survival maps
/// nothing of this happens.
/// </summary>
internal sealed class Games(Room room)
{
    public const int RewardCoins = 25, WinnerCoins = 100;
    private const int CrumbleTicks = 8;
    private const double LostHeight = 40;
    private const int FlowerTicks = 20 * 20;
    private const double WoundedShare = 0.8, FlowerDistance = 9, HealedPerSecond = 2;

    private const int AlertTicks = 100;

    /// <summary>
    /// Ready looks the mode up here without a fallback, so a mode that IsMiniGame lets through
    /// needs an entry.
    /// </summary>
    private static readonly Dictionary<pGameMode, string> Aims = new()
    {
        [pGameMode.HideAndSeek] = "Hide well and strike first",
        [pGameMode.Spleef] = "Dig the floor away under the others",
        [pGameMode.HungerGames] = "Find weapons and outlive the others",
        [pGameMode.TntRun] = "Keep running: the floor falls behind you",
        [pGameMode.SkyWars] = "Build bridges and outlive the others",
        [pGameMode.BossBeeQueen] = "Defeat the queen of the bees",
    };

    /// <summary>
    /// Those still in the game by player id, with the room tick of their arrival and their kills.
    /// Whoever is out has no entry.
    /// </summary>
    private readonly Dictionary<long, (int Since, int Kills)> _playing = [];
    /// <summary>
    /// The most who were in the game at once since it was last empty. It tells Decide a survivor of
    /// several from somebody who plays alone.
    /// </summary>
    private int _started;
    private Mob? _boss;

    public bool IsMiniGame => room.Mode is not (pGameMode.Creative or pGameMode.Survival);

    public bool PermitsEdits => room.Mode is not (pGameMode.HideAndSeek or pGameMode.TntRun or pGameMode.BossBeeQueen);

    public void Joined(Player player)
    {
        if (!IsMiniGame)
            return;
        _playing[player.Id] = (room.Ticks, 0);
        _started = Math.Max(_started, _playing.Count);
        // A new queen comes only if there is none yet or the last one is dead or gone; later
        // players meet the same one.
        if (room.Mode == pGameMode.BossBeeQueen && _boss is not { IsDead: false, IsGone: false })
            room.Life.Add(_boss = new Mob(room, MobKind.All[pMapEntityType.BeeQueen], room.SpawnPlace with { Z = room.SpawnPlace.Z + 14 }));
    }

    /// <summary>The player sees the map and reads what it's about.</summary>
    public void Ready(Player player)
    {
        if (!IsMiniGame)
            return;
        ShowScores();
        var start = Alert(Aims[room.Mode]);
        start.Sound = "game_started";
        player.Send(start);
        ShowCount();
    }

    /// <summary>
    /// Whoever leaves while playing gets neither a reward nor a counted game, but his going can
    /// make the last one left the winner.
    /// </summary>
    public void Left(Player player)
    {
        if (_playing.Remove(player.Id))
            Decide();
    }

    private static pTextMessageEvent Alert(string text) => new() { Type = pTextMessageType.Alert, Body = { text }, DisplayTimeout = AlertTicks };

    private void ShowCount() => room.SendWhere(
        new pTextMessageEvent { Type = pTextMessageType.MinigameWidget, Body = { $"Players left: {_playing.Count}" } }, player => player.IsReady);

    public void Moved(Player player)
    {
        if (!_playing.ContainsKey(player.Id))
            return;
        if (player.Place.Y < LostHeight && room.Mode is pGameMode.Spleef or pGameMode.TntRun or pGameMode.SkyWars)
        {
            player.Vitals.Hurt(100, pDamageType.Zone);
            return;
        }
        if (room.Mode != pGameMode.TntRun)
            return;
        // The cell is fixed now, since he may have moved on when it crumbles 8 ticks later. With
        // his feet at 64.0, the point at 63.7 lies in the cell at height 63.
        var under = (player.Place with { Y = player.Place.Y - 0.3 }).Block;
        if (room.Chunks[under].Id != 0)
            room.After(CrumbleTicks, () => room.Edits.Set(under, 0));
    }

    public void Killed(Player player, Mob mob)
    {
        // The kill is counted first, so that it shows in the result that End sends. A queen slain
        // by somebody who isn't playing ends nothing.
        if (!CountKill(player) || mob != _boss)
            return;
        foreach (var winner in _playing.Keys.ToArray())
            End(winner, isWinner: true, 1);
    }

    public void Died(Player player, pEntityDamagedEvent cause, Player? killer)
    {
        // The killer's count must rise before Decide, which may end the game for him and send his
        // kills.
        if (killer != null)
            CountKill(killer);
        if (!_playing.ContainsKey(player.Id))
            return;
        // The rank is taken while he still has his entry: the first to die of four comes fourth.
        End(player.Id, isWinner: false, _playing.Count, cause);
        Decide();
    }

    private bool CountKill(Player player)
    {
        if (!_playing.TryGetValue(player.Id, out var score))
            return false;
        _playing[player.Id] = (score.Since, score.Kills + 1);
        return true;
    }

    /// <summary>Everybody reads above the others' heads how well they play.</summary>
    private void ShowScores()
    {
        foreach (var player in room.Players.Values)
        {
            var record = new pPlayer { User = new pUser { Id = player.Id }, Stats = player.Account.ScoreIn(room.Id).Describe() };
            room.SendToOthers(player, new pPlayerUpdatedEvent { Player = record });
        }
    }

    /// <summary>Where a player begins: in the sky each on an island of his own.</summary>
    public Place StartPlace(int number)
    {
        if (room.Mode != pGameMode.SkyWars)
            return room.SpawnPlace;
        // Steps of an eighth of a circle around the map's zero point, so number 8 would begin
        // where 0 does. Number 0 has the angle π: x is 0, z is minus the distance, and 180 + 180
        // degrees turns him towards the middle.
        var angle = Math.PI + (number * Math.PI / 4);
        var (x, z) = (Math.Round(Math.Sin(angle) * Arena.IslandDistance), Math.Round(Math.Cos(angle) * Arena.IslandDistance));
        return (room.SpawnPlace with { X = x + 0.5, Z = z + 0.5 }).Facing((angle * 180 / Math.PI) + 180);
    }

    public void Tick(int tick)
    {
        if (_boss is { IsDead: false, IsGone: false } queen && tick % 300 == 0 && room.Life.Mobs.Count() < 12)
        {
            queen.Tell(record => record.MobAnimation = pMobAnimation.CastSpell2);
            room.Life.Add(new Mob(room, MobKind.All[pMapEntityType.Bee], queen.Place));
        }
        if (_boss is { IsDead: false, IsGone: false } hurt && tick % 20 == 0)
            Heal(hurt, tick);
    }

    /// <summary>Flowers grow for the wounded queen and heal her until somebody cuts them down.</summary>
    private void Heal(Mob queen, int tick)
    {
        // Without a healer she counts as wounded below 80% of her health, with one until she is
        // full: of 100, healing starts under 80 and goes on to 100.
        var isWounded = queen.Health < queen.Kind.Health * (queen.Healer == null ? WoundedShare : 1);
        var flower = room.Life.Mobs.FirstOrDefault(mob => mob is { Type: pMapEntityType.MagicFlower, IsDead: false });
        // Heal runs at multiples of 20 ticks, so FlowerTicks has to be one too, or flowers would
        // grow more rarely than it says.
        if (flower == null && isWounded && tick % FlowerTicks == 0)
        {
            var angle = Random.Shared.NextDouble() * Math.Tau;
            var place = room.SpawnPlace with
            {
                X = room.SpawnPlace.X + (Math.Sin(angle) * FlowerDistance),
                Z = room.SpawnPlace.Z + (Math.Cos(angle) * FlowerDistance)
            };
            flower = new Mob(room, MobKind.All[pMapEntityType.MagicFlower], place with { Y = Life.Ground.Below(room.Chunks, place with { Y = place.Y + 4 }) });
            room.Life.Add(flower);
        }
        queen.HealBy(isWounded ? flower : null, HealedPerSecond);
    }

    private void Decide()
    {
        // Of two who began, the one left wins. Somebody who began alone has _started at 1 and
        // plays on until he is out.
        if (_started > 1 && _playing.Count == 1 && room.Mode != pGameMode.BossBeeQueen)
            End(_playing.Keys.First(), isWinner: true, 1);
        ShowCount();
        if (_playing.Count == 0)
            _started = 0;
    }

    private void End(long id, bool isWinner, int rank, pEntityDamagedEvent? cause = null)
    {
        // Taking the entry out makes a second call for the same player do nothing, so a game is
        // counted and rewarded once.
        if (!_playing.Remove(id, out var score) || !room.Players.TryGetValue(id, out var player))
            return;
        var total = player.Account.ScoreIn(room.Id);
        total.Games++;
        total.Wins += isWinner ? 1 : 0;
        ShowScores();
        if (isWinner)
            room.SendToOthers(player, Alert($"{player.Account.Nickname} has won"));
        var coins = isWinner ? WinnerCoins : RewardCoins;
        player.Session.GameReward = coins;
        player.Send(new pGameOverEvent
        {
            IsWinner = isWinner,
            Rank = rank,
            CanSpectate = !isWinner && _playing.Count > 0,
            Kills = score.Kills,
            SecondsPlayed = (room.Ticks - score.Since) / 20,
            Reward = new pMoney { Amount = coins },
            DamageType = cause?.DamageType ?? pDamageType.Zone,
            Attacker = cause?.Attacker,
        });
    }
}
