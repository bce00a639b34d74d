/*
 * Compares the speed of HttpAsyncDownload with curl over the loopback network, with and without an
 * MD5 check. Run fills a source file, starts its own program again as the server and reads the
 * address from that server's first line of output. Each download goes through Time, which removes
 * the old target, runs the download and checks the length. They share one target path, so they
 * must run one after another.
 */
using System.Diagnostics;
using System.Globalization;
using System.Net;
using System.Net.Sockets;
using System.Text;
using Lumetto.Yiro;

/// <summary>Downloads a large file from this machine, beside curl, without and with a checksum. Each round begins with the other one.</summary>
static class DownloadBench
{
    const int Rounds = 7;
    const long Size = 400_000_000;

    public static void Run()
    {
        string folder = Directory.CreateTempSubdirectory("bench").FullName, source = Path.Combine(folder, "source");
        try
        {
            Fill(source);
            using var server = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, ["serve", source]) { RedirectStandardOutput = true })!;
            string address = server.StandardOutput.ReadLine()!;
            // Hashed before any clock runs. The whole file goes into one array, so Size has to
            // stay below the 2 GB that ReadAllBytes can take.
            string md5 = LmFileUtil.GetMD5Hash(File.ReadAllBytes(source));
            List<double> plain = [], other = [], proven = [], otherProven = [];
            for (int round = 0; round < Rounds; round++)
            {
                Action[] runs =
                [
                    () => plain.Add(Ours(address, folder, null)), () => other.Add(Curl(address, folder)),
                    () => proven.Add(Ours(address, folder, md5)), () => otherProven.Add(Curl(address, folder, "md5sum")),
                ];
                // Round 1 runs them in the order 1, 2, 3, 0, so no run always has the same place
                // in a round.
                for (int i = 0; i < runs.Length; i++) runs[(round + i) % runs.Length]();
            }
            // Serve loops without end, and disposing a Process doesn't stop it.
            server.Kill();
            Console.Out.WriteLine($"Download, {Size / 1e6:f0} MB, median of {Rounds}");
            Tell("curl", plain, other);
            Tell("curl and md5sum", proven, otherProven);
        }
        finally { Directory.Delete(folder, recursive: true); }
    }

    /// <summary>A web server in a process of its own, which costs next to nothing: the system copies the file to the network.</summary>
    public static void Serve(string file)
    {
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        // Printed only once the listener has started, so whoever reads the line can connect at
        // once. Port 0 made the system choose a free one.
        Console.Out.WriteLine($"http://127.0.0.1:{((IPEndPoint)listener.LocalEndpoint).Port}/");
        byte[] head = Encoding.ASCII.GetBytes($"HTTP/1.1 200 OK\r\nContent-Length: {new FileInfo(file).Length}\r\nLast-Modified: Thu, 01 Jan 2026 00:00:00 GMT\r\nConnection: close\r\n\r\n");
        while (true)
        {
            using var client = listener.AcceptSocket();
            // The request is read but not looked at: whatever path is asked for, the same file
            // comes back.
            client.Receive(new byte[4096]);
            client.SendFile(file, head, null, TransmitFileOptions.UseDefaultWorkerThread);
            client.Shutdown(SocketShutdown.Send);
            client.Receive(new byte[1]); // until the other side has it all
        }
    }

    static void Fill(string source)
    {
        var chance = new Random(1);
        byte[] part = new byte[1_000_000];
        using var file = File.Create(source);
        // Size must be a multiple of the part, here 400 parts, or the file grows longer than Size
        // and Time throws.
        for (long written = 0; written < Size; written += part.Length)
        {
            chance.NextBytes(part);
            file.Write(part);
        }
    }

    static double Ours(string address, string folder, string? md5) => Time(folder, () =>
    {
        var download = new HttpAsyDownload(address) { Md5 = md5 };
        download.Start(folder, "target");
        while (!download.IsDone) Thread.Sleep(TimeSpan.FromMilliseconds(1));
        // Throwing ends the benchmark, so a failed download never enters the median.
        if (download.ErrorCode != HttpAsyDownload.emErrorCode.None) throw new InvalidOperationException($"The download has failed: {download.ErrorCode}");
    });

    /// <param name="check">A program that reads the file then.</param>
    static double Curl(string address, string folder, string? check = null) => Time(folder, () =>
    {
        string target = Path.Combine(folder, "target");
        Do("curl", "-s", "-o", target, address + "target");
        // This runs inside the timed action, so the time of curl includes reading the file again
        // for its checksum.
        if (check is not null) Do(check, target);
    });

    static void Do(string program, params string[] arguments)
    {
        using var running = Process.Start(new ProcessStartInfo(program, arguments) { RedirectStandardOutput = true })!;
        // Emptied before waiting, because a program that fills the pipe would block and never
        // exit. It also keeps its output off the report.
        running.StandardOutput.ReadToEnd();
        running.WaitForExit();
    }

    /// <summary>In seconds.</summary>
    static double Time(string folder, Action download)
    {
        string target = Path.Combine(folder, "target");
        // A target left from the run before could pass the length check below. Deleting a file
        // that isn't there does nothing, so the first run needs no case of its own.
        File.Delete(target);
        long start = Stopwatch.GetTimestamp();
        download();
        double seconds = Stopwatch.GetElapsedTime(start).TotalSeconds;
        if (new FileInfo(target).Length != Size) throw new InvalidDataException("The file isn't whole");
        return seconds;
    }

    static void Tell(string name, List<double> ours, List<double> others)
    {
        double mine = Median(ours), other = Median(others);
        // The ratio divides times, not speeds, so above 1 means ours is faster: 0.5 s against 1 s
        // gives 800 and 400 MB/s and a ratio of 2.
        Console.Out.WriteLine(string.Create(CultureInfo.InvariantCulture, $"  {Size / mine / 1e6,5:f0} MB/s   {name,-15} {Size / other / 1e6,5:f0} MB/s   ratio {other / mine:f2}"));
    }

    /// <summary>
    /// Seven values give the fourth smallest; an even count would give the upper of the middle two.
    /// </summary>
    static double Median(List<double> values) => values.Order().ElementAt(values.Count / 2);
}
