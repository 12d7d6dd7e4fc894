using System.Numerics;
using GameEngine.Graphics;
using GameEngine.Input;
using Voxmoor.Controller;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map;
using Voxmoor.Service;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.Tools.Map;
using Voxmoor.View.Entity;

namespace Voxmoor.TestSupport;

/// <summary>The map around the player, as the game knows it: it tells whether what the robot did has happened.</summary>
public sealed class Surroundings(Robot robot)
{
    private const int Reach = 5;

    public Player Player { get; } = SharedMapContext.Instance!.Resolve<Player>();

    public IMap Map { get; } = SharedMapContext.Instance!.Resolve<IMap>();

    public int TimeOfDay => SharedMapContext.Instance!.Resolve<ITimeController>().DayTicks;

    /// <summary>Of those under the open sky.</summary>
    public IMobEntityView? NearestMob => SharedMapContext.Instance!.Resolve<IEntityViewService>().MapEntities.Values
        .OfType<IMobEntityView>().Where(view => Map.CanBlockSeeTheSky(view.Mob.Position3I + Vector3i.Up))
        .MinBy(view => Vector3.DistanceSquared(view.Mob.Position, Player.Position));

    /// <summary>Turns the head.</summary>
    /// <param name="pitch">Degrees; down is positive.</param>
    public void Aim(float yaw, float pitch)
    {
        // The second time makes up for what was lost on the way.
        for (var i = 0; i < 2; i++)
        {
            var way = new Vector2(MathF.IEEERemainder(yaw - Player.Rotation.Y, 360), Player.Rotation.X - pitch);
            InputQueue.MoveMouse(Mouse.Position, way / FingerInputService.LookFactor);
            robot.Frames(2);
        }
    }

    /// <summary>The yaw in which most level, open ground lies ahead and to the right.</summary>
    public float OpenWay()
    {
        var feet = Player.Position + new Vector3(0, 0.5f, 0);
        return Enumerable.Range(0, 8).Select(eighth => eighth * 45f).MaxBy(yaw => OpenCells(yaw) + OpenCells(yaw + 28));

        int OpenCells(float yaw) => Enumerable.Range(1, 5)
            .Select(steps => Vector3i.Engine2MapPosition(feet + steps * new Vector3(float.SinPi(yaw / 180), 0, float.CosPi(yaw / 180))))
            .TakeWhile(cell => !Map.GetBlock(cell).IsSolid && !Map.GetBlock(cell + Vector3i.Up).IsSolid && Map.GetBlock(cell + Vector3i.Down).IsFullyOpaque)
            .Count();
    }

    public void AimAt(Vector3 target)
    {
        var way = target - (Player.Position + new Vector3(0, Player.HeadHeight, 0));
        Aim(MathF.Atan2(way.X, way.Z) * 180 / MathF.PI, -MathF.Atan2(way.Y, MathF.Sqrt(way.X * way.X + way.Z * way.Z)) * 180 / MathF.PI);
    }

    /// <summary>The kinds of all blocks within reach.</summary>
    public Dictionary<Vector3i, short> Blocks()
    {
        var blocks = new Dictionary<Vector3i, short>();
        var middle = Player.Position3I;
        for (var x = -Reach; x <= Reach; x++)
        {
            for (var y = -Reach; y <= Reach; y++)
            {
                for (var z = -Reach; z <= Reach; z++)
                {
                    var position = middle + new Vector3i(x, y, z);
                    blocks[position] = Map.GetBlockData(position).Id;
                }
            }
        }

        return blocks;
    }

    /// <summary>Whether something is to the right of where the player looks, by the map alone.</summary>
    public bool IsToTheRight(Vector3i block)
    {
        var yaw = Player.Rotation.Y * MathF.PI / 180;
        var way = new Vector3(block.X + 0.5f, 0, block.Z + 0.5f) - Player.Position;
        return way.X * MathF.Cos(yaw) - way.Z * MathF.Sin(yaw) > 0;
    }

    /// <summary>Whether what differs between two pictures lies in their right half. Hand and hotbar don't count.</summary>
    public static bool IsChangeToTheRight(Texture2D before, Texture2D after)
    {
        long balance = 0;
        for (var y = after.Height / 3; y < after.Height * 9 / 10; y++)
        {
            for (var x = 0; x < after.Width; x++)
            {
                var (a, b) = (before.Pixels[y * after.Width + x], after.Pixels[y * after.Width + x]);
                if (Math.Abs(a.R - b.R) + Math.Abs(a.G - b.G) + Math.Abs(a.B - b.B) > 60)
                    balance += x * 2 > after.Width ? 1 : -1;
            }
        }

        return balance > 0;
    }
}
