namespace Voxmoor.Model.Map.Item.Data;

/// <summary>Flies longer the higher its metadata, 0 to 2.</summary>
public class ItemFireworkRocket(short id) : Item(id)
{
    public override int SubItemsCount => 3;

    public override string GetName(short metadata) => $"{Name} ({metadata switch { 1 => "II", 2 => "III", _ => "I" }})";
}
