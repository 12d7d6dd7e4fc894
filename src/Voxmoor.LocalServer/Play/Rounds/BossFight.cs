using Google.Protobuf;
using Voxmoor.Data;
using Voxmoor.Data.Items;
using Voxmoor.LocalServer.Accounts;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.Play.Texts;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Rounds;

/// <summary>
/// All against the queen of the bees. Players bring their things and the effects of their potions from the survival map, and take
/// back what is left.
/// </summary>
internal sealed class BossFight(Room room) : Round(room)
{
    private const int SwarmSeconds = 15, MostBees = 6;
    private const int FlowerSeconds = 20;

    /// <summary>The queen leaves the players time to draw their weapons, unless they strike first.</summary>
    private const int DrawTicks = 20 * 6;

    private const double WoundedShare = 0.8, FlowerDistance = 9, HealedPerSecond = 2;

    /// <summary>Nobody sells them, and who has won them can't fight for them again.</summary>
    public static readonly int[] Prizes = [Ids.BeeQueenSwordId, Ids.BeeQueenHelmetId];

    private Mob _queen = null!;

    public override string Music => Phase == Phase.Playing ? "BEE_QUEEN_EPIC" : base.Music;

    protected override int FewestPlayers => 1;

    protected override Line Aim => new Line("Server/BossFightAim");

    protected override long? NextRoom => RoomKind.Survival;

    protected override int FarewellSeconds => Times.Looting;

    public override Place StartPlace(int number) => OnCircle(number, radius: 12);

    public override void Joined(Player player)
    {
        base.Joined(player);
        var hasSword = Enumerable.Range(0, Player.Slots).Any(slot => ItemKinds.Find(player.Inventory[slot].Item.Type)?.Use == ItemUse.Sword);
        var sword = Stacks.Make(Ids.StoneSwordId);
        if (!hasSword && player.Give(sword) > 0)
            Room.Life.Drop(sword, player.Place);
    }

    public override void Left(Player player)
    {
        base.Left(player);
        TakeHome(player);
        // He has it with him now, and may come again.
        player.Belongings.Kept.ForEach(item => Room.Life.Remove(item));
    }

    public override pPlayer Load(Account account)
    {
        var record = SurvivalRecord(account);
        return new pPlayer { Inventory = record.Inventory, StatusEffects = record.StatusEffects, Health = Vitals.Most };
    }

    /// <summary>All at once, those with a lost connection, too: what one has from another, the other has no more.</summary>
    public override void Save(Player player) => Members.ForEach(TakeHome);

    private void TakeHome(Player player)
    {
        var record = SurvivalRecord(player.Account);
        record.Inventory = player.Belongings.ToMessage();
        // Death leaves only the potion that saved his things, and it is used up.
        record.StatusEffects = player.Vitals.IsDead ? null : player.Vitals.Effects.ToMessage();
        player.Account.Players[RoomKind.Survival] = record.ToByteArray();
    }

    protected override void Start()
    {
        Room.Life.Add(_queen = new Mob(Room, MobKind.All[pMapEntityType.BeeQueen], Room.SpawnPlace) { IsKept = true });
        foreach (var player in Members)
            player.SparedTill = Room.Ticks + DrawTicks;
    }

    protected override void PlayTick()
    {
        if (_queen.IsDead)
            Win();
    }

    protected override void PlaySecond()
    {
        if (SecondsPlayed % SwarmSeconds == 0 && Room.Life.Mobs.Count(mob => mob.Type == pMapEntityType.Bee) < MostBees)
        {
            _queen.Tell(record => record.MobAnimation = pMobAnimation.CastSpell2);
            Room.Life.Add(new Mob(Room, MobKind.All[pMapEntityType.Bee], _queen.Place));
        }
        Heal();
    }

    protected override IEnumerable<Line> Board(Player player)
    {
        yield return new Line("Server/Time", OnClock(SecondsPlayed));
        if (_queen.Healer != null)
            yield return new Line("Server/FlowerHealsQueen");
    }

    protected override Line FarewellLine(string clock) => new Line("Server/BackToSurvivalIn", clock);

    private static pPlayer SurvivalRecord(Account account) =>
        account.Players.TryGetValue(RoomKind.Survival, out var bytes) ? pPlayer.Parser.ParseFrom(bytes) : new pPlayer();

    /// <summary>Flowers grow for the wounded queen and heal her until somebody cuts them down.</summary>
    private void Heal()
    {
        var isWounded = _queen.Health < _queen.Kind.Health * (_queen.Healer == null ? WoundedShare : 1);
        var flower = Room.Life.Mobs.FirstOrDefault(mob => mob is { Type: pMapEntityType.MagicFlower, IsDead: false });
        if (flower == null && isWounded && SecondsPlayed % FlowerSeconds == 0)
            Room.Life.Add(flower = new Mob(Room, MobKind.All[pMapEntityType.MagicFlower], OnCircle(Room.Random.Next(MostPlayers), FlowerDistance)));
        _queen.HealBy(isWounded ? flower : null, HealedPerSecond);
    }

    private void Win()
    {
        End();
        foreach (var helper in Room.Life.Mobs.Where(mob => mob != _queen).ToList())
            Room.Life.Remove(helper);
        AlertAll(new Line("Server/QueenDefeated"), "game_over_seekers_won");
        foreach (var player in Members)
        {
            Settle(player, isWinner: true);
            Progress.DefeatedBoss(player);
            foreach (var prize in Prizes)
                player.Belongings.Await(Stacks.Make(prize));
            player.Belongings.TakeBack();
            player.SendInventory();
        }
    }
}
