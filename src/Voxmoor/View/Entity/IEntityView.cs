using Testables.Interface;
using Voxmoor.Protocol;

namespace Voxmoor.View.Entity;

public interface IEntityView : ITestableComponent
{
    event Action? Grounded;

    /// <summary>The mixed colour of effects by their levels; there must be at least one.</summary>
    Color32 CalcPotionLiquidColor(IReadOnlyDictionary<pStatusEffectType, int> typeLevelDictionary);
}
