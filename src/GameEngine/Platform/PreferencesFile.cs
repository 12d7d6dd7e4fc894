/*
 * Stores int, float and string values as JSON, with one section for each type so that the type
 * survives a reload. Read gives an empty result for a missing file; when reading fails, it moves
 * the file aside, takes the values from the spare and writes them back. Write fills a temporary
 * file and renames it over the old one, then has the spare do the same. The spare is a second
 * instance of this class with its own read-only flag.
 */
using System.Text.Json;
using System.Text.Json.Serialization;
using GameEngine.Diagnostics;

namespace GameEngine.Platform;

/// <summary>
/// One file of preferences, readable by its owner only. A new version replaces the old one as a whole, so a crash leaves
/// one or the other. A damaged file is set aside and kept.
/// </summary>
/// <param name="hasSpare">Everything is written twice, and the spare copy stands in for a damaged file.</param>
internal sealed class PreferencesFile(string path, bool hasSpare = false)
{
    /// <summary>
    /// Lets NaN and the infinities be written as strings; by default the serializer throws on them.
    /// </summary>
    private static readonly JsonSerializerOptions Format = new()
    {
        WriteIndented = true,
        NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals,
    };

    /// <summary>
    /// Built without a spare of its own, which ends the recursion after one copy.
    /// </summary>
    private readonly PreferencesFile? _spare = hasSpare ? new PreferencesFile(path + ".spare") : null;

    // Set when an existing file could neither be read nor moved: it must not be overwritten.
    private bool _readOnly;

    public IReadOnlyDictionary<string, object> Read()
    {
        var values = new Dictionary<string, object>();
        if (!File.Exists(path))
            return values;
        try
        {
            var content = JsonSerializer.Deserialize<Content>(File.ReadAllText(path), Format) ??
                          throw new JsonException("The file is empty");
            foreach (var (key, value) in content.Integers)
                values[key] = value;
            foreach (var (key, value) in content.Floats)
                values[key] = value;
            // A single null text makes the whole file count as damaged. A key found in several
            // sections keeps the value read last, so a text wins over a number.
            foreach (var (key, value) in content.Texts)
                values[key] = value ?? throw new JsonException($"{key} has no value");
            return values;
        }
        catch (Exception e)
        {
            // Any exception counts as damage, even the NullReferenceException from a section that
            // is null in the file. This must precede the Write below, which would otherwise
            // replace the damaged file.
            SetAside(e);
            var spared = _spare?.Read() ?? new Dictionary<string, object>();
            if (spared.Count > 0)
                Write(spared);
            return spared;
        }
    }

    /// <returns>Whether the values are on the disk.</returns>
    public bool Write(IEnumerable<KeyValuePair<string, object>> values)
    {
        if (_readOnly)
            return false;
        var content = new Content();
        foreach (var (key, value) in values)
        {
            // A value of another type fails at the cast to string, before any file is touched.
            if (value is int integer)
                content.Integers[key] = integer;
            else if (value is float number)
                content.Floats[key] = number;
            else
                content.Texts[key] = (string)value;
        }

        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
            var temporary = path + ".new";
            // CreateNew fails on a leftover from an interrupted write, and the Unix mode applies
            // only to a file that is newly created.
            File.Delete(temporary);
            using (var file = new FileStream(temporary, OwnerOnly()))
            {
                JsonSerializer.Serialize(file, content, Format);
                // Forces the content to the disk before the rename makes it the current version.
                file.Flush(true);
            }

            File.Move(temporary, path, true);
            // Enumerates the values a second time, so the sequence must allow that. False can also
            // mean that only the spare failed.
            return _spare?.Write(values) ?? true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            EngineConsole.Exception(e, $"Preferences can't be written to {path}");
            return false;
        }
    }

    private static FileStreamOptions OwnerOnly()
    {
        var options = new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write };
        // Setting this property on Windows throws.
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        return options;
    }

    private void SetAside(Exception reason)
    {
        var aside = $"{path}.damaged-{DateTime.UtcNow:yyyyMMdd-HHmmss-fff}";
        try
        {
            // Doesn't overwrite: if the target name is taken, the move fails and the file becomes
            // read-only below.
            File.Move(path, aside);
            EngineConsole.Exception(reason, $"Damaged preferences were set aside as {aside}");
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            // Stays set for the life of this instance, so each later Write returns false.
            _readOnly = true;
            EngineConsole.Exception(reason, $"Preferences in {path} can't be read and are left alone");
        }
    }

    private sealed class Content
    {
        /// <summary>
        /// Ordinal sorting makes the order of keys in the file independent of the culture.
        /// </summary>
        public SortedDictionary<string, int> Integers { get; set; } = new(StringComparer.Ordinal);
        public SortedDictionary<string, float> Floats { get; set; } = new(StringComparer.Ordinal);
        public SortedDictionary<string, string?> Texts { get; set; } = new(StringComparer.Ordinal);
    }
}
