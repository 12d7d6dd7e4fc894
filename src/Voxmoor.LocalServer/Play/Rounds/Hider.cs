using Voxmoor.Data;
using Voxmoor.LocalServer.Play.Blocks;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Texts;
using Voxmoor.LocalServer.Terrain;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Rounds;

/// <summary>A player of hide and seek who looks like a block. Clients draw a player as the block in his helmet slot.</summary>
internal sealed class Hider(Player player)
{
    /// <summary>One for each of the taunts that clients know. The first slot of the hotbar stays empty beside them.</summary>
    public static readonly IReadOnlyList<int> TauntItems = [Ids.FeatherId, Ids.StickId, Ids.BoneId, Ids.Slimeball, Ids.NoteBlockId];

    private const int StillSeconds = 2;
    private const double FootReach = 0.3;
    private const int TauntTicks = 60, TicksBetweenTaunts = 200;

    private int _stillSeconds;
    private int _nextTaunt;

    public Player Player => player;

    public int Disguise { get; private set; }

    public BlockPos Cell { get; private set; }

    /// <summary>Stands exactly in a cell, like the real blocks around.</summary>
    public bool IsHidden { get; private set; }

    public int SecondsToTaunt => (_nextTaunt - player.Room.Ticks + 19) / 20;

    /// <param name="choice">An index into <see cref="Arena.Props"/>.</param>
    public void Choose(int choice)
    {
        if (choice >= Arena.Props.Count || Arena.Props[choice] == Disguise)
            return;
        Disguise = Arena.Props[choice];
        // Clients keep the old block's shape until they have seen the player without any.
        player.Inventory[Player.HelmetSlot] = Stacks.Empty();
        player.SendInventory();
        Wear();
        player.Play("choose_block");
    }

    public void Wear()
    {
        player.Inventory[Player.HelmetSlot] = Stacks.Make(Disguise);
        player.SendInventory();
    }

    public void Moved()
    {
        if (player.Place.Block == Cell)
            return;
        (Cell, _stillSeconds) = (player.Place.Block, 0);
        if (IsHidden)
            player.Play("hider_visible");
        IsHidden = false;
    }

    /// <param name="taken">Where others hide: two blocks never share a cell.</param>
    public void PassSecond(params IEnumerable<BlockPos> taken)
    {
        Moved();
        if (++_stillSeconds != StillSeconds)
            return;
        var free = CellsUnderFoot().Where(HasRoomForABlock).Except(taken).Take(1).ToList();
        if (free.Count == 0)
        {
            player.Inform(new Line("Server/NoPlaceToHide"));
            player.Play("hider_invalid_place");
            return;
        }
        (Cell, IsHidden) = (free[0], true);
        player.Room.Travel.Put(player, player.Place with { X = Cell.X + 0.5, Y = Cell.Y, Z = Cell.Z + 0.5 });
        player.Play("hider_hidden");
    }

    /// <summary>Where the player's middle is, and what else he stands on: an edge bears him too, and so does a corner.</summary>
    private IEnumerable<BlockPos> CellsUnderFoot()
    {
        double[] sides = [0, -FootReach, FootReach];
        return sides.SelectMany(x => sides.Select(z => (X: x, Z: z))).OrderBy(side => Math.Abs(side.X) + Math.Abs(side.Z))
            .Select(side => (player.Place with { X = player.Place.X + side.X, Z = player.Place.Z + side.Z }).Block);
    }

    private bool HasRoomForABlock(BlockPos cell)
    {
        var chunks = player.Room.Chunks;
        return Cells.IsCube(chunks[cell.Down].Id) && Cells.IsOpen(chunks[cell].Id) && !Cells.IsFluid(chunks[cell].Id);
    }

    /// <summary>Everybody near by hears where the hider is.</summary>
    /// <param name="number">An index into <see cref="TauntItems"/>.</param>
    /// <returns>False when the last taunt was only a moment ago.</returns>
    public bool Taunt(int number)
    {
        var room = player.Room;
        if (room.Ticks < _nextTaunt)
            return false;
        _nextTaunt = room.Ticks + TicksBetweenTaunts;
        room.SendToAll(new pTextMessageEvent { Sound = $"hs_taunt_{number}", DisplayTimeout = TauntTicks, Position = player.Place.ToMessage() });
        return true;
    }
}
