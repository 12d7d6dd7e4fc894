/*
 * Checks both halves of problem reporting: the sender that posts a report as a form, and the
 * service that turns logged errors into reports. The sender talks to a local TCP listener, and the
 * test answers the request by hand and compares the raw body. The service gets a recording sender
 * instead, so no network is involved. Facts supplies fixed device and header texts to make the
 * expected form predictable.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;
using GameEngine.Diagnostics;
using Shared.ProblemReport;
using Xunit;
using Zorv.Service;

namespace Zorv.Tests;

public sealed class ProblemReportTests : IDisposable
{
    private readonly LogCapture _log = new();

    public void Dispose() => _log.Dispose();

    private sealed class Facts : IProblemReportDataProvider
    {
        public string GetDeviceInfo() => "device";
        public string GetHeader() => "HEADER\n";
    }

    /// <summary>
    /// Keeps only the message of each report and accepts it at once, raising the event before it
    /// returns.
    /// </summary>
    private sealed class Sent : IProblemReportSender
    {
        public List<string> Messages { get; } = [];
        public bool AutoReportsEnabled { get; set; } = true;

        public event Action? ReportSent;

        public bool Send(string fromEmail, string message, ProblemReportType type, string subjectSuffix, string? stacktrace = null, string? logDump = null)
        {
            Messages.Add(message);
            ReportSent?.Invoke();
            return true;
        }
    }

    [Fact]
    public async Task AReportIsOneFormWithTheHistory()
    {
        // Port 0 lets the system pick a free port, which is read back for the address below.
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        var sender = new ProblemReportSender("vxmr", "164", $"http://127.0.0.1:{((IPEndPoint)listener.LocalEndpoint).Port}/send/", true, new Facts());
        var sent = new TaskCompletionSource();
        sender.ReportSent += () => sent.TrySetResult();

        // Send returns true before any answer has come, as the listener is served only further
        // down. The same report sent again is refused.
        Assert.True(sender.Send("a@b", " Error: Bäh", ProblemReportType.Auto, "", null, "log\n"));
        Assert.False(sender.Send("a@b", " Error: Bäh", ProblemReportType.Auto, "", null, "log\n"));

        var request = await Answer(listener);
        await sent.Task.WaitAsync(TimeSpan.FromSeconds(5), TestContext.Current.CancellationToken);
        // The boundary is taken from the request and replaced by B, so the expected text can be
        // fixed. The comparison starts at the subject part, so whatever precedes it is left
        // unchecked.
        var boundary = request.Split("boundary=")[1].Split('\r')[0];
        var body = request[(request.IndexOf("\r\n\r\n", StringComparison.Ordinal) + 4)..];
        Assert.Equal(
            $"\r\n--B\r\nContent-Disposition: form-data; name=\"subject\";\r\n\r\n Error: Bäh [[Dev_build] APR (device)]" +
            $"\r\n--B\r\nContent-Disposition: form-data; name=\"fromEmail\";\r\n\r\na@b" +
            $"\r\n--B\r\nContent-Disposition: form-data; name=\"message\";\r\n\r\n Error: Bäh" +
            $"\r\n--B\r\nContent-Disposition: form-data; name=\"data\"; filename=\"data\"\r\nContent-Type: application/octet-stream\r\n\r\n" +
            "HEADER\nlog\nHEADER\n\r\n--B--\r\n",
            body.Replace(boundary, "B")[body.Replace(boundary, "B")
                .IndexOf("\r\n--B\r\nContent-Disposition: form-data; name=\"subject\"", StringComparison.Ordinal)..]);

        sender.AutoReportsEnabled = false;
        Assert.False(sender.Send("", "x", ProblemReportType.General, ""));
    }

    [Fact]
    public void ErrorsOfLoggersAndOfTheEngineAreReportedOnce()
    {
        var sent = new Sent();
        // The list names texts that must not be reported. It is matched without regard to case, so
        // it covers the RESET error below.
        var service = new ErrorReportService(sent, ["Connection reset"]);
        try
        {
            Log.Error("A message that is longer than forty characters, by far");
            EngineConsole.Exception(new InvalidOperationException("broken"));
            EngineConsole.Exception(new InvalidOperationException("broken"));
            EngineConsole.Error("connection RESET by peer");
            EngineConsole.Warn("warning");
            // Five messages give two reports: the repeated exception, the ignored text and the
            // warning are left out. The cut at 48 leaves the prefix of 8 characters and 40 of the
            // message.
            Assert.Equal([" Error: A message that is longer than forty char", " Error: [ULH] Uncaught InvalidOperationException"],
                sent.Messages.Select(m => m[..Math.Min(m.Length, 48)]));
        }
        finally
        {
            // The event is static, so without this the service would go on handling messages of
            // later tests, even after a failed assertion.
            EngineConsole.MessageReceived -= service.EngineLogHandler;
        }
    }

    private static async Task<string> Answer(TcpListener listener)
    {
        using var client = await listener.AcceptTcpClientAsync(TestContext.Current.CancellationToken);
        var stream = client.GetStream();
        var text = "";
        var buffer = new byte[8192];
        // A request may arrive in several pieces, so reading goes on until the closing boundary,
        // which ends in two dashes and a line break.
        while (!text.EndsWith("--\r\n", StringComparison.Ordinal))
            text += Encoding.UTF8.GetString(buffer, 0, await stream.ReadAsync(buffer, TestContext.Current.CancellationToken));
        // The sender raises ReportSent only after an answer, so the test would time out without
        // this one.
        await stream.WriteAsync("HTTP/1.1 200 OK\r\nContent-Length: 0\r\n\r\n"u8.ToArray(), TestContext.Current.CancellationToken);
        return text;
    }
}
