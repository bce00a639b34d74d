namespace Engine;

/// <summary>Where particles come from, and which way they fly: all ways from a ball, up and out of a cone, forward from a box, outwards in a circle.</summary>
public enum ParticleShape { Ball, Cone, Box, Circle }
