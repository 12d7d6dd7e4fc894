namespace GameEngine.Platform;

/// <summary>A platform on which the player grants permissions one by one.</summary>
public interface IPermissionPrompt
{
    bool IsGranted(string permission);

    /// <summary>Shows the system's question, which has the focus until the player answers.</summary>
    void Request(string permission);
}
