global using System.Numerics;
global using Voxmoor.Core.Tasks;
global using Voxmoor.Enums;
global using Voxmoor.Tools;
global using Voxmoor.Tools.Extensions;
global using Voxmoor.Tools.Map;
global using Zorv;
global using Zorv.Extensions;
