using System.Collections;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block;

/// <summary>All kinds of blocks by id.</summary>
public interface IBlockSet : IEnumerable
{
    /// <summary>Never fails: an id without a kind gets a placeholder. Only the low 16 bits count.</summary>
    Block this[int id] { get; }

    IMaterialResources MaterialResources { get; }

    void InitBlockBuilder(short blockId);

    /// <summary>Whether the id has a kind; the stub doesn't count.</summary>
    bool IsPresent(short id);

    void SetMap(IMap map);

    /// <summary>After a change of the language.</summary>
    void UpdateLocalization();
}
