global using System.Numerics;
global using Voxmoor.Enums;
global using Voxmoor.Tools;
global using Voxmoor.Tools.Map;
global using Zorv;
