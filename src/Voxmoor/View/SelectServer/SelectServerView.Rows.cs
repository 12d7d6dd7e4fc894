/*
 * Builds the rows in which the configuration's servers and modes can be edited. ConfigurationBase
 * copies a template, finds its input field and passes submits on as one event; the two derived
 * classes fill the fields and offer their contents as numbers. Nothing here writes to the Server
 * and Mode objects: the rows only hold what was typed, and the view's check reads it from them.
 */
using System.Globalization;
using GameEngine.Scene;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Widgets;
using Voxmoor.Model.View.GameConfiguration;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.View.SelectServer;

public sealed partial class SelectServerView
{
    /// <summary>A line with a field to type into.</summary>
    private abstract class ConfigurationBase
    {
        /// <summary>The width for which the lines are drawn; their fields take what there is more.</summary>
        private const int DesignWidth = 800;

        private readonly SceneObject _row;
        /// <summary>
        /// The template's own width; 0 means that it has not been read yet.
        /// </summary>
        private int _stretchedWidth;

        protected ConfigurationBase(string template, Transform parent)
        {
            _row = Copy(template, parent);
            Input = Find<InputField>("Input");
            Input.SubmitHandlers.Add(OnSubmit);
        }

        public event Action? Submit;

        public InputField Input { get; }
        public Transform Transform => _row.Transform;

        /// <summary>The part that takes the room that there is.</summary>
        protected abstract Widget Stretched { get; }

        public void Fit(float left, int viewWidth)
        {
            // Read only once, as a later call would otherwise add to a width that is already
            // stretched. A template width of 500 becomes 700 in a view of 1000, and 600 if the
            // view then shrinks to 900.
            if (_stretchedWidth == 0)
                _stretchedWidth = Stretched.Width;
            Transform.LocalPosition = Transform.LocalPosition with { X = left };
            Stretched.Width = _stretchedWidth + viewWidth - DesignWidth;
        }

        protected T Find<T>(string path) where T : Component => _row.Find(path)!.GetComponent<T>()!;

        protected void OnSubmit() => Submit?.Invoke();

        /// <summary>
        /// Empty text, other text that is no whole number, and numbers too large for an int give
        /// the second argument instead of an error.
        /// </summary>
        protected static int Read(InputField field, int otherwise) =>
            int.TryParse(field.Value, NumberStyles.Integer, CultureInfo.InvariantCulture, out var number) ? number : otherwise;

        protected static string Write(int number) => number.ToString(CultureInfo.InvariantCulture);
    }

    private sealed class ServerConfiguration : ConfigurationBase
    {
        private static readonly Color RecommendedColor = new(1, 0.92156863f, 0.015686275f);
        private static readonly Color CriticalColor = new(1, 0, 0);

        private readonly InputField _criticalVersionInput;
        private readonly InputField _recommendedVersionInput;
        private readonly Toggle _toggle;

        public ServerConfiguration(Transform parent, GameConfigurationServer server) : base("ServerRow", parent)
        {
            Server = server;
            // Keeps the address that the server has when the row is built. A double click on the
            // id field puts it back, and Apply compares with it to see whether there is anything
            // to store.
            DefaultAddress = server.FullAddress;
            OriginalServerId = server.Id;
            IdInput = Find<InputField>("IdInput");
            _criticalVersionInput = Find<InputField>("CriticalVersionInput");
            _recommendedVersionInput = Find<InputField>("RecommendedVersionInput");
            _toggle = Find<Toggle>("Toggle");
            Input.Value = $"{DefaultAddress}";
            IdInput.Value = Write(server.Id);
            _criticalVersionInput.Value = Write(server.CriticalVersion);
            _recommendedVersionInput.Value = Write(server.RecommendedVersion);
            // The colours mark versions above this client's build number; an equal version leaves
            // the field as it is. They are chosen once, when the row is built.
            if (server.CriticalVersion > Constants.ClientBuildNumber)
                _criticalVersionInput.GetComponent<Widget>()!.Color = CriticalColor;
            if (server.RecommendedVersion > Constants.ClientBuildNumber)
                _recommendedVersionInput.GetComponent<Widget>()!.Color = RecommendedColor;
            // The base class hooks up only the address field, so the id field needs its own
            // handler to submit the row.
            IdInput.SubmitHandlers.Add(OnSubmit);
            IdInput.GetComponent<Widget>()!.GetUIEventListener().DoubleClicked += _ => Input.Value = $"{DefaultAddress}";
        }

        public GameConfigurationServer Server { get; }
        public InputField IdInput { get; }
        public Couple<string, int> DefaultAddress { get; }

        /// <summary>The id that the configuration gave the server.</summary>
        public int OriginalServerId { get; set; }

        public bool Selected
        {
            get => _toggle.Value;
            set => _toggle.Value = value;
        }

        protected override Widget Stretched => Input.GetComponent<Widget>()!;

        public int CriticalVersion => Read(_criticalVersionInput, Server.CriticalVersion);
        public int RecommendedVersion => Read(_recommendedVersionInput, Server.RecommendedVersion);
    }

    private sealed class ModeConfiguration : ConfigurationBase
    {
        public ModeConfiguration(Transform parent, GameConfigurationMode mode) : base("ModeRow", parent)
        {
            Mode = mode;
            // The mode may already be bound to another server than the configured one. The field
            // therefore starts with the current id, and a double click on the label brings back
            // the configured one.
            DefaultServerId = mode.ConfiguredServerId;
            // A room id of long.MinValue counts as no room, and the label then leaves that part
            // out.
            var room = mode.RoomId == long.MinValue ? "" : $"|Room:{mode.RoomId}";
            var label = Find<Label>("Background/Label");
            label.Text = $"Id:{mode.Id}|Default Server:{DefaultServerId}{room}|{mode.CurrentCaptions.Top}";
            label.GetUIEventListener().DoubleClicked += _ => Input.Value = Write(DefaultServerId);
            Input.Value = Write(mode.ServerId);
        }

        public GameConfigurationMode Mode { get; }
        public int DefaultServerId { get; }

        protected override Widget Stretched => Find<Widget>("Background");

        public int ServerId
        {
            get => Read(Input, DefaultServerId);
            set => Input.Value = Write(value);
        }
    }
}
