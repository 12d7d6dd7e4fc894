using GameEngine.Injection;
using Voxmoor.Controller.Game;
using Voxmoor.Model.Particles;
using Voxmoor.Protocol;
using Voxmoor.Service.UserInput;
using Voxmoor.View.Particle;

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
