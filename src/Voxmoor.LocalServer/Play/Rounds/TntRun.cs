using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.Play.Texts;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Rounds;

/// <summary>Every block that a player stands on or runs over falls away a moment later.</summary>
internal sealed class TntRun(Room room) : FloorGame(room)
{
    private const int CrumbleTicks = 10;

    /// <summary>Time to look around after the start.</summary>
    private const int CalmSeconds = 2;

    private readonly HashSet<BlockPos> _touched = [];

    protected override Line Aim => new Line("Server/TntRunAim");

    protected override IReadOnlyList<pItemStack> Kit => [DoubleJumps];

    public override void Moved(Player player, Place from)
    {
        base.Moved(player, from);
        var to = player.Place;
        // A runner passes several blocks between two moves. A jumper touches none of them.
        if (Math.Abs(from.Y - to.Y) > 0.1)
            from = to;
        var steps = Math.Max(1, (int)Math.Ceiling(from.DistanceTo(to) * 2));
        for (double step = 1; step <= steps; step++)
            Touch(player, to with { X = double.Lerp(from.X, to.X, step / steps), Z = double.Lerp(from.Z, to.Z, step / steps) });
    }

    protected override void PlayTick()
    {
        base.PlayTick();
        Standing.ForEach(player => Touch(player, player.Place));
    }

    private void Touch(Player player, Place place)
    {
        if (Phase != Phase.Playing || SecondsPlayed < CalmSeconds || player.Vitals.IsDead)
            return;
        foreach (var block in Under(place).Where(_touched.Add))
            Room.After(CrumbleTicks, () => Room.Edits.Remove(block));
    }
}
