namespace GameEngine.Platform;

/// <summary>A store that takes a review without the player leaving the program. Each step ends with an error code, or with null.</summary>
public interface IStoreReview
{
    Task<string?> RequestFlowAsync();

    /// <summary>Shows the flow that was requested.</summary>
    Task<string?> LaunchFlowAsync();
}
