/*
 * Binds the options window to its scene objects: each field starts as null and is filled from the
 * path in its Specify attribute, so none can be used before that has happened. The group buttons
 * stand in one column, and the pages lie side by side in a single scroll container. A row belongs
 * to the page named in its path, and the layout code reaches it as a child of that page. Renaming
 * or moving an object in the scene therefore means changing its path here.
 */
using GameEngine.Scene;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Widgets;
using Testables.Impl;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.MainMenu.Options.OptionsItem;

namespace Voxmoor.View.Shared.Options;

public sealed partial class OptionsView
{
    /// <summary>
    /// Attribute arguments must be compile-time constants, hence const. The closing slash lets a
    /// name follow directly: Column + "Profile" gives "SafeArea/Groups/Buttons/Profile".
    /// </summary>
    private const string Column = "SafeArea/Groups/Buttons/";
    /// <summary>
    /// The first name after this prefix is a page, the second a row on it: "Controls/Sensitivity"
    /// is the Sensitivity row of the Controls page.
    /// </summary>
    private const string Pages = "SafeArea/Content/List/ScrollView/Container/";

    [Specify] private readonly Widget _mainWidget = null!;
    [Specify("SafeArea")] private readonly Widget _safeArea = null!;
    [Specify("SafeArea/Plank/BackButton")] private readonly UIButtonAdv _backButton = null!;
    [Specify("SafeArea/Plank/Title")] private readonly Label _titleLabel = null!;
    /// <summary>
    /// HideGroupButtons and ShowGroupButtons switch this object, and its active state is what
    /// CloseParentalControlGroup goes by.
    /// </summary>
    [Specify("SafeArea/Groups")] private readonly Widget _groupButtonsObject = null!;
    /// <summary>
    /// Its height is shared out among the buttons by ResizeGroupButtons.
    /// </summary>
    [Specify("SafeArea/Groups/Buttons")] private readonly Widget _groupButtons = null!;
    /// <summary>
    /// Its left edge moves to the safe area while the button column is hidden, and returns to the
    /// initial anchors afterwards.
    /// </summary>
    [Specify("SafeArea/Content")] private readonly Sprite _groupsSprite = null!;
    [Specify("SafeArea/Content/GroupPlank/Group")] private readonly Label _groupLabel = null!;
    /// <summary>
    /// The pages share this one view, so its scroll position has to be reset when another page is
    /// shown. The width of its panel also sets that of the rows.
    /// </summary>
    [Specify("SafeArea/Content/List/ScrollView")] private readonly ScrollView _scrollView = null!;

    /// <summary>
    /// The parental control page has no button in this column, and SelectGroup accepts a group
    /// whose button is null.
    /// </summary>
    [Specify(Column + "Profile")] private readonly UIButtonAdv _profileGroupButton = null!;
    [Specify(Column + "GraphicsAndSound")] private readonly UIButtonAdv _graphicsAndSoundGroupButton = null!;
    [Specify(Column + "Controls")] private readonly UIButtonAdv _controlsGroupButton = null!;
    [Specify(Column + "TexturePack")] private readonly UIButtonAdv _texturePackGroupButton = null!;
    /// <summary>
    /// Enabled and disabled by SetChunkRentGroupState, together with the group's entry in the
    /// table.
    /// </summary>
    [Specify(Column + "RentChunk")] private readonly UIButtonAdv _rentChunkGroupButton = null!;

    /// <summary>
    /// Each page object needs a Table component, and each of its children a Widget; ResizeRows
    /// fetches both without a check for null.
    /// </summary>
    [Specify(Pages + "Profile")] private readonly SceneObject _profileGroup = null!;
    [Specify(Pages + "GraphicsAndSound")] private readonly SceneObject _graphicsAndSoundGroup = null!;
    [Specify(Pages + "Controls")] private readonly SceneObject _controlsGroup = null!;
    [Specify(Pages + "TexturePack")] private readonly SceneObject _texturePackGroup = null!;
    /// <summary>
    /// ResizeRows takes this page from the field, so its rows get their width even while the group
    /// is disabled.
    /// </summary>
    [Specify(Pages + "RentChunk")] private readonly SceneObject _rentChunkGroup = null!;
    /// <summary>
    /// Left through CloseParentalControlGroup, which brings back the button column and opens the
    /// Profile page.
    /// </summary>
    [Specify(Pages + "ParentalControl")] private readonly SceneObject _parentalControlGroup = null!;

    /// <summary>
    /// A row on the Profile page, not to be confused with the page of the same name, whose path
    /// lacks the "Profile/" step.
    /// </summary>
    [Specify(Pages + "Profile/ParentalControl", CreateIfMissing = true)] private readonly StateOptionsItem _parentalControl = null!;
    [Specify(Pages + "Profile/UserProfile", CreateIfMissing = true)] private readonly ValueOptionsItem _userProfile = null!;
    [Specify(Pages + "Profile/UserAuthPassword", CreateIfMissing = true)] private readonly ValueOptionsItem _userAuthPassword = null!;
    [Specify(Pages + "Profile/EnableNotifications", CreateIfMissing = true)] private readonly ValueOptionsItem _enableNotifications = null!;
    [Specify(Pages + "Profile/RestoreDefaults", CreateIfMissing = true)] private readonly ClickableOptionsItem _restoreDefaults = null!;
    [Specify(Pages + "Profile/DeleteAccount", CreateIfMissing = true)] private readonly ClickableOptionsItem _deleteAccount = null!;
    [Specify(Pages + "Profile/CopyDeviceId", CreateIfMissing = true)] private readonly ClickableOptionsItem _copyDeviceId = null!;

