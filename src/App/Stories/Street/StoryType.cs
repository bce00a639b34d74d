namespace Lumetto.Zorbly.Mellowby;

/// <summary>The street itself, and its stories by their titles: each is also the name of a story's folder of sounds.</summary>
public enum StoryType { 主街道 = 0, 小星星回家 = 1, 烧烤 = 2 }
