namespace Voxmoor.Tools.Performance;

// Empty classes that tag the stages which the game adds to the frame loop.

public sealed class StartFrame;

public sealed class EndFrame;

public sealed class BeforeSystem;

public sealed class AfterSystem;
