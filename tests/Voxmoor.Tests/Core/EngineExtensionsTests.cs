/*
 * Checks box, direction, scene tree, mesh, texture atlas and path queue helpers on inputs small
 * enough to work out by hand. Each test builds its own data, and Dispose clears the scene roots so
 * that objects made by one test aren't there for the next.
 */
using System.Numerics;
using GameEngine.Graphics;
using GameEngine.Maths;
using GameEngine.Scene;
using Voxmoor.Service.Path;
using Voxmoor.Tools;
using Voxmoor.Tools.Extensions;
using Voxmoor.Tools.Utils.Textures;
using Voxmoor.Tools.Utils.Textures.Data;
using Xunit;

namespace Voxmoor.Tests.Core;

public sealed class EngineExtensionsTests : IDisposable
{
    public void Dispose() => SceneRoots.Clear();

    [Fact]
    public void BoxesMoveOnAGridAndOverlapOnlyInside()
    {
        var unit = Bounds.FromMinMax(new Vector3(-0.5f), new Vector3(0.5f));
        // The sign picks the side that moves: -0.5 on Y lowers Min from -0.5 to -1, and 2 on Z
        // raises Max from 0.5 to 2.5.
        var stretched = unit.Inflate(new Vector3(0, -0.5f, 2));
        Assert.Equal((new Vector3(-0.5f, -1, -0.5f), new Vector3(0.5f, 0.5f, 2.5f)), (stretched.Min, stretched.Max));

        var moved = Bounds.FromMinMax(new Vector3(0.00004f, 0, 0), new Vector3(1.00004f, 1, 1)).Offset(0.00006f, 0, 0);
        Assert.Equal(0.0001f, moved.Min.X, 1e-7f);
        // The tolerance is wider than for Min because floats just above 1 lie about 1.2e-7 apart.
        Assert.Equal(1.0001f, moved.Max.X, 1e-6f);

        // Boxes that only touch don't overlap. Shifted by 0.9999995 they share about 0.0000005,
        // which Overlaps counts and OverlapsWithPrecision ignores.
        Assert.False(unit.Overlaps(unit.GetOffsetBoundingBox(1, 0, 0)));
        Assert.True(unit.Overlaps(unit.GetOffsetBoundingBox(0.9999995f, 0, 0)));
        Assert.False(unit.OverlapsWithPrecision(unit.GetOffsetBoundingBox(0.9999995f, 0, 0)));
    }

    /// <summary>
    /// The Y turn is the angle of the direction less the given 30: (0, 1) gives -90 - 30 = -120.
    /// Results aren't wrapped, so (-1, 1) gives 225 - 30 = 195 rather than -165. A zero direction
    /// counts as angle 0.
    /// </summary>
    [Theory]
    [InlineData(1, 0, -30)]
    [InlineData(0, 1, -120)]
    [InlineData(0, -1, 60)]
    [InlineData(-1, 0, 150)]
    [InlineData(1, 1, -75)]
    [InlineData(-1, 1, 195)]
    [InlineData(0, 0, -30)]
    public void TheArrowPointsAtItsTarget(float x, float z, float turn) =>
        Assert.Equal(turn, new Vector2(x, z).GetRotationByDirection(new Vector3(0, 30, 0)).Y, 0.001f);

    [Fact]
    public void ObjectsAreLaidOutAndFoundInTheirTree()
    {
        var root = new SceneObject("Root");
        var first = new SceneObject("Item", root);
        var inner = new SceneObject("Item", first);
        inner.Tag = "Tagged";
        first.Transform.LocalPosition = new Vector3(10, 100, 5);
        inner.Transform.LocalPosition = new Vector3(0, 0, 2);
        // X is taken from the other object and Y is its 100 less the gap of 40, while Z keeps its
        // own 2.
        inner.SetAfter(SetAfterDirection.Bottom, first, 40);
        Assert.Equal(new Vector3(10, 60, 2), inner.Transform.LocalPosition);

        // A match is listed before its children, and the search goes on inside it.
        Assert.Equal([first.Transform, inner.Transform], root.Transform.FindChildrenRecursively("Item"));
        Assert.Same(inner.Transform, root.Transform.FindChildTagRecursively("Tagged"));
        Assert.Equal("Root/Item/Item", inner.Transform.GetPath());
    }

