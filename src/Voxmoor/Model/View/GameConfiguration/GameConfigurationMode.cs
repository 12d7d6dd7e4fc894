using System.Xml.Serialization;

namespace Voxmoor.Model.View.GameConfiguration;

/// <summary>One card of the main menu: a game to play, or a container of others.</summary>
public class GameConfigurationMode
{
    private const string CaptionsSheet = "MainMenu";

    private GameConfigurationServer? _server;
    private int? _configuredServerId;

    [XmlAttribute("id")]
    public int Id { get; set; }

    /// <summary>The server room that the mode joins; the smallest number for none.</summary>
    [XmlAttribute("roomId")]
    public long RoomId { get; set; } = long.MinValue;

    [XmlAttribute("serverId")]
    public int ServerId { get; set; } = int.MinValue;

    [XmlAttribute("enabled")]
    public bool Enabled { get; set; } = true;

    [XmlAttribute("mapjoinAd")]
    public MapjoinAdType MapjoinAd { get; set; } = MapjoinAdType.After;

    [XmlIgnore]
    public GlobalGameType Type { get; set; }

    /// <summary>An unknown name gives no type, where other unknown names make the whole document unreadable.</summary>
    [XmlAttribute("type")]
    public string WrittenType
    {
        get => Type.ToString();
        set => Type = Enum.TryParse<GlobalGameType>(value, out var type) ? type : GlobalGameType.Unknown;
    }

    [XmlElement("image")]
    public GameConfigurationImage? Image { get; set; }

    [XmlElement("captions")]
    public List<LocalizationCaptions> Captions { get; set; } = [];

    [XmlElement("mode")]
    public List<GameConfigurationMode> NestedModes { get; set; } = [];

    /// <summary>The place among the enabled modes of its list.</summary>
    [XmlIgnore]
    public int Index { get; set; }

    /// <summary>Players online; the smallest number until the server has told.</summary>
    [XmlIgnore]
    public int PlayersCount { get; set; } = int.MinValue;

    [XmlIgnore]
    public GameConfigurationServer Server
    {
        get => _server ??= new GameConfigurationServer();
        set => _server = value;
    }

    /// <summary>As the configuration says, whatever a developer chose since.</summary>
    public int ConfiguredServerId => _configuredServerId ?? ServerId;

    public bool IsContainer => NestedModes.Count > 0;
    public bool IsBoss => Type == GlobalGameType.BossBeeQueen;

    /// <summary>Only for modes whose type is a single game.</summary>
    public GameType GameType => Type.ToGameType();

    public bool SupportsLeaderboard => !IsContainer && Type.FindGameType()?.IsSupportLeaderboards() == true;
    public LocalizationCaptions CurrentCaptions => GetCaptions(LangResources.CurrentLanguage);

    public void MoveTo(GameConfigurationServer server)
    {
        _configuredServerId ??= ServerId;
        (Server, ServerId) = (server, server.Id);
    }

    public bool IsGameTypeEquals(GameType other) => !IsContainer && Type.FindGameType() == other;

    /// <summary>The configuration's texts, else the game's own, else the English ones, else the type's name.</summary>
    public LocalizationCaptions GetCaptions(string code)
    {
        var found = Captions.FindAll(c => string.Equals(c.LanguageCode, code, StringComparison.OrdinalIgnoreCase));
        if (found.Count > 1)
            Log.Warn($"There is more than one caption for {Type} language {code}! Taking first of course.");
        if (found.Count > 0)
            return found[0];

        if (LangResources.TryGet(out var top, Type.ToString(), CaptionsSheet, false))
        {
            Log.Warn($"There is no captions for {Type} language {code}! Taking defaults from Google Sheets.");
            return new LocalizationCaptions
            {
                Top = top,
                Bottom = LangResources.Get(Type + "Description", CaptionsSheet),
                LanguageCode = code
            };
        }

        if (Captions.Exists(c => string.Equals(c.LanguageCode, "en", StringComparison.OrdinalIgnoreCase)))
        {
            Log.Warn($"There is no captions for {Type} language {code} and no default in Google Sheets! Taking en for this mode.");
            return GetCaptions("en");
        }

        return new LocalizationCaptions { Top = Type.ToCamelCase(), Bottom = "", LanguageCode = code };
    }

    public void SetOnlineCount(int roomOnline)
    {
        PlayersCount = roomOnline;
        Log.Info(() => $"SetOnlineCount: {roomOnline} for {this}");
    }

    public override string ToString() =>
        $"{Type}:{GetCaptions("en").Top} : {Server} ServerId: {ServerId} RoomId: {RoomId} PlayersCount: {PlayersCount}";
}
