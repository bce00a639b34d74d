/*
 * Ties the collecting to this component's life: its creation hooks up the handler and starts the
 * timer, its destruction unhooks the handler.
 */
using Lumetto.Yiro;

namespace Lumetto.Product;

/// <summary>Sends collected errors, one a second.</summary>
public class LmCrashReportScript : Component
{
    protected override void OnCreated()
    {
        LmCrashReport.Initialize();
        TimerSystem.Interval(1, static _ => LmCrashReport.Report(), this);
    }

    protected override void OnDestroyed() => LmCrashReport.UnInitialize();
}
