/*
 * Gathers the drawing families into one PictureBook and turns that book, along with sources that
 * need none, into the list of files to produce. Files calls Pictures once and hands the same book
 * to each maker that takes one, so they all find the same drawings under the same names. Sounds is
 * a list of its own, and a caller that wants both has to ask for both.
 */
using Voxmoor.Content.Atlases;
using Voxmoor.Content.Blocks;
using Voxmoor.Content.Blocks.Plants;
using Voxmoor.Content.Drawing;
using Voxmoor.Content.Equipment;
using Voxmoor.Content.Interface;
using Voxmoor.Content.Interface.Pictures;
using Voxmoor.Content.Items;
using Voxmoor.Content.Mobs;
using Voxmoor.Content.Music;
using Voxmoor.Content.Skins;
using Voxmoor.Content.Sounds;
using Voxmoor.Content.Texts;
using Voxmoor.Content.World;
using Voxmoor.Content.World.Landscape;
using Voxmoor.Content.World.Scenes;

namespace Voxmoor.Content;

/// <summary>Everything that is drawn, by name, and every file that is made of it. New families are listed here.</summary>
public static class AllContent
{
    public static PictureBook Pictures()
    {
        // Families may draw on each other through the book: CarpentryTiles looks up planks,
        // "Stone" and "cobble" by name, so those have to be added to this same book.
        var book = new PictureBook();
        StoneTiles.Add(book);
        EarthTiles.Add(book);
        WoodTiles.Add(book);
        MasonryTiles.Add(book);
        MineralTiles.Add(book);
        NetherAndCaveTiles.Add(book);
        LeafTiles.Add(book);
        FarmTiles.Add(book);
        OrganicTiles.Add(book);
        ClothAndGlassTiles.Add(book);
        CarpentryTiles.Add(book);
        CircuitTiles.Add(book);
        MachineTiles.Add(book);
        FurnitureTiles.Add(book);
        HouseholdTiles.Add(book);
        VesselTiles.Add(book);
        HeadTiles.Add(book);
        FlowerTiles.Add(book);
        WildTiles.Add(book);
        GardenTiles.Add(book);
        SpecialTiles.Add(book);
        ItemFamilies.Add(book);
        return book;
    }

    public static IEnumerable<ContentFile> Files()
    {
        PictureBook book = Pictures();
        // The spreads run at once, so an iterator such as BlockAtlas.Files is walked to its end
        // here. Its pictures travel as functions, not as finished bytes.
        return [.. BlockAtlas.Files(book), .. ColourMaps.Files(), .. AnimatedBlocks.Files(), .. SkyPictures.Files(),
            .. ParticlePictures.Files(), LandscapePicture.File(book), .. InterfaceSprites.Files(book), .. ClanLogoPictures.Files(book),
            .. OccasionPictures.Files(book), .. SeasonalPictures.Files(book), .. ScenePictures.Files(book), .. SkinPictures.Files(), .. MobSkins.Files(),
            .. EquipmentAtlas.Files(), .. TextTables.Files(), DefaultConfiguration.File()];
    }

    /// <summary>The longest pieces first, so that no worker ends late.</summary>
    public static IEnumerable<ContentFile> Sounds() => [.. Songs.Files(), .. AllSounds.Book().Files()];
}
