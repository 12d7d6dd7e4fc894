/*
 * Copies a poster into its widgets; the emblem is switched off when a poster has none, so that of
 * the poster before does not stay visible.
 */
using GameEngine.Ui.Widgets;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Ads.Posters;

/// <summary>The widgets that show a poster.</summary>
public sealed record PosterFace(TextureWidget Picture, Sprite Emblem, Label Title, Label Text)
{
    public void Show(Poster poster)
    {
        Picture.ShowCovering(poster.Picture);
        Title.Text = poster.Title;
        Text.Text = poster.Text;
        Emblem.SceneObject.SetActive(poster.Emblem is not null);
        if (poster.Emblem is { } emblem)
            Emblem.SpriteName = emblem;
    }
}
