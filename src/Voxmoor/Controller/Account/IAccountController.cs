using Voxmoor.Protocol;

namespace Voxmoor.Controller.Account;

/// <summary>The player's identity towards the game server.</summary>
public interface IAccountController
{
    /// <summary>The login failed for good, with the message to show.</summary>
    event Action<string>? CannotProceedLogin;
    event Action? EmailNotConfirmed;

    /// <summary>The server has ended the session. Raised before the dialog with the reason opens, whose buttons start the next one.</summary>
    event Action? LoggedOutRemotely;

    bool IsRoomRated(long roomId);

    /// <summary>The way it was done last time.</summary>
    void Login();
    void MarkRoomAsRated(long roomId, bool isLiked);

    /// <summary>Logs out, and registers by e-mail then.</summary>
    void ProcessEmailLogin();
    void ProcessLoginSucceeded(pUserAccount userAccountInfo, long sessionSecret);
    void ProcessLogout();
    void ProcessRestoreSessionFailed();
    void ProcessRestoreSessionSucceeded(pUserAccount userAccountInfo, bool isOnMap, long sessionSecret);
    void SendEmailRegisterAction(string? nickname);

    /// <summary>From now on a logout starts nothing.</summary>
    void PrepareToQuit();

    /// <summary>Forgets the stored credentials.</summary>
    void ResetSessionInfo();
    void OnAddCoinsClicked();
    void OnAddGemsClicked();
}
