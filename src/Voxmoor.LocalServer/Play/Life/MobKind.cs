using Voxmoor.Data;
using Voxmoor.Data.Entities;
using Voxmoor.Protocol;
using static Voxmoor.Protocol.pMapEntityType;

namespace Voxmoor.LocalServer.Play.Life;

internal enum Temper
{
    /// <summary>Runs from whoever hits it.</summary>
    Shy,

    /// <summary>Minds its own business until it is hit.</summary>
    Proud,

    /// <summary>Goes for players it sees.</summary>
    Wild,
}

/// <summary>How one kind of mob lives and fights.</summary>
/// <param name="Speed">Blocks a second when it walks; it runs half as fast again.</param>
/// <param name="Food">The items that it is fed and bred with.</param>
/// <param name="Treat">The item that tames it; 0 for none.</param>
internal sealed record MobKind(pMapEntityType Type, int Health, double Speed, Temper Temper, int Damage, IReadOnlySet<int> Food, int Treat,
    params (short Item, int Min, int Max)[] Drops)
{
    public bool BurnsByDay => Type is Zombie or Skeleton or Phantom;

    public bool IsUndead => BurnsByDay;

    /// <summary>Endermen are monsters too, though they leave players alone that don't hit them.</summary>
    public bool IsMonster => Temper == Temper.Wild || Type == Enderman;

    public bool IsArthropod => Type is Spider or Scorpion or Silverfish or Bee or BeeQueen;

    public bool Flies => Type is Bat or Bee or Phantom or Vex;

    public bool Shoots => Type is Skeleton or Witch;

    public bool CanBeRidden => Rears || Type is Pig;

    /// <summary>Stands up on its hind legs when it is frightened, or mounted while wild.</summary>
    public bool Rears => Type is Horse or Donkey or Mule or Camel;

    public bool HasEgg => Type is not (BeeQueen or MagicFlower);

    public bool WearsArmour => Type is Zombie or Skeleton;

    /// <summary>The kind of the young that this kind has with a mate; nothing when the two have none.</summary>
    public MobKind? YoungWith(MobKind mate) => (Type, mate.Type) switch
    {
        (Horse, Donkey) or (Donkey, Horse) => All[Mule],
        _ => mate == this ? this : null,
    };

    public static readonly IReadOnlyDictionary<pMapEntityType, MobKind> All = new MobKind[]
    {
        new(Pig, 10, 1.3, Temper.Shy, 0, Diets.Pig, 0, (Ids.RawPorkchopId, 1, 3)),
        new(Sheep, 8, 1.2, Temper.Shy, 0, Diets.Grazer, 0, (Ids.RawMuttonId, 1, 2), (Ids.WoolId, 1, 1)),
        new(Cow, 10, 1.1, Temper.Shy, 0, Diets.Grazer, 0, (Ids.RawBeefId, 1, 3), (Ids.LeatherId, 0, 2)),
        new(Chicken, 4, 1.2, Temper.Shy, 0, Diets.Bird, 0, (Ids.RawChickenId, 1, 1), (Ids.FeatherId, 0, 2)),
        new(Rabbit, 3, 2.0, Temper.Shy, 0, Diets.Rabbit, 0, (Ids.RawRabbit, 0, 1), (Ids.RabbitHide, 0, 1), (Ids.RabbitFoot, 0, 1)),
        new(Wolf, 8, 1.9, Temper.Proud, 4, Diets.Wolf, Ids.BoneId),
        new(Ocelot, 10, 2.0, Temper.Shy, 3, Diets.Ocelot, Ids.Fish),
        new(Fox, 10, 2.0, Temper.Shy, 2, Diets.Fox, 0),
        new(Goat, 10, 1.3, Temper.Proud, 2, Diets.Grazer, 0, (Ids.RawMuttonId, 1, 2)),
        new(Panda, 20, 0.9, Temper.Proud, 6, Diets.Panda, 0, (Ids.BambooId, 0, 2)),
        new(Horse, 22, 2.0, Temper.Shy, 0, Diets.Equine, Ids.AppleId, (Ids.LeatherId, 0, 2)),
        new(Donkey, 20, 1.7, Temper.Shy, 0, Diets.Equine, Ids.AppleId, (Ids.LeatherId, 0, 2)),
        new(Camel, 22, 1.5, Temper.Shy, 0, Diets.Camel, Ids.CactusId, (Ids.LeatherId, 0, 2)),
        new(Ostrich, 12, 2.1, Temper.Proud, 3, Diets.Bird, 0, (Ids.FeatherId, 1, 3)),
        new(Bat, 6, 2.0, Temper.Shy, 0, Diets.None, 0),
        new(Bee, 10, 1.6, Temper.Proud, 2, Diets.Bee, 0),
        new(Zombie, 20, 1.5, Temper.Wild, 3, Diets.None, 0, (Ids.RottenFleshId, 0, 2)),
        new(Skeleton, 20, 1.5, Temper.Wild, 3, Diets.None, 0, (Ids.BoneId, 0, 2), (Ids.ArrowId, 0, 2)),
        new(Spider, 16, 2.1, Temper.Wild, 2, Diets.None, 0, (Ids.StringId, 0, 2), (Ids.SpiderEyeId, 0, 1)),
        new(Creeper, 20, 1.5, Temper.Wild, 0, Diets.None, 0, (Ids.Gunpowder, 0, 2)),
        new(Slime, 8, 1.3, Temper.Wild, 2, Diets.None, 0, (Ids.Slimeball, 0, 2)),
        new(Silverfish, 8, 1.9, Temper.Wild, 1, Diets.None, 0),
        new(Scorpion, 16, 1.8, Temper.Wild, 3, Diets.None, 0, (Ids.SpiderEyeId, 0, 1)),
        new(Witch, 26, 1.4, Temper.Wild, 3, Diets.None, 0, (Ids.GlassBottleId, 0, 2), (Ids.RedstoneDustItemId, 0, 2), (Ids.GlowstoneDust, 0, 2),
            (Ids.SugarId, 0, 2), (Ids.StickId, 0, 2), (Ids.NetherWartItemId, 1, 2)),
        new(Enderman, 40, 2.2, Temper.Proud, 7, Diets.None, 0, (Ids.EnderPearlId, 0, 1)),
        new(IronGolem, 100, 1.2, Temper.Proud, 9, Diets.None, 0, (Ids.IronIngotId, 3, 5), (Ids.FlowersId, 0, 2)),
        new(Vindicator, 24, 1.8, Temper.Wild, 3, Diets.None, 0, (Ids.EmeraldId, 0, 1)),
        new(Evoker, 24, 1.3, Temper.Wild, 3, Diets.None, 0, (Ids.EmeraldId, 0, 1)),
        new(Vex, 14, 2.0, Temper.Wild, 2, Diets.None, 0),
        new(Phantom, 20, 2.6, Temper.Wild, 3, Diets.None, 0, (Ids.PhantomMembraneId, 0, 1)),
        new(Mule, 20, 1.7, Temper.Shy, 0, Diets.Equine, Ids.AppleId, (Ids.LeatherId, 0, 2)),
        new(MagicFlower, 30, 0, Temper.Shy, 0, Diets.None, 0),
        new(BeeQueen, 200, 1.9, Temper.Wild, 6, Diets.None, 0, (Ids.HoneycombItemId, 4, 8), (Ids.BeeQueenSwordId, 1, 1), (Ids.BeeQueenHelmetId, 1, 1)),
    }.ToDictionary(kind => kind.Type);
}
