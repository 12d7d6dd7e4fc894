using Voxmoor.Data;
using Voxmoor.Data.Entities;
using Voxmoor.Protocol;
using static Voxmoor.Data.Ids;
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
internal sealed record MobKind(pMapEntityType Type, int Health, double Speed, Temper Temper, int Damage, params (short Item, int Min, int Max)[] Drops)
{
    /// <summary>The items that it is fed and bred with.</summary>
    public IReadOnlySet<int> Food { get; init; } = Diets.None;

    /// <summary>The item that tames it; 0 for none.</summary>
    public int Treat { get; init; }

    /// <summary>What it may have in its hand, each in so many cases of sixteen.</summary>
    public IReadOnlyList<(int Item, int Share)> Tools { get; init; } = [];

    /// <summary>What it shoots or throws at players, and the potion in it.</summary>
    public (pMapEntityType Type, int Potion)? Missile { get; init; }

    /// <summary>For how many steps it stands still after a stroll.</summary>
    public (int Min, int Max) Rest { get; init; } = (10, 45);

    /// <summary>How far above the ground it flies when it has nothing to do.</summary>
    public double FlightHeight { get; init; }

    /// <summary>Stands up on its hind legs when it is frightened, or mounted while wild.</summary>
    public bool Rears { get; init; }

    /// <summary>Burns by day.</summary>
    public bool IsUndead { get; init; }

    /// <summary>Endermen are monsters too, though they leave players alone that don't hit them.</summary>
    public bool IsMonster { get => field || Temper == Temper.Wild; init; }

    /// <summary>Comes with the monsters and goes with the night.</summary>
    public bool IsOfTheDark { get => field || IsMonster; init; }

    public bool IsArthropod { get; init; }
    public bool Grazes { get; init; }
    public bool Flies { get; init; }
    public bool FallsSoftly { get; init; }
    public bool Explodes { get; init; }
    public bool Guards { get; init; }
    public bool IsCalmByDay { get; init; }
    public bool LooksAngry { get; init; }
    public bool WearsArmour { get; init; }
    public bool CanBeRidden { get => field || Rears; init; }

    /// <summary>The kind of the young that this kind has with a mate; nothing when the two have none.</summary>
    public MobKind? YoungWith(MobKind mate) => (Type, mate.Type) switch
    {
        (Horse, Donkey) or (Donkey, Horse) => All[Mule],
        _ => mate == this ? this : null,
    };

