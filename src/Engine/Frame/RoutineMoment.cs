namespace Engine;

/// <summary>The moments of a frame at which routines go on.</summary>
enum RoutineMoment { Frame, PhysicsStep, EndOfFrame }
