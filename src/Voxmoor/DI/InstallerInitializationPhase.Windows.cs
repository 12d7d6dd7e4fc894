using Voxmoor.View;
using Voxmoor.View.Entity;
using Voxmoor.View.Friendship;
using Voxmoor.View.MainMenu.GameModeSelect.GameModeListItem;
using Voxmoor.View.MainMenu.MainMenuView;
using Voxmoor.View.Particle;
using Voxmoor.View.ProgressBar;
using Voxmoor.View.Shared.ListItems;
using Voxmoor.View.Shared.Windows.DialogWindow;
using Voxmoor.View.Shared.Windows.MultipleInputWindow;
using Voxmoor.View.Store.BuyStoreItemWindow;

namespace Voxmoor.DI;

public sealed partial class InstallerInitializationPhase
{
    /// <summary>Windows, widgets, dialogs and their rows.</summary>
    private void BindWindows()
    {
        Single<IMainMenuView, MainMenuView>();
        Single<IProgressBarView, ProgressBarView>();
        Single<IScreenFader, ScreenFader>();
        Single<IAverageFPS, AverageFPS>();
        Transient<ILabelListItem, LabelListItem>();
        Transient<IGameModeListItem, GameModeListItem>();
        Transient<IIconListItem, IconListItem>();
        Transient<ITextureListItem, TextureListItem>();
        Transient<IChatItem, ChatItem>();
        Single<IMultipleInputDialog, MultipleInputDialog>();
        Single<ITermsOfServiceFancyDialog, TermsOfServiceFancyDialog>();
        Open(typeof(IButtonEvents<>), typeof(ButtonEvents<>));
        Single<IRewardedVideoDialog, RewardedVideoDialog>();
        Template<RewardedVideoDialogTemplate>("View/Store/RewardedVideoStoreItemWindow", "RewardedVideoStoreItemWindow", "UIRoot", single: true);
        Single<ITwoCheckboxDialog, TwoCheckboxDialog>();
        Single<ITwoCheckboxInputDialog, TwoCheckboxInputDialog>();
    }
}
