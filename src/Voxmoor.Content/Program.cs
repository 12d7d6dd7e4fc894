using Voxmoor.Content.Atlases;
using Voxmoor.Content.Blocks;
using Voxmoor.Content.Drawing;

var book = new PictureBook();
StoneTiles.Add(book);
EarthTiles.Add(book);
WoodTiles.Add(book);
string[] names = args.Length > 4 ? args[4..] : [.. book.Names];
File.WriteAllBytes(args[0], ContactSheet.Make([.. names.Select(n => (n, book[n]))], int.Parse(args[1]), int.Parse(args[2]), int.Parse(args[3])));
