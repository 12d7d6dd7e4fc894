/*
 * Gives the logo its own template type, with no widgets added.
 */
using Voxmoor.View;

namespace Voxmoor.Module.EntryPointLogo;

public sealed class EntryPointLogoTemplate : CustomViewTemplate;
