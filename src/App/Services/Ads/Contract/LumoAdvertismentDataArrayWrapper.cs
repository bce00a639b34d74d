namespace Lumetto.Product;

/// <summary>Holds the host's list of records.</summary>
public class LumoAdvertismentDataArrayWrapper : NativeDataList<LumoAdvertismentData>;
