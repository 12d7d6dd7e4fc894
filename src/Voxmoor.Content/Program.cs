using System.Collections.Concurrent;
using Voxmoor.Content;
using Voxmoor.Content.Atlases;
using Voxmoor.Content.Blocks;
using Voxmoor.Content.Drawing;
using Voxmoor.Content.Interface;
using Voxmoor.Content.Items;
using Voxmoor.Content.World.Scenes;

// Voxmoor.Content FOLDER                          makes all files of the game's content
// Voxmoor.Content --sounds FOLDER                 makes its sounds and its music, which takes longer
// Voxmoor.Content --sheet FILE.png WORD...        shows the drawings whose names contain one of the words;
//                                                 "HUD/" shows the interface's sprites that start so, "/" all of them
if (args is ["--sheet", var sheet, .. var words])
{
    PictureBook book = AllContent.Pictures();
    string[] names = [.. book.Names.Where(n => words.Length == 0 || words.Any(n.Contains))];
    // A word that ends in a stroke shows sprites of the interface.
    if (words is [var first, ..] && first.EndsWith('/'))
    {
        File.WriteAllBytes(sheet, ContactSheet.Make([.. InterfaceSprites.All(book).Where(s => words.Contains("/") || words.Any(s.Name.StartsWith))]));
        return 0;
    }
    File.WriteAllBytes(sheet, ContactSheet.Make([.. names.Select(n => (n, ItemTints.Apply(n, Tints.Apply(n, book[n]))))]));
    return 0;
}
// Voxmoor.Content --scenes FILE.png [NAME...]     paints scenes side by side
if (args is ["--scenes", var picture, .. var titles])
{
    var scenes = new ModeScenes(AllContent.Pictures()).All;
    string[] shown = titles.Length > 0 ? titles : [.. scenes.Keys];
    Tile wall = Tile.Sprite(480 * Math.Min(4, shown.Length), 440 * ((shown.Length + 3) / 4));
    for (int i = 0; i < shown.Length; i++)
        wall.Over(scenes[shown[i]]().Paint(480, 440), i % 4 * 480, i / 4 * 440);
    File.WriteAllBytes(picture, wall.ToPng());
    return 0;
}
// Voxmoor.Content --files FILE.png WORD...        shows the pictures whose paths contain one of the words
if (args is ["--files", var overview, .. var parts])
{
    ContentFile[] files = [.. AllContent.Files().Where(f => f.Path.EndsWith(".png") && parts.Any(f.Path.Contains))];
    File.WriteAllBytes(overview, ContactSheet.Pictures([.. files.Select(f => (Path.GetFileNameWithoutExtension(f.Path), f.Make()))]));
    return 0;
}
bool wantsSounds = args is ["--sounds", _];
if (args is not [.., var folder] || args.Length != (wantsSounds ? 2 : 1) || folder.StartsWith('-'))
{
    Console.Error.WriteLine("usage: Voxmoor.Content [--sounds] FOLDER | --sheet FILE.png [WORD...]");
    return 2;
}

// In this form even a quiet build says what is wrong.
AppDomain.CurrentDomain.UnhandledException += (_, e) =>
    Console.WriteLine($"Voxmoor.Content : error : {((Exception)e.ExceptionObject).GetBaseException().Message}");
IEnumerable<ContentFile> wanted = wantsSounds ? AllContent.Sounds() : AllContent.Files();
// Handed out one by one, since some files take much longer than others.
Parallel.ForEach(Partitioner.Create(wanted, EnumerablePartitionerOptions.NoBuffering), file =>
{
    string path = Path.Combine(folder, file.Path);
    byte[] bytes = file.Make();
    // A file that stays the same keeps its time, so that it isn't copied anew.
    if (File.Exists(path) && File.ReadAllBytes(path).AsSpan().SequenceEqual(bytes))
        return;
    Directory.CreateDirectory(Path.GetDirectoryName(path)!);
    File.WriteAllBytes(path, bytes);
});
return 0;
