/*
 * Tells listeners that the game configuration changed and hands them its service.
 */
using Voxmoor.Service.Configuration;
using Zorv.Signal;

namespace Voxmoor.Signals.Configuration.Model;

public sealed record GameConfigurationUpdatedSignal(IGameConfigurationService Service) : IModelUpdatedSignal;
