/*
 * Keeps the ParticleBlocks of the chunklets in step with the cells. FindParticles scans the whole
 * column and only adds entries, while RenewParticlesAround, which the cell writers call, removes
 * and redoes a few. Keys are positions local to the column, so their Y runs over its full height
 * and not from 0 to 15.
 */
namespace Voxmoor.Model.Map;

// Which cells smoke, drip or glow. A kind decides by its own cell and by those above and below, which it reads through the map.
public partial class Chunk
{
    public void FindParticles()
    {
        if (Chunklets is not { } chunklets)
            return;
        for (var i = 0; i < chunklets.Length; i++)
        {
            if (chunklets[i].IsAllBlocksEmpty)
                continue;
            for (var x = 0; x < SIZE_X; x++)
            {
                for (var z = 0; z < SIZE_Z; z++)
                {
                    for (var y = i * Chunklet.SizeY; y < (i + 1) * Chunklet.SizeY; y++)
                        AddParticles(chunklets[i], new Vector3i(x, y, z));
                }
            }
        }
    }

    private void RenewParticlesAround(Vector3i local)
    {
        if (Chunklets is not { } chunklets)
            return;
        // A change at y = 16 redoes 15, 16 and 17; 15 belongs to chunklet 0 and the others to
        // chunklet 1, so the chunklet is looked up for each cell.
        for (var y = Math.Max(0, local.Y - 1); y <= Math.Min(SIZE_Y - 1, local.Y + 1); y++)
        {
            var (chunklet, cell) = (chunklets[y >> Chunklet.SizeYBits], new Vector3i(local.X, y, local.Z));
            // AddParticles only adds, so without this a cell that no longer smokes would keep its
            // entry.
            chunklet.ParticleBlocks.TryRemove(cell, out _);
            AddParticles(chunklet, cell);
        }
    }

    private void AddParticles(IChunklet chunklet, Vector3i local)
    {
        if (GetBlockData(local) is not { IsEmpty: false } cell)
            return;
        var particles = _blockSet[cell.Id].GetParticleProperty(ToWorldPosition(Position, local));
        if (particles.Type != ParticleType.None)
            chunklet.ParticleBlocks[local] = particles;
    }
}
