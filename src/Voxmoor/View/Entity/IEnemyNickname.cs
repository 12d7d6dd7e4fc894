/*
 * Adds a clan and an entity id to a name above a body.
 */
using Voxmoor.Model.Network.Multiplayer;

namespace Voxmoor.View.Entity;

public interface IEnemyNickname : IEntityNickname
{
    ClanInfo ClanInfo { get; }
    long EntityId { get; }
}
