// Speaks lines with the Kokoro model. Each row of the input is one line, as JSON:
//   {"file": "hello.wav", "language": "en", "speaker": "finch", "text": "Hello there!"}
//   {"file": "nihao.wav", "language": "zh", "speaker": "finch", "text": "ni2hao3 ya5!"}
// Chinese is pinyin with tones as they sound. "speed" (1 is the speaker's own) is optional; so is "sounds", which
// replaces the text by the model's own alphabet where a word comes out wrong: each line's sounds are printed.
import { execFileSync } from "node:child_process";
import { mkdirSync, readFileSync, writeFileSync } from "node:fs";
import { dirname, join } from "node:path";
import { createInterface } from "node:readline";
import ort from "onnxruntime-node";

const home = import.meta.dirname;
const model = process.env.KOKORO;   // the folder with kokoro.onnx, vocab.json and voices
const rate = 24000, step = 600;   // samples a second, and for each unit of a sound's length
const silence = new Float32Array(rate / 5);   // where the text has a "…", for which the model hardly waits
const speakers = JSON.parse(readFileSync(join(home, "speakers.json")));
const alphabet = JSON.parse(readFileSync(join(model, "vocab.json"))).vocab;
const session = await ort.InferenceSession.create(join(model, "kokoro.onnx"), { logSeverityLevel: 3 });

for await (const row of createInterface({ input: process.stdin })) {
  if (!row.trim()) continue;
  const line = JSON.parse(row);
  const sounds = line.sounds ?? { en: soundsOfEnglish, zh: soundsOfPinyin }[line.language](line.text);
  const { voice, speed, pitch } = speakers[line.speaker][line.language];
  const phrases = [];
  const isSyllable = /^[a-zü]+[1-5]\W*$/i.test(line.text);
  for (const phrase of sounds.split(/…\s*/).filter(Boolean)) phrases.push(await speak(phrase, line.language, voice, speed * (line.speed ?? 1) / pitch, isSyllable));
  const samples = phrases.length > 1 ? phrases.flatMap(phrase => [...sounding(phrase), ...silence]) : phrases[0];
  mkdirSync(dirname(line.file), { recursive: true });
  // Played faster than it was spoken, a voice becomes smaller: its whole mouth, not only its pitch.
  writeFileSync(line.file, wave(samples, Math.round(rate * pitch)));
  console.log(`${line.file}\t${sounds}`);
}

async function speak(sounds, language, voice, speed, isSyllable) {
  // The model hisses before short English lines, and garbles a Chinese syllable that stands alone. So words go around them, which are cut off.
  // Longer marks make room for the cuts; in much longer ones the model babbles. A syllable's vowel lasts longer, too, or it would be over too soon.
  const lead = isSyllable ? soundsOfPinyin("ta1 da4sheng1 shuo1, ") : language === "en" ? "wˈɛl, " : "";
  const tail = isSyllable ? soundsOfPinyin(", bie2 zhao2ji2, man4man4 lai2.") : "";
  const tokens = [...lead + sounds + tail].filter(sound => sound in alphabet).map(sound => BigInt(alphabet[sound]));
  const longer = new Float32Array(tokens.length + 2), last = tokens.length - tail.length;   // of the line's own sounds
  if (isSyllable) longer.fill(1, lead.length - 1, last + 3).fill(2, last - 1, last + 1);
  else if (lead) longer.fill(2, lead.length - 1, lead.length + 1);
  const { audio, lengths } = await session.run({
    tokens: new ort.Tensor("int64", BigInt64Array.from([0n, ...tokens, 0n]), [1, tokens.length + 2]),
    // A voice has one style for each length of a line.
    style: new ort.Tensor("float32", styles(voice).slice(256 * (tokens.length - 1), 256 * tokens.length), [1, 256]),
    speed: new ort.Tensor("float32", [speed], [1]),
    longer: new ort.Tensor("float32", longer, [1, longer.length]),
  });
  const startOf = token => step * lengths.data.slice(0, token).reduce((sum, length) => sum + length, 0);
  const start = lead ? quietest(audio.data, startOf(lead.length - 1), startOf(lead.length + 1)) : 0;
  const end = tail ? quietest(audio.data, startOf(last + 1), startOf(last + 3)) : audio.data.length;
  return audio.data.slice(start, end);
}

/** From the first sound to the last. */
function sounding(samples) {
  const isHeard = sample => Math.abs(sample) > 0.01;
  return samples.slice(samples.findIndex(isHeard), samples.findLastIndex(isHeard) + rate / 50);
}

/** The middle of the quietest hundredth of a second. */
function quietest(samples, from, to) {
  const window = rate / 100;
  let quiet = from, least = Infinity;
  for (let at = from; at <= to - window; at += window / 4) {
    const power = samples.slice(at, at + window).reduce((sum, sample) => sum + sample * sample, 0);
    if (power <= least) [quiet, least] = [at, power];
  }
  return quiet + window / 2;
}

/** A voice, or a mix of some: "one:0.7+other:0.3". */
function styles(voice) {
  const mix = new Float32Array(510 * 256);
  for (const part of voice.split("+")) {
    const [name, share = 1] = part.split(":");
    const bytes = readFileSync(join(model, "voices", name + ".bin"));
    new Float32Array(bytes.buffer, bytes.byteOffset, mix.length).forEach((value, at) => mix[at] += value * share);
  }
  return mix;
}

