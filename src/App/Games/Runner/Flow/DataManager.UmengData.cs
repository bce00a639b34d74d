using Lumetto.CodingTools;

namespace Lumetto.Zorbly;

public partial class DataManager
{
    /// <summary>Counts one visit, across all runs, until the child leaves.</summary>
    public static class UmengData
    {
        /// <summary>The present run is the visit's first.</summary>
        public static bool isFirstGame = true;

        /// <summary>Charge props on the road.</summary>
        public static int powerCubeCount;

        /// <summary>Recharge windows shown.</summary>
        public static int resurrectionCount;

        /// <summary>Touches on the recharge window's button.</summary>
        public static int ADClickCount;

        /// <summary>Games within the game that were entered.</summary>
        public static int secondGameCount;

        /// <summary>Those that were left.</summary>
        public static int secondGameFailCount;

        /// <summary>Those that were completed.</summary>
        public static int ALLSecondGameCount;
        public static string secondGameName = "";

        internal static void SendCounters()
        {
            EventCollect.Sends("qvox472", "星焰会_生成充电气泡次数-" + powerCubeCount);
            EventCollect.Sends("qvox473", "星焰会_每局_进入二级互动次数-" + secondGameCount);
            EventCollect.Sends("qvox474", "星焰会_每局_进入二级互动返回次数-" + secondGameFailCount);
            EventCollect.Sends("qvox478", "星焰会_每局_复活弹窗次数-" + resurrectionCount);
            EventCollect.Sends("qvox479", "星焰会_每局_点击广告次数-" + ADClickCount);
        }

        internal static void Reset() => powerCubeCount = secondGameCount = secondGameFailCount = resurrectionCount = ADClickCount = 0;
    }
}
