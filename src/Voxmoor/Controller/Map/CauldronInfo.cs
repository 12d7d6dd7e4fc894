namespace Voxmoor.Controller.Map;

/// <summary>What simmers in a cauldron, as the server told it.</summary>
public readonly record struct CauldronInfo(bool ContainsPotion, Color32 Color);
