namespace Voxmoor.View;

/// <summary>A window that keeps the player inactive.</summary>
public interface IBlockingPlayerActivationView;
