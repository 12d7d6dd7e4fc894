/*
 * Translates the sound keys of mini games into clips. The constructor loads each row of Table into
 * a dictionary, so a later request is a plain lookup that never touches the resources. There is no
 * unload method, and Audio.UnloadResources passes this table by.
 */
using GameEngine.Audio;
using GameEngine.Resources;
using GameEngine.Scene;

namespace Voxmoor.Model.Audio;

public interface IMiniGamesAudio
{
    AudioClip? GetAudioClip(string soundKey);
}

/// <summary>The sounds that servers name in their messages. All are loaded at once and stay.</summary>
public class MiniGamesAudio : IMiniGamesAudio
{
    private static readonly (string Key, string Clip)[] Table =
    [
        ("choose_block", "HideAndSeek/HSChooseBlock"),
        ("hider_hidden", "HideAndSeek/HSHiderHidden"),
        ("hider_invalid_place", "HideAndSeek/HSHiderInvalidPlace"),
        ("hider_visible", "HideAndSeek/HSHiderVisible"),
        ("game_over_hiders_won", "HideAndSeek/HSLost"),
        ("round_starts_in", "HideAndSeek/HSSecondsLeft"),
        ("seconds_left", "HideAndSeek/HSSecondsLeft"),
        ("game_over_seekers_won", "HideAndSeek/HSWin"),
        ("hs_taunt_0", "HideAndSeek/HSTaunt0"),
        ("hs_taunt_1", "HideAndSeek/HSTaunt1"),
        ("hs_taunt_2", "HideAndSeek/HSTaunt2"),
        ("hs_taunt_3", "HideAndSeek/HSTaunt3"),
        ("hs_taunt_4", "HideAndSeek/HSTaunt4"),
        ("game_started", "HungerGames/Start"),
    ];

    /// <summary>
    /// Keys are compared ordinally, so case matters. ToDictionary throws on a repeated key, but two
    /// keys may share a clip, as round_starts_in and seconds_left do.
    /// </summary>
    private readonly Dictionary<string, AudioClip?> _audioClipContainers =
        Table.ToDictionary(row => row.Key, row => ResourceLibrary.Load<AudioClip>("Audio/" + row.Clip), StringComparer.Ordinal);

    /// <summary>
    /// An unknown key gives null, as does one whose file was missing, while a null key throws.
    /// </summary>
    public AudioClip? GetAudioClip(string soundKey) => _audioClipContainers.GetValueOrDefault(soundKey).OrNull();
}
