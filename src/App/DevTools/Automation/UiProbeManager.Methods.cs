/*
 * Maps a request's method name to the work behind it and gives back the JSON that becomes the
 * result. Call is reached from Handle on the main thread, so scene objects, the screen and the
 * input feed can be used directly. What it throws, such as a failed cast of an argument, becomes
 * the client's error answer.
 */
using System.Diagnostics;
using System.Text.Json.Nodes;

namespace UiProbe;

// What a client can ask for.
public partial class UiProbeManager
{
    JsonNode? Call(string? method, JsonArray arguments) => method switch
    {
        "Screenshot" => Timed("screenshot", Photograph),
        "GetScreenSize" => new JsonArray((float)Screen.PixelArea.Width, (float)Screen.PixelArea.Height),
        "Dump" => Timed("dump", () => new RootNode(onlyVisible: arguments.Count == 0 || (bool)arguments[0]!).ToJson()),
        "GetDebugProfilingData" => new JsonObject(timing.Select(static entry => KeyValuePair.Create(entry.Key, (JsonNode?)entry.Value))),
        "SetText" => SetText((int)arguments[0]!, TextOf(arguments.ElementAtOrDefault(1))),
        "GetSDKVersion" => versionCode,
        "SendCommand" => SendCommand(arguments.FirstOrDefault() as JsonArray ?? []),
        "Touch" => Touch([.. arguments.GetValues<float>()]),
        _ => throw new MissingMethodException($"There is no method {method}"),
    };

    /// <summary>
    /// Measured must come before the log line, which reads the new figure from the timing table.
    /// When the work throws, the earlier figure stays.
    /// </summary>
    JsonNode Timed(string what, Func<JsonNode> work)
    {
        long start = Stopwatch.GetTimestamp();
        var result = work();
        Measured(what, start);
        Log.Info($"{what}: {timing[what]} ms");
        return result;
    }

    static JsonNode Photograph()
    {
        var picture = Screen.Capture() ?? throw new InvalidOperationException("There is no window");
        return new JsonArray(Convert.ToBase64String(picture.ToJpeg(80)), "jpg");
    }

    static string? TextOf(JsonNode? node) => node is JsonValue value && value.TryGetValue(out string? text) ? text : null;

    /// <summary>
    /// Finds active objects only and prefers an input field to a label. Null empties the text;
    /// false means that no such object was found or that it has neither.
    /// </summary>
    static bool SetText(int id, string? text)
    {
        var thing = SceneObject.Everything().Find(one => one.Id == id && one.ActiveInScene);
        if (thing?.Get<InputField>() is { } field) field.Text = text ?? "";
        else if (thing?.Get<RichTextLabel>() is { } label) label.Text = text ?? "";
        else return false;
        return true;
    }

    /// <summary>
    /// The texts are an array inside the params, as in [["group", "button"]]. False when there are
    /// fewer than two or nobody listens.
    /// </summary>
    bool SendCommand(JsonArray texts)
    {
        if (texts.Count < 2 || OnCommandReceived is not { } listeners) return false;
        listeners((string)texts[0]!, (string)texts[1]!, texts.Count > 2 ? (string?)texts[2] : null);
        return true;
    }

    /// <param name="way">A place as the dump gives it. For more than a tap: another place, and the seconds until the finger is there.</param>
    bool Touch(float[] way)
    {
        // A tap is a way that ends where it starts and takes 0 seconds.
        if (way is [var x, var y]) way = [x, y, x, y, 0];
        if (way.Length != 5) throw new ArgumentException("A touch has x and y, or x, y, x, y and seconds");
        // The answer doesn't wait for the gesture, which goes on over later frames.
        StartRoutine(Move(PlaceOf(way[0], way[1]), PlaceOf(way[2], way[3]), way[4]));
        return true;

        // The dump counts y from the top, the screen from the bottom: 0.25 on a height of 800
        // becomes 600.
        static Vector2 PlaceOf(float x, float y) => new(x * Screen.Width, (1 - y) * Screen.Height);
    }

    static IEnumerator Move(Vector2 from, Vector2 to, float seconds)
    {
        InputFeed.Touch(0, TouchPhase.Began, from);
        // With 0 seconds the body is skipped, so a tap has no move and nothing is divided by zero.
        for (float start = Time.RealNow; Time.RealNow < start + seconds;)
        {
            yield return null;
            // The frame may come after the end time, so the share is held at 1.
            InputFeed.Touch(0, TouchPhase.Moved, Vector2.Lerp(from, to, Math.Min(1, (Time.RealNow - start) / seconds)));
        }
        InputFeed.Touch(0, TouchPhase.Ended, to);
    }
}
