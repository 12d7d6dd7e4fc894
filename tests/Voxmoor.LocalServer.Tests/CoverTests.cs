/*
 * Checks what blocks attacks, arrows, thrown things and fire, in passages drawn as text. Draw
 * writes the drawing into the player's room, moves the player to the o and returns the place of
 * the enemy. The test then adds creatures or projectiles there and ticks them, or the whole room,
 * inside one call of Loop.Ask, so that nothing else happens between the steps. Since tests and
 * cases may use the same cells, drawing always comes first.
 */
using Voxmoor.Data;
using Voxmoor.Data.Entities;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Tests;

/// <summary>
/// A player o and his enemies m in a passage that is cut open along its middle, one block deep: # is stone, h a closed hatch, s a slab,
/// D and d a closed and an open door, p a pane, P one with an enemy against it, G a closed gate, H an open hatch, which stands along
/// the passage, and S sand on an enemy.
/// </summary>
public class CoverTests(ServerFixture fixture) : IClassFixture<ServerFixture>
{
    /// <summary>
    /// The height of the lowest drawn row. The floor is one block below it.
    /// </summary>
    private const int Height = 100;

    [Theory]
    [InlineData("under a hatch", false, "#....#", "#m...#", "##hhh#", "##...#", "##..o#")]
    [InlineData("under a slab", false, "#....#", "#m...#", "##sss#", "##...#", "##..o#")]
    [InlineData("in an open shaft", true, "#....#", "#m...#", "##...#", "##...#", "##..o#")]
    [InlineData("behind a door", false, "#.D...#", "#oD..m#")]
    [InlineData("behind a pane", false, "#.p...#", "#op..m#")]
    [InlineData("beside an open door", true, "#.d...#", "#od..m#")]
    [InlineData("beside an open hatch", true, "#.H...#", "#oH..m#")]
    [InlineData("beside a sandpit with them in it", true, "#....#", "#o..S#")]
    [InlineData("behind a gate", true, "#.....#", "#oG..m#")]
    public async Task NobodyIsHurtThroughWhatIsSolid(string where, bool isHurt, params string[] rows)
    {
        var (client, player) = await fixture.Enter(where);
        await using var _ = client;
        var harm = await fixture.Server.Realm.Loop.Ask(() =>
        {
            var harm = new List<string>();
            // The order has to match the text in the assertion, which names either all four or
            // nobody.
            foreach (var type in new[] { pMapEntityType.Skeleton, pMapEntityType.Witch, pMapEntityType.Vindicator, pMapEntityType.PrimedTnt })
            {
                var place = Draw(player, rows);
                // Health and effects are put right before each enemy, so that harm done by one is
                // not counted for the next.
                player.Vitals.Revive();
                player.Vitals.Effects.Clear();
                Being enemy = type == pMapEntityType.PrimedTnt ? new PrimedTnt(player.Room, place) : new Mob(player.Room, MobKind.All[type], place);
                player.Room.Life.Add(enemy);
                // These are 400 ticks, run without any waiting.
                for (var tick = 0; tick < 20 * 20; tick++)
                    player.Room.Tick();
                // Poison counts as harm by itself, even while his health is still full.
                if (player.Vitals.Health < Vitals.Most || player.Vitals.Effects.Has(pStatusEffectType.Poison))
                    harm.Add($"{type}");
                // ToArray makes a copy, because removing a being changes the collection that is
                // being walked through.
                foreach (var being in player.Room.Life.All.Values.ToArray())
                    player.Room.Life.Remove(being);
            }
            return harm;
        });
        Assert.Equal(isHurt ? "Skeleton Witch Vindicator PrimedTnt" : "", string.Join(" ", harm));
    }

    [Theory]
    [InlineData("in the open", pMapEntityType.Cow, true, "#.....#", "#o.m..#")]
    [InlineData("in a narrow passage", pMapEntityType.Pig, true, "#.....#", "#o.m..#")]
    [InlineData("right behind a pane", pMapEntityType.Cow, false, "#..p..#", "#o.P..#")]
    [InlineData("in a narrow sty behind a pane", pMapEntityType.Pig, false, "#..p..#", "#o.P..#")]
    public async Task AnArrowHurtsOnlyWhomItReaches(string where, pMapEntityType type, bool isHurt, params string[] rows)
    {
        var (client, player) = await fixture.Enter(where);
        await using var _ = client;
        await ServerFixture.Clear(player.Room);
        Assert.Equal(isHurt, await fixture.Server.Realm.Loop.Ask(() =>
        {
            var (room, animal) = (player.Room, new Mob(player.Room, MobKind.All[type], Draw(player, rows)));
            room.Life.Add(animal);
            // With its first step it finds room.
            for (var tick = 0; tick < Mob.StepTicks; tick++)
                animal.Tick(tick);
            // The arrow starts one block above the player's feet and flies level along the
            // passage, towards greater x.
            var arrow = new Projectile(room, pMapEntityType.Arrow, player.Place with { Y = player.Place.Y + 1 }, (1, 0, 0), player, null, 3);
            room.Life.Add(arrow);
            // Only the arrow moves here, and it stops early when it has hit something.
            for (var tick = 0; tick < 10 && !arrow.IsGone; tick++)
                arrow.Tick(tick);
            return animal.Health < animal.MaxHealth;
        }));
    }

