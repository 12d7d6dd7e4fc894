namespace Voxmoor.View.Entity;

/// <summary>Walks on by itself; its rider only steers.</summary>
public interface IPigMobView : IRidingMobView;
