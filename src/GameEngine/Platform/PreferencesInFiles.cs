using GameEngine.Diagnostics;

namespace GameEngine.Platform;

/// <summary>
/// Keeps values in a folder: secrets apart from the rest, so that the other file can be shown to somebody who helps.
/// A change reaches the disk within moments, or at once by <see cref="Flush"/>.
/// </summary>
public sealed class PreferencesInFiles : PreferencesInMemory, IDisposable
{
    private static readonly TimeSpan WriteDelay = TimeSpan.FromSeconds(1);

    private readonly Func<string, bool> _isSecret;
    private readonly PreferencesFile _plain;
    private readonly PreferencesFile _secrets;
    private readonly Timer _writeLater;
    private bool _plainChanged;
    private bool _secretsChanged;

    /// <param name="isSecret">Which keys hold login data and the like.</param>
    public PreferencesInFiles(string folder, Func<string, bool> isSecret)
    {
        _isSecret = isSecret;
        _plain = new PreferencesFile(Path.Combine(folder, "preferences.json"));
        _secrets = new PreferencesFile(Path.Combine(folder, "secrets.json"), hasSpare: true);
        var plain = _plain.Read();
        foreach (var (key, value) in plain.Concat(_secrets.Read()))
            Load(key, value);
        // What has become a secret since the last start moves over.
        _plainChanged = _secretsChanged = plain.Keys.Any(isSecret);
        _writeLater = Guard.Timer(Flush);
    }

    public override void Flush()
    {
        lock (Gate)
        {
            if (_secretsChanged)
                _secretsChanged = !_secrets.Write(Values.Where(entry => _isSecret(entry.Key)));
            if (_plainChanged)
                _plainChanged = !_plain.Write(Values.Where(entry => !_isSecret(entry.Key)));
        }
    }

    public void Dispose()
    {
        _writeLater.Dispose();
        Flush();
    }

    protected override void OnChanged(string key)
    {
        if (_isSecret(key))
            _secretsChanged = true;
        else
            _plainChanged = true;
        _writeLater.Change(WriteDelay, Timeout.InfiniteTimeSpan);
    }
}
