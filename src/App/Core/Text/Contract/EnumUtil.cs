/// <summary>Lists enumerations.</summary>
public static class EnumUtil
{
    /// <summary>Numbers and names side by side, the smallest number first.</summary>
    public static void GetValuesAndFieldNames<T>(out int[] ids, out string[] names) where T : struct, Enum
    {
        var values = Enum.GetValues<T>().Select(static value => (Id: Convert.ToInt32(value), Name: value.ToString())).OrderBy(static value => value.Id).ToArray();
        ids = [.. values.Select(static value => value.Id)];
        names = [.. values.Select(static value => value.Name)];
    }
}
