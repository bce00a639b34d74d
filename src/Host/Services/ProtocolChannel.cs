/*
 * Splits a request into operation and JSON payload, has Answer carry it out, and wraps the result
 * or the error's message as JSON text. Answer has two stages: operations in its first switch
 * return before anything is noted, the others are written to the journal and then end in an event,
 * an error or an empty success. Keep and Key serve both stores, the keychain that is handed in and
 * the preferences opened here. PlatformSystem passes requests on from "openProtocol".
 */
using System.Text.Json.Nodes;
using Host.Screens;

namespace Host.Services;

/// <summary>Answers requests of the form "lumetto://family/operation?{payload}" with {"Status", "Message", "Data"}; 1 is success.</summary>
sealed class ProtocolChannel(HostSettings settings, TextStore keychain, ChildProfile child, ParentCentre parents, EventSender events, Journal journal)
{
    const string Scheme = "lumetto://";

    /// <summary>
    /// A file apart from the keychain, so the same key can hold different values in the two.
    /// </summary>
    readonly TextStore preferences = new(Path.Combine(settings.Data, "preferences.json"));

    public string Open(string request)
    {
        int payloadAt = request.IndexOf('?', StringComparison.Ordinal);
        string operation = payloadAt < 0 ? request : request[..payloadAt];
        if (operation.StartsWith(Scheme, StringComparison.Ordinal)) operation = operation[Scheme.Length..];
        try
        {
            // A question mark with nothing or no JSON object after it throws here, which the catch
            // turns into a reply with status 0.
            var payload = payloadAt < 0 ? [] : JsonNode.Parse(request[(payloadAt + 1)..])!.AsObject();
            return Reply(1, "", Answer(operation, payload));
        }
        catch (Exception error) // whatever the app sends, it gets a reply
        {
            return Reply(0, error.Message, null);
        }
    }

    /// <summary>
    /// Refuses by throwing: Open puts the exception's message into the reply. Null is a success
    /// without data.
    /// </summary>
    JsonNode? Answer(string operation, JsonObject payload)
    {
        switch (operation)
        {
            case "base/setKeyChain": return Keep(keychain, payload);
            case "base/getKeyChain": return keychain.Get(Key(payload));
            case "base/deleteKeyChain": keychain.Delete(Key(payload)); return null;
            case "base/setSharedPreferences": return Keep(preferences, payload);
            case "base/getSharedPreferences": return preferences.Get(Key(payload));
            case "base/getStringForKey": return "0";
            case "base/getLanguage": return settings.Language;
            case "base/getSDCardPath": return Path.Combine(settings.Data, "shared");
            case "business/showParentCenter": parents.Show(); return null;
            case "base/exit": MainThread.Post(Game.Quit); return null;

            // The folder is created first, so that the drive is asked about a path that exists.
            case "util/getSDAvailableSizeByte": return new DriveInfo(Directory.CreateDirectory(settings.Data).FullName).AvailableFreeSpace;
            case "util/isCurrentHaveSDCardPermission": return "true";
            case "file/assetsPathFiles": return new JsonArray();
            case "apk/isAppInstalled":
                // One entry for each key asked about, true just for the app itself: asked for "x"
                // and its own identifier, it answers false and true.
                return new JsonObject(payload["appKeys"]!.AsArray().Select(app => KeyValuePair.Create((string)app!, (JsonNode?)((string?)app == settings.Identifier))));
            case "apk/getApkVersionCode": return 0;
            case "business/isDomesticChannelInternationalApp": return !settings.IsChinese;

            case "rest/isSleepTime": return child.IsSleepTime;
            case "rest/setEnableNightRest": return null; // the app says good night itself

            // Questions whose answer is no.
            case "util/needLimitMemoryUsage" or "util/supportBundle" or "business/isInspireOpen" or "business/isPlayInspireVideo"
                or "account/isLogin" or "soundevaluation/isEnable":
                return false;

            // Questions to which there is nothing to say.
            case "business/getSoundPath" or "account/getUserInfo" or "super_app/getLaunchAppParams" or "analysis/getAbTestType"
                or "business/addWelcomeUI" or "business/removeWelcomeUI":
                return null;
        }
        // What is meant for a server may tell who a child is.
        journal.Note(operation, operation == "base/postRequest" ? (string?)payload["url"] : payload.ToJsonString());
        // Events are sent before the reply is returned. An operation without a case here falls
        // through to the end.
        switch (operation)
        {
            // The caller waits for an event.
            case "soundevaluation/requestRecordAudioPermssion": events.Send("SOUNDEVALUATION_CALLBACK_REQUESTPERMISSION", "0"); return null;
            case "business/showInspireVideo":
                events.Send("REWARD_INCENTIVE_VIDEO_BACK", "0");
                events.Send("REWARD_CALLBACK_CLOSE_NAME", "");
                return null;
            case "apk/openOtherMarket" or "apk/openMarketOrTip" or "super_app/launchAppWithParams": throw new NotSupportedException("This host opens no other apps.");
            case "base/postRequest": throw new NotSupportedException("This host uses no network.");
        }
        // Comes after the switch, because the request for permission has the same prefix but is
        // answered by an event. Other unknown operations count as done and reply with status 1.
        if (operation.StartsWith("soundevaluation/", StringComparison.Ordinal)) throw new NotSupportedException("This host doesn't listen.");
        return null;
    }

    /// <summary>
    /// A missing value is stored as empty text; a value that isn't a text, such as a number, throws
    /// and leaves the store as it was.
    /// </summary>
    static JsonNode? Keep(TextStore store, JsonObject payload)
    {
        store.Set(Key(payload), (string?)payload["value"] ?? "");
        return null;
    }

    static string Key(JsonObject payload) => (string?)payload["key"] ?? throw new ArgumentException("The request names no key.");

    /// <summary>
    /// Data is JSON within a JSON string, so the app has to parse twice: false arrives as the text
    /// false, a text arrives with its own quotes, and null becomes empty.
    /// </summary>
    static string Reply(int status, string message, JsonNode? data) =>
        new JsonObject { ["Status"] = status, ["Message"] = message, ["Data"] = data?.ToJsonString() ?? "" }.ToJsonString();
}
