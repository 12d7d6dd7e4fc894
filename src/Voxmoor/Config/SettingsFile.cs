using GameEngine.Platform;

namespace Voxmoor.Config;

/// <summary>
/// Every address, link and digest of the game, as lines of "Key = value". A line that begins with "#" is a comment. An empty value
/// means that there is no such service.
/// </summary>
public sealed class SettingsFile
{
    /// <summary>What the file is called when it lies beside the program.</summary>
    public const string DefaultName = "settings.ini";

    private const string GameServer = nameof(GameServer), ConfigurationServer = nameof(ConfigurationServer), TrustedRoot = nameof(TrustedRoot);

    private static readonly Kind Page = new("a web address", static value => Links.IsWebAddress(value) ? value : null);
    private static readonly Kind BasePage = new(Page.Expected, static value => Page.Read(value)?.TrimEnd('/'));

    private static readonly Kind Service = new("an address that begins with https://", static value =>
        value.StartsWith("https://", StringComparison.OrdinalIgnoreCase) ? BasePage.Read(value) : null);

    private static readonly Kind Host = new("a host name", static value => Uri.CheckHostName(value) == UriHostNameType.Unknown ? null : value);
    private static readonly Kind Endpoint = new("HOST:PORT", static value => ParseEndpoint(value) == null ? null : value);
    private static readonly Kind ExistingFile = new("a file, but it was not found", static value => File.Exists(value) ? value : null);

    private static readonly Kind Hosts = new("hosts with commas between them", static value =>
        value.Split(',', StringSplitOptions.TrimEntries).All(host => Uri.CheckHostName(host) != UriHostNameType.Unknown) ? value : null);

    private static readonly Kind Digest = new("32 hexadecimal digits", static value =>
        value.Length == 32 && value.All(char.IsAsciiHexDigit) ? value.ToUpperInvariant() : null);

    private static readonly Dictionary<string, (Kind Kind, Action<string> Set)> Table = new()
    {
        [GameServer] = (Endpoint, static value => DeploymentSettings.GameServerOverride = ParseEndpoint(value)),
        ["DevelopmentServers"] = (Hosts, static value => DeploymentSettings.DevelopmentServers = value.Split(',', StringSplitOptions.TrimEntries)),
        [TrustedRoot] = (ExistingFile, static value => DeploymentSettings.TrustedRootFile = value),
        [ConfigurationServer] = (Service, static value => DeploymentSettings.ConfigurationServer = value),
        ["FallbackHost"] = (Host, static value => DeploymentSettings.GameServer = value),
        ["ProblemReportServer"] = (Service, static value => DeploymentSettings.ProblemReportServer = value),
        ["AddressEchoPage"] = (Service, static value => DeploymentSettings.AddressEchoPage = value),
        ["ProbePage"] = (Service, static value => DeploymentSettings.ProbePage = value),
        ["MapPictures"] = (Service, static value => DeploymentSettings.MapPictures = value),
        ["TermsOfServicePage"] = (Page, static value => DeploymentSettings.TermsOfServicePage = value),
        ["PrivacyPolicyPage"] = (Page, static value => DeploymentSettings.PrivacyPolicyPage = value),
        ["SupportPage"] = (Page, static value => DeploymentSettings.SupportPage = value),
        ["StorePage"] = (BasePage, static value => DeploymentSettings.StorePage = value),
        ["WebSite"] = (Page, static value => CommunityLinks.WebSite = value),
        ["Forum"] = (Page, static value => CommunityLinks.Forum = value),
        ["Videos"] = (Page, static value => CommunityLinks.Videos = value),
        ["Discord"] = (Page, static value => CommunityLinks.Discord = value),
        ["Facebook"] = (Page, static value => CommunityLinks.Facebook = value),
        ["Twitter"] = (Page, static value => CommunityLinks.Twitter = value),
        ["TwitterPostPage"] = (Page, static value => CommunityLinks.TwitterPost = value),
        ["FacebookSharePage"] = (Page, static value => CommunityLinks.FacebookShare = value),
        ["DebugModeDigest"] = (Digest, static value => DeploymentSettings.DebugModeDigest = value),
    };

    private readonly Dictionary<string, string> _values;

    private SettingsFile(Dictionary<string, string> values) => _values = values;

    public static SettingsFile Empty { get; } = new([]);

    public static IEnumerable<string> Keys => Table.Keys;

    /// <summary>The settings lead to a game server, by its address or through a configuration.</summary>
    public bool NamesServer => Has(GameServer) || Has(ConfigurationServer);

    /// <exception cref="FormatException">An unknown key or a bad value. The message names the file, the line and the key.</exception>
    public static SettingsFile Read(string path) => Parse(File.ReadAllText(path), Path.GetFullPath(path));

    /// <param name="path">Where the text lies: a file that it names is looked for from there.</param>
    /// <inheritdoc cref="Read"/>
    public static SettingsFile Parse(string text, string path)
    {
        var values = new Dictionary<string, string>();
        foreach (var (index, line) in text.Split('\n', StringSplitOptions.TrimEntries).Index())
        {
            if (line.Length == 0 || line[0] == '#')
                continue;
            var place = $"{path}, line {index + 1}";
            if (line.Split('=', 2, StringSplitOptions.TrimEntries) is not [var key, var value])
                throw new FormatException($"{place}: \"Key = value\" is expected");
            if (!Table.TryGetValue(key, out var setting))
                throw new FormatException($"{place}: unknown key \"{key}\". There are: {string.Join(", ", Keys)}");
            if (key == TrustedRoot && value.Length > 0)
                value = Path.Combine(Path.GetDirectoryName(path)!, value);
            var read = value.Length == 0 ? "" : setting.Kind.Read(value) ?? throw new FormatException($"{place}: {key} must be {setting.Kind.Expected}");
            if (!values.TryAdd(key, read))
                throw new FormatException($"{place}: {key} is set twice");
        }

        return new SettingsFile(values);
    }

    /// <summary>Host and port of "HOST:PORT"; none for any other text.</summary>
    public static Couple<string, int>? ParseEndpoint(string text) =>
        text.LastIndexOf(':') is > 0 and var colon && Host.Read(text[..colon]) is { } host && ushort.TryParse(text[(colon + 1)..], out var port) && port > 0
            ? new Couple<string, int>(host, port)
            : null;

    /// <summary>These settings, filled up with those of the local server. The way to the server itself is always the server's.</summary>
    public SettingsFile Over(SettingsFile local)
    {
        var values = new Dictionary<string, string>(local._values);
        foreach (var (key, value) in _values)
        {
            if (key is not (GameServer or TrustedRoot) || !local.Has(key))
                values[key] = value;
        }

        return new SettingsFile(values);
    }

    /// <summary>Puts the values in force. Call it before the first frame.</summary>
    public void Apply()
    {
        foreach (var (key, value) in _values)
            Table[key].Set(value);
    }

    private bool Has(string key) => _values.GetValueOrDefault(key, "").Length > 0;

    /// <param name="Read">Gives the value in its standard form, or null for a bad one.</param>
    private sealed record Kind(string Expected, Func<string, string?> Read);
}
