/*
 * Walks through the map entity types and checks that each creature known to the server table or
 * the client table is complete: present in both, with a home, a valid spawn egg if it has one, and
 * a matching size. It also builds the views in a Menagerie while a LogCapture collects errors.
 * Shortcomings are gathered in one list and reported together at the end.
 */
using Voxmoor.Controller.Entity;
using Voxmoor.Data;
using Voxmoor.Data.Entities;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.Terrain;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map.Item;
using Voxmoor.Protocol;
using Voxmoor.View.Entity;
using Xunit;

namespace Voxmoor.Tests.Entities;

/// <summary>Server, client and content know a creature by its number or its name, so the compiler can't tell when one of them forgot it.</summary>
public sealed class CompleteCreatureTests
{
    [Fact]
    public void EveryCreatureHasAllThatItNeeds()
    {
        using var log = new LogCapture();
        using var menagerie = new Menagerie();
        var egg = menagerie.Container.Resolve<IItemSet>()[Ids.SpawnEggId];
        // Others call or build these, or they have a game of their own.
        var homeless = new[] { pMapEntityType.Vex, pMapEntityType.IronGolem, pMapEntityType.BeeQueen, pMapEntityType.MagicFlower };
        // Creatures without a habitat are listed by hand and join those of the biomes and caves,
        // so a new one must be added to either.
        var settled = Enum.GetValues<Biome>().SelectMany(biome => Habitats.Animals(biome).Concat(Habitats.Monsters(biome)))
            .Concat(Habitats.Caves).Concat(homeless).ToHashSet();
        var lacks = new List<string>();
        foreach (var type in Enum.GetValues<pMapEntityType>())
        {
            var shown = MapEntityKind.ByType.GetValueOrDefault(type, []).Where(kind => kind.Model.IsSubclassOf(typeof(MobEntity))).ToArray();
            var life = MobKind.All.GetValueOrDefault(type);
            // A type that neither table knows as a mob is no creature; one known to a single table
            // goes on and is reported.
            if (life == null && shown.Length == 0)
                continue;
            Check(life != null, "a row in MobKind");
            Check(shown.Length > 0, "a row in MapEntityKind");
            Check(settled.Contains(type), "a home in Habitats");
            Check(!BodySizes.HasEgg((int)type) || egg.IsValidInventoryMetadata((short)type), "a spawn egg of its name in BodySizes");
            // The place in the list tells the age: the first kind is compared with the adult size,
            // later ones with the young size.
            foreach (var (age, kind) in shown.Index())
            {
                var view = (MobEntityView)menagerie.Make(kind.View);
                // Beginning the view with 16 colors brings out missing variants, which show up as
                // logged errors and are added to the list below.
                for (var color = 0; color < 16; color++)
                    menagerie.Begin(view, Menagerie.Record(color: color));
                // Slimes come in three sizes.
                Check(view.Mob is SlimeMob || ((Entity)view.Mob).BoxSize == BodySizes.Of((int)type, age > 0), $"its size on the server as {view.Mob.Type}");
            }

            void Check(bool has, string what)
            {
                if (!has)
                    lacks.Add($"{type} lacks {what}");
            }
        }

        lacks.AddRange(log.Errors.Distinct());
        Assert.True(lacks.Count == 0, string.Join('\n', lacks));
    }
}
