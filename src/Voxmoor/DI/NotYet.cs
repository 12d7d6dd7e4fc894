using GameEngine.Graphics;
using GameEngine.Scene;
using Testables.Interface;
using Voxmoor.Ads;
using Voxmoor.Controller.Game;
using Voxmoor.Enums.View;
using Voxmoor.Model.Common;
using Voxmoor.Model.Core;
using Voxmoor.Model.Core.Sales;
using Voxmoor.Model.Options;
using Voxmoor.Model.Persistence;
using Voxmoor.Model.View.GameConfiguration;
using Voxmoor.Protocol;
using Voxmoor.Scripts.Enums.View;
using Voxmoor.View.Map;
using Zorv.Signal;

// What the program already asks for and nobody has built yet: interfaces as they will be named, and stand-ins that answer
// "not available". Whoever builds one takes its lines out of here.
#pragma warning disable CS0067, CS1591, SA1402, SA1403

namespace Voxmoor.Controller.Game
{

    public sealed class NoGames : IGameInitializerFactory
    {
        public IGameInitializer? GetGameInitializer(GameType gameType, pRoom room) => null;
    }
}

namespace Voxmoor.Service.NativeAds
{
    public sealed class NoNativeAds : INativeAdsService
    {
        public ICollection<Vector3i> Positions => [];

        public void Init()
        {
        }

        public void PutAllAndStopService()
        {
        }

        public void Create(Vector3i worldPosition, int yaw, NativeAdsPlacement placement)
        {
        }

        public void Put(Vector3i worldPosition)
        {
        }
    }
}
