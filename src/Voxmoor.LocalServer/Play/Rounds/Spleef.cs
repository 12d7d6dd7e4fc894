using Voxmoor.Data;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.Play.Texts;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Rounds;

/// <summary>Players dig the snow away under each other. It also melts under a player who stands still, so every round ends.</summary>
internal sealed class Spleef(Room room) : FloorGame(room)
{
    private const int MeltSeconds = 5;

    private readonly Dictionary<Player, (BlockPos Cell, int Since)> _stands = [];

    public override bool PermitsEdits => Phase == Phase.Playing;

    protected override Line Aim => new Line("Server/SpleefAim");

    protected override IReadOnlyList<pItemStack> Kit => [Stacks.Make(Ids.DiamondShovelId), DoubleJumps];

    protected override void PlaySecond()
    {
        foreach (var player in Standing.Where(player => player.CanBeSeen))
        {
            if (!_stands.TryGetValue(player, out var stand) || stand.Cell != player.Place.Block)
                _stands[player] = (player.Place.Block, SecondsPlayed);
            else if (SecondsPlayed - stand.Since >= MeltSeconds)
                Under(player.Place).ToList().ForEach(block => Room.Edits.Remove(block));
        }
    }
}
