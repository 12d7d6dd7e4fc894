using Voxmoor.Data;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.Play.Texts;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Rounds;

/// <summary>Players dig the snow away under each other. It also melts where they stand, so every round ends.</summary>
internal sealed class Spleef(Room room) : FloorGame(room)
{
    private const int MeltSeconds = 5;

    /// <summary>How often somebody stood on a block when a second was over. Who paces to and fro comes back to the same ones.</summary>
    private readonly Dictionary<BlockPos, int> _seconds = [];

    public override bool PermitsEdits => Phase == Phase.Playing;

    protected override Line Aim => new Line("Server/SpleefAim");

    protected override IReadOnlyList<pItemStack> Kit => [Stacks.Make(Ids.DiamondShovelId), DoubleJumps];

    protected override void PlaySecond()
    {
        foreach (var block in Standing.SelectMany(player => Under(player.Place)).Distinct().ToList())
        {
            _seconds[block] = _seconds.GetValueOrDefault(block) + 1;
            if (_seconds[block] > MeltSeconds)
                Room.Edits.Remove(block);
        }
    }
}
