using System.Text;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Http.Features;
using Voxmoor.LocalServer.Common;

namespace Voxmoor.LocalServer.Web;

/// <summary>
/// Keeps problem reports as text files. Of each type only the newest stay, so that a flood of automatic reports neither fills the
/// disk nor pushes out what players wrote.
/// </summary>
internal sealed class ReportInbox(string folder, ILog log)
{
    public const string FolderName = "reports";
    public const int MostOfAType = 30;

    private readonly Lock _files = new();

    public async Task<IResult> TakeAsync(HttpRequest request)
    {
        // In memory: a large part would lie in the system's folder for temporary files.
        var form = request.HasFormContentType ? await request.ReadFormAsync(new FormOptions { MemoryBufferThreshold = WebSide.MostBodyBytes }) : null;
        if (form?["type"] is not [("manual" or "auto" or "feedback") and var type])
            return Results.BadRequest();
        var text = new StringBuilder();
        foreach (var (name, value) in form)
            text.Append($"{name}: {value}\n");
        foreach (var file in form.Files)
            text.Append($"\n{await new StreamReader(file.OpenReadStream()).ReadToEndAsync()}");
        lock (_files)
        {
            Directory.CreateDirectory(folder);
            var path = Path.Combine(folder, $"{DateTime.UtcNow:yyyy-MM-dd-HHmmss-fffffff}-{type}.txt");
            PrivateFile.Write(path, Encoding.UTF8.GetBytes($"{text}"));
            foreach (var old in Directory.GetFiles(folder, $"*-{type}.txt").OrderDescending(StringComparer.Ordinal).Skip(MostOfAType))
                File.Delete(old);
            log.Write($"A problem report has arrived: {path}");
        }

        return Results.Text("OK");
    }
}
