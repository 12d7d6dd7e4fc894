/*
 * Forwards the player's position and angle and the enemy's position to the damage widget, which
 * Release hands over for releasing.
 */
using Testables.Interface;
using Voxmoor.View.Game.Survival;

namespace Voxmoor.Controller.Game.Survival;

public sealed class DamageController(IDamageWidget damageWidget) : IDamageController
{
    public void Show(Vector3 playerPosition, float playerYAngle, Vector3 enemyPosition) => damageWidget.Show(playerPosition, playerYAngle, enemyPosition);

    public IList<IReleasable> Release() => [damageWidget];
}
