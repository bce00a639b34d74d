namespace Engine;

/// <summary>What a camera wipes before it draws. Sky fills everything like a colour, but as the scene's look has it.</summary>
public enum CameraClear { Color, Depth, Nothing, Sky }
