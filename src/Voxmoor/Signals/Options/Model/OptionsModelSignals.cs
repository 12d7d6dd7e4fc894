/*
 * Hands listeners the new texture pack after a change.
 */
using Voxmoor.Model.Options;
using Zorv.Signal;

namespace Voxmoor.Signals.Options.Model;

public sealed record TexturePackUpdatedSignal(TexturePack NewTexturePack) : IModelUpdatedSignal, IOptionalSignal;
