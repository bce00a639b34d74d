"""Speaks every lines.tsv, each line once in Chinese and once in English, into the folder voice beside it.

Both speakers talk slowly and are played faster: that shortens the whole mouth, not only the
pitch, which is what makes a voice a child's.
"""
import csv
import subprocess
import sys
import tempfile
from pathlib import Path

import numpy as np
from scipy import ndimage, signal

from audio import HOME, RATE, band, level, read_wave, room, shelf, trim, write_ogg

ENGLISH_VOICE = "/usr/share/festival/voices/us/cmu_us_slt_arctic_hts/hts/cmu_us_slt_arctic_hts.htsvoice"
ESPEAK_DATA = next(Path("/usr/lib").glob("*/espeak-ng-data"))


def speak_english(lines, folder):
    """Festival knows how the words sound; the engine behind its voice, asked directly, lets us choose how lively they are."""
    def quoted(text):
        return '"' + str(text).replace("\\", "\\\\").replace('"', '\\"') + '"'
    script = ["(voice_cmu_us_slt_arctic_hts)"]
    script += [f"(hts_dump_feats (SynthText {quoted(line['English'])}) hts_feats_list {quoted(folder / (line['key'] + '.sounds'))})" for line in lines]
    subprocess.run(["festival", "--pipe"], input="\n".join(script), text=True, check=True)
    for line in lines:
        subprocess.run(["hts_engine", "-m", ENGLISH_VOICE, "-r", "0.65", "-fm", "1", "-jf", "1.3", "-g", "6", "-ow", folder / line["key"],
                        folder / (line["key"] + ".sounds")], check=True)


def speak_chinese(lines, folder):
    # The speaker's own data with one more voice in it; pinyin, because it guesses characters badly.
    data = folder / "espeak-ng-data"
    (data / "voices").mkdir(parents=True)
    for part in ESPEAK_DATA.iterdir():
        if part.name != "voices":
            (data / part.name).symlink_to(part)
    (data / "voices" / "child").write_text((HOME / "tools/child.voice").read_text())
    for line in lines:
        subprocess.run(["espeak-ng", f"--path={folder}", "-v", "cmn-child", "-s", "128", "-w", folder / line["key"], line["Pinyin"]], check=True)


def soften(x):
    """Lets words breathe out: the synthesizer stops dead where a phrase ends."""
    loud = ndimage.maximum_filter1d(np.abs(x), int(0.02 * RATE)) > 0.004
    silence = np.flatnonzero(np.diff(loud.astype(int)) < 0)
    gain = np.ones(len(x))
    fall = int(0.07 * RATE)
    for end in silence:
        end = end - int(0.01 * RATE)
        start = max(0, end - fall)
        gain[start:end] = np.minimum(gain[start:end], np.cos(np.linspace(0, np.pi / 2, end - start)))
    return x * gain


def without_booms(x):
    """Holds back the low tones where they swell, as they do when a vowel meets an s; everything else stays clear."""
    low = band(x, high=400, order=1)
    strength = np.sqrt(ndimage.gaussian_filter1d(low ** 2, 0.008 * RATE))
    usual = np.percentile(strength[strength > 0.1 * strength.max()], 60)
    return x - low + low * np.minimum(1, usual / np.maximum(strength, 1e-6))


def make(place, language, speak, lines, up, down, bright):
    with tempfile.TemporaryDirectory() as name:
        folder = Path(name)
        speak(lines, folder)
        for line in lines:
            spoken, _ = read_wave(folder / line["key"])
            child = without_booms(soften(signal.resample_poly(spoken, up, down)))
            child = shelf(child, 4500, bright)
            write_ogg(f"{place}voice/{language}/{line['key']}.ogg", level(trim(room(child, 0.05), threshold=0.012), -17), 2)


# All tables, or those of the folders named.
for table in [HOME / name / "lines.tsv" for name in sys.argv[1:]] or sorted(HOME.rglob("lines.tsv")):
    with open(table, encoding="utf-8") as text:
        lines = list(csv.DictReader(text, delimiter="\t", quoting=csv.QUOTE_NONE))
    place = "" if table.parent == HOME else f"{table.parent.relative_to(HOME)}/"
    make(place, "en", speak_english, lines, 35, 32, 0)
    make(place, "zh", speak_chinese, lines, 9, 5, 3)
