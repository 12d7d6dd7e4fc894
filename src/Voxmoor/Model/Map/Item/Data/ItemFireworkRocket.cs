using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Item.Data;

/// <summary>Flies longer the higher its metadata, 0 to 2.</summary>
public class ItemFireworkRocket(short id) : Item(id)
{
    private Rect _second;
    private Rect _third;

    public override int SubItemsCount => 3;

    public override string GetName(short metadata) => $"{Name} ({metadata switch { 1 => "II", 2 => "III", _ => "I" }})";

    public override Rect GetFace(short metadata, int? rgb) => metadata switch { 1 => _second, 2 => _third, _ => base.GetFace(metadata, rgb) };

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        base.RegisterTexture(materialResources);
        _second = materialResources.GetBlockTextureRect(TextureName + "II");
        _third = materialResources.GetBlockTextureRect(TextureName + "III");
    }
}
