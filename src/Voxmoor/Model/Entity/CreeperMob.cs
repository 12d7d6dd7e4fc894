/*
 * A mob with a single interaction: flint and steel ignites it, and any other item gives None
 * without asking the base class.
 */
using Voxmoor.Enums.View;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block;

namespace Voxmoor.Model.Entity;

public class CreeperMob(IMap map) : MobEntity(map), ICreeperMob
{
    public override MobType Type => MobType.Creeper;
    public override string Name => LangResources.Mobs.Creeper;

    public override EntityInteractionType GetInteractionType(short itemId, short metadata) =>
        itemId == BlockFactory.FlintAndSteelId ? EntityInteractionType.Ignite : EntityInteractionType.None;
}
