/*
 * Draws the glass as a plain cube and then the core and the base inside it, in the same mesh. The
 * kind picks pictures by metadata, so each inner part is drawn with its own number in place of the
 * cell's metadata.
 */
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>Glass around a core that stands on a dark base.</summary>
public class BeaconBlockBuilder(IMaterialResources materialResources, IMeshDataFactory meshDataFactory)
    : BlockBuilder(materialResources, meshDataFactory), IBeaconBlockBuilder
{
    /// <summary>As the kind counts its parts.</summary>
    private static readonly (byte Number, Vector3[][] Faces)[] Parts =
    [
        (2, Box(3, 3, 3, 13, 14, 13)[..5]),
        (1, Box(2, 0.016f, 2, 14, 3, 14)),
    ];

    public override bool Build(BuildingData data)
    {
        if (!base.Build(data))
            return false;
        if (data.IsCovered)
            return true;
        foreach (var (number, faces) in Parts)
        {
            // Overwrites the cell's metadata, so the glass has to be finished by now. Inner parts
            // are drawn without asking for visibility, since they are seen through the glass.
            data.SetMetadata(number);
            for (var i = 0; i < faces.Length; i++)
            {
                BuildFace(data, (CubeFace)i, faces[i]);
                BuildFaceLight(data, (CubeFace)i);
            }
        }

        return true;
    }

    public override IMeshData BuildSimple(Block block, byte metadata)
    {
        var mesh = base.BuildSimple(block, metadata);
        foreach (var (number, faces) in Parts)
        {
            // Shares the mesh of the glass; StartSimple would begin a new one.
            var data = new BuildingData(block, mesh, new BlockData(block, number));
            for (var i = 0; i < faces.Length; i++)
                BuildFace(data, (CubeFace)i, faces[i]);
        }

        return mesh;
    }
}
