namespace GameEngine.Platform;

/// <summary>
/// Values that outlive the program, by key. A key holds one value of one kind; asking for another kind gives the default.
/// </summary>
public interface IPreferenceStore
{
    int GetInt(string key, int defaultValue = 0);
    float GetFloat(string key, float defaultValue = 0);
    string GetString(string key, string defaultValue = "");

    void SetInt(string key, int value);
    void SetFloat(string key, float value);
    void SetString(string key, string value);

    bool HasKey(string key);
    void DeleteKey(string key);

    /// <summary>Writes what changed to the disk now.</summary>
    void Flush();
}
