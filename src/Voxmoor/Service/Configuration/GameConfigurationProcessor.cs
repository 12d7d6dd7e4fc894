/*
 * Turns the text from the configuration server into a GameConfiguration and keeps a checked copy
 * on the disk. Deserialize tries the given text, then the cached file, then the text asset, and
 * marks the result with its origin. Each attempt passes through TryDeserializeConfiguration, which
 * measures the nesting before the serializer runs. The cache is a file plus a SHA-1 checksum in
 * the preferences: the two belong together, and ReadCache deletes a file that does not match
 * instead of using it.
 */
using System.Xml;
using System.Xml.Serialization;
using Testables.Interface;
using Voxmoor.Model.Persistence;
using Zorv.Tools;

namespace Voxmoor.Service.Configuration;

using GameConfiguration = Model.View.GameConfiguration.GameConfiguration;

public class GameConfigurationProcessor(IResourceLoader resourceLoader) : IGameConfigurationProcessor
{
    // What the configuration server answers when it has no document.
    private const string MissingDocument = "!is!-+-!missing!";

    /// <summary>Levels below the root. The serializer, and what walks through the modes later, calls itself for each.</summary>
    private const int DeepestLevel = 32;

    private static readonly Log Log = Log.Get(typeof(GameConfigurationProcessor), LogGroup.Conf);
    /// <summary>
    /// One instance serves all calls, because building it means reflecting over the whole type; its
    /// Deserialize may run on several threads at once.
    /// </summary>
    private static readonly XmlSerializer Serializer = new(typeof(GameConfiguration));

    /// <summary>
    /// Both passes use these settings, so the depth check and the serializer accept the same
    /// documents. A DTD raises an XmlException, nothing outside the text is fetched, and the limit
    /// is 4 &lt;&lt; 20 = 4,194,304 characters.
    /// </summary>
    private static readonly XmlReaderSettings ReaderSettings = new()
    {
        DtdProcessing = DtdProcessing.Prohibit,
        XmlResolver = null,
        MaxCharactersInDocument = 4 << 20
    };

    /// <summary>
    /// FileInfo remembers the state it saw last. Without the Refresh calls, Exists could still
    /// answer for a file that was since deleted or replaced.
    /// </summary>
    private readonly FileInfo _cacheFileInfo = Constants.CachedGameConfig;

    public void DeleteCachedConfiguration()
    {
        try
        {
            // The file goes first: if that throws, the checksum stays and still fits the copy left
            // on the disk.
            _cacheFileInfo.Delete();
            Prefs.CachedXMLConfigChecksum.Remove();
            _cacheFileInfo.Refresh();
            Log.Info(() => "Delete cached XML configuration due to game update");
        }
        catch (Exception e)
        {
            Log.Warn($"Failed to DeleteCachedConfiguration {e.Message}");
        }
    }

    public GameConfiguration Deserialize(string rawXML)
    {
        var configuration = new GameConfiguration();
        try
        {
            Log.Info(() => $"Downloaded configuration: {rawXML}");
            // Replaces the configuration even on failure, by an empty one, so there is something
            // to return if the fallback throws. Text with at least one mode counts as Downloaded,
            // also the cached text that the service passes in.
            if (TryDeserializeConfiguration(rawXML, out configuration))
            {
                if (configuration.Modes.Count > 0)
                {
                    Log.Info(() => "Downloaded configuration deserialized!");
                    configuration.GameConfigurationOrigin = GameConfigurationOrigin.Downloaded;
                    return configuration;
                }
                Log.Warn("Downloaded configuration has 0 game modes");
            }
            // Without a configuration server nothing else can come.
            if (rawXML.Length == 0 && Constants.ConfigServerURL.Length > 0)
                Log.Warn("Downloaded Empty configuration!");
            (configuration, var origin) = TryUseCachedOrAssetsConfiguration();
            if (rawXML.Contains(MissingDocument, StringComparison.Ordinal))
                Log.Error("Configuration XML file is missing");
            configuration.GameConfigurationOrigin = origin;
        }
        catch (Exception e)
        {
            Log.Warn(e.ToString());
        }
        return configuration;
    }

