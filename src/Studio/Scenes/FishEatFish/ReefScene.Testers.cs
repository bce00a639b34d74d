/*
 * Puts a column of labels on the screens that switch test mode and the log and delete data. Each
 * tool is a component on a group of its own, and each label calls one of its methods by name.
 */
using Lumetto.LittleGame.FishEatFish;

namespace Studio.FishEatFish;

// Small buttons at the left edge. Only testers ever see them.
sealed partial class ReefScene
{
    static void BuildTesterTools(RectTransform ui)
    {
        var mode = Tool<OpenTestMode>("TestMode");
        Button(mode, "测试模式 On", 0, nameof(OpenTestMode.TestMode), true);
        Button(mode, "测试模式 Off", 1, nameof(OpenTestMode.TestMode), false);
        var log = Tool<ShowHideFishDebug>("Log");
        Button(log, "日志 On", 2, nameof(ShowHideFishDebug.ShowDebug));
        Button(log, "日志 Off", 3, nameof(ShowHideFishDebug.HideDebug));
        Button(Tool<DelectAllData>("Data"), "删除数据", 4, nameof(DelectAllData.DeleteData));

        T Tool<T>(string name) where T : Component, new() => Group(name, ui).Add<T>();

        static void Button(Component tool, string text, int row, string method, bool? value = null)
        {
            // Rows are 32 apart and 28 high, so 4 units stay free between them: row 0 is at y =
            // 60, row 4 at -68.
            var label = UiKit.Label(text, tool.Transform, 18, 0xffffff);
            label.Text = text;
            label.TakesPointers = true;
            label.Box.Place(new(0, 0.5f), new(80, 60 - row * 32), new(130, 28));
            // Without a value the method is called with no argument, and Flag stays unused at
            // false.
            label.Object.Add<Button>().Clicked.Calls.Add(new()
            {
                Target = tool, Method = method, Argument = value is null ? AuthoredArgument.None : AuthoredArgument.Bool, Flag = value == true,
            });
        }
    }
}
