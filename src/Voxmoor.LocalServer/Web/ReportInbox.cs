using System.Net;
using System.Net.Http.Headers;
using System.Text;
using System.Text.RegularExpressions;
using Voxmoor.LocalServer.Common;

namespace Voxmoor.LocalServer.Web;

/// <summary>
/// Keeps problem reports as text files. Of each type only the newest stay, so that a flood of automatic reports neither fills the
/// disk nor pushes out what players wrote.
/// </summary>
internal sealed partial class ReportInbox(string folder, ILog log)
{
    public const string FolderName = "reports";
    public const int MostOfAType = 30;

    private const string LogField = "data";

    private readonly Lock _files = new();

    public HttpAnswer Take(HttpRequest request)
    {
        var fields = ReadForm(request);
        if (fields.Find(field => field.Name == "type").Value is not ({ } type and ("manual" or "auto" or "feedback")))
            return HttpAnswer.Refusal(HttpStatusCode.BadRequest);
        var text = string.Concat(fields.Select(field => field.Name == LogField ? $"\n{field.Value}" : $"{field.Name}: {field.Value}\n"));
        lock (_files)
        {
            Directory.CreateDirectory(folder);
            var name = $"{DateTime.UtcNow:yyyy-MM-dd-HHmmss-fffffff}-{type}.txt";
            PrivateFile.Write(Path.Combine(folder, name), Encoding.UTF8.GetBytes(text));
            foreach (var old in Directory.GetFiles(folder, $"*-{type}.txt").OrderDescending(StringComparer.Ordinal).Skip(MostOfAType))
                File.Delete(old);
            log.Write($"A problem report has arrived: {Path.Combine(folder, name)}");
        }

        return HttpAnswer.Text("OK");
    }

    /// <summary>The fields of a multipart form, in their order; none for any other body.</summary>
    private static List<(string Name, string Value)> ReadForm(HttpRequest request)
    {
        if (!MediaTypeHeaderValue.TryParse(request.ContentType, out var type) ||
            type.Parameters.FirstOrDefault(parameter => parameter.Name == "boundary")?.Value is not { } boundary)
            return [];
        var parts = $"\r\n{Encoding.UTF8.GetString(request.Body)}".Split($"\r\n--{boundary.Trim('"')}");
        return
        [
            .. from part in parts
            let halves = part.Split("\r\n\r\n", 2)
            let name = FieldName().Match(halves[0])
            where halves.Length == 2 && name.Success
            select (name.Groups[1].Value, halves[1]),
        ];
    }

    [GeneratedRegex("""\bname="?(\w+)""")]
    private static partial Regex FieldName();
}
