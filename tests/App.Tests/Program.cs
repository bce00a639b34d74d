using App.Tests.Data;

// Started by a test as a process of its own, which it then kills.
if (args is ["write-stores", var folder]) StoreWriter.Run(folder);
