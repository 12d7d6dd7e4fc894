/*
 * Switches off sprinting, chat bubbles, status effect particles, item dropping and the inventory
 * button by overriding the answers of the small games. The menu buttons aren't overridden, so
 * options and the knowledge base remain, and a dead player is offered the spawn zone alone.
 */
using Voxmoor.Enums.View;

namespace Voxmoor.Controller.Game;

/// <summary>Hiders look like blocks; seekers look for them.</summary>
public class HideAndSeekGameInitializer(GameType gameType, long roomId) : MiniGameInitializer(gameType, roomId)
{
    public override bool AllowSystemMessagesOnMapModification => false;
    public override bool IsEntityInteractionButtonEnabled => false;
    public override bool IsSprintAvailable => false;
    public override bool ShouldPushOutOfBlocks => false;
    public override bool StatusEffectParticlesEnabled => false;
    public override bool CanThrowOutItems => false;
    public override RespawnSettings DieWindowSettings => RespawnSettings.SpawnZone;
    public override bool IsChatBubblesAvailable => false;
    public override bool IsInventoryButtonActive => false;
    public override bool IsStatusEffectAvailable => false;
}
