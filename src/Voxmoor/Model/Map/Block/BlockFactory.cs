using Voxmoor.Data;

namespace Voxmoor.Model.Map.Block;

/// <remarks>Inherits the numbers of all blocks and items, so that they can be written as its constants.</remarks>
public partial class BlockFactory : Ids;