    public static readonly IReadOnlyDictionary<pMapEntityType, MobKind> All = new MobKind[]
    {
        new(Pig, 10, 1.3, Temper.Shy, 0, (RawPorkchopId, 1, 3)) { Food = Diets.Pig, CanBeRidden = true },
        new(Sheep, 8, 1.2, Temper.Shy, 0, (RawMuttonId, 1, 2), (WoolId, 1, 1)) { Food = Diets.Grazer, Grazes = true },
        new(Cow, 10, 1.1, Temper.Shy, 0, (RawBeefId, 1, 3), (LeatherId, 0, 2)) { Food = Diets.Grazer, Grazes = true },
        new(Chicken, 4, 1.2, Temper.Shy, 0, (RawChickenId, 1, 1), (FeatherId, 0, 2)) { Food = Diets.Bird, FallsSoftly = true, Grazes = true },
        new(Rabbit, 3, 2.0, Temper.Shy, 0, (RawRabbit, 0, 1), (RabbitHide, 0, 1), (RabbitFoot, 0, 1)) { Food = Diets.Rabbit },
        new(Wolf, 8, 1.9, Temper.Proud, 4) { Food = Diets.Wolf, Treat = BoneId, LooksAngry = true },
        new(Ocelot, 10, 2.0, Temper.Shy, 3) { Food = Diets.Ocelot, Treat = Fish },
        new(Fox, 10, 2.0, Temper.Shy, 2) { Food = Diets.Fox, Tools = [(SweetBerriesItemId, 4)] },
        new(Goat, 10, 1.3, Temper.Proud, 2, (RawMuttonId, 1, 2)) { Food = Diets.Grazer, Grazes = true },
        new(Panda, 20, 0.9, Temper.Proud, 6, (BambooId, 0, 2)) { Food = Diets.Panda, Tools = [(BambooId, 4)] },
        new(Horse, 22, 2.0, Temper.Shy, 0, (LeatherId, 0, 2)) { Food = Diets.Equine, Treat = AppleId, Rears = true },
        new(Donkey, 20, 1.7, Temper.Shy, 0, (LeatherId, 0, 2)) { Food = Diets.Equine, Treat = AppleId, Rears = true },
        new(Camel, 22, 1.5, Temper.Shy, 0, (LeatherId, 0, 2)) { Food = new HashSet<int>(Diets.Camel) { HayBale }, Treat = CactusId, Rears = true },
        new(Ostrich, 12, 2.1, Temper.Proud, 3, (FeatherId, 1, 3)) { Food = Diets.Bird },
        new(Bat, 6, 2.0, Temper.Shy, 0) { IsOfTheDark = true, Flies = true, FlightHeight = 1.5, Rest = (0, 12) },
        new(Bee, 10, 1.6, Temper.Proud, 2) { Food = Diets.Bee, IsArthropod = true, LooksAngry = true, Flies = true, Rest = (0, 12) },
        new(Zombie, 20, 1.5, Temper.Wild, 3, (RottenFleshId, 0, 2)) { IsUndead = true, WearsArmour = true, Tools = [(IronSwordId, 1), (IronShovelId, 1)] },
        new(Skeleton, 20, 1.5, Temper.Wild, 3, (BoneId, 0, 2), (ArrowId, 0, 2))
            { IsUndead = true, WearsArmour = true, Missile = (Arrow, 0), Tools = [(BowId, 16)] },
        new(Spider, 16, 2.1, Temper.Wild, 2, (StringId, 0, 2), (SpiderEyeId, 0, 1)) { IsArthropod = true, IsCalmByDay = true },
        new(Creeper, 20, 1.5, Temper.Wild, 0, (Gunpowder, 0, 2)) { Explodes = true },
        new(Slime, 8, 1.3, Temper.Wild, 2, (Slimeball, 0, 2)),
        new(Silverfish, 8, 1.9, Temper.Wild, 1) { IsArthropod = true },
        new(Scorpion, 16, 1.8, Temper.Wild, 3, (SpiderEyeId, 0, 1)) { IsArthropod = true },
        new(Witch, 26, 1.4, Temper.Wild, 3, (GlassBottleId, 0, 2), (RedstoneDustItemId, 0, 2), (GlowstoneDust, 0, 2), (SugarId, 0, 2),
            (StickId, 0, 2), (NetherWartItemId, 1, 2)) { Missile = (SplashPotion, PotionIds.Poison), Tools = [(SplashItemId, 16)] },
        new(Enderman, 40, 2.2, Temper.Proud, 7, (EnderPearlId, 0, 1)) { IsMonster = true, Tools = [(DirtWithGrassId, 5)] },
        new(IronGolem, 100, 1.2, Temper.Proud, 9, (IronIngotId, 3, 5), (FlowersId, 0, 2)) { Guards = true },
        new(Vindicator, 24, 1.8, Temper.Wild, 3, (EmeraldId, 0, 1)) { LooksAngry = true },
        new(Evoker, 24, 1.3, Temper.Wild, 3, (EmeraldId, 0, 1)),
        new(Vex, 14, 2.0, Temper.Wild, 2) { LooksAngry = true, Flies = true, FlightHeight = 1.5, Rest = (0, 5) },
        new(Phantom, 20, 2.6, Temper.Wild, 3, (PhantomMembraneId, 0, 1)) { IsUndead = true, Flies = true, FlightHeight = 8, Rest = (0, 5) },
        new(Mule, 20, 1.7, Temper.Shy, 0, (LeatherId, 0, 2)) { Food = Diets.Equine, Treat = AppleId, Rears = true },
        new(MagicFlower, 30, 0, Temper.Shy, 0),
        new(BeeQueen, 200, 1.9, Temper.Wild, 6, (HoneycombItemId, 4, 8)) { IsArthropod = true },
    }.ToDictionary(kind => kind.Type);
}
