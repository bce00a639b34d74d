/// <summary>Which lines the log console shows: all, those of the statistics, or errors.</summary>
public enum LogStyle { None, Umeng, Error }
