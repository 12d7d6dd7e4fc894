using Voxmoor.Model.Map;

namespace Voxmoor.Model.Entity;

/// <summary>Stands for kinds that this client doesn't know.</summary>
public class UnknownMob(IMap map) : MobEntity(map), IUnknownMob
{
    public override MobType Type => MobType.Unknown;
    public override string Name => LangResources.Mobs.Unknown;
    public override float Height => 1.5f;
    public override float Width => 1;
}
