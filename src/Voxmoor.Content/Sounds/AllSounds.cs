/*
 * Book passes one SoundBook through the families in turn and returns it; Slowest becomes 0.8
 * before animals and monsters are added, so keep the order.
 */
namespace Voxmoor.Content.Sounds;

/// <summary>Every sound effect. New families are listed here.</summary>
public static class AllSounds
{
    public static SoundBook Book()
    {
        var book = new SoundBook();
        StepSounds.Add(book);
        BlockSounds.Add(book);
        Instruments.AddNoteBlocks(book);
        PlayerSounds.Add(book);
        InterfaceSounds.Add(book);
        book.Slowest = 0.8f;
        AnimalSounds.Add(book);
        MonsterSounds.Add(book);
        return book;
    }
}
