namespace Voxmoor.Model.Map.Item.Data;

/// <param name="PotionTexture">Its picture's name without the prefix.</param>
/// <param name="PotionType">Key of its name.</param>
/// <param name="Suffix">Follows the name: how strong or long it is.</param>
public sealed record PotionInfo(string PotionTexture, string PotionType, string Suffix);