    [Fact]
    public void SplitCornersGetOneSmoothDirection()
    {
        var mesh = new Mesh();
        Vector3[] axes = [Vector3.UnitX, Vector3.UnitY, Vector3.UnitZ];
        var (vertices, indices) = (new List<Vector3>(), new List<int>());
        // Builds a cube with four vertices of its own per face, 24 in all, so each corner exists
        // three times.
        for (var i = 0; i < 3; i++)
        {
            foreach (var side in (int[])[-1, 1])
            {
                // Turning u along with n keeps u × v equal to n on both sides, so the triangles of
                // opposite faces both wind outwards.
                var (n, u, v) = (axes[i] * side, axes[(i + 1) % 3] * side, axes[(i + 2) % 3]);
                var start = vertices.Count;
                vertices.AddRange([n - u - v, n + u - v, n + u + v, n - u + v]);
                indices.AddRange([start, start + 1, start + 2, start, start + 2, start + 3]);
            }
        }

        mesh.SetVertices([.. vertices]);
        mesh.SetTriangles([.. indices]);
        var faces = NormalSolver.RecalculateNormals(mesh, 60);
        // Faces meet at 90 degrees, beyond the limit of 60, so normals stay unblended. The parts
        // of a unit vector add up to 1 only when it lies along an axis.
        Assert.All(Enumerable.Range(0, 24), i => Assert.Equal(1, Vector3.Abs(faces[i]).X + Vector3.Abs(faces[i]).Y + Vector3.Abs(faces[i]).Z, 0.001f));
        NormalSolver.CalculateAdditionalNormals(mesh);
        for (var i = 0; i < 24; i++)
        {
            var tangent = mesh.Tangents[i];
            // The smooth direction is stored in the tangents and must follow the corner's
            // diagonal. A plain face normal would give only about 0.58.
            Assert.True(Vector3.Dot(new Vector3(tangent.X, tangent.Y, tangent.Z), Vector3.Normalize(vertices[i])) > 0.9f);
            Assert.Equal(1, tangent.W);
        }
    }

    [Fact]
    public void ManySmallPicturesShareOneAfterEnoughChanges()
    {
        var material = new Material("Empty");
        using var packer = new TextureAtlasPacker(3, material);
        Color32[] colors = [new(255, 0, 0), new(0, 255, 0), new(0, 0, 255)];
        for (var i = 0; i < 3; i++)
        {
            Assert.False(packer.IsTexturePacked(0));
            var texture = new Texture2D(4 + i, 8);
            texture.Fill(colors[i]);
            packer.RegisterTexture(new TextureInfo(i, texture));
            // Registering the same id again doesn't count as a change: the last round starts after
            // four calls, over the limit of 3, and still nothing is packed.
            packer.RegisterTexture(new TextureInfo(i, texture));
        }

        var atlas = Assert.IsType<Texture2D>(material.MainTexture);
        for (var i = 0; i < 3; i++)
        {
            // The middle of each picture is mapped into the atlas, well away from its neighbours.
            var uv = packer.GetPackedData(i, [new Vector2(0.5f)]).UV[0];
            Assert.Equal(colors[i], atlas.GetPixel((int)(uv.X * atlas.Width), (int)(uv.Y * atlas.Height)));
        }
    }

    [Fact]
    public void PathPointsComeOutNearestFirst()
    {
        var path = new Voxmoor.Service.Path.Path();
        float[] distances = [5, 3, 8, 1, 9, 2, 7, 4, 6, 3];
        for (var i = 0; i < distances.Length; i++)
            path.AddPoint(new PathPoint(i, 0, 0) { DistanceToTarget = distances[i] });
        var last = new PathPoint(1, 2, 3) { DistanceToTarget = 10 };
        path.AddPoint(last);
        // The point goes in as the farthest and must come out first, so the queue has to move it
        // when its distance changes.
        path.ChangeDistance(last, 0);
        var order = new List<float>();
        while (path.Dequeue() is { } point)
            order.Add(point.DistanceToTarget);
        Assert.Equal([0, .. distances.Order()], order);
        // Y fills the lowest byte, X starts at bit 8 and Z at bit 24.
        Assert.Equal(0x03000102, PathPoint.MakeHash(1, 2, 3));
    }
}
