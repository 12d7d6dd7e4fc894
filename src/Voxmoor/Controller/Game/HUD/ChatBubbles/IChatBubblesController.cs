using Testables.Interface;
using Voxmoor.View.Entity;

namespace Voxmoor.Controller.Game.HUD.ChatBubbles;

/// <summary>What players say, over their heads.</summary>
public partial interface IChatBubblesController : IReleasable
{
    void Create(IEnemyView enemyView, string message);
}
