using System.Net;
using Voxmoor.LocalServer.Net;
using Voxmoor.LocalServer.Play;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.Terrain;

namespace Voxmoor.LocalServer.Web;

/// <summary>
/// What the server offers beside the game. The client's services (configuration, problem reports, map pictures) speak HTTPS with the
/// server's own authority. The pages speak plain HTTP: a browser doesn't know that authority, and they never leave this machine.
/// </summary>
internal sealed class WebSide : IDisposable
{
    private const string Maps = "/maps", Echo = "/address";

    private readonly Realm _realm;
    private readonly int _gamePort;
    private readonly ReportInbox _reports;
    private readonly Lazy<byte[]> _creativeMap;
    private readonly HttpHost _services;
    private readonly HttpHost _pages;

    public WebSide(Realm realm, Certificates certificates, int gamePort)
    {
        (_realm, _gamePort) = (realm, gamePort);
        _reports = new ReportInbox(Path.Combine(realm.Options.DataFolder, ReportInbox.FolderName), realm.Log);
        _creativeMap = new Lazy<byte[]>(DrawCreativeMap);
        _services = new HttpHost(realm.Options.ServicesPort, certificates.Server, request => Task.Run(() => Answer(request)), realm.Log);
        try
        {
            _pages = new HttpHost(realm.Options.PagesPort, null, new Pages(realm).AnswerAsync, realm.Log);
        }
        catch
        {
            _services.Dispose();
            throw;
        }

        ClientSettings = $"""
            # Written by the local server at each start. To play there: ./run --settings THIS-FILE
            GameServer = localhost:{gamePort}
            TrustedRoot = {Path.GetFullPath(certificates.RootPath)}
            ConfigurationServer = {ServicesAddress}
            ProblemReportServer = {ServicesAddress}
            AddressEchoPage = {ServicesAddress}{Echo}
            ProbePage = {ServicesAddress}{Echo}
            MapPictures = {ServicesAddress}{Maps}
            WebSite = {PagesAddress}{Pages.Home}
            Forum = {PagesAddress}{Pages.Forum}
            TwitterPostPage = {PagesAddress}{Pages.Share}
            FacebookSharePage = {PagesAddress}{Pages.Share}
            SupportPage = {PagesAddress}{Pages.Help}
            StorePage = {PagesAddress}{Pages.Store}
            TermsOfServicePage = {PagesAddress}{Pages.Terms}
            PrivacyPolicyPage = {PagesAddress}{Pages.Privacy}

            """;
    }

    public string ServicesAddress => _services.Address;

    public string PagesAddress => _pages.Address;

    /// <summary>The text of a settings file that leads a client to all of this.</summary>
    public string ClientSettings { get; }

    public void Dispose()
    {
        _services.Dispose();
        _pages.Dispose();
    }

    private HttpAnswer Answer(HttpRequest request) => (request.Method, request.Path) switch
    {
        ("GET", "/config/php/Configuration.php") => HttpAnswer.Text(ServedConfiguration.Read(_realm.Options.DataFolder, _gamePort, _realm.Now), "xml"),
        ("POST", "/send/") => _reports.Take(request),
        ("GET", Echo) => HttpAnswer.Text($"{request.Sender}"),
        ("GET", $"{Maps}/Creative.png") => new HttpAnswer(HttpStatusCode.OK, "image/png", _creativeMap.Value),
        _ => HttpAnswer.Refusal(HttpStatusCode.NotFound),
    };

    private byte[] DrawCreativeMap() =>
        Png.Encode(new MapPicture(RoomList.SeedOf(RoomKind.Creative, _realm.Options.Seed)).Draw(), MapPicture.Size, MapPicture.Size);
}
