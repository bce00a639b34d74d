using App.Tests.Content;
using App.Tests.Data;
using App.Tests.Ui;

// Started by tests as processes of their own: two are killed at work, the other needs a window.
// Their input is a pipe from the test run. When that is killed too, the pipe ends, and so do they.
if (args is ["write-stores" or "fetch", ..])
    new Thread(static () =>
    {
        Console.In.ReadToEnd();
        Environment.Exit(1);
    }) { IsBackground = true }.Start();
if (args is ["write-stores", var folder]) StoreWriter.Run(folder);
if (args is ["fetch", var server, var list, var place]) BundleFetcher.Run(server, list, place);
if (args is ["playground", var width, var height, var pictures]) PlaygroundVisit.Run(int.Parse(width), int.Parse(height), pictures);
