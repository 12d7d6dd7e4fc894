using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block;

namespace Voxmoor.Model.Entity;

public class RabbitMob(IMap map) : BreedableMobEntity(map), IRabbitMob
{
    public override MobType Type => MobType.Rabbit;
    public override string Name => LangResources.Mobs.Rabbit;
    public override float Height => 0.7f;
    public override float Width => 0.7f;

    public override bool CanBreedUsingItem(short itemId) =>
        itemId is BlockFactory.DandelionId or BlockFactory.CarrotId
            or BlockFactory.GoldenCarrot;
}
