/*
 * Shows the chunks around the map's central chunk as buttons over a picture taken from above, and
 * keeps the list of those selected. OnVisible fixes centre and radius in CreateButtons, and
 * Arrange then derives one scale for buttons, picture and arrow. Afterwards OnEngineUpdate renews
 * the picture at intervals, while signals and presses go through Refresh, which redraws buttons
 * and works out the price. A button's Selected flag and SelectedChunks describe the same choice
 * and must change together.
 */
using GameEngine.Graphics;
using GameEngine.Timing;
using Testables.Interface;
using Voxmoor.Enums.View;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map;
using Voxmoor.Model.Persistence;
using Voxmoor.Module.RentChunk.Controller;
using Voxmoor.Module.RentChunk.Model;
using Voxmoor.Service.Localization;
using Voxmoor.Signals.RentChunk.Model;
using Voxmoor.View;
using Voxmoor.View.Ui;

namespace Voxmoor.Module.RentChunk.View;

/// <summary>The land around the player from above, to choose chunks on.</summary>
public sealed class RentChunkView : View<RentChunkTemplate>
{
    private const int CameraHeight = 300;
    private const int PictureSide = 512;

    // What is loaded meanwhile comes into the picture a little later.
    private const float SecondsBetweenPictures = 1;

    /// <summary>
    /// Keyed by chunk position. The widget reads the values through a function, so it sees the
    /// current buttons at each update.
    /// </summary>
    private readonly Dictionary<Vector2i, ChunkButtonViewModel> _chunkButtons = [];
    private readonly ChunkButtonsWidget _chunkButtonsWidget;
    private readonly IRentChunkController _controller;
    private readonly IRentChunk _model;
    private readonly IPlayer _player;
    private RenderTexture? _picture;
    /// <summary>
    /// Fixed when the buttons are created, so that picture and buttons stay aligned even if the
    /// map's centre moves while the window is open.
    /// </summary>
    private Vector2i _center;
    private int _radius;
    private int _size;
    private float _pictureIn;

    public RentChunkView(RentChunkTemplate template, IRentChunkController controller, IRentChunk model, IPlayer player,
        IGenericFactory<ChunkButtonView> itemFactory, ILocalizationService localizationService) : base(template, localizationService)
    {
        (_controller, _model, _player) = (controller, model, player);
        _chunkButtonsWidget = new ChunkButtonsWidget(template.ChunkButtonsContainer, itemFactory, () => _chunkButtons.Values);
        _chunkButtonsWidget.OnUpdate += Invalidate;
        template.Template.BackButton.Clicked += OnEscapePressed;
        template.RentButton.Clicked += () => controller.OnRentButtonClicked(SelectedChunks);
        template.TeleportButton.Clicked += controller.OnTeleportButtonClicked;
        template.MyLandsButton.Clicked += controller.OnMyLandsButtonClicked;
        // The height may be unknown or change after the window is shown, so the layout is repeated
        // whenever it does.
        template.Minimap.DimensionsChanged += Arrange;
        AlternativeDesign.UpdateSpritesAndLabelColors(template.Transform, template.Template.Title,
            ["Available", "Selected", "YourLand", "Occupied", "SpawnZone"]);
    }

    public List<IChunk> SelectedChunks { get; } = [];

    public override bool SupportsBanner => false;

    /// <summary>
    /// Chunks along one edge, the central one included: a radius of 5 gives 11.
    /// </summary>
    private int Side => 2 * _radius + 1;

    public void ToggleSelectionState(ChunkButtonViewModel model)
    {
        var chunk = model.Chunk;
        if (chunk.RentStatus is ChunkRentStatus.AvailableForRent or ChunkRentStatus.RentedByCurrentPlayer)
            model.Selected = !model.Selected;
        // Removed before it may be added, so a chunk is never listed twice, even if the status
        // check above left Selected as it was.
        SelectedChunks.Remove(chunk);
        if (model.Selected)
            SelectedChunks.Add(chunk);
        if (SelectedChunks.Count >= _model.MaxChunksPerRentAction)
            Deselect(model);
        // Redraws the button and recalculates the price, which depends on SelectedChunks; it has
        // to follow the changes above.
        Refresh(chunk);
    }

    public void SetChunkButtonFrameState(IChunk chunk, bool enable)
    {
        // A chunk out of the radius, or one not loaded when the window opened, has no button and
        // is ignored.
        if (!_chunkButtons.TryGetValue(chunk.Position, out var button))
            return;
        button.FrameEnabled = enable;
        Refresh(chunk);
    }

    public override void Dispose()
    {
        SelectedChunks.Clear();
        _chunkButtons.Clear();
        // Still null if no picture was ever taken.
        _picture?.Destroy();
        base.Dispose();
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        // A null chunk in the signal refreshes all buttons, otherwise just the one concerned.
        Subscribe<RentChunkUpdatedSignal>(signal => Refresh(signal.Chunk), true);
    }

    protected override void OnVisible()
    {
        base.OnVisible();
        _controller.OnVisibilityChanged(true);
        // Must precede Arrange, which needs the radius and centre set here and does nothing
        // without buttons.
        CreateButtons();
        // Makes the next engine update take a picture at once, since the old one may show another
        // centre.
        _pictureIn = 0;
        Arrange();
    }

    protected override void OnHidden()
    {
        _controller.OnVisibilityChanged(false);
        base.OnHidden();
    }

    protected override void OnEngineUpdate()
    {
        base.OnEngineUpdate();
        // Unscaled time keeps the picture current even when game time is slowed or stopped.
        _pictureIn -= FrameTime.UnscaledDeltaTime;
        if (_pictureIn <= 0)
            TakePicture();
    }

