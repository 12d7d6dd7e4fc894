using Voxmoor.Data;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Players;

/// <summary>Targets of goals that a plain id can't name. They are negative, so goals that count every id pass them over.</summary>
internal static class Deeds
{
    public const int Animal = -1, Monster = -2, FromAfar = -3;

    /// <summary>The length in blocks of a shot from afar.</summary>
    public const int FarShot = 20;

    /// <summary>A stronger or longer potion counts as the plain one.</summary>
    public static int Variant(int item, int metadata) => ~(item | ((item == Ids.PotionId ? Potion.PlainOf(metadata) : metadata) << 16));

    public static int UsedOn(int item, pMapEntityType mob) => Variant(item, (int)mob);
}
