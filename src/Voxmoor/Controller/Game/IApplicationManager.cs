namespace Voxmoor.Controller.Game;

/// <summary>Leads the session of the whole client: from the first connection over the main menu into maps and back.</summary>
public interface IApplicationManager
{
    /// <summary>The player wants to leave the program.</summary>
    event Action? QuitApplication;

    /// <summary>The player wants to choose a server.</summary>
    event Action? SelectServer;

    void ProcessApplicationPause(bool isPaused);

    /// <summary>Ends the game after a request that the session's state forbids.</summary>
    void ProcessRequiredGameStateProblem();

    /// <summary>Connects, unless an update or maintenance stands in the way.</summary>
    void StartSession();
}
