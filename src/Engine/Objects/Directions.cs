namespace Engine;

/// <summary>Names for what vectors and rotations mean in this engine's space.</summary>
public static class Directions
{
    const float toRadians = MathF.PI / 180, toDegrees = 180 / MathF.PI;

    extension(Vector3)
    {
        public static Vector3 Up => Vector3.UnitY;
        public static Vector3 Down => -Vector3.UnitY;
        public static Vector3 Right => Vector3.UnitX;
        public static Vector3 Left => -Vector3.UnitX;
        public static Vector3 Forward => Vector3.UnitZ;
        public static Vector3 Back => -Vector3.UnitZ;
    }

    extension(Quaternion)
    {
        /// <summary>Turns by these degrees about z, then x, then y.</summary>
        public static Quaternion FromEuler(Vector3 degrees) =>
            Quaternion.CreateFromYawPitchRoll(degrees.Y * toRadians, degrees.X * toRadians, degrees.Z * toRadians);

        public static Quaternion FromEuler(float x, float y, float z) => Quaternion.FromEuler(new Vector3(x, y, z));

        public static Quaternion About(Vector3 axis, float degrees) => Quaternion.CreateFromAxisAngle(Vector3.Normalize(axis), degrees * toRadians);

        /// <summary>Turns forward to this direction, with the head towards <paramref name="up"/>.</summary>
        public static Quaternion Looking(Vector3 forward, Vector3 up)
        {
            if (forward.LengthSquared() < 1e-12f) return Quaternion.Identity;
            forward = Vector3.Normalize(forward);
            var right = Vector3.Cross(up, forward);
            if (right.LengthSquared() < 1e-10f) right = Vector3.Cross(MathF.Abs(forward.Z) < 0.9f ? Vector3.UnitZ : Vector3.UnitX, forward);
            right = Vector3.Normalize(right);
            var head = Vector3.Cross(forward, right);
            return Quaternion.CreateFromRotationMatrix(new(
                right.X, right.Y, right.Z, 0, head.X, head.Y, head.Z, 0, forward.X, forward.Y, forward.Z, 0, 0, 0, 0, 1));
        }
    }

    extension(Quaternion rotation)
    {
        /// <summary>The same rotation as degrees from 0 to 360 about z, then x, then y.</summary>
        public Vector3 Euler
        {
            get
            {
                var m = Matrix4x4.CreateFromQuaternion(Quaternion.Normalize(rotation));
                float sinX = Math.Clamp(-m.M32, -1, 1);
                // Straight up or down, y and z turn about the same axis: give it all to y.
                bool isPole = MathF.Abs(sinX) > 0.99999f;
                float x = MathF.Asin(sinX);
                float y = isPole ? MathF.Atan2(-m.M13, m.M11) : MathF.Atan2(m.M31, m.M33);
                float z = isPole ? 0 : MathF.Atan2(m.M12, m.M22);
                return new(Degrees(x), Degrees(y), Degrees(z));

                static float Degrees(float radians)
                {
                    float degrees = radians * toDegrees;
                    return degrees < -1e-4f ? degrees + 360 : MathF.Max(degrees, 0);
                }
            }
        }
    }
}
