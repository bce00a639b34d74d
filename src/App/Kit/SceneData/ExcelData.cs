namespace Lumetto.CodingTools;

/// <summary>A spreadsheet, as its JSON holds it.</summary>
public struct ExcelData
{
    public List<SheetData> SheetDatas;
}
