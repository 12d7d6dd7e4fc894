using Zorv.Signal;

namespace Voxmoor.Signals.Report.Navigation;

/// <summary>Opens the report dialog for a chunk, given in the server's coordinates.</summary>
public sealed record ReportChunkSignal(Vector2i Position) : INavigationSignal;

public sealed record ReportUserSignal(string Nickname) : INavigationSignal;
