using Voxmoor.Controller.Game;
using Voxmoor.Service.UserInput;

namespace Voxmoor.DI;

public sealed partial class InstallerInitializationPhase
{
    /// <summary>What those need who conduct a map.</summary>
    private void BindGames()
    {
        // Not single: it knows the player and the creatures of one map.
        Transient<IMouseTarget, MouseTarget>();
        Transient<GameProcessServices>();
        Transient<SurvivalServices>();
    }
}
