using Voxmoor.Data;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.Play.Texts;
using Voxmoor.LocalServer.Terrain;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Rounds;

/// <summary>
/// Hiders turn into blocks while the seekers wait in a cellar. A hider who is struck down comes back as a seeker. The hiders win
/// if one of them is left, and there, when the clock runs out, and each of their taunts takes some seconds off it.
/// </summary>
internal sealed class HideAndSeek(Room room) : Round(room)
{
    private const int PlayersPerSeeker = 4;
    private const int TauntSeconds = 5;

    /// <summary>How often all hiders make a sound by themselves.</summary>
    private const int GiveawaySeconds = 30;

    private readonly List<Hider> _hiders = [];

    /// <summary>The seekers from the start on; before it, the players who asked for the role.</summary>
    private readonly HashSet<Player> _firstSeekers = [];

    private bool _isSeeking;
    private int _secondsLeft;

    /// <summary>Who won. The hider who was struck down last reads it again when he no longer looks at the window of his death.</summary>
    private Line? _outcome;

    public override bool DropsItems => false;

    protected override Line Aim => new Line("Server/HideAndSeekAim");

    protected override long? NextRoom => Room.Id;

    public override bool PermitsFight(Player attacker, Player target) =>
        Phase == Phase.Playing && _isSeeking && HiderOf(attacker) == null && HiderOf(target) != null;

    public override Place StartPlace(int number) => OnCircle(number, radius: 4);

    /// <returns>False when the roles are given out already.</returns>
    public bool Volunteer(Player player)
    {
        if (Phase == Phase.Waiting)
            _firstSeekers.Add(player);
        return Phase == Phase.Waiting;
    }

    public override void Left(Player player)
    {
        base.Left(player);
        _firstSeekers.Remove(player);
        _hiders.RemoveAll(hider => hider.Player == player);
        Decide();
    }

    public override void Moved(Player player, Place from) => HiderOf(player)?.Moved();

    public override void ChoseSlot(Player player)
    {
        if (Phase != Phase.Playing || HiderOf(player) is not { } hider)
            return;
        if (!_isSeeking)
        {
            hider.Choose(player.HandSlot);
            return;
        }
        if (player.Hand.IsEmpty())
            return;
        if (hider.Taunt(player.HandSlot - 1))
            _secondsLeft = Math.Max(1, _secondsLeft - TauntSeconds);
        else
            player.Inform(new Line("Server/NextTauntIn", hider.SecondsToTaunt));
        EmptyHand(player);
    }

    public override void Died(Player player, pEntityDamagedEvent cause, Player? killer)
    {
        Equip(player);
        _hiders.RemoveAll(hider => hider.Player == player);
        Decide();
    }

    public override void Respawned(Player player)
    {
        if (Phase == Phase.Playing)
            MakeSeeker(player);
        else if (_outcome != null)
            player.Alert(_outcome);
    }

    protected override void Start()
    {
        _secondsLeft = Times.Hiding;
        var count = IsPractice ? 0 : (Members.Count + PlayersPerSeeker - 1) / PlayersPerSeeker;
        var seekers = Members.Shuffle().OrderByDescending(_firstSeekers.Contains).ThenBy(player => player.Session.HasJustSought).Take(count).ToList();
        Members.ForEach(player => player.Session.HasJustSought = seekers.Contains(player));
        _firstSeekers.Clear();
        _firstSeekers.UnionWith(seekers);
        seekers.ForEach(MakeSeeker);
        foreach (var player in Members.Except(seekers))
        {
            var hider = new Hider(player);
            _hiders.Add(hider);
            Equip(player, [.. Arena.Props.Select(block => Stacks.Make(block))]);
            player.HandSlot = Room.Random.Next(Arena.Props.Count);
            player.Vitals.Tell(record => record.HandSlot = player.HandSlot);
            hider.Choose(player.HandSlot);
            player.Alert(new Line("Server/ChooseYourBlock"));
        }
    }

    protected override void PlaySecond()
    {
        _hiders.ForEach(hider => hider.PassSecond(_hiders.Where(other => other.IsHidden).Select(other => other.Cell)));
        if (--_secondsLeft <= 0 && _isSeeking)
            Finish(haveHidersWon: _hiders.Exists(hider => hider.Player.CanBeSeen));
        else if (_secondsLeft <= 0)
            BeginSeeking();
        else if (_secondsLeft <= CalledSeconds)
            CallSecond(_secondsLeft, "seconds_left");
        else if (_isSeeking && (SecondsPlayed - Times.Hiding) % GiveawaySeconds == 0)
            _hiders.ForEach(hider => hider.Taunt(Room.Random.Next(Hider.TauntItems.Count)));
    }

    protected override IEnumerable<Line> Board(Player player)
    {
        yield return _isSeeking ? new Line("Server/TimeLeft", OnClock(_secondsLeft)) : new Line("Server/SeekersComeIn", OnClock(_secondsLeft));
        yield return new Line("Server/HidersAndSeekers", _hiders.Count, Members.Count - _hiders.Count);
        yield return HiderOf(player) switch
        {
            null => new Line("Server/YouSeek"),
            { IsHidden: true } => new Line("Server/YouAreHidden"),
            _ => new Line("Server/StandStillToHide"),
        };
    }

    private Hider? HiderOf(Player player) => _hiders.Find(hider => hider.Player == player);

    /// <summary>A client that has just come back reads from the slot what he holds, and tells no choice that changes nothing.</summary>
    private static void EmptyHand(Player player)
    {
        player.HandSlot = 0;
        player.Send(new pChooseInventoryItemEvent());
    }

    private void MakeSeeker(Player player)
    {
        Equip(player, Stacks.Make(Ids.IronSwordId));
        player.HandSlot = 0;
        player.Vitals.Tell(record => record.HandSlot = 0);
        player.Alert(new Line("Server/YouSeek"));
        if (!_isSeeking)
            Room.Travel.Put(player, Place.On(Arena.Cellar));
    }

    private void BeginSeeking()
    {
        (_isSeeking, _secondsLeft) = (true, Times.Seeking);
        foreach (var player in Members)
        {
            if (HiderOf(player) is not { } hider)
            {
                Room.Travel.Put(player, Room.StandingRoom.Near(Room.SpawnPlace, player.Id));
                player.Alert(new Line("Server/FindFalseBlocks"), "game_started");
                continue;
            }
            Equip(player, [Stacks.Empty(), .. Hider.TauntItems.Select(item => Stacks.Make(item))]);
            hider.Wear();
            EmptyHand(player);
            player.Alert(IsPractice ? new Line("Server/NobodySeeks", TauntSeconds)
                : new Line("Server/SeekersCome", TauntSeconds), "game_started");
        }
    }

    private void Decide()
    {
        if (Phase != Phase.Playing)
            return;
        if (_hiders.Count == 0)
            Finish(haveHidersWon: false);
        else if (_hiders.Count == Members.Count && !IsPractice)
            Finish(haveHidersWon: true);
    }

    private void Finish(bool haveHidersWon)
    {
        End();
        _outcome = IsPractice ? new Line("Server/RoundOver") : haveHidersWon ? new Line("Server/HidersWon") : new Line("Server/SeekersWon");
        foreach (var player in Members)
        {
            var isWinner = haveHidersWon ? HiderOf(player) != null : _firstSeekers.Contains(player);
            // Clients play a fanfare for the first of these keys and a lament for the second, whichever side listens.
            player.Alert(_outcome, isWinner ? "game_over_seekers_won" : "game_over_hiders_won");
            player.Reward(Settle(player, isWinner));
        }
    }
}
