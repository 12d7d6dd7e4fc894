using System.Net;
using System.Net.Sockets;
using System.Security.Cryptography.X509Certificates;
using System.Text;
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
        Assert.Equal(season, (string?)configuration.Element("seasonalResources"));
        Assert.Equal(1234, (int?)configuration.Element("server")!.Attribute("port"));
    }

    [Fact]
    public async Task ReportsAreBoundedAndAutomaticOnesLeaveThoseOfPlayersAlone()
    {
        using var client = ClientThatTrustsTheServer();
        Assert.Equal(HttpStatusCode.OK, await Report(client, "manual", "Grüße"));
        for (var i = 0; i <= ReportInbox.MostOfAType; i++)
            await Report(client, "auto", $"error {i};");
        Assert.Equal(HttpStatusCode.BadRequest, await Report(client, "../../manual", "a path"));

        var kept = Directory.GetFiles(Path.Combine(Server.Realm.Options.DataFolder, ReportInbox.FolderName)).Select(File.ReadAllText).ToList();
        Assert.Equal(ReportInbox.MostOfAType + 1, kept.Count);
        Assert.Contains("type: manual\nmessage: Grüße\n\nthe log", kept);
        Assert.DoesNotContain(kept, report => report.Contains("error 0;"));
    }

    [Fact]
    public async Task EveryPageOfTheSettingsOpensInAPlainBrowserAndNoServiceDoes()
    {
        using var browser = new HttpClient();
        var addresses = Server.ClientSettings.Split('\n').Select(line => line.Split(" = ")[^1]).ToList();
        var pages = addresses.FindAll(address => address.StartsWith("http://", StringComparison.Ordinal));
        Assert.Equal(8, pages.Count);
        foreach (var page in pages.Append($"{Server.PagesAddress}/store/details?id=x&reviews=true").Append($"{Server.PagesAddress}/store/search?q=x"))
            Assert.Contains("<h1>", await browser.GetStringAsync(page, Cancellation));
        Assert.Equal(HttpStatusCode.NotFound, (await browser.GetAsync($"{Server.PagesAddress}/config/php/Configuration.php", Cancellation)).StatusCode);
        await Assert.ThrowsAsync<HttpRequestException>(() => browser.GetAsync($"{Server.ServicesAddress}/address", Cancellation));
    }

    [Theory]
    [InlineData("nonsense", 400)]
    [InlineData("POST / HTTP/1.1\r\nContent-Length: -1", 400)]
    [InlineData("POST / HTTP/1.1\r\ncontent-length: 99999999999", 413)]
    [InlineData("POST / HTTP/1.1\r\nTransfer-Encoding: chunked", 411)]
    [InlineData("GET /../certificates/server.pfx HTTP/1.1", 404)]
    public async Task BadRequestsAreRefused(string head, int status)
    {
        using var client = new TcpClient("localhost", new Uri(Server.PagesAddress).Port);
        await client.GetStream().WriteAsync(Encoding.ASCII.GetBytes($"{head}\r\n\r\n"), Cancellation);
        using var answer = new StreamReader(client.GetStream());
        Assert.StartsWith($"HTTP/1.1 {status} ", await answer.ReadLineAsync(Cancellation));
    }

    private async Task<HttpStatusCode> Report(HttpClient client, string type, string message)
    {
        using var form = new MultipartFormDataContent
        {
            { new StringContent(type), "type" }, { new StringContent(message), "message" }, { new StringContent("the log"), "data", "data" },
        };
        return (await client.PostAsync($"{Server.ServicesAddress}/send/", form, Cancellation)).StatusCode;
    }

    private HttpClient ClientThatTrustsTheServer()
    {
        var policy = new X509ChainPolicy { TrustMode = X509ChainTrustMode.CustomRootTrust, RevocationMode = X509RevocationMode.NoCheck };
        policy.CustomTrustStore.ImportFromPemFile(Server.RootCertificatePath);
        return new HttpClient(new SocketsHttpHandler { SslOptions = { CertificateChainPolicy = policy } });
    }
}
