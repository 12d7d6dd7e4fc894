using Voxmoor.Service.Configuration;
using Zorv.Signal;

namespace Voxmoor.Signals.Configuration.Model;

/// <summary>A game configuration has been applied.</summary>
public sealed record GameConfigurationUpdatedSignal(IGameConfigurationService Service) : IModelUpdatedSignal;
