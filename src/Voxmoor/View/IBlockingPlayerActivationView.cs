namespace Voxmoor.View;

/// <summary>A window over which the player must not come to life.</summary>
public interface IBlockingPlayerActivationView;
