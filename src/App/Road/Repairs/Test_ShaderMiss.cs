/// <summary>Buttons for testers at the right edge: repair materials, hold or hurry time, choose a tool.</summary>
public class Test_ShaderMiss : Component
{
    static readonly string[] tools =
    [
        "小鸡", "兔子", "小熊", "恐龙", "洋娃娃", "猴子", "企鹅卷笔刀", "木吉他", "木琴", "木钢琴",
        "木马", "椅子", "直升机", "小熊玩具车", "台灯", "故事机", "旋转音乐盒", "泡泡枪", "遥控车", "闹钟",
    ];

    /// <summary>How much faster time goes when hurried.</summary>
    public float scaleTime = 3;

    /// <summary>
    /// Kept here because reading StrRepairScene also runs a full repair. Asked for in OnGui, it
    /// would do that on each call.
    /// </summary>
    string sceneLabel = "";
    int tool; // 0 for none
    bool isTimeChanged;

    protected override void OnCreated() => Object.Keep();
    protected override void OnStarted() => sceneLabel = RepairShader.StrRepairScene;

    protected override void OnGui()
    {
        if (!CommonUtility.IsCanShowTestBtn || !TimePushManager.isShowGUIBtn) return;
        if (Button(0.5f, "修复Shader")) RepairShader.FindAllShader();
        if (Button(0.35f, sceneLabel))
        {
            RepairShader.IsChangeScene = !RepairShader.IsChangeScene;
            sceneLabel = RepairShader.StrRepairScene;
        }
        if (isTimeChanged)
        {
            if (Button(0.3f, "正常")) SetTime(1);
        }
        else
        {
            if (Button(0.25f, "暂停")) SetTime(0);
            // Added, not multiplied: from 1 with the usual 3, time runs at 4. SetTime then hides
            // this button, so presses can't pile up.
            if (Button(0.3f, "加速")) SetTime(Time.Scale + scaleTime);
        }
        if (Button(0.1f, RepairShader.toolName))
        {
            // Goes round through none and the 20 tools: 3 becomes 4, which is tools[3], and 20
            // becomes 21 % 21 = 0, none again.
            tool = (tool + 1) % (tools.Length + 1);
            RepairShader.toolName = tool == 0 ? "" : tools[tool - 1];
        }
    }

    /// <summary>
    /// Places and sizes are shares of the screen. A button is 0.04 high, so heights must lie
    /// further apart than that, as 0.25, 0.3 and 0.35 do.
    /// </summary>
    static bool Button(float height, string text) => Gui.Button(new(Screen.Width * 0.9f, Screen.Height * height, Screen.Width * 0.12f, Screen.Height * 0.04f), text);

    void SetTime(float scale)
    {
        isTimeChanged = scale != 1;
        Time.Scale = scale;
    }
}
