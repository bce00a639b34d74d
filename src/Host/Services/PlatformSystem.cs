/*
 * Carries out the app's calls by their method name. Call answers what it knows in a first switch;
 * what is left over is noted in the journal and goes through a second switch, which mostly tells a
 * waiting caller that nothing came of it. Some results are returned at once, others arrive later
 * through EventSender, when a splash or a gate has ended. Text and Size prepare arguments and
 * results.
 */
using Host.Screens;

namespace Host.Services;

/// <summary>The host's static methods.</summary>
sealed class PlatformSystem(HostSettings settings, Stage stage, WelcomeButton welcome, ChildProfile child, ProtocolChannel protocol, EventSender events, Journal journal)
{
    /// <summary>Any code but that of a share that arrived.</summary>
    const int NotShared = 0;

    /// <summary>
    /// Files and shared lie side by side under the data folder, so the same name in both means two
    /// files. Each throws on a name that leads out of it.
    /// </summary>
    readonly ConfinedFolder files = new(Path.Combine(settings.Data, "files"));
    readonly ConfinedFolder shared = new(Path.Combine(settings.Data, "shared"));
    readonly ConfinedFolder package = new(settings.Package);

    /// <summary>
    /// Null stands both for a call without a result and for a method that isn't known, so a caller
    /// can't tell them apart; the journal shows the latter.
    /// </summary>
    public object? Call(string method, object?[] args)
    {
        switch (method)
        {
            case "openProtocol": return protocol.Open(Text(args));

            // The event waits until the app's first scene has drawn a frame, long after this call
            // has returned.
            case "startSplash": stage.Splash.Show(then: () => events.Send("END_SPLASH", "")); return null;
            case "intoGame":
                stage.Splash.Hide();
                welcome.Hide();
                return null;
            case "initHomePage" or "goBackToHomePage": welcome.Show(); return null;

            case "showToast": stage.ShowToast(Text(args)); return null;
            case "showExitGameDialog": stage.GoBack(); return null;
            // The answer comes as an event when the gate closes, or at once as "0" if a gate is
            // already open.
            case "showVerify": stage.Gate.Show(passed => events.Send("VERIFY_CALLBACK", passed ? "1" : "0")); return null;

            case "getLanguage": return settings.Language;
            case "getStringForKey": return "0"; // no switch is on
            case "getSDCardPermission": return true;
            case "getSDCardPath": return shared.Root;
            case "getSDAvailableSize": return Size(static drive => drive.AvailableFreeSpace);
            case "getSDTotalSize": return Size(static drive => drive.TotalSize);
            case "getDeviceModel" or "getAndroidID": return "desktop";
            case "getScreenSizeOfDevice": return 13f;
            case "getAppAge": return child.Age.ToString(System.Globalization.CultureInfo.InvariantCulture);
            case "getAge4Umeng" or "getBoxChannelData" or "getDefaultData" or "getADData": return "";
            case "isUpdate" or "isOpenLocalBox" or "checkDownloadMarket" or "existsApk" or "showNative4Ly": return false;

            case "checkFileInFilesDir": return files.Has(Text(args));
            case "readFromFilesDir": return files.Read(Text(args));
            // Takes exactly a name and its bytes; any other shape throws before a file is touched.
            case "writeToFilesDir": files.Write(Text(args), args is [_, byte[] bytes] ? bytes : throw new ArgumentException("There is nothing to write.")); return null;
            case "checkFileInSdcardDir": return shared.Has(Text(args));
            case "readFromSdcardDir": return shared.Read(Text(args));
            case "readFromAssets": return package.Read(Text(args));
        }
        if (method is "addGameLog" or "addLogFunction" or "removeAd") return null; // the app shows both logs itself, and there is never a banner
        // Only methods that no case above has answered get here, so frequent questions don't fill
        // the journal.
        journal.Note(method, args);
        switch (method)
        {
            // The caller waits for an event.
            case "showUpdateBabyInfoDialog": events.Send("CLOSE_UPDATEBABYINFODIALOG_CALLBACK", ""); return "0";
            case "launchLumettoUpdate": events.Send("LUMETTOUPDATE_CALLBACK", ""); return null;
            case "playLocalVideo" or "playBoxMovie": events.Send("PLAY_MOVIE_CALLBACK", "0"); return null;
            // The listener is the sixth argument and gets the fifth one back; a shorter list
            // throws.
            case "directShare": events.Tell(args[5], "onShare", args[4], NotShared, Words.In(settings).NoSharing); return null;
            case "openShareWithImagePath": events.Tell(args[5], "onShare", 0, NotShared, Words.In(settings).NoSharing); return null;
            case "getUpdateInfo": events.Tell(args[2], "onCheckComplete", ""); return null;
        }
        return null;
    }

    static string Text(object?[] args) => args is [string text, ..] ? text : throw new ArgumentException("The call needs a text.");

    /// <summary>
    /// Asks the drive that holds the shared folder, which Root creates first if need be.
    /// 1,610,612,736 bytes become "1.5 GB".
    /// </summary>
    string Size(Func<DriveInfo, long> of) =>
        (of(new(shared.Root)) / 1024.0 / 1024 / 1024).ToString("0.#", System.Globalization.CultureInfo.InvariantCulture) + " GB";
}
