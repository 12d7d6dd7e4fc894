using Google.Protobuf;
using Voxmoor.LocalServer.Accounts;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Rounds;

/// <summary>What a game mode adds to a room. Creative and survival maps add nothing but music; every other mode is a <see cref="Round"/>.</summary>
internal class Rules(Room room)
{
    public static Rules For(Room room) => room.Mode switch
    {
        pGameMode.HideAndSeek => new HideAndSeek(room),
        pGameMode.Spleef => new Spleef(room),
        pGameMode.HungerGames => new HungerGames(room),
        pGameMode.TntRun => new TntRun(room),
        pGameMode.SkyWars => new SkyWars(room),
        pGameMode.BossBeeQueen => new BossFight(room),
        _ => new Rules(room),
    };

    public bool IsMiniGame => this is Round;

    /// <summary>The name of a set of pieces that clients know.</summary>
    public virtual string Music => room.IsCreative ? "CALM_CREATIVE" : "CALM_SURVIVAL";

    public virtual bool TakesPlayers => true;

    public virtual bool PermitsEdits => true;

    /// <summary>Whether dug blocks and dead players leave items on the ground.</summary>
    public virtual bool DropsItems => true;

    public virtual bool PermitsRespawn => true;

    /// <summary>Whether deaths count on the leaderboard.</summary>
    public virtual bool KeepsScore => true;

    protected Room Room => room;

    public virtual bool PermitsDamage(int amount) => true;

    public virtual bool PermitsFight(Player attacker, Player target) => true;

    /// <summary>Whether a player whose connection was lost still has a place here.</summary>
    public virtual bool Awaits(Player player) => true;

    /// <param name="number">Counts the players from 0.</param>
    public virtual Place StartPlace(int number) => room.SpawnPlace;

    /// <summary>How dangerous a chunk is, in the words that clients know; nothing where the mode has no danger zones.</summary>
    public virtual string? LabelOf(ChunkPos chunk) => null;

    /// <summary>Called before the player's own record is sent.</summary>
    public virtual void Joined(Player player) { }

    /// <summary>The player's client shows the map.</summary>
    public virtual void Ready(Player player) { }

    /// <summary>The player is back after a lost connection, and has missed what was sent meanwhile.</summary>
    public virtual void Returned(Player player) { }

    public virtual void Left(Player player) { }

    /// <summary>What a player brings to this map; nothing if he has never been there.</summary>
    public virtual pPlayer? Load(Account account) => account.Players.TryGetValue(room.Id, out var bytes) ? pPlayer.Parser.ParseFrom(bytes) : null;

    /// <summary>Writes into the player's account what he keeps of this map.</summary>
    public virtual void Save(Player player) => player.Account.Players[room.Id] = player.ToSelf().ToByteArray();

    /// <summary>The player has moved by himself; teleports don't count.</summary>
    public virtual void Moved(Player player, Place from) { }

    public virtual void ChoseSlot(Player player) { }

    public virtual void Died(Player player, pEntityDamagedEvent cause, Player? killer) { }

    public virtual void Respawned(Player player) { }

    public virtual void Tick() { }
}
