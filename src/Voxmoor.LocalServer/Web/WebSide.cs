/*
 * Runs one Kestrel host on two sockets: HTTPS for the client's services and plain HTTP for the
 * pages. The constructor opens both sockets, derives the addresses and the settings text from
 * their ports, and starts the host in the background. Requests pass through AnswerAsync, which
 * leaves those over HTTPS to ServeAsync and the others to Pages, then writes the result.
 * DisposeAsync is the way to end the host, since its lifetime object reacts to no signal.
 */
using System.Net;
using System.Net.Sockets;
using System.Security.Cryptography.X509Certificates;
using System.Text;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Http;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.Hosting;
using SkiaSharp;
using Voxmoor.LocalServer.Common;
using Voxmoor.LocalServer.Net;
using Voxmoor.LocalServer.Play;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.Terrain;

namespace Voxmoor.LocalServer.Web;

/// <summary>
/// What the server offers beside the game. The client's services (configuration, problem reports, map pictures) speak HTTPS with the
/// server's own authority. The pages speak plain HTTP: a browser doesn't know that authority, and they never leave this machine.
/// </summary>
internal sealed class WebSide : IAsyncDisposable
{
    /// <summary>Room for a problem report with a full log.</summary>
    public const int MostBodyBytes = 4 << 20;

    /// <summary>
    /// Used both for the addresses in ClientSettings and for the routes in ServeAsync, so that the
    /// two can't drift apart.
    /// </summary>
    private const string Maps = "/maps", Echo = "/address";

    private readonly Realm _realm;
    private readonly int _gamePort;
    private readonly ReportInbox _reports;
    /// <summary>
    /// Drawn at the first request for it and then kept. Requests that come at the same time wait
    /// for one drawing.
    /// </summary>
    private readonly Lazy<byte[]> _creativeMap;
    private readonly Pages _pages;
    /// <summary>
    /// A failed start is stored in this task and comes to light when DisposeAsync awaits it.
    /// </summary>
    private readonly Task<WebApplication> _host;

    public WebSide(Realm realm, Certificates certificates, int gamePort)
    {
        (_realm, _gamePort) = (realm, gamePort);
        _reports = new ReportInbox(Path.Combine(realm.Options.DataFolder, ReportInbox.FolderName), realm.Log);
        _creativeMap = new Lazy<byte[]>(DrawCreativeMap);
        _pages = new Pages(realm);

        // Whoever connects waits from now on. A player needn't wait until the host is there.
        var services = LastPorts.Listen(realm.Options.ServicesPort, realm.Options.ClientSettingsPath, "ConfigurationServer").Server;
        var pages = LastPorts.Listen(realm.Options.PagesPort, realm.Options.ClientSettingsPath, "WebSite").Server;
        // The port is read from the bound socket, so the address is right whichever port was
        // opened, and before the host has started.
        ServicesAddress = $"https://localhost:{PortOf(services)}";
        PagesAddress = $"http://localhost:{PortOf(pages)}";
        _host = Task.Run(() => StartAsync(services, pages, certificates.Server));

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

    public string ServicesAddress { get; }

    public string PagesAddress { get; }

    /// <summary>The text of a settings file that leads a client to all of this.</summary>
    public string ClientSettings { get; }

    /// <summary>
    /// Waits for the start to finish first, so that a host still starting isn't left running.
    /// </summary>
    public async ValueTask DisposeAsync() => await (await _host).DisposeAsync();

    private static int PortOf(Socket listener) => ((IPEndPoint)listener.LocalEndPoint!).Port;

    private async Task<WebApplication> StartAsync(Socket services, Socket pages, X509Certificate2 certificate)
    {
        // The empty builder brings no server and no configuration of its own. What the host needs
        // is added by hand below.
        var builder = WebApplication.CreateEmptyBuilder(new WebApplicationOptions());
        builder.Services.AddSingleton<IHostLifetime, OwnersLifetime>();
        // Kestrel asks for a socket for each end point, and gets the ones already listening
        // instead of binding the ports again. What isn't the services' end point gets the pages'
        // socket, so a third Listen would need a case of its own here.
        builder.WebHost.UseKestrelCore()
            .UseSockets(sockets => sockets.CreateBoundListenSocket = place => place.Equals(services.LocalEndPoint) ? services : pages)
            .ConfigureKestrel(server =>
            {
                // ReportInbox uses the same number as its memory threshold, so a form that is let
                // in stays in memory.
                server.Limits.MaxRequestBodySize = MostBodyBytes;
                server.Listen(services.LocalEndPoint!, secure => secure.UseHttps(certificate));
                server.Listen(pages.LocalEndPoint!);
            });
        var host = builder.Build();
        // Only registers the handler for all requests and returns. The listening begins with
        // StartAsync.
        host.Run(AnswerAsync);
        await host.StartAsync();
        return host;
    }

    private async Task AnswerAsync(HttpContext context)
    {
        try
        {
            // The scheme tells the two sockets apart: a service path asked for over plain HTTP
            // goes to Pages, which doesn't know it.
            var answer = await (context.Request.IsHttps ? ServeAsync(context.Request) : _pages.AnswerAsync(context.Request));
            // Must come before the result is executed, as headers can't be changed once the
            // response has started.
            context.Response.Headers.CacheControl = "no-store";
            await answer.ExecuteAsync(context);
        }
        catch (Exception e) when (e is not BadHttpRequestException)
        {
            // Thrown again after logging, so that Kestrel still ends the request as failed. A
            // BadHttpRequestException, such as for a body over the limit, passes by unlogged.
            _realm.Log.Write($"A web request failed: {e}");
            throw;
        }
    }

    /// <summary>
    /// Method and path are matched together, so a known path with the wrong method gets 404, not
    /// 405 as in Pages.
    /// </summary>
    private async Task<IResult> ServeAsync(HttpRequest request) => (request.Method, request.Path.Value) switch
    {
        ("GET", "/config/php/Configuration.php") =>
            Results.Text(ServedConfiguration.Read(_realm.Options.DataFolder, _gamePort, _realm.Now), "text/xml", Encoding.UTF8),
        ("POST", "/send/") => await _reports.TakeAsync(request),
        ("GET", Echo) => Results.Text($"{request.HttpContext.Connection.RemoteIpAddress}"),
        ("GET", $"{Maps}/Creative.png") => Results.Bytes(_creativeMap.Value, "image/png"),
        _ => Results.NotFound(),
    };

    private byte[] DrawCreativeMap()
    {
        // The seed comes from the room kind and the server's seed option. Draw has to deliver four
        // bytes for each of Size times Size pixels, in the order red, green, blue, opacity, to fit
        // the image described below.
        var pixels = new MapPicture(RoomList.SeedOf(RoomKind.Creative, _realm.Options.Seed)).Draw();
        using var picture = SKImage.FromPixelCopy(new SKImageInfo(MapPicture.Size, MapPicture.Size, SKColorType.Rgba8888), pixels);
        using var file = picture.Encode(SKEncodedImageFormat.Png, 100);
        return file.ToArray();
    }

    /// <summary>The usual one takes Ctrl+C for itself: the game couldn't be ended by asking twice.</summary>
    private sealed class OwnersLifetime : IHostLifetime
    {
        /// <summary>
        /// Both methods have nothing to wait for: the host starts at once, and its end is left to
        /// whoever disposes of it.
        /// </summary>
        public Task WaitForStartAsync(CancellationToken cancellation) => Task.CompletedTask;

        public Task StopAsync(CancellationToken cancellation) => Task.CompletedTask;
    }
}
