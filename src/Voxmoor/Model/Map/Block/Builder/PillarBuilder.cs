/*
 * Draws full cubes whose pictures follow the axis that a subclass reads from the metadata. Build
 * handles cells in the world, with visibility and light, and BuildSimple handles single blocks
 * without either. Both end in BuildFace, where the axis and the face together decide whether the
 * corners get a quarter turn.
 */
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>Cubes whose pictures run along an axis: what lies down has its pictures turned, not its faces.</summary>
public abstract class PillarBuilder(IMaterialResources materialResources, IMeshDataFactory meshDataFactory)
    : BlockBuilder(materialResources, meshDataFactory)
{
    /// <summary>
    /// A quarter turn about the axis a face looks along leaves the face in place and only moves its
    /// corners round, which turns the picture.
    /// </summary>
    private static readonly Matrix4x4 AboutX = Turns.Pitch(90, Turns.Middle);
    private static readonly Matrix4x4 AboutZ = Turns.About(Rotations.FromEuler(0, 0, 90), Turns.Middle);

    protected enum Axis
    {
        Upright,
        X,
        Z,
    }

    /// <summary>
    /// Virtual, so that a subclass can turn the top and bottom of a block along X differently.
    /// </summary>
    protected virtual Matrix4x4 AboutY { get; } = Turns.Yaw(90);

    protected abstract Axis GetAxis(byte metadata);

    public override bool Build(BuildingData data)
    {
        if (data.IsCovered)
            return data.FacesMask != 0;
        for (var i = 0; i < FacesCount; i++)
        {
            if (!data.IsVisible(i))
                continue;
            BuildFace(data, (CubeFace)i);
            BuildFaceLight(data, (CubeFace)i);
        }

        return true;
    }

    public override IMeshData BuildSimple(Block block, byte metadata)
    {
        var data = StartSimple(block, metadata);
        for (var i = 0; i < FacesCount; i++)
        {
            // A face with an empty picture is left out of the simple mesh.
            if (block.GetFace((CubeFace)i, CardinalDirections.North, metadata) != default)
                BuildFace(data, (CubeFace)i);
        }

        return data.Mesh;
    }

    protected void BuildFace(in BuildingData data, CubeFace face)
    {
        // Build adds the light itself, so a light-only build needs nothing from here.
        if (data.OnlyLight)
            return;
        var picture = data.Block.GetFace(face, CardinalDirections.None, data.Metadata);
        var corners = SimpleCubeVertices[(int)face];
        switch (GetAxis(data.Metadata), face)
        {
            case (Axis.X, CubeFace.Front or CubeFace.Back):
                AddQuad(data, corners, AboutZ, picture);
                break;
            case (Axis.X, CubeFace.Top or CubeFace.Bottom):
                AddQuad(data, corners, AboutY, picture);
                break;
            case (Axis.Z, CubeFace.Right or CubeFace.Left):
                AddQuad(data, corners, AboutX, picture);
                break;
            // Covers upright blocks, the two ends of lying ones, and the top and bottom along Z,
            // whose pictures need no turn.
            default:
                AddQuad(data, corners, data.LocalPos, picture);
                break;
        }
    }
}
