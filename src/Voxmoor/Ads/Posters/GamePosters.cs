/*
 * Builds posters for the game modes and a running festival, one at each call of Next. The list of
 * subjects is made anew every time, so a change of festival, configuration or captions shows at
 * the next poster, while _turn carries the place in the rotation from call to call.
 */
using GameEngine.Graphics;
using GameEngine.Resources;
using Voxmoor.Config;
using Voxmoor.Model.Core;
using Voxmoor.Model.View.GameConfiguration;
using Voxmoor.Service;
using Voxmoor.Service.Configuration;

namespace Voxmoor.Ads.Posters;

/// <summary>Advertises the modes of the configuration, and the festival while there is one.</summary>
public sealed class GamePosters(IGameConfigurationService configurationService) : BaseService, IPosterSource
{
    private IFest? _fest;
    private int _turn = Random.Shared.Next(short.MaxValue);

    public Poster? Next()
    {
        var subjects = Subjects().ToList();
        // Tries each subject at most once, skipping those without a picture. With three subjects
        // and _turn at 7 the order is 1, 2, 0.
        for (var tries = 0; tries < subjects.Count; tries++)
        {
            var (mode, title, text, emblem) = subjects[_turn++ % subjects.Count];
            if (ResourceLibrary.Load<Texture2D>(GlobalConfig.Instance.GameModeImages.Get(mode).Reference.Path) is { } picture)
                return new Poster(picture, title, text, emblem);
        }

        return null;
    }

    protected override void InitSignals() => Subscribe<FestUpdatedSignal>(signal => _fest = signal.Fest);

    private IEnumerable<(GlobalGameType Mode, string Title, string Text, string? Emblem)> Subjects()
    {
        if (_fest is { IsFestAvailable: true } fest)
            yield return (GlobalGameType.Survival, fest.Name ?? LangResources.Shop.FestTitle, LangResources.Shop.FestDescription, fest.GetSpriteName());
        foreach (var mode in Games(configurationService.Configuration.Modes))
        {
            var captions = mode.CurrentCaptions;
            yield return (mode.Type, captions.Top ?? "", captions.Bottom ?? "", null);
        }
    }

    /// <summary>
    /// A container is replaced by its nested modes at any depth and gets no poster of its own.
    /// </summary>
    private static IEnumerable<GameConfigurationMode> Games(IEnumerable<GameConfigurationMode> modes) =>
        modes.SelectMany(mode => mode.IsContainer ? Games(mode.NestedModes) : [mode]);
}
