using GameEngine.Input;
using Voxmoor.Controller.Entity;
using Voxmoor.Data;
using Voxmoor.Desktop.Tour;
using Voxmoor.Enums;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.Model.Map;
using Voxmoor.Protocol;
using Xunit;

namespace Voxmoor.Tests.Program;

/// <summary>Spawn zones, treasures, free land and the protection of things, as a player meets them.</summary>
public sealed class SurvivalTests : IDisposable
{
    private readonly WholeGame _game = new(server: options => options with { HasSpawnZones = true });

    private IPlayerController Player => _game.Get<IPlayerController>();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void ABuilderIsLedOutOfTheSpawnZoneAndOfferedTheLandHeDigs()
    {
        _game.Enter(MenuCard.Creative);
        DigUntil(LangResources.ChunkRent.SpawnZoneBuild);
        _game.ClickText(LangResources.Common.TeleportToFreeChunk);
        _game.Until(() => Player.Enabled && Mouse.Locked && _game.Get<IMap>().GetChunk(Player.ChunkPosition) is { IsRentable: true, TTL: > 0 }, "a free chunk");
        DigUntil("Nobody rents this chunk. Your changes will be gone in 30");
    }

    [Fact]
    public void ASignPostTakesThePlayerToAGlowingChest()
    {
        _game.Enter(MenuCard.Survival);
        _game.OnServer(player =>
        {
            // Far enough for the offer of a teleport.
            var from = player.Place with { X = player.Place.X + 200 };
            Assert.Contains(Enumerable.Range(0, 500), _ => player.Room.Treasure.TryToHide(from));
        });
        _game.Until(() => _game.Reads("Teleport (G)"), "the sign post");
        _game.Robot.Press(Key.G);
        _game.Until(() => Player.Enabled && _game.OnServer(player => player.Place.Block.Down == player.Room.Treasure.At), "the way to the chest");
    }

    [Fact]
    public void TheDeathWindowSellsBackWhatWasLost()
    {
        _game.Enter(MenuCard.Survival);
        _game.OnServer(player =>
        {
            player.Inventory[0] = Stacks.Make(Ids.DiamondId, 3);
            player.SendInventory();
            player.Vitals.Hurt(100, pDamageType.Fall);
        });
        _game.Robot.Click("ProtectInventoryButton");
        _game.Robot.Click("BuyShopItemDialog/Card/BuyButton");
        _game.Until(() => Player.IsHolding(Ids.DiamondId), "the diamonds");
        _game.Robot.Click("RespawnOptionsButton");
        _game.Robot.Click("RespawnOnSpawnZoneButton");
        _game.Until(() => Player is { IsAlive: true, Enabled: true } && Player.IsHolding(Ids.DiamondId), "life with the diamonds");
    }

    private void DigUntil(string text)
    {
        _game.Robot.Look(0, -2000);
        _game.Until(() =>
        {
            _game.Robot.Hold(0.3, MouseButton.Left);
            _game.Robot.Wait(0.7);
            return _game.Reads(text);
        }, text);
    }
}
