using App.Tests.Content;
using App.Tests.Data;
using App.Tests.Ui;

// Started by tests as processes of their own: two are killed at work, the other needs a window.
if (args is ["write-stores", var folder]) StoreWriter.Run(folder);
if (args is ["fetch", var server, var list, var place]) BundleFetcher.Run(server, list, place);
if (args is ["playground", var width, var height, var pictures]) PlaygroundVisit.Run(int.Parse(width), int.Parse(height), pictures);
