/*
 * Writes one damaged file for each case into a temporary folder and starts the whole game on it
 * twice. Files gives each case its path, a piece of the expected log line and a function that
 * makes the bytes; the keys are the theory's data. Links to the shipped content lie in the same
 * folder, so the game finds its own files beside the damaged one. Modes and Text build
 * configurations, while Sound alters a copy of the shipped music.
 */
using System.Buffers.Binary;
using System.Text;
using GameEngine.Graphics;
using GameEngine.Resources;
using Voxmoor.LocalServer.Web;
using Voxmoor.Tools;
using Xunit;

namespace Voxmoor.Tests.Program;

/// <summary>
/// What a server hands out and what a pack brings was made by somebody else. Damaged or meant to harm, it costs a line in the log:
/// the game goes on with its own, now and at the next start.
/// </summary>
public sealed class ForeignFilesTests : IDisposable
{
    private const string Configuration = $"server/{ServedConfiguration.FileName}";
    /// <summary>
    /// Relative to the temporary folder. Both also serve as the text to look for in the log, which
    /// must name the file.
    /// </summary>
    private const string Picture = "content/custom/Atlases/Interface/Interface.png", Music = "content/custom/Music/MainMenu.ogg";

    /// <summary>
    /// The bytes are made only when a case runs, since Sound needs the resource library to read the
    /// shipped music.
    /// </summary>
    private static readonly Dictionary<string, (string File, string Line, Func<byte[]> Make)> Files = new()
    {
        ["30,000 modes in one another"] = (Configuration, "nested deeper", () => Modes(30_000)),
        ["a text with a place too many"] = (Configuration, "'Items/Nano'", () => Text("{9}")),
        ["a text with half a place"] = (Configuration, "'Items/Nano'", () => Text("{")),
        // 69 bytes, as any member of a clan could take them for its logo.
        ["a picture of 65536 x 65536"] = (Picture, Picture, () => Convert.FromHexString(
            "89504e470d0a1a0a0000000d49484452000100000001000008060000006c8430e30000000c49444154789c6360a03d00000064000186643c350000000049454e44ae426082")),
        ["a picture without room for its sprites"] = (Picture, Picture, () => new Texture2D(64, 64).EncodePng()),
        ["a sound with 2 billion comments"] = (Music, Music, () => Sound("\u0003vorbis"u8, comments => comments[(4 + comments[0])..][..4].Fill(0x70))),
        ["a sound with a code book of 4 GB"] = (Music, Music, () => Sound(
            "\u0005vorbis"u8, books => Convert.FromHexString("00010000402d000030").CopyTo(books[4..]))),
    };

    private readonly string _folder = Directory.CreateTempSubdirectory("voxmoor").FullName;

    public static TheoryData<string> Cases => [.. Files.Keys];

    public void Dispose()
    {
        // The library is static and outlives this test, so it must leave the temporary folder
        // before that is deleted. The deletion removes the links but not the shipped files behind
        // them.
        ResourceLibrary.UseFolder(Path.Combine(AppContext.BaseDirectory, "content"));
        Directory.Delete(_folder, true);
    }

    [Theory]
    [MemberData(nameof(Cases))]
    public void TheGameGoesOnWithItsOwn(string what)
    {
        var (file, line, make) = Files[what];
        var path = Path.Combine(_folder, file);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        // Must come before UseFolder below: Sound reads the music through the index, which still
        // points to the shipped content here.
        File.WriteAllBytes(path, make());
        var content = Directory.CreateDirectory(Path.Combine(_folder, "content")).FullName;
        foreach (var shipped in Directory.GetFileSystemEntries(ResourceLibrary.Index.Folder))
            File.CreateSymbolicLink(Path.Combine(content, Path.GetFileName(shipped)), shipped);
        ResourceLibrary.UseFolder(content);
        // Only the first start has to log the line; the second one has to reach the login again
        // with the same folder.
        for (var start = 0; start < 2; start++)
        {
            using var game = new WholeGame(_folder);
            game.Expect(line);
            game.ToMenu();
            game.Until(() => game.Get<IApplicationStateManager>().IsLoggedIn, "the login");
            game.Until(() =>
            {
                // The running game may add lines while this condition reads them, hence the lock.
                lock (game.Lines)
                    return start > 0 || game.Lines.Exists(entry => entry.Text.Contains(line));
            }, "the line in the log", 10);
        }
    }

    private static byte[] Modes(int depth) => Encoding.UTF8.GetBytes(
        $"<configuration>{string.Concat(Enumerable.Repeat("<mode>", depth))}{string.Concat(Enumerable.Repeat("</mode>", depth))}</configuration>");

    private static byte[] Text(string text)
    {
        // All twelve languages get the same text, so the game meets it whichever of them it runs
        // in.
        var translations = "en uk de es fr zh sv ja ko it pt ru".Split(' ').Select(code => $"<translate language=\"{code}\">{text}</translate>");
        return Encoding.UTF8.GetBytes($"""
            <configuration><mode id="1" type="Survival" roomId="2" serverId="1"/><server id="1" address="localhost" port="1"><dynamicLocalization>
            <localization term="Items/Nano">{string.Concat(translations)}</localization></dynamicLocalization></server></configuration>
            """);
    }

    /// <summary>The game's own music, changed behind the mark of one of its headers. Its page gets a new sum, or no decoder would look at it.</summary>
    private static byte[] Sound(ReadOnlySpan<byte> mark, Action<Span<byte>> change)
    {
        var file = File.ReadAllBytes(ResourceLibrary.Index.Find("Music/MainMenu", [".ogg"]).Last());
        var at = file.AsSpan().IndexOf(mark);
        // The change sees only what follows the mark. For comments, the first byte there is the
        // low byte of the vendor text's length; skipping 4 + length bytes reaches the count, which
        // becomes 0x70707070, about 1.9 billion.
        change(file.AsSpan(at + mark.Length));
        var page = file.AsSpan(file.AsSpan(0, at).LastIndexOf("OggS"u8));
        // An Ogg page is 27 bytes of header, a table whose length is in byte 26, and as many bytes
        // as the table's entries add up to. Two entries of 30 and 40 make 27 + 2 + 70 = 99.
        page = page[..(27 + page[26] + page.Slice(27, page[26]).ToArray().Sum(static part => part))];
        var sum = 0u;
        // The checksum is defined over the page with its own four bytes at zero, so they are
        // cleared before the loop and filled in after it.
        page.Slice(22, 4).Clear();
        foreach (var value in page)
        {
            sum ^= (uint)value << 24;
            for (var bit = 0; bit < 8; bit++)
                sum = (sum << 1) ^ ((sum >> 31) * 0x04C11DB7);
        }

        BinaryPrimitives.WriteUInt32LittleEndian(page[22..], sum);
        return file;
    }
}
