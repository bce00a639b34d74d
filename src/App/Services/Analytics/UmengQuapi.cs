namespace Lumetto.Product;

/// <summary>Statistics of what is played, as scripts reach them by name.</summary>
public static class UmengQuapi
{
    public static void Pay(float cash, int source, float coin) => Analytics.Pay(cash, source, coin);
    public static void Buy(string item, int amount, float price) => Analytics.Buy(item, amount, price);
    public static void Use(string item, int amount, float price) => Analytics.Use(item, amount, price);
    public static void Bonus(float coin, int source) => Analytics.Bonus(coin, (BonusSource)source);
    public static void Bonus(string item, int amount, float price, int source) => Analytics.Bonus(item, amount, price, (BonusSource)source);

    public static void StartLevel(string level) => Analytics.StartLevel(level);
    public static void FinishLevel(string level) => Analytics.FinishLevel(level);
    public static void FailLevel(string level) => Analytics.FailLevel(level);
    public static void SetUserLevel(int level) => Analytics.SetUserLevel(level);

    public static void Event(string eventName) => Analytics.Event(eventName);
    public static void Event(string eventName, bool toHash) => Analytics.Event(eventName, toHash);
    public static void Event(string eventName, string label) => Analytics.Event(eventName, label);
    public static void Event(string eventName, string label, bool toHash) => Analytics.Event(eventName, label, toHash);
    public static void Event(string eventName, Dictionary<string, string> attributes) => Analytics.Event(eventName, attributes);
    public static void Event(string eventName, Dictionary<string, string> attributes, bool toHash) => Analytics.Event(eventName, attributes, toHash);
    public static void Event(string eventName, string key, string value) => Analytics.Event(eventName, key, value);
    public static void Event(string eventName, string key, string value, bool toHash) => Analytics.Event(eventName, key, value, toHash);
    public static void Event(string eventName, Dictionary<string, string> attributes, int value) => Analytics.Event(eventName, attributes, value);
    public static void Event(string eventName, Dictionary<string, string> attributes, int value, bool toHash) => Analytics.Event(eventName, attributes, value, toHash);
    public static void EventWithDict(string eventName, Dictionary<string, string> attributes) => Analytics.Event(eventName, attributes);

    public static void EventBegin(string eventName) => Analytics.EventBegin(eventName);
    public static void EventBegin(string eventName, bool toHash) => Analytics.EventBegin(eventName, toHash);
    public static void EventBegin(string eventName, string label) => Analytics.EventBegin(eventName, label);
    public static void EventBegin(string eventName, string label, bool toHash) => Analytics.EventBegin(eventName, label, toHash);
    public static void EventBegin(string eventName, string label, string value) => Analytics.EventBegin(eventName, false, label, value);

    /// <summary>Scripts know it by this name.</summary>
    public static void EventBgin(string eventName, string label, string value, bool toHash) => Analytics.EventBegin(eventName, toHash, label, value);

    public static void EventEnd(string eventName) => Analytics.EventEnd(eventName);
    public static void EventEnd(string eventName, bool toHash) => Analytics.EventEnd(eventName, toHash);
    public static void EventEnd(string eventName, string label) => Analytics.EventEnd(eventName, label);
    public static void EventEnd(string eventName, string label, bool toHash) => Analytics.EventEnd(eventName, label, toHash);
    public static void EventEnd(string eventName, string key, string value) => Analytics.EventEnd(eventName, false, key, value);
    public static void EventEnd(string eventName, string key, string value, bool toHash) => Analytics.EventEnd(eventName, toHash, key, value);

    public static void EventDuration(string eventName, int milliseconds) => Analytics.EventDuration(eventName, milliseconds);
    public static void EventDuration(string eventName, int milliseconds, bool toHash) => Analytics.EventDuration(eventName, milliseconds, toHash);
    public static void EventDuration(string eventName, string label, int milliseconds) => Analytics.EventDuration(eventName, label, milliseconds);
    public static void EventDuration(string eventName, string label, int milliseconds, bool toHash) => Analytics.EventDuration(eventName, label, milliseconds, toHash);

    public static void PageBegin(string pageName) => Analytics.PageBegin(pageName);
    public static void PageEnd(string pageName) => Analytics.PageEnd(pageName);
}
