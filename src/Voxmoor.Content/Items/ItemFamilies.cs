/*
 * Fills one book with the item pictures by passing it to the Add of one family after another; a
 * new family has to be called here for its pictures to be entered this way.
 */
using Voxmoor.Content.Drawing;

namespace Voxmoor.Content.Items;

/// <summary>All pictures of items, family by family.</summary>
internal static class ItemFamilies
{
    public static void Add(PictureBook book)
    {
        SwordPictures.Add(book);
        AxePictures.Add(book);
        ToolPictures.Add(book);
        ArmourPictures.Add(book);
        ShieldPictures.Add(book);
        BowPictures.Add(book);
        PotionPictures.Add(book);
        DyePictures.Add(book);
        FishPictures.Add(book);
        BoatPictures.Add(book);
        EggPictures.Add(book);
        FoodPictures.Add(book);
        MaterialPictures.Add(book);
        HouseholdPictures.Add(book);
    }
}
