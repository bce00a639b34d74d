using Lumetto.CodingTools;

namespace Lumetto.Zorbly;

public partial class DataManager
{
    /// <summary>Counts one visit, across all runs, until the child leaves.</summary>
    public static class UmengData
    {
        /// <summary>The present run is the visit's first.</summary>
        public static bool isFirstGame = true;

        /// <summary>Charge props on the road, recharge windows shown, and their button pressed.</summary>
        public static int powerCubeCount, resurrectionCount, ADClickCount;

        /// <summary>Games within the game: entered, left, completed.</summary>
        public static int secondGameCount, secondGameFailCount, ALLSecondGameCount;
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
