/*
 * Describes fire, whose shape is the mask that GetVisibleFaces builds from the six neighbours.
 * Here a bit doesn't mean an open face, but a surface the flames stand on or cling to. CanBePlaced
 * applies a similar rule to the cell that is to be lit. Flames take no rect from the atlas through
 * RegisterTexture.
 */
using Voxmoor.Controller.Game;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.Model.Particles;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>Burns on the floor, or clings to what burns around it.</summary>
public class FireBlock : Block
{
    private const byte FloorBit = 1 << (int)CubeFace.Bottom;

    /// <summary>Where the atlas keeps the colours of flames.</summary>
    private static readonly Vector2 FlameColors = new(0.975f, 0);

    public FireBlock(short id) : base(id, BlockMaterial.Fire) => IsCube = false;

    public override bool MetadataIsAvailable => true;

    public override bool IsAllowedMetadata(byte metadata) => metadata < 16;

    public override bool CanBePlaced(CardinalDirections side, Vector3i hitPosition, out InteractionResult interactionResult)
    {
        // The cell to light is the clicked one plus the side; this is the block under it. An
        // opaque or burnable floor will do, and so will a burnable clicked block, which lets fire
        // cling to a wall.
        var floor = Map.GetBlock(hitPosition + side + Vector3i.Down);
        interactionResult = floor.IsFullyOpaque || floor.Material.CanBurn || Map.GetBlockMaterial(hitPosition).CanBurn
            ? InteractionResult.Success
            : InteractionResult.Failed;
        return interactionResult == InteractionResult.Success;
    }

    public override Vector2 GetCrashParticleFace(byte metaData) => FlameColors;

    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata) => Rect.Unit;

    public override ParticleProperty GetParticleProperty(Vector3i pos) =>
        new() { Type = ParticleType.FireBlock, Position = (Vector3)pos };

    /// <returns>Bit 5 for a fire on the floor, the others for the neighbours that burn.</returns>
    public override byte GetVisibleFaces(BlockData blockData, Vector3i worldPos, out int vertexCount, byte initResult)
    {
        // The count grows with the mask: 32 for a floor, 8 for a burnable block above and 4 for
        // one at a side. Hanging from one above and one beside gives 12.
        vertexCount = 0;
        byte mask = 0;
        var isEnclosed = true;
        // Runs backwards so that the floor comes first: the early return below depends on its bit
        // being known.
        for (var face = CubeFace.Bottom; face >= CubeFace.Front; face--)
        {
            var neighbour = Map.GetBlock(worldPos + (Vector3i)face);
            if (neighbour.IsStub)
            {
                mask |= StubNeighbour;
                continue;
            }

            if (!HidesFaces(neighbour))
            {
                // With a floor, the first open neighbour ends the search, as the fire is known not
                // to be enclosed. Bits of burnable neighbours met before it stay in the mask.
                if ((mask & FloorBit) != 0)
                    return mask;
                isEnclosed = false;
            }

            if (face == CubeFace.Bottom)
            {
                // A floor that neither burns nor is opaque carries no flames, so the fire needs a
                // burnable neighbour.
                if (!neighbour.Material.CanBurn && !neighbour.IsFullyOpaque)
                    continue;
                mask |= FloorBit;
                vertexCount = 32;
            }
            else if (neighbour.Material.CanBurn)
            {
                mask |= (byte)(1 << (int)face);
                vertexCount += face == CubeFace.Top ? 8 : 4;
            }
        }

        // Fire with no open neighbour can't be seen, so it gets no faces.
        return isEnclosed ? (byte)0 : mask;
    }

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        UseBuilder(blockBuilderFactory.CreateFireBuilder());

    /// <summary>
    /// Empty because GetFace and GetCrashParticleFace answer with constants.
    /// </summary>
    public override void RegisterTexture(IMaterialResources materialResources)
    {
    }
}
