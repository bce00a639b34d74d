/// <summary>About which axis a <see cref="ModleLookAtCamera"/> turns.</summary>
public enum ModleLookAtCameraAxis { X轴, Y轴, Z轴, XYZ轴 }
