namespace GameEngine.Platform;

/// <summary>
/// What only some platforms have. A desktop has none of it: it asks for no permission, has no store, and its programs share
/// nothing. A program for another platform, or a test, sets these before the first scene opens.
/// </summary>
public static class PlatformServices
{
    /// <summary>Without one, everything is granted.</summary>
    public static IPermissionPrompt? Permissions { get; set; }

    public static IStoreReview? StoreReview { get; set; }

    /// <summary>Gives the text that an application publishes under a content address; may throw when there is none.</summary>
    public static Func<string, string?>? SharedContent { get; set; }

    /// <summary>An identifier that the system keeps for all applications.</summary>
    public static string? OpenDeviceId { get; set; }

    /// <summary>The level of a phone system's programming interface.</summary>
    public static int? ApiLevel { get; set; }

    /// <summary>Measures how many pixels of the screen's height its keyboard covers.</summary>
    public static Func<float>? ScreenKeyboardHeight { get; set; }

    /// <summary>Lists the application's folders on the shared storages that are present at the moment.</summary>
    public static Func<IReadOnlyList<ExternalFolder>>? ExternalFolders { get; set; }
}
