namespace Voxmoor.Service.Map;

/// <summary>Connects the window over a chest, a furnace and the like with the server.</summary>
public interface IBlockEntityDispatcher : IDisposable
{
    /// <summary>Takes the place of the window before.</summary>
    void Register(IPositionalWindowController positionalWindowController);

    void OpenBlockEntity(Vector3i worldPosition);

    /// <summary>Does nothing when none is open.</summary>
    void CloseBlockEntity();
}
