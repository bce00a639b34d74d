namespace UserLogCollection;

/// <summary>Ways in which a child reaches films, games and stories, as older games number them.</summary>
public enum CollectionType
{
    在线播放次数, 下载播放次数, 家长中心进入次数, 新手引导,
    考考你_点击奖杯进入 = 5, 考考你_点击ui进入, 动画_点击电视进入, 动画_点击ui进入, 动画_爱心推送进入, 游戏_快捷入口游戏ui进入, 游戏_游戏大厅进入,
    游戏_点击花园推送进入, 游戏_爱心推送进入, 游戏_下载完成弹框进入, 故事_点击ui进入, 故事_地图进入, 故事_爱心推送进入, 故事_下载完成弹框进入,
    宝箱_APP下载次数, 宝箱_从APP返回次数,
}
