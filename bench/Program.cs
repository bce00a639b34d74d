// All, or those named: "Json Picture".
(string Name, Action Run)[] benches =
[
    ("Json", JsonBench.Run),
    ("Sound", SoundBench.Run),
    ("Hub", HubBench.Run),
    ("Heart", HeartBench.Run),
    ("Physics", PhysicsBench.Run),
    ("Ui", UiBench.Run), // from here on there is a window, and every frame is drawn
    ("Picture", PictureBench.Run),
    ("Home", HomeBench.Run),
];
foreach (var (name, run) in benches)
    if (args.Length == 0 || args.Contains(name)) run();