    /// <summary>Writes beside the old copy and swaps, so that no half file is ever left.</summary>
    public void SaveDownloadedToCachedConfigurationFile(string rawConfigurationText)
    {
        try
        {
            // If writing fails after this, the old copy no longer matches, and ReadCache drops it
            // in favour of the assets.
            Prefs.CachedXMLConfigChecksum.Value = Encrypter.ToSHA1(rawConfigurationText);
            _cacheFileInfo.Directory!.Create();
            var newFile = _cacheFileInfo.FullName + ".new";
            File.WriteAllText(newFile, rawConfigurationText);
            File.Move(newFile, _cacheFileInfo.FullName, true);
            _cacheFileInfo.Refresh();
            Log.Info(() => "Update DefaultGameConfiguration with downloaded configuration.");
        }
        catch (Exception e)
        {
            Log.Error("failed to SaveDownloadedToCachedConfigurationFile", e);
        }
    }

    public bool IsValidConfig(string text) => Encrypter.ToSHA1(text) == Prefs.CachedXMLConfigChecksum.Value;

    private static bool TryDeserializeConfiguration(string? text, out GameConfiguration configuration)
    {
        configuration = new GameConfiguration();
        // Empty text is how the service asks for the fallback, so it is no error here.
        if (string.IsNullOrEmpty(text))
            return false;
        try
        {
            CheckDepth(text);
            using var reader = XmlReader.Create(new StringReader(text), ReaderSettings);
            configuration = (GameConfiguration)Serializer.Deserialize(reader)!;
            return true;
        }
        catch (Exception e) when (e is InvalidOperationException or XmlException)
        {
            // The serializer wraps the real reason in an InvalidOperationException; CheckDepth
            // throws a plain XmlException with nothing inside.
            Log.Error(e.InnerException?.Message ?? e.Message, e);
            return false;
        }
    }

    /// <summary>
    /// Reads in a loop, not by recursion, since a stack overflow in the serializer could not be
    /// caught. The root has depth 0 and text counts one deeper than its element, so text inside an
    /// element at depth 32 is at 33 and is refused.
    /// </summary>
    private static void CheckDepth(string text)
    {
        using var reader = XmlReader.Create(new StringReader(text), ReaderSettings);
        while (reader.Read())
        {
            if (reader.Depth > DeepestLevel)
                throw new XmlException($"The configuration is nested deeper than {DeepestLevel} levels");
        }
    }

    private (GameConfiguration Configuration, GameConfigurationOrigin Origin) TryUseCachedOrAssetsConfiguration()
    {
        var origin = GameConfigurationOrigin.Cached;
        var text = ReadCache();
        if (text.Length == 0)
        {
            Log.Info(() => "Reading Assets XML configuration");
            text = resourceLoader.LoadTextAsset(Constants.DefaultGameConfigurationFileName);
            origin = GameConfigurationOrigin.Assets;
        }
        if (TryDeserializeConfiguration(text, out var configuration))
            Log.Info(() => $"Default XML configuration deserialized successfully!\r\n{configuration}");
        return (configuration, origin);
    }

    private string ReadCache()
    {
        _cacheFileInfo.Refresh();
        if (!_cacheFileInfo.Exists)
            return "";
        try
        {
            Log.Info(() => "Reading Cached XML configuration");
            var text = File.ReadAllText(_cacheFileInfo.FullName);
            if (IsValidConfig(text))
                return text;
            _cacheFileInfo.Delete();
            Log.Warn("Can't read config file with external modifications");
        }
        catch (Exception e)
        {
            Log.Error("failed to TryUseCachedOrAssetsConfiguration", e);
        }
        return "";
    }
}
