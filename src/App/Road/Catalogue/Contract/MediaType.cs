/// <summary>For which ages the host's advertisement is meant: one, several or all.</summary>
public static class MediaType
{
    public const string INDEPENDENT = "1", ALL_AGE = "2", ONE_AGE = "3";
}
