using Keys = Voxmoor.Enums.LangResources.Items;

namespace Voxmoor.Model.Map.Item.Data;

/// <summary>Coal and charcoal.</summary>
public class ItemCoal(short id) : ItemWithVariants(id, new(Keys.Coal, "coal"), new(Keys.Charcoal, "charcoal"));
