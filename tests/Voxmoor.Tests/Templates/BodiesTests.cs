/*
 * Checks the creature bodies that `BodyPlans` describes, in two independent ways. The first test
 * instantiates each ground creature, sets a gait on its animator and calls `Step` repeatedly,
 * which bakes the skinned meshes and gives the lowest vertex of that moment. The second test
 * compares the box layouts of plans that draw from the same picture.
 */
using GameEngine.Animation;
using GameEngine.Graphics;
using GameEngine.Resources;
using GameEngine.Scene;
using Voxmoor.Data.Bodies;
using Voxmoor.Enums;
using Voxmoor.Templates;
using Xunit;

namespace Voxmoor.Tests.Templates;

public sealed class BodiesTests
{
    /// <summary>In blocks.</summary>
    private const float Sunken = -0.1f;

    /// <summary>
    /// The band is lopsided: a body may sink 0.1 into the ground but hover only 0.04 above it.
    /// </summary>
    private const float Floating = 0.04f;

    private static readonly string[] Flyers = ["Bat", "Bee", "BeeBaby", "BeeQueen", "Phantom", "Vex"];

    /// <summary>Nobody looks at some fifty creatures after each change of a body or a gait.</summary>
    [Fact]
    public void CreaturesStandAndWalkOnTheGround()
    {
        Materials.Register();
        TemplateLibrary.RegisterAll(typeof(Theme).Assembly);
        // Collected rather than asserted one by one, so a single run names all the creatures and
        // gaits that are off.
        var faults = new List<string>();
        // Slimes hop in a shell that is not a part of the body.
        foreach (var name in BodyPlans.Names.Except([.. Flyers, "Slime", "Boat", "EvokerFangs"]))
        {
            foreach (var gait in new[] { MobMovementType.Stop, MobMovementType.Walk, MobMovementType.Run })
            {
                var body = TemplateLibrary.Instantiate($"Entity/{name}");
                var animator = body.GetComponentInChildren<Animator>()!;
                animator.SetInt(Animator.HashOf("MovementType"), (int)gait);
                // Only the lowest of the twenty measured heights is judged, so a body may leave
                // the ground between steps as long as it comes down to it once.
                var lowest = Enumerable.Range(0, 24).Select(_ => Step(body, animator)).Skip(4).Min();
                if (lowest is < Sunken or > Floating)
                    faults.Add($"{name} {gait}: {lowest}");
                body.Destroy();
            }
        }

        Assert.Empty(faults);
    }

    /// <summary>A harness is painted once, for all who wear it.</summary>
    [Fact]
    public void BodiesThatShareAPictureHaveTheSameBoxesInIt()
    {
        var known = new Dictionary<string, string>();
        foreach (var plan in BodyPlans.Names.Select(BodyPlans.Get))
        {
            // Boxes without a picture share nothing and are left out.
            foreach (var boxes in plan.Boxes.Where(box => box.Picture.Length > 0).GroupBy(box => box.Picture))
            {
                var size = plan.SizeOf(boxes.Key);
                // The boxes are joined in plan order, so the same boxes listed in another order
                // count as a different layout.
                var layout = $"{size} {string.Join(' ', boxes.Select(box => (box.Part, box.TextureX, box.TextureY, box.Width, box.Height, box.Depth)))}";
                // The first plan to use a picture sets the layout for the later ones; its own
                // comparison passes trivially.
                known.TryAdd(boxes.Key, layout);
                Assert.Equal(known[boxes.Key], layout);
            }
        }
    }

    /// <returns>The height of its lowest point.</returns>
    private static float Step(SceneObject body, Animator animator)
    {
        animator.Advance(0.06f);
        // Stays at the maximum when no enabled skin has a vertex, which is above `Floating` and so
        // is reported as a fault.
        var lowest = float.MaxValue;
        var mesh = new Mesh();
        foreach (var skin in body.GetComponentsInChildren<SkinnedRenderer>())
        {
            if (!skin.Enabled)
                continue;
            skin.BakeMesh(mesh);
            foreach (var vertex in mesh.Vertices)
                lowest = MathF.Min(lowest, vertex.Y + skin.Transform.Position.Y);
        }

        mesh.Destroy();
        return lowest;
    }
}
