using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.Model.Particles;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>
/// Water and lava. Metadata: 0 a full cell, 1 to 7 ever lower, 8 and more a falling column. The server lets them flow; the
/// client works out the surface.
/// </summary>
public class FlowingBlock : Block
{
    private const int MaxAllowedMetadataValue = 16;
    private const byte LevelMask = 7;
    private const byte TopBit = 1 << (int)CubeFace.Top;
    private const float Tolerance = 0.000001f;

    /// <summary>The corners of the surface, by the signs of x and z.</summary>
    private static readonly Vector2i[] HeightVertices =
        [Vector2i.LeftBack, Vector2i.LeftForward, Vector2i.RightForward, Vector2i.RightBack];

    [ThreadStatic]
    private static Dictionary<Vector2i, float>? _threadLocalHeightCorrectionResult;

    private readonly IBiomeColorService _biomeColorService;
    private Rect _sourceTexture;

    public FlowingBlock(short id, BlockMaterial blockMaterial, IBiomeColorService biomeColorService) : base(id, blockMaterial)
    {
        _biomeColorService = biomeColorService;
        LightOpacity = 2;
    }

    public override bool MetadataIsAvailable => true;

    /// <summary>How deep a cell is filled; 0 for a falling one.</summary>
    public static float GetFluidHeightPercent(int metaData) => metaData >= BlocksDataValue.FallingLiquid ? 0 : (metaData + 1) / 9f;

    /// <summary>Of length 1, or nothing where the fluid stands still.</summary>
    public Vector3 GetFlowingDirection(Vector3i position, byte metaData)
    {
        if (metaData >= BlocksDataValue.FallingLiquid)
            return -Vector3.UnitY;
        var (x, z) = (0, 0);
        foreach (var direction in Vector2i.AllDirections)
        {
            var cell = Map.GetBlockData(position.X + direction.X, position.Y, position.Z + direction.Z);
            if (cell.Id != Id)
                continue;
            var slope = Math.Sign((cell.Metadata & LevelMask) - metaData);
            x += slope * direction.X;
            z += slope * direction.Z;
        }

        var length = MathF.Sqrt(x * x + z * z);
        return length > 0.00001f ? new Vector3(x / length, 0, z / length) : Vector3.Zero;
    }

    /// <summary>
    /// How far each corner of the surface lies below the top of the cell. The thread's next call overwrites the answer.
    /// </summary>
    public Dictionary<Vector2i, float> GetFluidHeightCorrection(Vector3i worldPos)
    {
        var result = _threadLocalHeightCorrectionResult ??= new Dictionary<Vector2i, float>(4);
        foreach (var corner in HeightVertices)
        {
            result[corner] = GetCornerCorrection(
                worldPos.X + (corner.X > 0 ? 1 : 0), worldPos.Y, worldPos.Z + (corner.Z > 0 ? 1 : 0));
        }

        return result;
    }

    public override bool IsAllowedMetadata(byte metadata) => metadata < MaxAllowedMetadataValue;

    public override Color GetColor(byte metadata) => IsWater ? _biomeColorService.GetDefaultWaterColor() : Color.White;

    /// <summary>Moving fluids have textures of their own.</summary>
    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata) => Rect.Unit;

    public override Rect GetPreviewFace(CubeFace face, byte metaData) => _sourceTexture;

    public override ParticleProperty GetParticleProperty(Vector3i pos)
    {
        if (IsWater || (Map.GetBlock(pos + Vector3i.Up) is { IsSolid: true, IsStub: false }))
            return ParticleProperty.Empty;
        return new ParticleProperty { Type = ParticleType.Lava, Position = (Vector3)pos + new Vector3(0, 0.5f, 0) };
    }

    public override byte GetVisibleFaces(BlockData blockData, Vector3i worldPos, out int vertexCount, byte initResult)
    {
        vertexCount = 0;
        var mask = initResult;
        for (var face = CubeFace.Front; face <= CubeFace.Bottom; face++)
        {
            var bit = (byte)(1 << (int)face);
            if ((initResult & bit) == 0)
            {
                var cell = Map.GetBlockData(worldPos + (Vector3i)face);
                var neighbour = Map.GetBlock(cell.Id);
                if (neighbour.IsStub)
                {
                    mask |= StubNeighbour;
                    continue;
                }

                if (HidesFaces(neighbour) || neighbour.Id is BlockFactory.TNTId or BlockFactory.GlowStoneId
                    || neighbour.Material == Material || neighbour.Id == blockData.Id
                    || (face == CubeFace.Bottom && neighbour is SlabBlock && (cell.Metadata & BlocksDataValue.UpperSlabBlock) != 0))
                {
                    continue;
                }

                mask |= bit;
            }

            vertexCount += 4;
        }

        // Even under a block the surface shows where one of its corners is lower.
        if ((mask & TopBit) == 0 && HasLoweredCorner(worldPos))
        {
            mask |= TopBit;
            vertexCount += 4;
        }

        return mask;
    }

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        UseBuilder(blockBuilderFactory.CreateFlowingBuilder());

    public override void RegisterTexture(IMaterialResources materialResources) =>
        _sourceTexture = materialResources.GetBlockTextureRect(TextureName!);

    private bool HasLoweredCorner(Vector3i worldPos)
    {
        // Most cells lie deeper in the fluid, where all corners are full.
        if (Map.GetBlock(worldPos + Vector3i.Up).IsLiquid)
            return false;
        var drops = GetFluidHeightCorrection(worldPos);
        foreach (var corner in HeightVertices)
        {
            if (MathF.Abs(drops[corner]) >= Tolerance)
                return true;
        }

        return false;
    }

    /// <summary>The average over the four cells that share a corner; full ones weigh eleven times.</summary>
    private float GetCornerCorrection(int cornerX, int y, int cornerZ)
    {
        float sum = 0;
        var count = 0;
        for (var i = 0; i < 4; i++)
        {
            var (x, z) = (cornerX - (i & 1), cornerZ - (i >> 1));
            var chunk = Map.GetChunk(x >> Chunk.SIZE_X_BITS, z >> Chunk.SIZE_Z_BITS);
            if (Map.GetBlock(chunk.GetBlockData(x & 15, y + 1, z & 15).Id).IsLiquid)
                return 0;
            var cell = chunk.GetBlockData(x & 15, y, z & 15);
            var block = Map.GetBlock(cell.Id);
            if (block.IsLiquid)
            {
                var weight = cell.Metadata is 0 or >= BlocksDataValue.FallingLiquid ? 11 : 1;
                sum += weight * GetFluidHeightPercent(cell.Metadata);
                count += weight;
            }
            else if (!block.IsSolid)
            {
                sum += 1;
                count++;
            }
        }

        return count == 0 ? 0 : sum / count;
    }
}
