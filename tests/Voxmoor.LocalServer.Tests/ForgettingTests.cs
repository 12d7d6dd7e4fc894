/*
 * Finds out by reflection which fields of beings, containers and players are lost when they are
 * saved and restored, and compares them with a written list. The test builds makers for each sort
 * of thing and hands them to Check together with a way to save and restore one. Check takes the
 * names from FieldsOf, alters one field of a fresh thing with Other, sends it through Again and
 * compares the texts that Describe gives before and after. The lost names must match
 * MayBeForgotten exactly, so a field that is newly saved fails the test just as a newly forgotten
 * one does.
 */
using System.Collections;
using System.Reflection;
using System.Text.RegularExpressions;
using Voxmoor.Data;
using Voxmoor.LocalServer.Accounts;
using Voxmoor.LocalServer.Play;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;
using ActiveEffects = System.Collections.Generic.Dictionary<Voxmoor.Protocol.pStatusEffectType, (int Level, int TicksLeft)>;

namespace Voxmoor.LocalServer.Tests;

/// <summary>
/// Changes the fields of everything that is saved, one at a time, saves it, restores it and looks whether the change is still there.
/// Whoever adds a field either has it saved or writes its name here.
/// </summary>
public class ForgettingTests(ServerFixture fixture) : IClassFixture<ServerFixture>
{
    /// <summary>What lasts a moment, follows from the rest or may begin anew.</summary>
    private static readonly Dictionary<string, string> MayBeForgotten = new()
    {
        ["Mob"] = "_mind Pose Healer Bringer _hunt _looting _triesToTame _breeder _loveLeft _fullLeft _fallen _alightTill IsBurning IsDead",
        ["Boat"] = "_damage",
        ["PrimedTnt"] = "lighter",
        ["FallingBlock"] = "cause _startY _speed",
        ["DroppedItem"] = "_age",
        ["Container"] = "Brewer IsVisible",
        ["Player"] = "Feed IsReady IsActive JoinedAt _countedTill _toldLevel MovedAt Movement Gesture Contacts OpenBlock "
            + "LiesSince HitAt SparedTill Oxygen InBattleTill IsInvulnerable _burning _exhaustion _glidedMs _shieldedUntil _shieldedFromMobsUntil "
            + "_harmLeft _hunt",
    };

    /// <summary>What clients have heard of a thing, and who sits on it: his own record tells that.</summary>
    private const string NeverSaved = "IsGone _told Changed DriverId";

    /// <summary>
    /// Stands for a reference to the thing that has the field. The restored thing is another
    /// object, so only such a mark lets its reference to itself compare as equal.
    /// </summary>
    private const string Itself = "itself";

    /// <summary>Beings that are gone after a new start. Arrows that stick in walls have become items.</summary>
    private static readonly Type[] Momentary = [typeof(Projectile), typeof(Fangs), typeof(Lightning), typeof(Trader)];

    /// <summary>What a thing was made with and keeps.</summary>
    private static readonly Type[] Given =
        [typeof(Room), typeof(Session), typeof(Account), typeof(BlockPos), typeof(MobKind), typeof(pMapEntityType), typeof(pBlockEntityType)];

    /// <summary>Objects whose fields count as those of the thing that has them.</summary>
    private static readonly Type[] Parts = [typeof(Inventory), typeof(Gear), typeof(LastingEffects), typeof(Vitals), typeof(Belongings)];

