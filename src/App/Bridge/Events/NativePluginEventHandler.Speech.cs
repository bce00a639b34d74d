/*
 * Passes the host's speech evaluation events on to one class that is found by name, through the
 * static field speech. The handlers log the event and raise the delegate in a static field of that
 * class; some also set a flag there, and the permission answer calls a static method instead.
 * Without the class, or with nobody subscribed, raising does nothing.
 */
using Lumetto.Yiro;

namespace Lumetto.Product;

// How well a child spoke, as the host heard it.
public partial class NativePluginEventHandler
{
    static readonly Service speech = new("Lumetto.Product.SpeechEvaluation.SpeechEval");

    public void SOUNDEVALUATION_CALLBACK_ONREADY()
    {
        YLog.Info("SOUNDEVALUATION_CALLBACK_ONREADY");
        // Set before the event is raised, so that a subscriber who reads the flag already finds it
        // true.
        speech.Set("_isReady", true);
        speech.Raise("onReady");
    }

    public void SOUNDEVALUATION_CALLBACK_ONBEGIN() => Tell("SOUNDEVALUATION_CALLBACK_ONBEGIN", "onBegin");
    public void SOUNDEVALUATION_CALLBACK_ONBACKVADTIMEOUT() => Tell("SOUNDEVALUATION_CALLBACK_ONBACKVADTIMEOUT", "onBackVADTimeout");
    public void SOUNDEVALUATION_CALLBACK_ONFRONTVADTIMEOUT() => Tell("SOUNDEVALUATION_CALLBACK_ONFRONTVADTIMEOUT", "onFrontVADTimeout");
    public void SOUNDEVALUATION_CALLBACK_ONRECORDLENGTHOUT() => Tell("SOUNDEVALUATION_CALLBACK_ONRECORDLENGTHOUT", "onRecordTimeout");
    public void SOUNDEVALUATION_ONPLAYCOMPELETED() => Tell("SOUNDEVALUATION_ONPLAYCOMPELETED", "onPlaybackComplete");
    public void SOUNDEVALUATION_ONRECORDSTOP() => Tell("SOUNDEVALUATION_ONRECORDSTOP", "onStop");
    public void SOUNDEVALUATION_CALLBACK_ONRESULT(string result) => Tell("SOUNDEVALUATION_CALLBACK_ONRESULT", "onResult", result);
    public void SOUNDEVALUATION_CALLBACK_ONREALTIMEEVAL(string result) => Tell("SOUNDEVALUATION_CALLBACK_ONREALTIMEEVAL", "onRealtimeEval", result);

    /// <summary>Comes many times a second, so it isn't logged.</summary>
    public void SOUNDEVALUATION_CALLBACK_ONUPDATEVOLUME(string volume) => speech.Raise("onVolumeUpdate", volume);

    public void SOUNDEVALUATION_CALLBACK_REQUESTPERMISSION(string result)
    {
        YLog.Info("SOUNDEVALUATION_CALLBACK_REQUESTPERMISSION");
        // This is the service's Tell, which calls a static method, not the one below, which logs
        // and raises an event.
        speech.Tell("OnRecordPermissionCallback", result);
    }

    public void SOUNDEVALUATION_CALLBACK_ONEND(string result)
    {
        // Code and message fall back separately. {"code":3} raises onEnd with 3 and the fixed
        // text, while a text that can't be parsed gives 999 and the fixed text.
        var members = LmJson.DeserializeOrNull(result)?.AsDictionary();
        int code = members?.GetValueOrDefault("code")?.To<int>() ?? 999;
        string message = members?.GetValueOrDefault("msg")?.AsString() ?? "应用层返回错误的json信息";
        Tell("SOUNDEVALUATION_CALLBACK_ONEND", "onEnd", code, message);
    }

    public void SOUNDEVALUATION_CALLBACK_ONAUDIOERROR(string message)
    {
        // Cleared first, so that a subscriber to onError already sees the evaluation as over.
        speech.Set("_isEvaluating", false);
        Tell("SOUNDEVALUATION_CALLBACK_ONAUDIOERROR", "onError", message);
    }

    public void SOUNDEVALUATION_CALLBACK_ONRESULTFILENAME(string name) =>
        Tell("SOUNDEVALUATION_CALLBACK_ONRESULTFILENAME:" + name, "onResultFileName", name);

    /// <summary>
    /// The args must fit the delegate in the named field by number and type: onEnd gets an int and
    /// a string, onBegin nothing.
    /// </summary>
    static void Tell(string line, string @event, params object?[] args)
    {
        YLog.Info(line);
        speech.Raise(@event, args);
    }
}
