"""Speaks the lines of every lines.tsv that lack a recording, and the lines named, in Chinese and in English.

The model stumbles now and then, most of all over short lines. So each line is spoken several times,
and one take is kept.
"""
import csv
import json
import math
import os
import subprocess
import sys
import tempfile
from multiprocessing.pool import ThreadPool
from pathlib import Path

import numpy as np
from scipy import signal

from audio import HOME, RATE, level, read_wave, trim, write_ogg

TOOLS = HOME / "tools"
SPEEDS = (1, 0.95, 1.05, 0.9, 1.1)
# The model is clearest at a pace that is too brisk for small ears.
SLOWER = {"zh": 1.18, "en": 1.28}


def lines():
    """Each line of each table, with the folder of its recordings."""
    for table in sorted(HOME.rglob("lines.tsv")):
        with open(table, encoding="utf-8") as text:
            for line in csv.DictReader(text, delimiter="\t", quoting=csv.QUOTE_NONE):
                yield line, (table.parent / "voice").relative_to(HOME)


def speak(takes):
    if "KOKORO" not in os.environ:
        sys.exit("Set KOKORO to the folder of the model that speaks: see content/sound/README.md")
    if not (TOOLS / "node_modules").exists():
        sys.exit(f"First: npm install --ignore-scripts --prefix {TOOLS}")
    subprocess.run(["node", TOOLS / "speak.mjs"], input="\n".join(map(json.dumps, takes)), text=True, stdout=subprocess.DEVNULL, check=True)


def finish(path, language, speed):
    """Gives every take the same pace, and the rate and loudness of all voices."""
    slow = path.with_suffix(".slow.wav")
    subprocess.run(["rubberband", "-q", "-3", "-t", str(SLOWER[language] * speed), path, slow], stderr=subprocess.DEVNULL, check=True)
    samples, rate = read_wave(slow)
    common = math.gcd(rate, RATE)
    return level(trim(signal.resample_poly(samples, RATE // common, rate // common), threshold=0.012), -17)


def choose(takes):
    """The cleanest one of usual length: a take with a word lost or a sound too many differs."""
    usual = np.median([len(take) for take in takes])
    return min((take for take in takes if abs(len(take) / usual - 1) < 0.06), key=hiss)


def hiss(x):
    """Seconds before the first and after the last clear sound."""
    clear = np.flatnonzero(np.abs(x) > 0.15 * np.abs(x).max())
    return (clear[0] + len(x) - clear[-1]) / RATE


named = set(sys.argv[1:])
missing = []
for line, folder in lines():
    for language, words in (("zh", line["Pinyin"]), ("en", line["English"])):
        recording = folder / language / (line["key"] + ".ogg")
        if line["key"] in named or not (HOME / recording).exists():
            missing.append((recording, language, words, line["Speaker"]))
if unknown := named - {line["key"] for line, _ in lines()}:
    sys.exit(f"No lines.tsv has {', '.join(sorted(unknown))}")
if not missing:
    sys.exit()

with tempfile.TemporaryDirectory() as name:
    takes = [[Path(name) / f"{number}-{speed}.wav" for speed in SPEEDS] for number in range(len(missing))]
    speak([{"file": str(file), "language": language, "speaker": speaker, "text": words, "speed": speed}
           for (_, language, words, speaker), files in zip(missing, takes) for file, speed in zip(files, SPEEDS)])
    for (recording, language, _, _), files in zip(missing, takes):
        with ThreadPool() as workers:
            best = choose(workers.starmap(finish, [(file, language, speed) for file, speed in zip(files, SPEEDS)]))
        write_ogg(recording, best, 3)
        print(f"{recording}  {len(best) / RATE:.2f} s", flush=True)
