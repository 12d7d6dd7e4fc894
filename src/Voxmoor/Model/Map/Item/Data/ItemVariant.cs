using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Item.Data;

/// <summary>One of several items that share an id, with a name and a picture of its own.</summary>
public sealed class ItemVariant(string localizationKey, string textureName)
{
    public string LocalizationKey { get; } = localizationKey;
    public string TextureName { get; } = textureName;
    public string Name { get; private set; } = "";
    public Rect Texture { get; private set; }

    public void UpdateLocalization() => Name = LangResources.Get(LocalizationKey, "Items");

    public void RegisterTexture(IMaterialResources materialResources) =>
        Texture = materialResources.GetBlockTextureRect(TextureName);
}