/** eSpeak knows how English words sound, and writes it a little differently than the model was taught. */
function soundsOfEnglish(text) {
  const spellings = [["ʔˌn̩", "tn"], ["ʔn̩", "tn"], ["a^ɪ", "I"], ["a^ʊ", "W"], ["d^ʒ", "ʤ"], ["e^ɪ", "A"], ["t^ʃ", "ʧ"], ["ɔ^ɪ", "Y"], ["o^ʊ", "O"],
    ["ə^l", "ᵊl"], ["ʲo", "jo"], ["ʲə", "jə"], ["ʲ", ""], ["ɚ", "əɹ"], ["e", "A"], ["r", "ɹ"], ["x", "k"], ["ç", "k"], ["ɐ", "ə"], ["ɬ", "l"], ["̃", ""],
    [/(\S)̩/g, "ᵊ$1"], [/ɜːɹ?/g, "ɜɹ"], ["ɪə", "iə"], ["ː", ""], ["o", "ɔ"], ["ɾ", "T"], ["ʔ", "t"], ["^", ""]];
  // Speaking clause by clause keeps the marks between them, which the model breathes by.
  return text.split(/([,.!?;:…]+\s*)/).map((part, at) => at % 2 || !part ? part :
    spellings.reduce((sounds, [theirs, ours]) => sounds.replaceAll(theirs, ours),
      execFileSync("espeak-ng", ["-q", "-v", "en-us", "--ipa", "--tie=^", part], { encoding: "utf8" }).trim().replaceAll("͡", "^"))).join("");
}

/** Each syllable is a start, an end and, on its vowel, the arrow of its tone. */
function soundsOfPinyin(text) {
  const starts = { zh: "ꭧ", ch: "ꭧʰ", sh: "ʂ", b: "p", p: "pʰ", m: "m", f: "f", d: "t", t: "tʰ", n: "n", l: "l", g: "k", k: "kʰ", h: "x",
    j: "ʨ", q: "ʨʰ", x: "ɕ", r: "ɻ", z: "ʦ", c: "ʦʰ", s: "s" };
  const ends = { a: "a0", ai: "ai0", an: "a0n", ang: "a0ŋ", ao: "au0", e: "ɤ0", ei: "ei0", en: "ə0n", eng: "ə0ŋ", er: "ɚ0", o: "wo0", ou: "ou0", ong: "ʊ0ŋ",
    i: "i0", ia: "ja0", ian: "jɛ0n", iang: "ja0ŋ", iao: "jau0", ie: "je0", in: "i0n", ing: "i0ŋ", iong: "jʊ0ŋ", iu: "jou0",
    u: "u0", ua: "wa0", uai: "wai0", uan: "wa0n", uang: "wa0ŋ", ui: "wei0", un: "wə0n", uo: "wo0", ueng: "wə0ŋ",
    v: "y0", ve: "ɥe0", van: "ɥɛ0n", vn: "y0n" };
  // Where no consonant starts a syllable, its end is spelt with a y or a w.
  const alone = { yi: "i", ya: "ia", yan: "ian", yang: "iang", yao: "iao", ye: "ie", yin: "in", ying: "ing", yong: "iong", you: "iu",
    yu: "v", yue: "ve", yuan: "van", yun: "vn", wu: "u", wa: "ua", wai: "uai", wan: "uan", wang: "uang", wei: "ui", wen: "un", weng: "ueng", wo: "uo" };
  const calls = { o: "ɔ0", yo: "jɔ0" };
  const arrows = { 1: "→", 2: "↗", 3: "↓", 4: "↘", 5: "" };

  return text.toLowerCase().replaceAll("'", "").replaceAll("ü", "v").replace(/([a-z]+)([1-5]?)/g, (word, syllable, tone) => {
    const [, start, rest] = /^([zcs]h|[bpmfdtnlgkhjqxrzcs]|)(.*)$/.exec(alone[syllable] ?? syllable);
    const end = /^[jqx]$/.test(start) ? rest.replace(/^u/, "v") : rest;
    const said = calls[syllable] ?? (/^([zcs]h?|r)$/.test(start) && end === "i" ? "ɨ0" : ends[end]);
    if (!said || !tone) throw new Error(`“${word}” in “${text}” is no syllable of pinyin with a tone from 1 to 5`);
    return (starts[start] ?? "") + said.replace("0", arrows[tone]);
  });
}

function wave(samples, rate) {
  const file = Buffer.alloc(44 + 2 * samples.length);
  file.write("RIFF");
  file.writeUInt32LE(file.length - 8, 4);
  file.write("WAVEfmt ", 8);
  file.set(new Uint8Array(new Uint32Array([16, 0x10001, rate, 2 * rate, 0x100002, 0x61746164, 2 * samples.length]).buffer), 16);
  samples.forEach((sample, at) => file.writeInt16LE(Math.round(32767 * Math.max(-1, Math.min(1, sample))), 44 + 2 * at));
  return file;
}
