using System.Text;

namespace Voxmoor.Module.Friendship.View;

public static class Extensions
{
    /// <summary>Breaks words that are longer than any line, so that labels can wrap them.</summary>
    public static string AddSpace(this string text, int length)
    {
        var broken = new StringBuilder(text);
        var count = 0;
        for (var i = 0; i < broken.Length; i++)
        {
            count = broken[i] == ' ' ? 1 : count + 1;
            if (count != length)
                continue;
            broken.Insert(i, ' ');
            count = 0;
        }

        return broken.ToString();
    }
}