    [Theory]
    [InlineData("at a ceiling", "#...#", "#...#", "#####", "#..m#", "#...#", "#o..#")]
    [InlineData("at a window upstairs", "#..p..#", "#.mp..#", "#..####", "#o.####")]
    public async Task PearlsAndEggsBringNobodyThroughWhatTheyHit(string where, params string[] rows)
    {
        var (client, player) = await fixture.Enter(where);
        await using var _ = client;
        await ServerFixture.Clear(player.Room);
        var comers = await fixture.Server.Realm.Loop.Ask(() =>
        {
            // Draw also moves the player, so the hand can be worked out only after it.
            var (room, goal) = (player.Room, Draw(player, rows));
            var hand = player.Place with { Y = player.Place.Y + 1.5 };
            // Aims from the hand, 1.5 above his feet, at a point 0.8 above the drawn goal. The
            // passage lies along x, so there is no part in z.
            var way = (goal.X - hand.X, goal.Y + 0.8 - hand.Y, 0);
            room.Life.Add(new Projectile(room, pMapEntityType.EnderPearl, hand, way, player, null, 0));
            room.Life.Add(new Projectile(room, pMapEntityType.Egg, hand, way, player, null, 0, (int)pMapEntityType.Pig));
            for (var tick = 0; tick < 20; tick++)
                room.Tick();
            // Clients let a player into a wall that touches more than his skin.
            var whole = BodySizes.Player with { Width = BodySizes.Player.Width + (float)Box.Skin };
            // The egg's animal comes first and the player last. Each must have room where he is,
            // and be in view of the hand, which shows that he came out on the near side of what
            // was hit.
            return room.Life.Mobs.Select(mob => (mob.Place, mob.Body)).Append((player.Place, Body: whole))
                .Select(comer => (Ground.HasRoom(room.Chunks, comer.Place, comer.Body),
                    Ground.IsInView(room.Chunks, hand, comer.Place with { Y = comer.Place.Y + 0.8 })))
                .ToList();
        });
        // Two entries are expected, so the egg must have brought exactly one animal.
        Assert.Equal([(true, true), (true, true)], comers);
    }

    [Fact]
    public async Task AFireballLightsTheCellBeforeWhatItHits()
    {
        var (client, player) = await fixture.Enter("fire-raiser");
        await using var _ = client;
        var failed = await fixture.Server.Realm.Loop.Ask(() =>
        {
            var (room, start) = (player.Room, Draw(player, ["#.....#", "#.....#", "#..m..#", "#.....#", "#o....#"]));
            return Enumerable.Range(0, 1000).Count(_ =>
            {
                // Each part lies between -0.5 and 0.5, so the balls fly in all directions and hit
                // floor, roof and walls, also near corners.
                var way = (room.Random.NextDouble() - 0.5, room.Random.NextDouble() - 0.5, room.Random.NextDouble() - 0.5);
                var ball = new Projectile(room, pMapEntityType.Fireball, start with { Y = start.Y + room.Random.NextDouble() }, way, null, null, 0);
                room.Life.Add(ball);
                while (!ball.IsGone)
                    ball.Tick(0);
                var isLit = room.Chunks[ball.Place.Block].Id == Ids.FireId;
                // A fire is put out at once, so that the next ball finds the cell empty. A cell
                // that did not burn becomes stone and counts as failed.
                room.Chunks.Set(ball.Place.Block, isLit ? Ids.AirId : Ids.StoneId, 0);
                return !isLit;
            });
        });
        Assert.Equal(0, failed);
    }

    /// <returns>The enemy's place.</returns>
    private static Place Draw(Player player, string[] rows)
    {
        // The same corner serves each drawing, so a new one replaces the last where they overlap.
        var corner = player.Room.SpawnPlace.Block with { Y = Height };
        var enemy = player.Place;
        for (var x = 0; x < rows[0].Length; x++)
        {
            // Goes one row below and one above the drawing. There is no text for these, so they
            // become stone and close the passage.
            for (var y = -1; y <= rows.Length; y++)
            {
                // The last row is the lowest: with two rows, y 0 reads rows[1] and y 1 reads
                // rows[0]. The rows must be as long as the first one.
                var sign = rows.ElementAtOrDefault(rows.Length - 1 - y)?[x] ?? '#';
                var at = corner + (x, y, 0);
                // A door's upper half adds 8 to its data. Drawn in the two lowest rows, a closed
                // door gets 0 and 8, an open one 4 and 12.
                var (id, data) = sign switch
                {
                    '#' => (Ids.StoneId, 0),
                    'S' => (Ids.SandId, 0),
                    'h' => (Ids.TrapDoorId, 0),
                    'H' => (Ids.TrapDoorId, 5),
                    's' => (Ids.SlabId, 0),
                    'D' => (Ids.WoodDoorId, 8 * y),
                    'd' => (Ids.WoodDoorId, 4 | (8 * y)),
                    'p' or 'P' => (Ids.GlassPaneId, 0),
                    'G' => (Ids.FenceGateId, 1),
                    _ => (Ids.AirId, 0),
                };
                player.Room.Chunks.Set(at, id, data);
                // Stone on both sides in z makes the passage one block deep, so that nothing can
                // go round an obstacle.
                player.Room.Chunks.Set(at + (0, 0, 1), Ids.StoneId, 0);
                player.Room.Chunks.Set(at + (0, 0, -1), Ids.StoneId, 0);
                if (sign == 'o')
                    (player.Place, player.SparedTill) = (Place.On(at), 0);
                // An enemy stands in the middle of its cell, but behind a pane at 0.9, in the
                // pane's own cell and close against its far side.
                if (sign is 'm' or 'S' or 'P')
                    enemy = Place.On(at) with { X = at.X + (sign == 'P' ? 0.9 : 0.5) };
            }
        }
        return enemy;
    }
}
