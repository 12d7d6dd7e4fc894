using System.Collections;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block;

/// <remarks>
/// Worker threads look kinds up all the time and without a lock. The one thing that may happen then is that a placeholder
/// for an unknown id comes in; it is complete before anybody can see it.
/// </remarks>
public partial class BlockSet : IBlockSet
{
    private readonly IBlockBuilderFactory _blockBuilderFactory;
    private readonly IBlockFactory _blockFactory;
    private readonly Block?[] _blocks = new Block?[ushort.MaxValue + 1];
    private readonly List<Block> _inOrder = [];
    private IMap? _map;

    public BlockSet(IBlockFactory blockFactory, IBlockBuilderFactory blockBuilderFactory, IMaterialResources materialResources)
    {
        _blockBuilderFactory = blockBuilderFactory;
        _blockFactory = blockFactory;
        MaterialResources = materialResources;
        Init();
    }

    public IMaterialResources MaterialResources { get; }

    public Block this[int id] => _blocks[(ushort)id] ?? AddPlaceholder((short)id);

    public bool IsPresent(short id) => id != BlockFactory.StubBlockId && _blocks[(ushort)id] != null;

    public void InitBlockBuilder(short blockId) => (_blocks[(ushort)blockId]
        ?? throw new KeyNotFoundException($"There is no block {blockId}")).InitBuilder(_blockBuilderFactory);

    public void SetMap(IMap map)
    {
        _map = map;
        foreach (var block in Snapshot())
            block.SetMap(map);
    }

    public void UpdateLocalization()
    {
        foreach (var block in Snapshot())
            block.UpdateLocalization();
    }

    /// <summary>In the order in which they were registered.</summary>
    public IEnumerator GetEnumerator() => Snapshot().GetEnumerator();

    private void AddBlock(Block block)
    {
        block.UpdateLocalization();
        block.RegisterTexture(MaterialResources);
        block.InitBuilder(_blockBuilderFactory);
        lock (_inOrder)
        {
            Volatile.Write(ref _blocks[(ushort)block.Id], block);
            _inOrder.Add(block);
        }
    }

    private Block AddPlaceholder(short id)
    {
        lock (_inOrder)
        {
            if (_blocks[(ushort)id] is { } known)
                return known;
            var block = _blockFactory.CreateUnknownBlock(id);
            if (_map != null)
                block.SetMap(_map);
            AddBlock(block);
            return block;
        }
    }

    private Block[] Snapshot()
    {
        lock (_inOrder)
            return [.. _inOrder];
    }
}
