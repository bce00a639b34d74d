namespace Lumetto.Zorbly.Mellowby;

/// <summary>Who speaks. Each name is also the name of that character's folder of voices.</summary>
public enum NpcType { NULL = 0, 芬克 = 4, 米薇 = 5, 居民_兔子 = 6, 居民_刺猬 = 7, 居民_河马 = 8 }