    [Specify(Pages + "GraphicsAndSound/SoundVolume", CreateIfMissing = true)] private readonly SliderOptionsItem _soundVolume = null!;
    [Specify(Pages + "GraphicsAndSound/MusicVolume", CreateIfMissing = true)] private readonly SliderOptionsItem _musicVolume = null!;
    [Specify(Pages + "GraphicsAndSound/ViewDistance", CreateIfMissing = true)] private readonly SliderOptionsItem _viewDistance = null!;
    [Specify(Pages + "GraphicsAndSound/FieldOfView", CreateIfMissing = true)] private readonly SliderOptionsItem _fieldOfView = null!;
    [Specify(Pages + "GraphicsAndSound/EnableClouds", CreateIfMissing = true)] private readonly ValueOptionsItem _enableClouds = null!;
    [Specify(Pages + "GraphicsAndSound/FancyGraphics", CreateIfMissing = true)] private readonly ValueOptionsItem _fancyGraphics = null!;
    [Specify(Pages + "GraphicsAndSound/Shadows", CreateIfMissing = true)] private readonly ValueOptionsItem _shadows = null!;
    [Specify(Pages + "GraphicsAndSound/DisableNight", CreateIfMissing = true)] private readonly ValueOptionsItem _disableNight = null!;
    [Specify(Pages + "GraphicsAndSound/EnableFPS", CreateIfMissing = true)] private readonly ValueOptionsItem _enableFPS = null!;
    [Specify(Pages + "GraphicsAndSound/AverageFPSInterval", CreateIfMissing = true)] private readonly ValueOptionsItem _averageFPSInterval = null!;

    /// <summary>
    /// The type argument is string here and int for the rented chunks, while the view's event for
    /// named values reports an int key.
    /// </summary>
    [Specify(Pages + "Controls/Sensitivity", CreateIfMissing = true)] private readonly NamedValuesSliderOptionsItem<string> _sensitivity = null!;
    [Specify(Pages + "Controls/InvertYAxis", CreateIfMissing = true)] private readonly ValueOptionsItem _invertYAxis = null!;
    /// <summary>
    /// The path has to match the scene object; the field name may differ, as here, where it lacks
    /// the "Mode" at the end.
    /// </summary>
    [Specify(Pages + "Controls/HorizontalMovementMode", CreateIfMissing = true)] private readonly ValueOptionsItem _horizontalMovement = null!;
    [Specify(Pages + "Controls/ShowInfoButtonOnPlayers", CreateIfMissing = true)] private readonly ValueOptionsItem _showInfoButtonOnPlayers = null!;
    [Specify(Pages + "Controls/SplitControlMode", CreateIfMissing = true)] private readonly ValueOptionsItem _splitControls = null!;
    [Specify(Pages + "Controls/HideMovePad", CreateIfMissing = true)] private readonly ValueOptionsItem _hideMovePad = null!;
    [Specify(Pages + "Controls/WSATouchOrClassical", CreateIfMissing = true)] private readonly ValueOptionsItem _wsaTouchOrClassical = null!;

    /// <summary>
    /// When the texture group opens, SelectGroup reads Value and Icon of the packs to find the
    /// present one and centre it in the list.
    /// </summary>
    [Specify(Pages + "TexturePack/ClassicTexture", CreateIfMissing = true)] private readonly SelectableOptionsItem _classicTexture = null!;
    [Specify(Pages + "TexturePack/MedievalTexture", CreateIfMissing = true)] private readonly SelectableOptionsItem _medievalTexture = null!;
    [Specify(Pages + "TexturePack/ModernTexture", CreateIfMissing = true)] private readonly SelectableOptionsItem _modernTexture = null!;
    [Specify(Pages + "TexturePack/TechnologyTexture", CreateIfMissing = true)] private readonly SelectableOptionsItem _technologyTexture = null!;
    [Specify(Pages + "TexturePack/RenovationTexture", CreateIfMissing = true)] private readonly SelectableOptionsItem _renovationTexture = null!;
    [Specify(Pages + "TexturePack/HalloweenTexture", CreateIfMissing = true)] private readonly SelectableOptionsItem _halloweenTexture = null!;
    [Specify(Pages + "TexturePack/ChristmasTexture", CreateIfMissing = true)] private readonly SelectableOptionsItem _christmasTexture = null!;

    [Specify(Pages + "RentChunk/HighlightRentedChunks", CreateIfMissing = true)]
    private readonly NamedValuesSliderOptionsItem<int> _highlightRentedChunks = null!;
    [Specify(Pages + "RentChunk/EnableAutoHighlightMyChunks", CreateIfMissing = true)] private readonly ValueOptionsItem _enableAutoHighlightMyChunks = null!;
    /// <summary>
    /// Lies on the parental control page, so it is only seen while that group is selected.
    /// </summary>
    [Specify(Pages + "ParentalControl/EnableChat", CreateIfMissing = true)] private readonly ValueOptionsItem _enableChat = null!;
    /// <summary>
    /// The password row of the parental control page; _userAuthPassword is a separate row on the
    /// Profile page.
    /// </summary>
    [Specify(Pages + "ParentalControl/ParentalControlPassword", CreateIfMissing = true)] private readonly ValueOptionsItem _parentalControlPassword = null!;
}
