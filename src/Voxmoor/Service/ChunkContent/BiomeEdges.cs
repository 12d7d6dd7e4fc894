using Voxmoor.Model.Map;

namespace Voxmoor.Service.ChunkContent;

/// <summary>Frays the borders between biomes, which would otherwise run straight along the chunks.</summary>
public sealed class BiomeEdges
{
    private const int SamplesPerSide = 6;

    private static readonly Vector2i Center = (new Vector2i(Chunk.SIZE_X, Chunk.SIZE_Z) + Vector2i.One * SamplesPerSide) / 2;

    // For each cell, from which neighbour it takes its biome. One drawing serves all columns.
    private readonly Vector2i[,] _biomeOffsetMap = new Vector2i[Chunk.SIZE_X, Chunk.SIZE_Z];

    public BiomeEdges()
    {
        for (var x = 0; x < Chunk.SIZE_X; x++)
        {
            for (var z = 0; z < Chunk.SIZE_Z; z++)
                _biomeOffsetMap[x, z] = CalcBiomeOffset(new Vector2i(x, z));
        }
    }

    /// <summary>Treats the neighbours of a new column that have all their neighbours now.</summary>
    public void SmoothAround(IMap map, IChunk column)
    {
        foreach (var direction in Vector2i.AllDirections)
        {
            var position = column.Position + direction;
            var neighbour = map.GetChunk(position);
            if (!neighbour.IsStub && !neighbour.AroundDependDataCalculated && IsSurrounded(map, position))
                Smooth(map, neighbour);
        }
    }

    private void Smooth(IMap map, IChunk column)
    {
        var (position, biome) = (column.Position, column.BiomeId);
        column.AroundDependDataCalculated = true;
        if (!HasOtherBiomeAround(map, position, biome))
            return;
        for (var x = 0; x < Chunk.SIZE_X; x++)
        {
            for (var z = 0; z < Chunk.SIZE_Z; z++)
            {
                if (map.GetChunk(position + _biomeOffsetMap[x, z]) is { IsStub: false } source)
                    column.Biomes[x][z] = source.BiomeId;
            }
        }
    }

    private static bool IsSurrounded(IMap map, Vector2i position)
    {
        foreach (var direction in Vector2i.AllDirections)
        {
            if (map.GetChunk(position + direction).IsStub)
                return false;
        }

        return true;
    }

    private static bool HasOtherBiomeAround(IMap map, Vector2i position, byte biome)
    {
        foreach (var direction in Vector2i.AllDirections)
        {
            if (map.GetChunk(position + direction) is { IsStub: false } neighbour && neighbour.BiomeId != biome)
                return true;
        }

        return false;
    }

    /// <summary>Any of the samples around a cell: near a border some of them lie beyond it.</summary>
    private static Vector2i CalcBiomeOffset(Vector2i position) =>
        (position + new Vector2i(Random.Shared.Next(SamplesPerSide), Random.Shared.Next(SamplesPerSide)) - Center) / 8;
}
