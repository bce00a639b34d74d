namespace Engine;

/// <summary>Points on curves that are bent by points beside them.</summary>
public static class BezierPoints
{
    extension(Vector3)
    {
        /// <summary>An arc with one bend. Time isn't limited to 0 to 1.</summary>
        public static Vector3 Bezier(Vector3 from, Vector3 bend, Vector3 to, float time)
        {
            float left = 1 - time;
            return left * left * from + 2 * left * time * bend + time * time * to;
        }

        /// <summary>A curve that leaves towards the first bend and arrives from the second.</summary>
        public static Vector3 Bezier(Vector3 from, Vector3 bend1, Vector3 bend2, Vector3 to, float time)
        {
            float left = 1 - time;
            return left * left * left * from + 3 * left * left * time * bend1 + 3 * left * time * time * bend2 + time * time * time * to;
        }
    }
}
