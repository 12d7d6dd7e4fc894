global using GameEngine.Maths;
global using Voxmoor.Model.Map.Block.Material;
