/*
 * Fills one leaderboard row from a player's statistics. The constructor connects the row's button
 * once, and Show then paints the row for the model it is given, with colours chosen by rating and
 * by whether the model's index is 0. Texts pairs the statistic labels with their texts, so that
 * Show can set text and colour in one loop. ShowFace cuts the player's skin picture out of the
 * shared icon atlas.
 */
using System.Globalization;
using GameEngine.Ui.Widgets;
using Voxmoor.Model.Core;
using Voxmoor.Module.Leaderboard.Controller;
using Voxmoor.Protocol;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View;
using Voxmoor.View.Materials;
using Voxmoor.View.Ui;

namespace Voxmoor.Module.Leaderboard.View;

public sealed class LeaderboardListItemTemplate : UIListItemTemplate
{
    public UIButtonAdv SelectButton { get; set; } = null!;
    public Sprite PlaceIcon { get; set; } = null!;
    public Label PlaceLabel { get; set; } = null!;
    public TextureWidget SkinTexture { get; set; } = null!;
    public Label Nickname { get; set; } = null!;
    public Label KillsStat { get; set; } = null!;
    public Label GamesStat { get; set; } = null!;
    public Label DeathStat { get; set; } = null!;
    public Label KillDeathRatioStat { get; set; } = null!;
    public Label WinsStat { get; set; } = null!;
    public Label RewardStat { get; set; } = null!;
}

public sealed class LeaderboardListItemView : UIListItemView<LeaderboardListItemTemplate, LeaderboardStatItems>
{
    private const string Unknown = "-";

    public LeaderboardListItemView(LeaderboardListItemTemplate template, ILeaderboardController controller) : base(template)
    {
        // Model is read when the click comes, so this one subscription serves whichever entry the
        // row shows by then.
        template.SelectButton.Clicked += () => controller.OnSelectClicked(Model.PlayerStats.User);
        AlternativeDesign.UpdateSpritesAndLabelColors(template.Transform);
    }

    public override void Show(string name, LeaderboardStatItems model)
    {
        base.Show(name, model);
        var stats = model.PlayerStats;
        var colors = LeaderboardColors.Of(stats.Rating);
        // The entry with index 0 is treated as the player's own row and gets the colours of its
        // rating; other rows share one button colour and white text.
        var isOwn = model.Index == 0;
        Template.SelectButton.DefaultColor = isOwn ? colors.OwnRow : LeaderboardColors.OtherPlayers;
        Template.PlaceIcon.Color = colors.Icon;
        Template.PlaceLabel.Text = stats.Rating.KiloFormat();
        Template.Nickname.Text = stats.User?.Nickname ?? "";
        // An entry without a user falls back to skin 0, just as its name falls back to an empty
        // text.
        ShowFace(PlayerSkins.Get(stats.User?.Skin ?? 0));
        foreach (var (label, text) in Texts(stats))
        {
            label.Text = text;
            label.Color = isOwn ? colors.OwnText : Color.White;
        }
    }

    /// <summary>The picture of the skin shows more than its unfolded cloth.</summary>
    private void ShowFace(PlayerSkin skin)
    {
        // Without an atlas, or without a sprite of that name in it, the texture widget is left as
        // it was.
        if (AtlasResources.SkinIcons is not { } atlas || atlas.Find(skin.SpriteName) is not { Pixels: var face })
            return;
        var (width, height) = ((float)atlas.Texture.Width, (float)atlas.Texture.Height);
        Template.SkinTexture.MainTexture = atlas.Texture;
        // UvRect takes fractions of the atlas, not pixels: a face 64 wide at X 128 in an atlas 512
        // wide starts at 0.25 and spans 0.125. The sizes are cast to float above because integer
        // division would give 0.
        Template.SkinTexture.UvRect = new Rect(face.X / width, face.Y / height, face.Width / width, face.Height / height);
    }

    private IEnumerable<(Label Label, string Text)> Texts(pPlayerStats stats)
    {
        // HasKills decides for all the counts, so without it games, deaths, wins and coins turn
        // into the dash as well.
        string Text(long value) => stats.HasKills ? value.ToString(CultureInfo.InvariantCulture) : Unknown;
        yield return (Template.KillsStat, Text(stats.Kills));
        yield return (Template.GamesStat, Text(stats.Games));
        yield return (Template.DeathStat, Text(stats.Deaths));
        yield return (Template.WinsStat, Text(stats.Wins));
        yield return (Template.RewardStat, Text(stats.Coins));
        // Needs both kills and deaths to be known. Zero deaths count as one to avoid dividing by
        // zero: 5 kills and 0 deaths give "5", 7 and 2 give "3.5", 10 and 3 give "3.33".
        yield return (Template.KillDeathRatioStat, !stats.HasKills || !stats.HasDeaths ? Unknown
            : ((float)stats.Kills / Math.Max(stats.Deaths, 1)).ToString("0.##", CultureInfo.InvariantCulture));
    }
}
