using System.Text.Json;
using Voxmoor.LocalServer.Accounts;
using Voxmoor.LocalServer.Common;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.Play.Texts;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Rounds;

/// <summary>
/// One round of a game, from the wait for players to its end. A room lives for one round: players who come after the start get a
/// new room with a whole arena.
/// </summary>
internal abstract class Round(Room room) : Rules(room)
{
    public const int MostPlayers = 8;
    public const int RewardCoins = 25, WinnerCoins = 100;
    protected const int TicksPerSecond = 20;

    /// <summary>The last seconds of a clock are counted aloud.</summary>
    protected const int CalledSeconds = 5;

    private const long LoadingPatience = 60_000;

    private int _ticks;
    private int? _countdown;
    private int _farewell;

    public Phase Phase { get; private set; }

    /// <summary>Too few players: nothing is paid and nothing counts. While they wait, it tells what the countdown leads to.</summary>
    public bool IsPractice { get; private set; }

    public override bool KeepsScore => !IsPractice;

    public override string Music => Phase == Phase.Playing ? "EPIC" : "PREPARATION";

    public override bool TakesPlayers => Phase == Phase.Waiting && Members.Count < MostPlayers;

    public override bool PermitsEdits => false;

    /// <summary>Everybody who has come and not left, those with a lost connection included.</summary>
    protected List<Player> Members { get; } = [];

    protected RoundTimes Times => Room.Realm.Options.RoundTimes;

    protected int SecondsPlayed { get; private set; }

    protected virtual int FewestPlayers => 2;

    /// <summary>What the game is about, in one line.</summary>
    protected abstract Line Aim { get; }

    /// <summary>The shared room that everybody is sent to after the end; nothing where a result window offers the choice.</summary>
    protected virtual long? NextRoom => null;

    public override bool PermitsDamage(int amount) => Phase == Phase.Playing;

    public override bool PermitsFight(Player attacker, Player target) => Phase == Phase.Playing;

    public override bool Awaits(Player player) => Members.Contains(player);

    public override void Joined(Player player)
    {
        Members.Add(player);
        foreach (var other in Room.Realm.Rooms.Instances(Room.Id))
        {
            if (other.Games is Round { IsPractice: true, Phase: Phase.Playing } practice)
                practice.GiveWay();
        }
    }

    public override void Ready(Player player)
    {
        ShowScores();
        ShowBoard(player);
        if (Phase == Phase.Waiting)
            player.Alert(Aim);
    }

    public override void Left(Player player) => Members.Remove(player);

    /// <summary>Every round starts afresh.</summary>
    public override pPlayer? Load(Account account) => null;

    public override void Save(Player player) { }

    public sealed override void Tick()
    {
        if (Phase == Phase.Playing)
            PlayTick();
        if (++_ticks % TicksPerSecond != 0)
            return;
        switch (Phase)
        {
            case Phase.Waiting:
                WaitSecond();
                break;
            case Phase.Playing:
                SecondsPlayed++;
                PlaySecond();
                break;
            case Phase.Over when NextRoom is { } next && --_farewell <= 0:
                SendAllTo(next);
                break;
        }
        ShowBoards();
    }

    /// <summary>Everybody stands on his start place: hands out roles and items.</summary>
    protected abstract void Start();

    protected virtual void PlayTick() { }

    protected virtual void PlaySecond() { }

    /// <summary>The lines of a player's panel while the round runs.</summary>
    protected abstract IEnumerable<Line> Board(Player player);

    public void End()
    {
        _farewell = FarewellSeconds;
        Enter(Phase.Over);
    }

    /// <summary>Writes a player's result into the season's scores.</summary>
    /// <param name="hasLeft">A player who leaves before he is out has played, but gets no coins.</param>
    /// <returns>The coins that the result is worth.</returns>
    protected int Settle(Player player, bool isWinner, bool hasLeft = false)
    {
        var result = new { mode = Room.Mode.ToString(), won = isWinner, practice = IsPractice, seconds = SecondsPlayed };
        player.Send(new pLogEvent { EventType = "RoundFinished", Params = JsonSerializer.Serialize(result) });
        if (IsPractice)
            return 0;
        var score = player.Account.ScoreIn(Room.Id);
        score.Games++;
        score.Wins += isWinner ? 1 : 0;
        var coins = hasLeft ? 0 : isWinner ? WinnerCoins : RewardCoins;
        score.Coins += coins;
        ShowScores();
        return coins;
    }

    /// <summary>Replaces all that a player carries and wears. The stacks fill the hotbar from the left.</summary>
    protected static void Equip(Player player, params IReadOnlyList<pItemStack> hotbar)
    {
        for (var slot = 0; slot < Player.Slots; slot++)
            player.Inventory[slot] = slot < hotbar.Count ? hotbar[slot] : Stacks.Empty();
        player.SendInventory();
    }

