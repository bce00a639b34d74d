// All, or those named: "Json Picture".
(string Name, Action Run)[] benches =
[
    ("Json", JsonBench.Run),
    ("Sound", SoundBench.Run),
    ("Hub", HubBench.Run),
    ("Heart", HeartBench.Run),
    ("Ui", UiBench.Run),
    ("Picture", PictureBench.Run),
    ("Physics", PhysicsBench.Run),
    ("Home", HomeBench.Run),
];
foreach (var (name, run) in benches)
    if (args.Length == 0 || args.Contains(name)) run();
