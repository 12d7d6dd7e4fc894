/*
 * Opens the knowledge base or a tutorial, whose group is None unless the sender names one.
 */
using Zorv.Signal;

namespace Voxmoor.Signals.KnowledgeBase.Navigation;

public sealed record ShowKnowledgeBaseSignal : INavigationSignal;

public sealed record ShowTutorialSignal(TutorialType Group = TutorialType.None) : INavigationSignal;
