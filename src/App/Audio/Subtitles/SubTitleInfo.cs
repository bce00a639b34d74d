namespace Lumetto.CodingTools;

/// <summary>Where a spreadsheet has the keys of voices and what they say. Sheets, columns and rows count from 0.</summary>
[Serializable]
public class SubTitleInfo
{
    public string TextAssetName = "";
    public int sheetIndex;
    public int keyColumnIndex;
    public int contentColumnIndex;

    /// <summary>The first row below the heading.</summary>
    public int startRowIndex = 1;

    /// <summary>The lines of a sheet by their keys. Throws if a row lacks a column or the file lacks the sheet.</summary>
    internal static Dictionary<string, string> Read(TextAsset sheets, int sheet, int keyColumn, int textColumn, int firstRow)
    {
        var lines = new Dictionary<string, string>();
        foreach (string[] row in Lumetto.Yiro.LmJson.Deserialize(sheets.Text)!.To<ExcelData>().SheetDatas[sheet].Datas.Skip(firstRow)) lines.Add(row[keyColumn], row[textColumn]);
        return lines;
    }
}
