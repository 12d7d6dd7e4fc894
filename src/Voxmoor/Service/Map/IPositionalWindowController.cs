using Voxmoor.Protocol;

namespace Voxmoor.Service.Map;

/// <summary>A window over a block with something in it.</summary>
public interface IPositionalWindowController
{
    /// <summary>None while nothing is open.</summary>
    Vector3i? WorldPosition { get; set; }

    void Update(pBlockEntity blockEntity)
    {
    }

    void Close();
}
