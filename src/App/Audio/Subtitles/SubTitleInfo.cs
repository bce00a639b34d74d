namespace Lumetto.CodingTools;

/// <summary>Where a spreadsheet has the keys of voices and what they say. Sheets, columns and rows count from 0.</summary>
public class SubTitleInfo
{
    public string TextAssetName = "";
    public int sheetIndex;
    public int keyColumnIndex;
    public int contentColumnIndex;

    /// <summary>The first row below the heading.</summary>
    public int startRowIndex = 1;
}
