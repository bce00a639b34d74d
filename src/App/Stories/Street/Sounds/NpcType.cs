namespace Lumetto.Zorbly.Mellowby;

/// <summary>Who speaks. Each name is also the name of that character's folder of voices.</summary>
public enum NpcType
{
    NULL, 小星星, 萤火虫, 月亮, 芬克, 米薇,
    居民_兔子, 居民_刺猬, 居民_河马, 居民_松鼠, 居民_狐狸, 居民_小熊, 居民_青蛙, 居民_乌龟, 居民_小羊, 居民_小鹿, 居民_大象, 居民_企鹅, 居民_考拉, 居民_小鸭,
    居民_小猪_1, 居民_小猪_2, 居民_小猪_3,
}
