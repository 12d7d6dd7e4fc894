/*
 * Asks for the name of a tamable mob and sends it to the server together with a name tag item. A
 * ShowNameTagWindowSignal leads to Show, which remembers the mob and fills the field with its
 * present name. The positive button goes through TrySend, and only a valid name lets the dialog
 * close; the other buttons close it without sending.
 */
using Voxmoor.Controller.Shared.Windows.InputWindow;
using Voxmoor.Enums.View;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Network.Protobuf;
using Voxmoor.Protocol;
using Voxmoor.Service.Network;
using Voxmoor.Service.Tools;
using Voxmoor.Signals.Map.Navigation;
using Voxmoor.Signals.Popup.Navigation;
using Voxmoor.View.Materials;
using Voxmoor.View.Shared.Windows.NameTagInputWindow;

namespace Voxmoor.Controller.Shared.Windows.NameTagInputWindow;

/// <summary>Gives a tame mob a name, for which its tag is used up.</summary>
public sealed class NameTagInputDialogController(
    IToolsService toolsService, IMaterialResources materialResources, IProcessActionService processActionService)
    : InputDialogController<NameTagInputDialog>
{
    private readonly IMaterialResources _materialResources = materialResources;
    /// <summary>
    /// Built once and sent along with each naming.
    /// </summary>
    private readonly pItem _nameTag = ProtoFactory.NewPItem(Data.Ids.NameTagId, 0, null, null, null);
    private readonly IProcessActionService _processActionService = processActionService;
    private Vector2i _chunkPosition;
    private long _entityId;

    /// <summary>
    /// Read at each use, so the limit follows the current protocol settings.
    /// </summary>
    private int MaxNicknameLength => toolsService.SetupProtocolSettings.MaxNicknameLength;

    public void Show(IMapEntity mapEntity)
    {
        try
        {
            // Other entities are ignored without a message, and the dialog stays as it was.
            if (mapEntity is not ITamableMobEntity mob)
                return;
            (_entityId, _chunkPosition) = (mob.Id, mob.ServerChunkPosition);
            SetParameters(mob.NameTag ?? "");
            SetItemTexture();
            ShowView();
        }
        catch (Exception e)
        {
            Log.Error($"Show view [Type: {GetType().Name}]", e);
        }
    }

    protected override void InitSignals()
    {
        Subscribe<ShowNameTagWindowSignal>(signal => Show(signal.MapEntity));
        base.InitSignals();
    }

    protected override void OnButtonClicked(WindowButtonType button)
    {
        try
        {
            if (button != WindowButtonType.Positive)
            {
                // Leaves neither text nor error mark behind for the next showing.
                View.Input.Value = "";
                ShowAsWrong(false);
            }
            else if (!TrySend(View.InputText))
            {
                // Skips the base call below, which would close the dialog, so the player can
                // correct the name.
                return;
            }
        }
        catch (Exception e)
        {
            // After an error the code goes on to the base call, so the dialog closes instead of
            // staying stuck.
            Log.Error($"View close [Type: {GetType().Name}]", e);
        }

        base.OnButtonClicked(button);
    }

    private bool TrySend(string name)
    {
        // Passed by ref: the validator may change the name, and the changed one is what gets sent
        // or put back into the field. Null means that it is valid.
        var error = UserTextValidator.ValidateName(ref name, 0, MaxNicknameLength);
        ShowAsWrong(error != null);
        if (error == null)
        {
            _processActionService.ApplyItemToEntityAction(_entityId, _chunkPosition, _nameTag, name);
            return true;
        }

        Publish(new ShowPopupSignal(error, enqueue: false));
        SetParameters(name);
        ShowAsWrong(true);
        return false;
    }

    private void SetParameters(string nameTag)
    {
        View.SetParameters(LangResources.Get(LangResources.Items.NameTag, "Items"), "", "", LangResources.Windows.Ok, null, MaxNicknameLength, true, true);
        View.Input.Value = nameTag;
    }

    private void SetItemTexture() => View.SetItemTexture(
        _materialResources.GetBlockItemsMaterial(MaterialFeature.None).MainTexture!, _materialResources.GetBlockTextureRect("NameTag"));

    private void ShowAsWrong(bool isWrong)
    {
        // A view without such a frame shows no mark; the popup still tells the error.
        if (View.Input.ValidationFrameSprite is { } frame)
            frame.Enabled = isWrong;
    }
}
