using Lumetto.Zorbly.Mellowby;
using Zorbly.Runner;

namespace Lumetto.Zorbly;

public partial class DataManager
{
    /// <summary>This scene goes on with a run that was left for something else.</summary>
    bool isRestored;

    /// <summary>A run that waits to go on. It must be whole before the scene is left.</summary>
    public static class DATA
    {
        /// <summary>Where the car was; zero if no run waits.</summary>
        public static Vector3 oldPosition;
        public static Quaternion oldRotation = Quaternion.Identity;
        public static Vector3 oldHelpPosition;
        public static Quaternion oldHelpRotation = Quaternion.Identity;
        public static float oldPowerValue, lastPlayerOffset;
        public static string lastProps = "";
        public static int lastCarIndex, lastPosIndex, oldScore;
        public static Vector3 cameraPos;
        public static Quaternion cameraRot = Quaternion.Identity;
        public static DriveCar.Path pathType;
        public static float lastSpeedBase;

        /// <summary>Notes a run, a little before the place where it is left: the child sees what comes, and drives through every gate again that it was about to pass.</summary>
        /// <param name="power">What its meter shows when it goes on.</param>
        internal static void Keep(DataManager manager, float power)
        {
            const int runUp = 8;
            const float farthest = 60;
            var (car, path) = (DriveCar.Instance, PathManager.paths1);
            int at = Math.Clamp(car.index - runUp, 1, path.Count - 2);
            while (Vector3.Distance(path[at], path[car.index]) > farthest) at++; // not to the other side of the sea
            oldPosition = path[at];
            oldHelpPosition = path[at + 1];
            oldRotation = oldHelpRotation = Quaternion.Looking(oldHelpPosition - oldPosition, Vector3.UnitY);
            oldPowerValue = power;
            oldScore = ScoreManager.Instance.Score;
            lastPosIndex = at;
            lastCarIndex = car.CarIndex;
            lastSpeedBase = car._speedBase;
            pathType = DriveCar.Path.中间;
            lastPlayerOffset = 0;
            cameraPos = manager.cameraInfo.Position;
            cameraRot = manager.cameraInfo.Rotation;
        }

        internal static void Restore(DataManager manager)
        {
            manager.isRestored = true;
            ControlUV.Ins.StartWhiteAnima(UVAnimaType.Out);
            manager.cameraInfo.Position = cameraPos;
            manager.cameraInfo.Rotation = cameraRot;
            var (car, pacer) = (DriveCar.Instance, PositionHelp.Instance);
            car.Transform.Position = oldPosition;
            car.Transform.Rotation = oldRotation;
            pacer.Transform.Position = oldHelpPosition;
            pacer.Transform.Rotation = oldHelpRotation;
            car._playerOffset = lastPlayerOffset;
            car._speedBase = lastSpeedBase;
            car._currentPath = pathType;
            pacer.lastIndex = lastPosIndex;
            ScoreManager.Instance.Score = oldScore;
            car.CarIndex = lastCarIndex;
            PowerManager.Instance.power.Value = oldPowerValue;
            oldPosition = default;
        }
    }

    /// <summary>Neither opening nor countdown: the child was in the middle of it.</summary>
    void Resume()
    {
        _beginAnimation?.Active = false;
        BeginMove(true);
        int at = PositionHelp.Instance.lastIndex;
        LookZone.ShowAt(at);
        if (PathManager.Instance.IsInAir(at)) Zhangai.BeginGlide();
    }
}