    /// <summary>
    /// Builds the buttons from scratch at each opening. The selection is emptied too, because the
    /// new models start unselected and an old entry would be priced without being marked.
    /// </summary>
    private void CreateButtons()
    {
        var map = _player.Map;
        _radius = Prefs.ChunkletLookRadius.Value;
        _center = map.CentralChunk;
        Log.Info(() => $"UpdateChunkButtons with radius: {_radius}");
        SelectedChunks.Clear();
        _chunkButtons.Clear();
        for (var x = _center.X - _radius; x <= _center.X + _radius; x++)
        {
            for (var z = _center.Z - _radius; z <= _center.Z + _radius; z++)
            {
                // Positions off the map, missing chunks and stubs get no button. The gaps do no
                // harm, as a button is placed by its position and not by its index.
                if (map.IsCorrectChunkPosition(new Vector2i(x, z), true) && map.GetChunk(x, z) is { IsStub: false } chunk)
                    _chunkButtons[chunk.Position] = new ChunkButtonViewModel(chunk, false);
            }
        }
    }

    /// <summary>Buttons, picture and arrow share one scale: a chunk has whole units, and what is left over stays free.</summary>
    private void Arrange()
    {
        // A change of dimensions can arrive while the window is hidden or before there are
        // buttons.
        if (!IsShown || _chunkButtons.Count == 0)
            return;
        // Whole-number division: a height of 500 with 11 chunks gives 45 each, so the picture is
        // 495 wide and 5 units stay free.
        _size = Template.Minimap.Height / Side;
        foreach (var button in _chunkButtons.Values)
            (button.ScreenPosition, button.Size) = (PlaceOf(button.Chunk.Position), _size);
        Template.Picture.SetDimensions(_size * Side, _size * Side);
        Template.PlayerArrowTransform.LocalPosition = PlaceOf(_player.ChunkPosition);
        // The arrow turns the opposite way to the player's Y rotation: 90 becomes 270.
        Template.PlayerArrowTransform.LocalRotation = Rotations.FromEuler(0, 0, 360 - _player.Rotation.Y);
        Refresh(null);
    }

    /// <summary>
    /// The central chunk lies at the origin. With a size of 45 and the centre at (10, 4), chunk
    /// (12, 3) is placed at (90, -45).
    /// </summary>
    private Vector3 PlaceOf(Vector2i chunk) => new(_size * (chunk.X - _center.X), _size * (chunk.Z - _center.Z), 0);

    private void TakePicture()
    {
        _pictureIn = SecondsBetweenPictures;
        // Created once and reused for later pictures; Dispose destroys it.
        _picture ??= new RenderTexture(PictureSide, PictureSide);
        var camera = Template.Camera;
        // A chunk is 16 blocks wide, so adding 8 aims at the middle of the central one: chunk 10
        // gives 168.
        camera.Transform.Position = new Vector3(_center.X * 16 + 8, CameraHeight, _center.Z * 16 + 8);
        camera.Transform.Rotation = Rotations.FromEuler(90, 0, 0);
        // Half the extent of the land shown: 11 chunks are 176 blocks, thus 88 to either side.
        // This matches the picture to the buttons above it.
        camera.OrthographicSize = Side * 8;
        // Clouds float above the highest land.
        camera.Near = CameraHeight - _player.Map.WorldHeight;
        camera.Target = _picture;
        camera.Render();
        Template.Picture.MainTexture = _picture;
    }

    /// <summary>
    /// Brings buttons, selection and price in line with the chunks; null means all of them.
    /// Selections that no longer hold are dropped first, so that neither the drawing nor the sum
    /// below includes them.
    /// </summary>
    private void Refresh(IChunk? chunk)
    {
        if (!IsShown)
            return;
        if (chunk == null)
        {
            foreach (var button in _chunkButtons.Values)
                DeselectIfTaken(button);
            _chunkButtonsWidget.Update();
        }
        else if (_chunkButtons.TryGetValue(chunk.Position, out var button))
        {
            DeselectIfTaken(button);
            _chunkButtonsWidget.GetView(button)?.Show($"{chunk.Position}", button);
        }

        // Looks at all buttons, not at the selection: a single chunk that is free or the player's
        // own enables renting and disables teleporting. Without any buttons, teleporting is
        // enabled.
        var isRentable = _chunkButtons.Values.Any(static button =>
            button.Chunk.RentStatus is ChunkRentStatus.AvailableForRent or ChunkRentStatus.RentedByCurrentPlayer);
        Template.RentButton.Enabled = isRentable;
        Template.TeleportButton.Enabled = !isRentable;
        Template.PriceLabel.Text = $"{Line(LangResources.ChunkRent.ChunksCount, SelectedChunks.Count)}\n" +
                                   Line(LangResources.ChunkRent.ChunksPrice, SelectedChunks.Sum(static selected => selected.DailyRentPrice));

        static string Line(string text, long number) => $"[798389]{string.Format(text, $"[07E760]{number}[798389]")}";
    }

    /// <summary>
    /// A chunk can be taken between the press and the renting, so its status is checked again at
    /// each refresh.
    /// </summary>
    private void DeselectIfTaken(ChunkButtonViewModel button)
    {
        if (button.Selected && button.Chunk.RentStatus != ChunkRentStatus.AvailableForRent)
            Deselect(button);
    }

    /// <summary>
    /// Changes flag and list together; doing one alone would leave a marked chunk out of the price
    /// or an unmarked one in it.
    /// </summary>
    private void Deselect(ChunkButtonViewModel button)
    {
        button.Selected = false;
        SelectedChunks.Remove(button.Chunk);
    }
}
