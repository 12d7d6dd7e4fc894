using Voxmoor.Data;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.Play.Texts;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Life;

// What players do with animals: feed, breed, tame, shear.
internal sealed partial class Mob
{
    private const int GrowTicks = 20 * 60 * 10, WoolTicks = 20 * 90, LoveTicks = 20 * 30, RestAfterBirthTicks = 20 * 60;
    private const int MeanEggTicks = 20 * 60 * 4;
    private const int MealHealth = 4, SparkleTicks = 40, TriesToTame = 3;
    private const double MateSight = 16, Touch = 2.5;

    public static readonly Line BroughtByAnother = new("Server/BroughtByAnother");

    private int _triesToTame;

    /// <summary>Until a young animal is grown up, or a shorn one has its wool again.</summary>
    private int _growthLeft = GrowTicks;

    private int _loveLeft;
    private int _fullLeft;
    private Player? _breeder;

    /// <summary>Who set it down. As long as he is around, nobody else tames the animal that he has paid for.</summary>
    public Player? Bringer { private get; init; }

    public bool IsHungry => Kind.Food.Count > 0 && _fullLeft <= 0;

    /// <summary>The middle of the rounds of a treasure's guard, or of a golem that doesn't follow its owner.</summary>
    public Place? Post { get; set; }

    /// <summary>Uses an item on the mob; false when that does nothing.</summary>
    public bool Apply(Player player, int item, int metadata, string? name)
    {
        if (name != null && item == Ids.NameTagId)
        {
            if ((OwnerId != 0 && OwnerId != player.Id) || name == (Name ?? ""))
                return false;
            Name = name;
            Tell(record => record.Name = name);
            return true;
        }
        switch (item)
        {
            case Ids.ShearsId when Type == pMapEntityType.Sheep && !IsSheared && !IsBaby:
                (IsSheared, _growthLeft) = (true, WoolTicks);
                Tell(record => record.IsSheared = true);
                Room.Life.Drop(Stacks.Make(Ids.WoolId, Chance.Next(1, 4), Color), Place with { Y = Place.Y + 0.8 });
                return true;
            case Ids.Dye when Type == pMapEntityType.Sheep && !IsSheared && Color != 15 - metadata:
                Color = 15 - metadata;
                Tell(record => record.Color = Color);
                return true;
            case Ids.BucketEmptyId when Type == pMapEntityType.Cow && !IsBaby:
                return true;
            case Ids.FlintAndSteelId when Kind.Explodes && Room.MayRavage(player, Place.Chunk):
                _mind.Swell();
                return true;
        }
        if (item == Kind.Treat && OwnerId == 0)
        {
            if (!CanBeTamedBy(player))
            {
                player.Inform(BroughtByAnother);
                return false;
            }
            player.Inform(TryToTame(player) ? new Line("Server/Tamed") : new Line("Server/NotTameYet"));
        }
        else if (Kind.Food.Contains(item))
        {
            Feed(player);
        }
        else
        {
            return false;
        }
        return true;
    }

    public bool CanBeTamedBy(Player player) => Bringer == null || Bringer.Id == player.Id || !Room.Players.ContainsKey(Bringer.Id);

    /// <summary>Succeeds with the third try at the latest.</summary>
    public bool TryToTame(Player player)
    {
        if (!CanBeTamedBy(player) || Chance.Next(TriesToTame) >= ++_triesToTame)
            return false;
        BelongTo(player);
        player.Account.CountStats(stats => stats.MobsTamed++);
        return true;
    }

    public void Rear() => _mind.Rear();

    public void BelongTo(Player player)
    {
        (OwnerId, Follows) = (player.Id, true);
        Tell(record => (record.OwnerId, record.ShouldFollow) = (OwnerId, true));
    }

    /// <summary>Sends a tamed mob to follow or to stay.</summary>
    public void ChangeTask()
    {
        Follows = !Follows;
        Post = Follows ? null : Place;
        Tell(record => record.ShouldFollow = Follows);
        CalmDown();
    }

    /// <summary>Every meal heals. The young grow from it, and hungry adults look for a mate.</summary>
    private void Feed(Player player)
    {
        _mind.Eat();
        Heal(MealHealth);
        if (IsBaby)
        {
            // For young animals, clients show this flag as the sparkle of growth.
            (_growthLeft, _loveLeft) = (_growthLeft - (GrowTicks / 10), SparkleTicks);
            Tell(record => record.IsInLove = true);
        }
        if (IsBaby || !IsHungry)
            return;
        _loveLeft = _fullLeft = LoveTicks;
        _breeder = player;
        Tell(record => (record.IsInLove, record.IsHungry) = (true, false));
    }

    private void Breed(Mob mate, Player breeder)
    {
        foreach (var parent in (ReadOnlySpan<Mob>)[this, mate])
        {
            (parent._loveLeft, parent._fullLeft) = (0, RestAfterBirthTicks);
            parent.Tell(record => record.IsInLove = false);
        }
        Room.Life.Add(new Mob(Room, Kind.YoungWith(mate.Kind)!, Place, isBaby: true));
        Room.Progress.Count(breeder, pTaskType.Breed, (int)Type);
    }

    /// <summary>The nearest one that has been fed as well, and with which it can have young.</summary>
    public Mob? FindMate() => _loveLeft <= 0 || IsBaby
        ? null
        : Room.Life.Mobs.Where(other => other != this && other is { _loveLeft: > 0, IsDead: false, IsBaby: false })
            .Where(other => Kind.YoungWith(other.Kind) != null && other.Place.DistanceTo(Place) < MateSight).MinBy(other => other.Place.DistanceTo(Place));

    /// <summary>Whether it would eat this now.</summary>
    public bool Wants(pItemStack stack) =>
        IsHungry && !stack.IsEmpty() && (Kind.Food.Contains(stack.Item.Type) || (stack.Item.Type == Kind.Treat && OwnerId == 0));

    /// <summary>One step of an animal's life: growing up, getting hungry again, laying eggs.</summary>
    private void Thrive()
    {
        if ((IsSheared || (IsBaby && Kind.Food.Count > 0)) && (_growthLeft -= StepTicks) <= 0)
        {
            (IsSheared, IsBaby) = (false, false);
            // Clients build the adult from this record alone.
            Tell(record =>
            {
                record.MergeFrom(Describe());
                record.Maturity = 2;
            });
        }
        // Two that sit where their owner left them needn't come together.
        if (_breeder != null && FindMate() is { } mate && mate.Place.DistanceTo(Place) < (Stays && mate.Stays ? MateSight / 2 : Touch))
            Breed(mate, _breeder);
        if (_loveLeft > 0 && (_loveLeft -= StepTicks) <= 0)
            Tell(record => record.IsInLove = false);
        if (_fullLeft > 0 && (_fullLeft -= StepTicks) <= 0)
            Tell(record => record.IsHungry = true);
        if (Type == pMapEntityType.Chicken && !IsBaby && Room.HasVitals && Chance.Next(MeanEggTicks / StepTicks) == 0)
            Room.Life.Drop(Stacks.Make(Ids.EggId), Place);
    }
}
