"""Measures every sound as it will be heard, and draws them all for the eye into build/sound."""
import subprocess
import sys
import tempfile
import warnings
from pathlib import Path

import matplotlib
import numpy as np

from audio import HOME, RATE, band, loudness, read_wave

matplotlib.use("Agg")
warnings.filterwarnings("ignore", "Glyph")   # some names are Chinese, the font isn't
import matplotlib.pyplot as plt

LOOPS = {"engine", "water", "reel", "home", "sea", "street", "wind", "golden", "DY16022挣扎", "DY16048旋窝启动"}
PICTURES = HOME.parent.parent / "build/sound"


def decode(path):
    with tempfile.TemporaryDirectory() as folder:
        subprocess.run(["oggdec", "-Q", "-o", f"{folder}/a.wav", path], check=True)
        return read_wave(f"{folder}/a.wav")


def faults(path, samples, rate):
    mono = samples if samples.ndim == 1 else samples.mean(axis=1)
    step = np.abs(np.diff(mono))
    if rate != RATE:
        yield f"rate {rate}"
    if np.abs(samples).max() > 0.98:
        yield "clips"
    lost = loudness(samples) - loudness(band(samples, low=600, order=4))
    if path.parent.name == "effects" and lost > 10:
        yield f"{lost:.0f} dB are lost on small speakers"
    if path.stem in LOOPS:
        seam = abs(mono[0] - mono[-1])
        if seam > np.percentile(step, 99.9):
            yield f"seam jumps by {seam:.3f}"
        return
    if max(abs(mono[0]), abs(mono[-1])) > 0.01:
        yield "clicks at an end"
    heard = np.flatnonzero(np.abs(mono) > 0.01 * np.abs(mono).max())
    if heard[0] > 0.05 * rate or "voice" in path.parts and len(mono) - heard[-1] > 0.1 * rate:
        yield f"silence at an end: {heard[0] / rate:.2f} s, {(len(mono) - heard[-1]) / rate:.2f} s"


def draw(name, sounds):
    columns = 6
    rows = -(-len(sounds) // columns)
    figure, grid = plt.subplots(rows * 2, columns, figsize=(columns * 3.4, rows * 3), squeeze=False)
    for axes in grid.flat:
        axes.axis("off")
    for i, (title, samples) in enumerate(sounds):
        mono = samples if samples.ndim == 1 else samples.mean(axis=1)
        above, below = grid[i // columns * 2][i % columns], grid[i // columns * 2 + 1][i % columns]
        above.set_title(f"{title}  {len(mono) / RATE:.2f} s", fontsize=9)
        above.plot(mono[::max(1, len(mono) // 4000)], lw=0.4)
        above.set_ylim(-1, 1)
        below.specgram(mono + 1e-7 * np.random.default_rng(0).standard_normal(len(mono)), 512, RATE, noverlap=256, vmin=-130, vmax=-40)
        below.set_ylim(0, 10000)
    figure.tight_layout(pad=0.3)
    PICTURES.mkdir(parents=True, exist_ok=True)
    figure.savefig(PICTURES / f"{name}.png", dpi=65)


bad = 0
for place in sorted({path.parent for path in HOME.rglob("*.ogg")}):
    folder = str(place.relative_to(HOME))
    sounds = []
    for path in sorted(place.glob("*.ogg")):
        samples, rate = decode(path)
        sounds.append((path.stem, samples))
        found = list(faults(path, samples, rate))
        bad += len(found)
        print(f"{folder}/{path.stem:16} {len(samples) / rate:6.2f} s  peak {20 * np.log10(np.abs(samples).max()):6.1f} dB"
              f"  loudness {loudness(samples):6.1f} dB  {', '.join(found)}")
    draw(folder.replace("/", "-"), sounds)
sys.exit(f"{bad} faults" if bad else 0)
