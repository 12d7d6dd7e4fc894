/*
 * A plain item that adds nothing to what Item does.
 */
namespace Voxmoor.Model.Map.Item.Data;

public class ItemBook(short id) : Item(id);
