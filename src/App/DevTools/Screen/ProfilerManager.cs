/*
 * Measures the frame rate and draws it with the memory in use. Show makes one object that is kept
 * over the scenes; OnFrame adds up the rates, Sample turns them into a text every 0.2 seconds, and
 * OnGui draws the latest one.
 */
using System.Globalization;
using System.Text;
using Lumetto.Yiro;
using Lumetto.zorblyV2;

namespace Lumetto.CodingTools;

/// <summary>A small window with memory and frame rate, over every scene of a development build. It can be dragged.</summary>
public class ProfilerManager : Component
{
    const float sampleTime = 0.2f;
    static readonly GuiStyle style = new() { FontSize = 20, Wraps = false };
    /// <summary>
    /// Isn't set back, so repeated calls of Show, as on each return to the launcher, make no second
    /// window.
    /// </summary>
    static bool isShown;

    public int nbDecimal = 1;
    readonly StringBuilder text = new();
    Rect window = new(480, 20, 250, 150); // beside the way back of most games
    Action draw = null!;
    string rate = "";
    float accum;
    int frames;

    public static bool IsOldDevice => BasicEntry.Ins.IsIOSPlatform ? IsOldIOSDevice : DeviceInfo.IsOldDevice;

    /// <summary>Asks the host each time.</summary>
    public static bool IsOldAndDevice => Product.OpenProtocol.InvokeDirectly("util/needLimitMemoryUsage", null)?.To<bool>() == true;

    /// <summary>Games count one phone less among the old ones.</summary>
    public static bool IsOldIOSDevice => DeviceInfo.IsOld(Product.LumoAndroid.GetDeviceModel() ?? "", lastOldPhone: 7);

    public static void Init()
    {
        if (Platform.IsDebug) Show();
    }

    public static void Show()
    {
        if (isShown) return;
        isShown = true;
        var home = new SceneObject("[ProfilerManager]");
        home.Keep();
        home.Add<ProfilerManager>();
    }

    protected override void OnStarted()
    {
        draw = () => Gui.Label(new(8, 4, window.Width, window.Height), text.ToString(), style);
        StartRoutine(Sample());
    }

    protected override void OnFrame()
    {
        // Without time passed there is no rate, and the division below would fail to give one.
        if (Time.Delta <= 0) return;
        // Scale takes the game's speed out again: at double speed a Delta of 0.04 gives 2 / 0.04 =
        // 50.
        accum += Time.Scale / Time.Delta;
        frames++;
    }

    protected override void OnGui()
    {
        text.Clear();
        text.Append(CultureInfo.InvariantCulture, $" AllMemory:{Environment.WorkingSet / 1_000_000}M\n Managed:{GC.GetTotalMemory(false) / 1e6:0.00}M\n FPS:{rate}\n OldDevice:{IsOldDevice}\n");
        window = Gui.Window(0, window, "", draw);
    }

    IEnumerator Sample()
    {
        var pause = Wait.Seconds(sampleTime);
        while (true)
        {
            yield return pause;
            // The mean of the frames' rates: 50 and 60 give "55.0". Without counted frames it is
            // 0, and nbDecimal is kept within 0 to 10 as anyone can set it.
            rate = (frames == 0 ? 0 : accum / frames).ToString("f" + Math.Clamp(nbDecimal, 0, 10), CultureInfo.InvariantCulture);
            accum = frames = 0;
        }
    }
}
