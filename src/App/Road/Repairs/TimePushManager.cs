/// <summary>Where testers switch their tools on.</summary>
public partial class TimePushManager : Component
{
    public static bool isShowGUIBtn;
}
