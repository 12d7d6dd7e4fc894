namespace Voxmoor.Model.Options;

/// <summary>The looks of blocks and items.</summary>
public enum TexturePack
{
    Classic = 0,
    Medieval = 1,
    Modern = 2,
    Technology = 3,
    Renovation = 4,
    Halloween = 5,
    Christmas = 6,
}
