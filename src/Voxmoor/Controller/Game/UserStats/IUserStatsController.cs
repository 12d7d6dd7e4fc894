using Testables.Interface;

namespace Voxmoor.Controller.Game.UserStats;

/// <summary>The floating numbers of other players in small games.</summary>
public partial interface IUserStatsController : IReleasable
{
    bool Enabled { set; }
}
