namespace Lumetto.CodingTools;

/// <summary>One sheet: rows of cells from left to right.</summary>
public struct SheetData
{
    public string SheetName;
    public List<string[]> Datas;
}
