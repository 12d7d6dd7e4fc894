using Voxmoor.Model.Core;
using Voxmoor.View.Game.Windows.UserInfoWindow;

namespace Voxmoor.Controller.Game.Windows.UserInfoWindow;

/// <summary>Which button closed a player's card, whose card it was, and where it had been opened.</summary>
public sealed record UserInfoWindowCloseResult(UserInfoButton Button, User User, UserInfoShowSource Source);
