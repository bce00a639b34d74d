namespace Lumetto.CodingTools;

/// <summary>What a game consists of, as the developers' server lists it. Its field names are the file's.</summary>
public class ResourceConfig
{
    public List<ResourceData> ResourceDatas = [];

    public class ResourceData
    {
        public ResourceType Type;

        /// <summary>A path below the server's folder and below ours; for a video below the game's videos, for a game its name.</summary>
        public string Name = "";

        /// <summary>In capital letters.</summary>
        public string MD5 = "";
        public long Size;
    }
}