    /// <summary>One of the places on a circle around the spawn, facing the middle. The first two lie opposite each other.</summary>
    /// <param name="turn">How far the circle is turned, in degrees.</param>
    protected Place OnCircle(int number, double radius, double turn = 0)
    {
        ReadOnlySpan<int> eighths = [4, 0, 2, 6, 1, 5, 3, 7];
        var degrees = (eighths[number % MostPlayers] * 45) + turn;
        var (sin, cos) = Math.SinCos(degrees * Math.PI / 180);
        var middle = Room.SpawnPlace;
        return (middle with { X = middle.X + Math.Round(sin * radius), Z = middle.Z + Math.Round(cos * radius) }).Facing(degrees + 180);
    }

    protected void AlertAll(Line line, string? sound = null) => Members.ForEach(player => player.Alert(line, sound));

    protected void CallSecond(int left, string sound) =>
        Room.SendToAll(new pTextMessageEvent { Type = pTextMessageType.Alert, Body = { $"{left}" }, DisplayTimeout = TicksPerSecond, Sound = sound });

    protected static string OnClock(int seconds) => $"{seconds / 60}:{seconds % 60:D2}";

    protected void ShowBoards() => Members.ForEach(ShowBoard);

    protected virtual int FarewellSeconds => Times.Farewell;

    protected virtual Line FarewellLine(string clock) => new Line("Server/NextRoundIn", clock);

    private void WaitSecond()
    {
        var present = Members.Count(player => player.CanBeSeen);
        if (present == 0 || Members.Any(player => player is { IsReady: false, IsGone: false } && Clock.Now - player.JoinedAt < LoadingPatience))
        {
            _countdown = null;
            return;
        }
        var isPractice = present < FewestPlayers;
        _countdown = _countdown == null || isPractice != IsPractice ? isPractice ? Times.Lonely : Times.Countdown : _countdown - 1;
        IsPractice = isPractice;
        if (_countdown <= 0)
            Begin();
        else if (_countdown <= CalledSeconds)
            CallSecond(_countdown.Value, "round_starts_in");
    }

    private void Begin()
    {
        Members.RemoveAll(player => player.IsGone);
        Enter(Phase.Playing);
        for (var i = 0; i < Members.Count; i++)
            Room.Travel.Put(Members[i], StartPlace(i));
        AlertAll(Aim, "game_started");
        Start();
    }

    /// <summary>The music changes, and so may the right to change blocks.</summary>
    private void Enter(Phase phase)
    {
        var couldEdit = PermitsEdits;
        Phase = phase;
        Room.SendToAll(new pMyPlayerUpdatedEvent { Player = new pPlayer { Music = Music } });
        if (couldEdit != PermitsEdits)
            Room.TellChunks(_ => true);
    }

    /// <summary>Somebody waits for a real round: the practising player joins him.</summary>
    private void GiveWay()
    {
        End();
        AlertAll(new Line("Server/SecondPlayerCame"));
        Room.After(2 * TicksPerSecond, () => SendAllTo(Room.Id));
    }

    private void SendAllTo(long next)
    {
        foreach (var player in Room.Players.Values.ToArray())
            player.Session.SendOn(next);
    }

    private void ShowBoard(Player player)
    {
        if (!player.CanBeSeen)
            return;
        IEnumerable<Line> lines = Phase switch
        {
            Phase.Waiting => WaitingBoard(),
            Phase.Playing => IsPractice ? [new Line("Server/Practice"), .. Board(player)] : Board(player),
            _ => [NextRoom == null ? new Line("Server/RoundOver") : FarewellLine(OnClock(_farewell))],
        };
        player.Send(new pTextMessageEvent { Type = pTextMessageType.MinigameWidget, Body = { lines.Select(line => line.For(player.Account)) } });
    }

    private IEnumerable<Line> WaitingBoard()
    {
        var present = Members.Count(player => !player.IsGone);
        yield return new Line("Server/PlayersOf", present, MostPlayers);
        if (present < FewestPlayers)
        {
            // The menu counts players of running rounds, so a latecomer expects them here.
            var isLate = Room.Realm.Rooms.Instances(Room.Id).Any(other => other.Games is Round { IsPractice: false, Phase: Phase.Playing });
            yield return isLate ? new Line("Server/OthersStillPlay") : new Line("Server/WaitingForSecond");
        }
        else if (_countdown == null)
        {
            yield return new Line("Server/WaitingForEverybody");
        }

        if (_countdown is { } left)
            yield return IsPractice ? new Line("Server/PracticeIn", OnClock(left)) : new Line("Server/StartIn", OnClock(left));
    }

    /// <summary>Shows each player's score above his head.</summary>
    private void ShowScores()
    {
        foreach (var player in Room.Players.Values)
            player.TellOthers(record => record.Stats = player.Account.ScoreIn(Room.Id).Describe());
    }
}
