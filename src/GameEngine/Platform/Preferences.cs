namespace GameEngine.Platform;

public static class Preferences
{
    /// <summary>
    /// The store of the running program. In memory until the program installs its file store, which it must do before
    /// anything reads a preference.
    /// </summary>
    public static IPreferenceStore Store { get; set; } = new PreferencesInMemory();
}
