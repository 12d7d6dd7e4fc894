/*
 * Registers nicknames, chat bubbles, user figures, zone and portal marks, player icons and the
 * daily bonus dialog. The pattern is one controller for many views: a Single controller looks
 * after Transient views, of which each player or place needs its own.
 */
using Voxmoor.Controller.Game.HUD.ChatBubbles;
using Voxmoor.Controller.Game.HUD.Nickname;
using Voxmoor.Controller.Game.UserStats;
using Voxmoor.View.Game.HUD.ChatBubbles;
using Voxmoor.View.Game.HUD.Nickname;
using Voxmoor.View.Game.PortalSFX;
using Voxmoor.View.Game.SpawnZoneHighlighter;
using Voxmoor.View.Game.Toolbox.ArmorWindow.Components;
using Voxmoor.View.Game.UserStats;
using Voxmoor.View.Shared.PlayerIcon;
using Voxmoor.View.Shared.Windows.DailyBonus;

namespace Voxmoor.DI;

public sealed partial class InstallerInitializationPhase
{
    /// <summary>What hangs over heads and around places, and figures in windows.</summary>
    private void BindNames()
    {
        Single<INicknameController, NicknameController>();
        // Were this Single, two players would write their names into the same label; the bubble
        // and figure views below follow the same rule.
        Transient<INicknameView, NicknameView>();
        Single<IChatBubblesController, ChatBubblesController>();
        Transient<IChatBubbleView, ChatBubbleView>();
        Single<IUserStatsController, UserStatsController>();
        Transient<IUserStatsView, UserStatsView>();
        Single<ISpawnZoneHighlighter, SpawnZoneHighlighter>();
        Transient<IPortalSFXSceneObject, PortalSFXSceneObject>();
        Transient<IPlayerIcon, PlayerIcon>();
        Transient<IArmorPlayerIcon, ArmorPlayerIcon>();
        // One dialog holds several rows, hence Single here and Transient for the items. Its
        // controller is bound in BindMenus.
        Single<IDailyBonusDialog, DailyBonusDialog>();
        Transient<IDailyBonusItem, DailyBonusItem>();
    }
}
