using GameEngine.Input;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Module.KnowledgeBase;

// The pages of a topic, and from the last one on to the next topic.
public sealed partial class TutorialView
{
    private const int FrameEdges = 20;

    private void ShowPage()
    {
        var pages = PagesOf(_windowType, _selectedGroupIndex);
        _selectedImageIndex = Math.Clamp(_selectedImageIndex, 0, pages.Count - 1);
        var page = pages[_selectedImageIndex];
        if (page != _imageReference)
        {
            ReleaseImage();
            _imageReference = page;
            page.LoadAssetAsync(picture =>
            {
                // The player may have turned the page meanwhile.
                if (_imageReference != page)
                    return;
                Template.Image.ShowCovering(picture);
                Template.Image.Color = Color.White;
            });
        }

        var key = KeyOf(_windowType, _selectedGroupIndex);
        Template.NavigationLabel.Text = $"{_selectedImageIndex + 1}/{pages.Count}";
        Template.GroupName.Text = TextOf(_windowType, key);
        // No format: a server can bring further pages, and their braces need not be places.
        Template.Description.Text = KeysIn(key).Index().Aggregate(
            TextOf(_windowType, $"{key}_{_selectedImageIndex}"), static (text, name) => text.Replace($"{{{name.Index}}}", name.Item));
        Template.DescriptionScrollView.ResetUpdateDelayed(2, true);
    }

    /// <summary>The keys that a topic's text speaks of.</summary>
    private static IEnumerable<string> KeysIn(string topic)
    {
        Key[] keys = topic switch
        {
            nameof(TutorialType.Moving) => [Key.W, Key.A, Key.S, Key.D],
            nameof(TutorialType.Inventory) => [Key.E],
            _ => [],
        };
        return keys.Select(Keyboard.NameOf);
    }

    private void Turn(int by)
    {
        var next = _selectedImageIndex + by;
        if (next >= 0 && next < PagesOf(_windowType, _selectedGroupIndex).Count)
        {
            _selectedImageIndex = next;
            ShowPage();
            return;
        }

        var place = _shownGroups.FindIndex(group => group.Index == _selectedGroupIndex) + by;
        SelectGroup(_shownGroups[(place + _shownGroups.Count) % _shownGroups.Count].Index, by < 0);
    }

    /// <summary>As large as fits into its frame, by width and by height.</summary>
    private void FitImage()
    {
        var (frame, ratio) = (Template.ImageFrame, Template.Image.AspectRatio);
        var height = Math.Min(frame.Height - FrameEdges, (frame.Width - FrameEdges) / ratio);
        Template.Image.SetDimensions((int)(height * ratio), (int)height);
    }

    private void ReleaseImage()
    {
        Template.Image.MainTexture = null;
        Template.Image.Color = _defaultImageColor;
        _imageReference?.Release();
        _imageReference = null;
    }
}
