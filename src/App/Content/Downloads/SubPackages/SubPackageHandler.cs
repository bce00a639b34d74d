/*
 * Reads the list of sub-packages from the host's shared preferences, matches it by name with the
 * list in the app's resources, and stores it with the play state changed. SetPlayTime and EndPlay
 * read through TryGetData and write the whole list through SetData; GetData only reads. No list is
 * kept between calls, so a change lasts only once SetData has run. Initialize calls EndPlay in a
 * super app, which closes what an earlier run left open.
 */
using System.Globalization;
using Lumetto.Yiro;

namespace Lumetto.Product;

/// <summary>
/// Keeps the host's list of sub-packages, by which it knows what it may delete. Each call reads the list, brings it in line
/// with what this build ships, and writes it back.
/// </summary>
public sealed class SubPackageHandler : IAppInitializer
{
    const string SP_KEY = "child_package_list", YIRO_CFG_KEY = "sub_package_parent_folder", shippedList = "SuperAppSubPackageData";
    const string open = "1", closed = "0";

    public void Initialize()
    {
        if (YiroCfg.App.IsSuperApp()) InitlializeStaticly();
        else YLog.Info("SPH Skip Initialize, Reason: Not SuperApp");
    }

    public static void InitlializeStaticly()
    {
        Log.Info("SPH Initializing");
        EndPlay();
        Log.Info("SPH Initialized.");
    }

    public static void SetPlayTime(string name, SubPackageTimeSettings settings)
    {
        Log.Info($"SPH SetPlayTime: {name}, settings:{settings}");
        // A failed read or a name that isn't in the list ends the call with nothing written.
        if (!TryGetData(out var list) || list.Find(item => item.name == name) is not { } played) return;
        bool isNow = settings == SubPackageTimeSettings.Now;
        // Now stores the current time and opens the package. The other settings store their own
        // number, so NotDeletable gives "-1" and NeverPlayed "0", and both close it.
        played.timestamp = isNow ? TimeUtil.TimeStampToString(Time.Date) : ((int)settings).ToString(CultureInfo.InvariantCulture);
        played.isOpen = isNow ? open : closed;
        SetData(list);
        Log.Info("SPH SetPlayTime Success.");
    }

    public static void EndPlay()
    {
        if (!TryGetData(out var list)) return;
        foreach (var item in list) item.isOpen = closed;
        SetData(list);
    }

    /// <summary>The host's list without what this build no longer ships, and with what is new.</summary>
    public static List<SubPackageHandlerData> GetData()
    {
        // Callers get a list even after a failed read and can't tell the difference, so this isn't
        // the way to fetch one for SetData.
        TryGetData(out var list);
        return list;
    }

    /// <summary>False when the host can't say what it has. Written back, the list would lose when each package was played.</summary>
    static bool TryGetData(out List<SubPackageHandlerData> list)
    {
        bool isRead = OpenProtocol.Invoke("base/getSharedPreferences", new Dictionary<string, string> { ["key"] = SP_KEY }, out var data);
        list = Refresh(data?.AsString());
        return isRead;
    }

    static List<SubPackageHandlerData> Refresh(string? text)
    {
        Log.Info("SPH GetData: " + text);
        var list = Read(text) ?? [];
        // Without a readable shipped list there is nothing to compare with, so the stored entries
        // stay; an absent list must not count as an empty one, which would remove them all.
        if (Resources.Load<TextAsset>(shippedList) is not { } file || Read(file.Text) is not { } shipped) return list;
        list.RemoveAll(item => !shipped.Exists(other => other.name == item.name));
        foreach (var item in shipped)
        {
            // Stored A and B against shipped B and C leave B, which keeps its timestamp, and C,
            // which starts with "-1".
            if (list.Find(other => other.name == item.name) is { } known) ReplaceData(known, item);
            else
            {
                list.Add(item);
                InitData(item, resetTimestamp: true);
            }
        }
        return list;
    }

    public static void SetData(List<SubPackageHandlerData> list)
    {
        string text = LmJson.Serialize(list);
        Log.Info("SPH SetData: " + text);
        OpenProtocol.Invoke("base/setSharedPreferences", new Dictionary<string, string> { ["key"] = SP_KEY, ["value"] = text });
    }

    /// <summary>Makes the paths absolute.</summary>
    public static void InitData(SubPackageHandlerData item, bool resetTimestamp)
    {
        string parent = GetParentFolder();
        Log.Info("SPH ParentFolder: " + parent);
        item.subpkgPath = Below(item.subpkgPath);
        item.iconPath = Below(item.iconPath);
        if (resetTimestamp) item.timestamp = "-1";

        // A path that already contains the parent folder stays as it is, so a second pass doesn't
        // put the folder in front again.
        string Below(string path) => path.Contains(parent, StringComparison.Ordinal) ? path : PathUtil.Build(parent, path);
    }

    /// <summary>Refreshes what a new build may have moved.</summary>
    public static void ReplaceData(SubPackageHandlerData stored, SubPackageHandlerData item)
    {
        stored.iconPath = item.iconPath;
        stored.subpkgPath = item.subpkgPath;
        InitData(stored, resetTimestamp: false);
    }

    public static string GetParentFolder()
    {
        string? type = YiroCfg.App.GetString(YIRO_CFG_KEY);
        Log.Info("SPH GetParentFolder: " + type);
        try
        {
            // An empty setting, a type that isn't found, one that is no ISubPackagePathGetter, or
            // an exception on the way leads to the persistent folder below.
            if (!string.IsNullOrEmpty(type) && ReflectionUtil.SearchType(type, null) is { } found && Activator.CreateInstance(found) is ISubPackagePathGetter getter) return getter.GetPath();
        }
        catch (Exception error) { Log.Exception(error); }
        return Folders.Persistent;
    }

    static List<SubPackageHandlerData>? Read(string? json)
    {
        if (string.IsNullOrEmpty(json)) return null;
        try
        {
            // ToList runs the query inside the try, so one entry that throws makes the whole
            // result null, while entries that convert to null are left out.
            return LmJson.Deserialize(json)?.AsList()?.Select(static item => item?.To<SubPackageHandlerData>()).OfType<SubPackageHandlerData>().ToList();
        }
        catch (Exception error)
        {
            Log.Exception(error);
            return null;
        }
    }
}
