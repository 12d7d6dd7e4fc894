namespace Voxmoor.View.Ui;

/// <summary>What can be typed into fields for chat messages.</summary>
public static class MessageInputUtils
{
    /// <returns>The character to insert, 0 for none.</returns>
    public static char OnValidate(string text, int index, char added) =>
        Tools.Tools.IsLineFeedSymbol(added) || UserTextValidator.IsValidChatMessageSymbol(added) ? added : '\0';
}
