/*
 * Tests the web side of the local server: the configuration it hands out, the inbox for reports,
 * the pages for a browser and the choice of ports. The services are reached over HTTPS by a client
 * that accepts the server's own root certificate, the pages over plain HTTP. Most tests use the
 * fixture's server, while the one about ports starts a second server on a folder of its own, with
 * the first still running.
 */
using System.Net;
using System.Net.Sockets;
using System.Security.Cryptography.X509Certificates;
using System.Xml.Linq;
using Voxmoor.LocalServer.Web;

namespace Voxmoor.LocalServer.Tests;

public sealed class WebTests(ServerFixture fixture) : IClassFixture<ServerFixture>
{
    private static CancellationToken Cancellation => TestContext.Current.CancellationToken;

    private LocalGameServer Server => fixture.Server;

    [Theory]
    [InlineData("2027-02-14", "ValentinesDay")]
    [InlineData("2027-03-17", "SaintPatricksDay")]
    [InlineData("2027-10-31", "Halloween")]
    [InlineData("2027-12-31", "Christmas")]
    [InlineData("2028-01-01", null)]
    public void TheConfigurationNamesTheSeasonAndThePort(DateTime day, string? season)
    {
        var configuration = XElement.Parse(ServedConfiguration.Read(Server.Realm.Options.DataFolder, 1234, day));
        // The cast gives null for a missing element, so the row without a season demands that the
        // element is absent.
        Assert.Equal(season, (string?)configuration.Element("seasonalResources"));
        Assert.Equal(1234, (int?)configuration.Element("server")!.Attribute("port"));
    }

    [Fact]
    public async Task ReportsAreBoundedAndAutomaticOnesLeaveThoseOfPlayersAlone()
    {
        using var client = ClientThatTrustsTheServer();
        Assert.Equal(HttpStatusCode.OK, await Report(client, "manual", "Grüße"));
        // Counts up to and including the limit, which is one report too many, so the first
        // automatic one has to give way.
        for (var i = 0; i <= ReportInbox.MostOfAType; i++)
            await Report(client, "auto", $"error {i};");
        // A type that climbs out of its folder is refused instead of being used as part of a path.
        Assert.Equal(HttpStatusCode.BadRequest, await Report(client, "../../manual", "a path"));
        // The message alone is as long as the whole body may be, and the form around it pushes the
        // request over the limit.
        Assert.Equal(HttpStatusCode.RequestEntityTooLarge, await Report(client, "auto", new string('x', WebSide.MostBodyBytes)));

        var kept = Directory.GetFiles(Path.Combine(Server.Realm.Options.DataFolder, ReportInbox.FolderName)).Select(File.ReadAllText).ToList();
        // The automatic reports up to their limit, and the one by a player, which came first and
        // must still be there.
        Assert.Equal(ReportInbox.MostOfAType + 1, kept.Count);
        Assert.Contains("type: manual\nmessage: Grüße\n\nthe log", kept);
        Assert.DoesNotContain(kept, report => report.Contains("error 0;"));
    }

    [Fact]
    public async Task EveryPageOfTheSettingsOpensInAPlainBrowserAndNoServiceDoes()
    {
        using var browser = new HttpClient();
        // Each line reads "name = address", and only the part behind the last " = " is kept.
        var addresses = Server.ClientSettings.Split('\n').Select(line => line.Split(" = ")[^1]).ToList();
        var pages = addresses.FindAll(address => address.StartsWith("http://", StringComparison.Ordinal));
        // The prefix leaves out the services, which are under https. The count makes sure that the
        // loop below doesn't pass on an empty or shortened list.
        Assert.Equal(8, pages.Count);
        foreach (var page in pages.Append($"{Server.PagesAddress}/store/details?id=x&reviews=true").Append($"{Server.PagesAddress}/store/search?q=x"))
            Assert.Contains("<h1>", await browser.GetStringAsync(page, Cancellation));
        Assert.Equal(HttpStatusCode.NotFound, (await browser.GetAsync($"{Server.PagesAddress}/config/php/Configuration.php", Cancellation)).StatusCode);
        // This client doesn't know the root certificate, so the connection fails before there is
        // an answer with a status.
        await Assert.ThrowsAsync<HttpRequestException>(() => browser.GetAsync($"{Server.ServicesAddress}/address", Cancellation));
    }

    [Fact]
    public async Task AServerStartsOnOtherPortsWhenItsLastOnesAreTaken()
    {
        var folder = Directory.CreateTempSubdirectory("voxmoor-ports").FullName;
        int free;
        // Port 0 lets the system choose a free one. It is released at the end of the block, before
        // the server starts.
        using (var listener = new TcpListener(IPAddress.Loopback, 0))
        {
            listener.Start();
            free = ((IPEndPoint)listener.LocalEndpoint).Port;
        }
        // The third is still free when the server begins to start, and is taken by the second.
        File.WriteAllText(
            Path.Combine(folder, "settings.ini"),
            $"GameServer = localhost:{Server.Port}\nConfigurationServer = https://localhost:{free}\nWebSite = http://localhost:{free}/");
        await using (var server = await ServerFixture.StartAsync(folder))
        {
            int[] ports = [server.Port, new Uri(server.ServicesAddress).Port, new Uri(server.PagesAddress).Port];
            // Except drops the port that is taken and any repeats, so three are left only if all
            // three are new and differ from each other.
            Assert.Equal(3, ports.Except([Server.Port]).Distinct().Count());
        }
        // Comes after the server has been disposed of, so that it no longer works in the folder.
        Directory.Delete(folder, recursive: true);
    }

    private async Task<HttpStatusCode> Report(HttpClient client, string type, string message)
    {
        // The third part also gets a file name, which makes it an uploaded file and not a plain
        // field.
        using var form = new MultipartFormDataContent
        {
            { new StringContent(type), "type" }, { new StringContent(message), "message" }, { new StringContent("the log"), "data", "data" },
        };
        return (await client.PostAsync($"{Server.ServicesAddress}/send/", form, Cancellation)).StatusCode;
    }

    private HttpClient ClientThatTrustsTheServer()
    {
        // With custom root trust only the certificates added to the policy's own store count as
        // roots, whatever the machine trusts. Revocation is not looked up.
        var policy = new X509ChainPolicy { TrustMode = X509ChainTrustMode.CustomRootTrust, RevocationMode = X509RevocationMode.NoCheck };
        policy.CustomTrustStore.ImportFromPemFile(Server.RootCertificatePath);
        // Waits for the server's leave before it sends a body, so that it also gets the answer to one that is too large.
        var handler = new SocketsHttpHandler { SslOptions = { CertificateChainPolicy = policy } };
        return new HttpClient(handler) { DefaultRequestHeaders = { ExpectContinue = true } };
    }
}
