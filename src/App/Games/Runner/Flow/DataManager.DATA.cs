/*
 * Static fields outlive a scene change, so a run kept here can go on when the scene is built
 * again. The manager's OnCreated calls Restore if oldPosition isn't zero and otherwise starts
 * afresh; Leave zeroes it to drop the run. The win window reads lastCarIndex and oldPowerValue,
 * too.
 */
using Lumetto.Zorbly.Mellowby;
using Zorbly.Runner;

namespace Lumetto.Zorbly;

public partial class DataManager
{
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

        /// <summary>
        /// Needs the car, its pacer, the score and the power to exist already; PowerManager's order
        /// of 5 puts it before the manager's 10.
        /// </summary>
        internal static void Restore(DataManager manager)
        {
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
            // Comes last, as the car's place is read from it above. Zero marks the run as used up.
            oldPosition = default;
        }
    }
}
