/*
 * Draws a name above a target in the world, with a clan's logo to its left. The view is pooled:
 * Initialize hands it the atlas, ClanLogoId chooses the logo, and Update places and writes
 * everything from the data it is given. Within Update the text comes first, because the logo is
 * laid out by the text's size and drawn with the material chosen there. Going back to the pool
 * drops the atlas and the logo, so the next user starts without them.
 */
using GameEngine.Graphics;
using GameEngine.Text;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Testables.Module;
using Voxmoor.Controller.Game.HUD.Nickname;
using Voxmoor.Tools.Pool;
using Voxmoor.Tools.Utils.Textures;
using Voxmoor.View.Game.Shared;

namespace Voxmoor.View.Game.HUD.Nickname;

public interface INicknameView : IPoolable, ITestableComponent, IReleasable
{
    /// <summary>The clan's logo that is shown.</summary>
    long? ClanLogoId { get; set; }

    void Initialize(TextureAtlasPacker clanLogos);

    void Update(NicknameDataSet data);
}

/// <summary>A name over a head, with the logo of the clan beside it.</summary>
public sealed class NicknameView : RuntimeInstantiatedItem, INicknameView
{
    private const float DefaultFontSize = 0.28f;
    private const float NearFontSize = 0.07f;
    /// <summary>
    /// A squared distance, to be compared without a square root.
    /// </summary>
    private const float MinOffsetSqrDistance = 1;
    private const float LogoFromTextOffset = 0.025f;

    private static readonly Vector3 PositionOffset = new(0, 0.1f, 0);
    /// <summary>
    /// UpdateLogo relies on this order: entries 0 and 2 must be opposite corners, the lower left
    /// and the upper right.
    /// </summary>
    private static readonly Vector2[] InitialUvs = [new(0, 0), new(0, 1), new(1, 1), new(1, 0)];

    [Specify("Logo")] private readonly MeshRenderer _logo = null!;
    [Specify("Text")] private readonly TextMesh _text = null!;

    private readonly ITransform? _defaultParent;
    private readonly Material _defaultMaterial;
    private readonly Material _overlayMaterial;

    // Every name has another logo.
    private readonly Material _logoMaterial = new("Plate/Picture");
    private readonly Material _logoOverlayMaterial = new("Plate/PictureOverlay");
    private TextureAtlasPacker? _clanLogos;
    private long? _clanLogo;

    public NicknameView([Resource("Game/Nickname")] TestableSceneObject obj, [Resource("Materials/Names")] Material defaultMaterial,
        [Resource("Materials/NamesOverlay")] Material overlayMaterial) : base(obj)
    {
        (_defaultMaterial, _overlayMaterial) = (defaultMaterial, overlayMaterial);
        // The parent at construction is where the object returns when it goes back to the pool.
        _defaultParent = obj.Transform.Parent;
        _logo.SharedMaterial = _logoMaterial;
        // Set through the property, not the field, so that the logo's object is hidden from the
        // start.
        ClanLogoId = null;
    }

    public long? ClanLogoId
    {
        get => _clanLogo;
        // Null hides the logo at once. An id is only kept here; the logo appears in the next
        // Update, when the text's size is known.
        set
        {
            _clanLogo = value;
            if (value == null)
                _logo.SceneObject.SetActive(false);
        }
    }

    public void Initialize(TextureAtlasPacker clanLogos) => _clanLogos = clanLogos;

    public void Update(NicknameDataSet data)
    {
        UpdateText(data);
        UpdateLogo();
    }

    public override void OnPutToPool()
    {
        base.OnPutToPool();
        _clanLogos = null;
        ClanLogoId = null;
    }

    protected override ITransform? GetPoolParent() => _defaultParent;

    private void UpdateText(NicknameDataSet data)
    {
        var position = data.Target.WorldPosition;
        // Without a camera the name counts as far. At a distance of 0.5 the square is 0.25, so the
        // name is near and gets the small font.
        var isFar = data.CameraTransform == null || Vector3.DistanceSquared(position, data.CameraTransform.Position) > MinOffsetSqrDistance;
        _text.Size = isFar ? DefaultFontSize : NearFontSize;
        // A near name is drawn with the overlay material whatever the target says; a far one only
        // if the target asks for it.
        _text.SharedMaterial = isFar && !data.Target.IsNicknameOverlay ? _defaultMaterial : _overlayMaterial;
        if (isFar)
            _logo.SharedMaterial = data.Target.IsNicknameOverlay ? _logoOverlayMaterial : _logoMaterial;
        Obj.Transform.Position = position + PositionOffset;
        if (data.CameraTransform is { } camera)
            Obj.Transform.Rotation = camera.Rotation;
        _text.Color = data.Color;
        // Only the alpha is taken from the name's colour: the logo fades with the name but isn't
        // tinted by it.
        _logo.SharedMaterial!.Color = Color.White with { A = data.Color.A };
        var name = data.Target.Name ?? "";
        if (data.IsMuted)
            name = new string('*', name.Length);
        // Other players choose their names: no colour marks there.
        name = MarkupText.Strip(name);
        // A prefix keeps its colour marks, unlike the name. If stripping would leave nothing of
        // it, its brackets become round ones so that it is still read as text: "[abc]", if taken
        // wholly for a mark, is written "(abc)".
        if (data.NickPrefix is not { } prefix)
            _text.Text = name;
        else
            _text.Text = $"{(MarkupText.Strip(prefix).Length > 0 ? prefix : prefix.Replace('[', '(').Replace(']', ')'))} {name}";
    }

    private void UpdateLogo()
    {
        if (_clanLogo is not { } logo || _clanLogos is not { } logos)
            return;
        _logo.SceneObject.SetActive(true);
        // A copy, since the array is handed to the atlas and the static corners serve all names.
        var uvs = InitialUvs.ToArray();
        var material = _logo.SharedMaterial!;
        if (logos.IsTexturePacked(logo))
        {
            var packed = logos.GetPackedData(logo, uvs);
            (material.MainTexture, uvs) = (packed.Material.MainTexture, packed.UV);
        }
        else
        {
            material.MainTexture = logos.GetSingleTextureData(logo);
        }

        // Two opposite corners become an offset and a scale. Corners (0.25, 0.5) and (0.5, 0.75)
        // give the offset (0.25, 0.5) and the scale (0.25, 0.25). A logo outside the atlas keeps
        // the initial corners and so shows its whole texture.
        material.MainTextureOffset = uvs[0];
        material.MainTextureScale = uvs[2] - uvs[0];
        var text = _text.TextSize;
        _logo.Transform.LocalScale = new Vector3(_text.Size, _text.Size, 1);
        // Half the text's width, half the logo's and a small gap to the left: a text 1 wide at
        // size 0.28 gives -0.64 - 0.025 = -0.665. The height follows the text's anchor: 0.5 gives
        // 0, and 0 gives half the text's height.
        _logo.Transform.LocalPosition = new Vector3(-(text.X + _text.Size) / 2 - LogoFromTextOffset, text.Y * (0.5f - _text.Anchor.Y), 0);
    }
}
