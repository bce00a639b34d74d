/*
 * Reports payments, goods, coins and levels through Send, each with a method's name, a readable
 * text and then the bare values. Overloads that take a double narrow it to float and call their
 * float twin, so there is one place that sends for each pair. Both public forms of Pay meet in the
 * private one.
 */
namespace Lumetto.Product;

// What games of many kinds have: levels, goods, and coins that are bought or earned.
public static partial class Analytics
{
    /// <summary>How coins were paid for.</summary>
    public enum PaySource
    {
        /// <summary>
        /// Counting goes on from 1, so 支付宝 is 2 and Paypal is 8. Pay sends these numbers, so a name
        /// put in between would shift the meaning of all after it.
        /// </summary>
        AppStore = 1, 支付宝, 网银, 财付通, 移动, 联通, 电信, Paypal,
        /// <summary>
        /// Each number here equals the member's value, which holds only while eight names stand
        /// before them.
        /// </summary>
        Source9, Source10, Source11, Source12, Source13, Source14, Source15, Source16, Source17, Source18, Source19, Source20,
    }

    /// <summary>
    /// The name appears only in the text: AppStore is shown as "AppStore" but sent as 1, just as
    /// Pay with the number 1 sends it.
    /// </summary>
    public static void Pay(float cash, PaySource source, float coin) => Pay(cash, (int)source, coin, source.ToString());
    public static void Pay(float cash, int source, float coin) => Pay(cash, source, coin, $"{source}");

    /// <summary>
    /// The cast picks the float overload. Without it the method would call itself without end.
    /// </summary>
    public static void Buy(string item, int amount, double price) => Buy(item, amount, (float)price);
    public static void Buy(string item, int amount, float price) =>
        Send("ugBuy", $"购买道具(ID:{item},数量:{amount},单价:{price})", item, amount, price);

    public static void Use(string item, int amount, double price) => Use(item, amount, (float)price);
    public static void Use(string item, int amount, float price) =>
        Send("ugUse", $"使用道具(ID:{item},数量:{amount},单价:{price})", item, amount, price);

    public static void Bonus(double coin, BonusSource source) => Bonus((float)coin, source);
    public static void Bonus(float coin, BonusSource source) =>
        Send("ugBonus", $"金币来源(来源方式:{(int)source},数量:{coin})", coin, (int)source);

    public static void Bonus(string item, int amount, double price, BonusSource source) => Bonus(item, amount, (float)price, source);
    /// <summary>
    /// Shares "ugBonus" with the coin form; here four values are sent instead of two.
    /// </summary>
    public static void Bonus(string item, int amount, float price, BonusSource source) =>
        Send("ugBonus", $"道具来源(名称:{item},数量:{amount},单价:{price},奖励方式:{(int)source})", item, amount, price, (int)source);

    public static void StartLevel(string level) => Send("ugStartLevel", "进入关卡:" + level, level);
    public static void FinishLevel(string level) => Send("ugFinishLevel", "通过关卡:" + level, level);
    public static void FailLevel(string level) => Send("ugFailLevel", "未通过关卡:" + level, level);
    public static void SetUserLevel(int level) => Send("ugSetPlayerLevel", $"玩家等级统计:{level}", level);

    /// <summary>
    /// The values go as cash, coin, source, though the text names the source first.
    /// </summary>
    static void Pay(float cash, int source, float coin, string shownSource) =>
        Send("ugPay", $"充值(ID:{shownSource},消费金额:{cash},虚拟币:{coin})", cash, coin, source);
}
