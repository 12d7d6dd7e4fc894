using Testables.Interface;

namespace Voxmoor.Controller.Game.Survival;

/// <summary>Shows from where a blow came.</summary>
public partial interface IDamageController : IReleasable
{
    void Show(Vector3 playerPosition, float playerYAngle, Vector3 enemyPosition);
}
