using Voxmoor.Data;
using Voxmoor.Data.Items;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Life;

/// <summary>What a mob holds and wears: the hand's item, then the armour from head to feet.</summary>
internal sealed class Gear
{
    /// <summary>What monsters wear in place of a helmet: a pumpkin, or the head of a skeleton, a zombie or a creeper.</summary>
    public static readonly IReadOnlyList<(int Item, int Metadata)> Masks =
        [(Ids.PumpkinId, 0), (Ids.HeadItemId, 0), (Ids.HeadItemId, 2), (Ids.HeadItemId, 4)];

    private const int HandSlot = 0, HelmetSlot = 1, SlotCount = 5;

    /// <summary>By the mob's level. The other three pieces follow each helmet's number.</summary>
    private static readonly int[] Helmets = [Ids.LeatherHelmet, Ids.GoldHelmet, Ids.ChainHelmet, Ids.IronHelmet, Ids.IronHelmet, Ids.DiamondHelmet];

    private readonly Inventory _slots;

    public Gear(pInventory? saved) => _slots = Inventory.Of(saved, SlotCount);

    /// <summary>Deals out the things of a new mob. Monsters with a level always wear armour, a few others too.</summary>
    public Gear(MobKind kind, int level, Random chance) : this(null)
    {
        var luck = chance.Next(16);
        var tool = kind.Tools.FirstOrDefault(one => level > 2 || (luck -= one.Share) < 0);
        _slots[HandSlot] = Stacks.Make(tool.Item, 1, kind.Missile?.Potion ?? 0);
        if (!kind.WearsArmour)
            return;
        var pieces = level > 0 ? chance.Next(2, 5) : chance.Next(6) == 0 ? chance.Next(1, 5) : 0;
        for (var piece = 0; piece < pieces; piece++)
            _slots[HelmetSlot + piece] = Stacks.Make(Helmets[Math.Min(level, Helmets.Length - 1)] + piece);
        if (pieces == 0 && chance.Next(10) == 0 && Masks[chance.Next(Masks.Count)] is var (item, metadata))
            _slots[HelmetSlot] = Stacks.Make(item, 1, metadata);
    }

    public bool IsEmpty => _slots.IsEmpty;

    /// <summary>Anything on the head keeps the sun off.</summary>
    public bool CoversHead => !_slots[HelmetSlot].IsEmpty();

    public int ArmourPoints => Things.Sum(stack => ItemKinds.Find(stack.Item.Type)?.Protection ?? 0);

    private IEnumerable<pItemStack> Things => Enumerable.Range(0, SlotCount).Select(slot => _slots[slot]);

    public pInventory ToMessage() => _slots.ToMessage();

    public void Hold(pItemStack stack) => _slots[HandSlot] = stack;

    /// <summary>What the dead mob leaves: its mask, and now and then a used piece of armour or a weapon.</summary>
    public IEnumerable<pItemStack> Remains(int looting, Random chance)
    {
        foreach (var stack in Things)
        {
            if (Masks.Contains((stack.Item.Type, stack.Item.Metadata)))
                yield return stack;
            else if (ItemKinds.Find(stack.Item.Type) is { Durability: > 0 } kind && chance.Next(10) <= looting)
                yield return Stacks.Make(kind.Id, 1, chance.Next(kind.Durability * 3 / 4));
        }
    }
}
