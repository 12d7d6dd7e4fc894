/*
 * Checks what was typed in the server selection and, if Start was pressed, saves it and closes the
 * view. Check goes through the server rows; a bad or duplicate id ends it, while an address that
 * needs a look only keeps it from going on. Apply then writes the rows to the servers, and
 * BindModes looks the servers up by id, so it has to run after Apply. Complete saves the two
 * dictionaries and hands the chosen server to the configuration service.
 */
using System.Globalization;
using Voxmoor.Model.ApplicationSettings;
using Voxmoor.Model.Persistence;
using Voxmoor.Signals.Popup.Navigation;

namespace Voxmoor.View.SelectServer;

public sealed partial class SelectServerView
{
    /// <summary>Start was pressed. That holds until a check finds nothing to correct, so that Enter goes on after a correction.</summary>
    private bool _connect;

    private void Check()
    {
        SetTargetFrameRate();
        var isReady = true;
        foreach (var row in _serverConfigurations)
        {
            if (!int.TryParse(row.IdInput.Value, NumberStyles.Integer, CultureInfo.InvariantCulture, out var id))
            {
                Log.Error($"Not a server id: {row.IdInput.Value}");
                return;
            }

            // The ids that the servers still hold count here. A mode moved to an id held by
            // another server would be mistaken for that server's own in the loop below.
            if (id != row.Server.Id && _serverConfigurations.Exists(other => other != row && other.Server.Id == id))
            {
                Tell($"Duplicate server id: {id}");
                return;
            }

            TakeVersions(row);
            // The operator calls CheckAddress even after an earlier failure, so one pass covers
            // the later rows too.
            isReady &= CheckAddress(row);
            // Modes follow a server to its new id: when server 3 becomes 7, a mode row that shows
            // 3 now shows 7.
            foreach (var mode in _modeConfigurations)
            {
                if (mode.ServerId == row.Server.Id)
                    mode.ServerId = id;
            }
        }

        if (!isReady)
            return;
        var chosen = Apply();
        // BindModes stands first so that missing servers are reported even when Start was not
        // pressed.
        if (BindModes() && _connect)
            Complete(chosen);
        _connect = false;
    }

    private void SetTargetFrameRate()
    {
        if (!int.TryParse(_targetFrameRateLabel.Text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var rate))
            return;
        ApplicationSettings.TargetFrameRate = rate;
        Log.Info(() => $"Target Frame Rate: {rate} _targetFrameRateLabel text: {_targetFrameRateLabel.Text}");
    }

    private static void TakeVersions(ServerConfiguration row)
    {
        var server = row.Server;
        (server.CriticalVersion, server.RecommendedVersion) = (row.CriticalVersion, row.RecommendedVersion);
        // Critical goes before recommended, and an equal version asks for nothing: for build 100,
        // a critical version of 100 and a recommended one of 101 give Recommended.
        server.UpdateUrgency = server.CriticalVersion > Constants.ClientBuildNumber ? ClientUpdateUrgency.Critical
            : server.RecommendedVersion > Constants.ClientBuildNumber ? ClientUpdateUrgency.Recommended
            : ClientUpdateUrgency.None;
    }

    /// <returns>False when the player has to look at the address first.</returns>
    private bool CheckAddress(ServerConfiguration row)
    {
        var text = row.Input.Value.Trim();
        // The first mode on this server decides which short forms count; a server without modes is
        // treated as CreativeRentable.
        var type = _modeConfigurations.Find(mode => mode.Mode.ServerId == row.Server.Id)?.Mode.Type ?? GlobalGameType.CreativeRentable;
        if (DevelopmentEndpoints.Find(text, type, row.DefaultAddress) is { } known)
        {
            // The full address is only filled in, and false lets the player see it before it is
            // used. An empty field gets the row's default address this way.
            row.Input.Value = $"{known}";
            return false;
        }

        if (DnsRegex().IsMatch(text))
            return true;
        Tell($"Uri: {text} is incorrect");
        return false;
    }

    /// <summary>Gives the servers what their lines say.</summary>
    /// <returns>The chosen one.</returns>
    private ServerConfiguration Apply()
    {
        // Needs at least one row. The first is taken when none is selected.
        var chosen = _serverConfigurations[0];
        foreach (var row in _serverConfigurations)
        {
            var server = row.Server;
            var previousId = server.Id;
            var address = new Couple<string, int>();
            if (address.Parse(row.Input.Value.Trim()))
                (server.Address, server.Port) = (address.First, address.Second);
            server.Id = int.Parse(row.IdInput.Value, CultureInfo.InvariantCulture);
            // Only differences are stored, so a row that is back at its default address and id
            // loses its entry.
            if (server.FullAddress == row.DefaultAddress && server.Id == row.OriginalServerId)
            {
                _prefsServerAddresses.Remove(previousId);
            }
            else
            {
                // The key is the current id and the second value the configured one: a server
                // configured as 3 and renamed to 7 is stored under 7 with 3.
                var configuredId = _prefsServerAddresses.TryGetValue(server.Id, out var stored) ? stored.Second : row.OriginalServerId;
                if (previousId != server.Id)
                    _prefsServerAddresses.Remove(previousId);
                _prefsServerAddresses[server.Id] = new Couple<string, int>($"{server.FullAddress.First}^{server.FullAddress.Second}", configuredId);
            }

            if (row.Selected)
                chosen = row;
        }

        return chosen;
    }

    private bool BindModes()
    {
        var isBound = true;
        foreach (var row in _modeConfigurations)
        {
            // A failure doesn't end the loop, so each mode without a server is reported.
            if (BindMode(row.Mode, row.ServerId))
                continue;
            Tell($"Can't find a server with id: {row.ServerId}");
            isBound = false;
        }

        return isBound;
    }

    private void Complete(ServerConfiguration chosen)
    {
        _optionsService.SetServerAddresses(_prefsServerAddresses);
        // Rebuilt from nothing, so that a mode set back to its default server drops its saved
        // link.
        _prefsModeToServerDictionary.Clear();
        foreach (var row in _modeConfigurations)
        {
            if (row.ServerId != row.DefaultServerId)
                _prefsModeToServerDictionary[row.Mode.Id] = row.ServerId;
        }

        _optionsService.SetModeToServerRelation(_prefsModeToServerDictionary);
        // A value of int.MinValue counts as no mode played yet; the first mode on the chosen
        // server then takes its place.
        if (Prefs.LastPlayedGameConfigurationMode.Value == int.MinValue && _modeConfigurations.Find(row => row.ServerId == chosen.Server.Id) is { } first)
            Prefs.LastPlayedGameConfigurationMode.Value = first.Mode.Id;
        if (_gameConfigurationService.Server != chosen.Server)
            Log.Info(() => $"GameConfigurationService.Server and IsUpdateCritical is overridden by SelectServer view to {chosen.Server.FullAddress}");
        _gameConfigurationService.Server = chosen.Server;
        ServerSelectionCompleted?.Invoke();
        _viewStack.Close(this);
    }

    private void Tell(string message) => _signals.Publish(new ShowPopupSignal(message));
}
