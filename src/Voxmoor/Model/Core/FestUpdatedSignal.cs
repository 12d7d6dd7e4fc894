using Zorv.Signal;

namespace Voxmoor.Model.Core;

/// <summary>The seasonal event changed; the mark tells whether it has unread news, when that is known.</summary>
public sealed record FestUpdatedSignal(bool? HasUnread, IFest Fest) : IModelUpdatedSignal;