    [Fact]
    public async Task OnlyWhatMayBeForgottenIsForgotten()
    {
        await using var client = await RawClient.LogInAsync(fixture.Server, "keeper");
        var realm = fixture.Server.Realm;
        await realm.Loop.Ask(() =>
        {
            // Nobody is there, so its time stands still.
            var room = realm.Rooms.Find(RoomKind.Survival)!;
            var place = room.SpawnPlace;
            var player = new Player(realm.Online[client.Id], room);
            // These are makers and not finished beings because Check needs a new one for each
            // field. The lookup calls each maker once to learn the runtime type, which becomes the
            // key and the name in MayBeForgotten.
            var beings = MobKind.All.Values
                .SelectMany(kind => new[] { false, true }.Select(isBaby => (Func<Being>)(() => Tamed(new Mob(room, kind, place, isBaby)))))
                .Append(() => new Boat(room, place, 2))
                .Append(() => new PrimedTnt(room, place))
                .Append(() => new FallingBlock(room, place, Ids.SandId, 1))
                .Append(() => new DroppedItem(room, place, Stacks.Make(Ids.BreadId)))
                .ToLookup(make => make().GetType());
            var all = typeof(Being).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(Being)));
            // A new subclass of Being fails here until it is either given a maker above or named
            // in Momentary, so it can't escape the comparison unnoticed.
            Assert.Empty(all.Except(Momentary).Except(beings.Select(makers => makers.Key)));
            foreach (var makers in beings)
                Check(makers.Key.Name, makers, being => Again(room, being));
            // Walks the block ids from 1 on, drops those that have no container type, and keeps
            // each type once. A new sort of container with an id in this range is therefore tested
            // without a change here.
            Check("Container", Enumerable.Range(1, LightTable.Size).Select(Container.TypeOf).OfType<pBlockEntityType>().Distinct()
                .Select(type => (Func<Container>)(() => Container.Make(room, place.Block, type))), container => Again(room, container));
            Check("Player", [() => new Player(player.Session, room)], Again);
            return true;

            // Check counts a field that is still empty as not kept. Name, owner and task are
            // therefore set beforehand, so that fields for which Other knows no value have
            // something to compare.
            Mob Tamed(Mob mob)
            {
                mob.Apply(player, Ids.NameTagId, 0, "Rex");
                mob.BelongTo(player);
                mob.ChangeTask();
                return mob;
            }
        });
    }

    private static Being? Again(Room room, Being being)
    {
        // The room is emptied first, so that the records describe this one being and the being
        // found at the end is the restored one. The list is a copy, because removing would disturb
        // a walk through the living collection. Null comes back if nothing was restored.
        room.Life.All.Values.ToList().ForEach(other => room.Life.Remove(other));
        room.Life.Add(being);
        var records = room.Life.ToRecords().ToList();
        room.Life.Remove(being);
        records.ForEach(room.Life.Restore);
        return room.Life.All.Values.FirstOrDefault();
    }

    private static Container Again(Room room, Container container)
    {
        var record = container.ToRecord();
        var again = Container.Make(room, container.At, record.Type);
        again.Restore(record);
        return again;
    }

    private static Player Again(Player player)
    {
        // There is no call to restore: what the new player knows must reach him through his
        // constructor, from the same session and room.
        player.Save();
        return new Player(player.Session, player.Room);
    }

    /// <summary>A field is forgotten if none of these things keeps it: only sheep can be shorn.</summary>
    private static void Check<T>(string what, IEnumerable<Func<T>> makers, Func<T, T?> again) where T : class
    {
        var isKept = new Dictionary<string, bool>();
        foreach (var make in makers)
        {
            foreach (var name in FieldsOf(make()).Keys)
            {
                // A fresh thing for each field, so that earlier changes and an earlier round of
                // saving can't colour the result.
                var thing = make();
                var (owner, field) = FieldsOf(thing)[name];
                var change = Other(field.GetValue(owner), field.FieldType);
                if (change != null)
                    field.SetValue(owner, change);
                // Read after the change and before saving, since it is the changed value that must
                // come back. A number 0 becomes 1 here; if the restored thing says 0 again, the
                // field was forgotten.
                var before = Describe(field.GetValue(owner), thing);
                var kept = again(thing);
                // A thing that was not restored, or one that lacks this field, yields the empty
                // text and so counts as having forgotten it.
                var after = kept != null && FieldsOf(kept).TryGetValue(name, out var there) ? Describe(there.Field.GetValue(there.Owner), kept) : "";
                // Without a change an equal value proves nothing, for a new thing would start with
                // it too. Exceptions are what a thing is given when it is made and a reference to
                // itself.
                var isKnown = change != null || Given.Contains(field.FieldType) || before == Itself;
                isKept[name] = isKept.GetValueOrDefault(name) || (isKnown && before != "" && before == after);
            }
        }

        // Fields of parts are named part.field, but the lists hold the last piece alone. If two
        // parts share such a piece, one forgotten field is enough to put it into this set.
        var forgotten = isKept.Where(field => !field.Value).Select(field => field.Key.Split('.')[^1]).Except(NeverSaved.Split(' ')).ToHashSet();
        var listed = MayBeForgotten[what].Split(' ', StringSplitOptions.RemoveEmptyEntries);
        Assert.True(forgotten.SetEquals(listed),
            $"{what}: forgets {string.Join(' ', forgotten.Except(listed))}; keeps, though it is listed: {string.Join(' ', listed.Except(forgotten))}");
    }

    private static Dictionary<string, (object Owner, FieldInfo Field)> FieldsOf(object owner)
    {
        var fields = new Dictionary<string, (object, FieldInfo)>();
        // Climbs from the type to its base types, because reflection doesn't show a base type's
        // private fields on the derived type. A name that occurs twice on the way makes Add throw.
        for (var type = owner.GetType(); type != null; type = type.BaseType)
        {
            foreach (var field in type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
            {
                // Without what the compiler puts around the names of properties.
                var name = Regex.Match(field.Name, @"\w+").Value;
                // The fields of a part are entered with the part as their owner, so that Check
                // reads and writes them there. A part that is null is entered as an ordinary
                // field.
                if (field.GetValue(owner) is { } part && Array.Exists(Parts, known => known.IsInstanceOfType(part)))
                    FieldsOf(part).ToList().ForEach(inner => fields.Add($"{name}.{inner.Key}", inner.Value));
                else
                    fields.Add(name, (owner, field));
            }
        }

        return fields;
    }

    /// <summary>Another value that such a field can have; nothing for what can't be changed here.</summary>
    private static object? Other(object? value, Type type) => value switch
    {
        int number => number > 0 ? number - 1 : 1,
        // Farther on than the clock gets meanwhile.
        long number => number + 1_000_000,
        double number => number > 1 ? number - 1 : 1,
        bool state => !state,
        string text => text + "!",
        pMapEntityType or pBlockEntityType => null,
        Enum => Enum.ToObject(type, Convert.ToInt32(value) + 1),
        Place place => place with { Y = place.Y + 1 },
        TickSpan => new TickSpan(1, long.MaxValue / 2),
        pItem => new pItem { Type = Ids.PotionId, Metadata = 3 },
        pItemStack => Stacks.Make(Ids.DiamondId, 3),
        pItemStack[] slots => slots.Select((stack, i) => i == 0 ? Stacks.Make(Ids.DiamondId, 3) : stack).ToArray(),
        pHomePoints => new pHomePoints { HomePoints = { new pHomePoint { Name = "Home" } } },
        pWayPoints => new pWayPoints { WayPoints = { new pWayPoint { Name = "Way" } } },
        ActiveEffects => new ActiveEffects { [pStatusEffectType.Slowness] = (1, 200) },
        null when type == typeof((long, int?)?) => (7L, (int?)null),
        _ => null,
    };

    /// <summary>
    /// The order of the cases matters. Sequences are joined before the test on ToString, since an
    /// array would only give its type name. Objects without a text of their own are told apart by
    /// hash code, so the same object before and after counts as kept.
    /// </summary>
    private static string Describe(object? value, object thing) => value switch
    {
        null => "",
        _ when value == thing => Itself,
        IEnumerable all and not string => string.Join(' ', all.Cast<object>()),
        _ when value.ToString() == value.GetType().ToString() => $"{value.GetHashCode()}",
        _ => $"{value}",
    };
}
