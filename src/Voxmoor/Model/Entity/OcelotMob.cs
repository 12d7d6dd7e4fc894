/*
 * A tamable mob whose name and taste for fish depend on its taming state.
 */
using Voxmoor.Data.Entities;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block;

namespace Voxmoor.Model.Entity;

/// <summary>Becomes a cat when it is tamed.</summary>
public class OcelotMob(IMap map) : TamableMobEntity(map), IOcelotMob
{
    public override MobType Type => MobType.Ocelot;
    /// <summary>
    /// Each state but Wild gives the cat's name, whoever the owner is.
    /// </summary>
    public override string Name => TamingState == TamingState.Wild ? LangResources.Mobs.Ocelot : LangResources.Mobs.Cat;
    public override BodySize BoxSize => BodySizes.Ocelot;

    public override bool CanBreedUsingItem(short itemId) => Diets.Ocelot.Contains(itemId);

    /// <summary>
    /// Fish tames only a wild one.
    /// </summary>
    public override bool CanTameUsingItem(short itemId) => itemId == BlockFactory.Fish && TamingState == TamingState.Wild;
}
