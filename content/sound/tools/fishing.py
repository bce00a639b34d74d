"""Sounds and music of the fishing game, by the names that it asks for. Wood for the shop, dough for the kitchen, water for the pond."""
import numpy as np

from audio import RATE, band, level, room, trim, write_ogg
from effects import (A4, A5, A6, C4, C5, C6, C7, D4, D5, D6, E4, E5, E6, E7, G4, G5, G6, air, around, bell, boing, bubble, cheer, coin, countdown, curve,
                     fail, footstep, gulp, heart, magic, mix, noise, notes, oops, plop, pop, reel, sparkle, splash, time, tone, voice, water, whoosh, win,
                     wood, wrapped)
from music import render


def squash(pitch, seconds=0.22, seed=1):
    """Dough under a thumb: dull, wet, and slow to let go."""
    t = time(seconds)
    body = tone(pitch * (1 + 0.5 * np.exp(-t * 30))) * np.exp(-t * 14 / seconds * 0.22)
    wet = band(noise(seconds, seed), 300, 1300) * np.exp(-t * 30) * 0.35
    return mix((0, body * (1 - np.exp(-t * 500)), 1), (0, wet, 1), (seconds * 0.4, bubble(pitch * 2.2, 0.09, 0.7), 0.35))


def slide():
    return mix((0, wood(620, 0.08, 2), 0.7), (0.07, wood(780, 0.08, 2), 0.8))


def bowl():
    """A wooden bowl set down."""
    return mix((0, whoosh()[:int(0.3 * RATE)] * 0.25, 1), (0.22, wood(330, 0.25, 2), 1), (0.3, wood(360, 0.18, 2), 0.4))


def chop(pitch, seed):
    t = time(0.1)
    knife = band(noise(0.1, seed), 1500, 5000) * np.exp(-t * 90) * 0.18
    return mix((0, knife, 1), (0.012, squash(pitch, 0.14, seed), 0.9), (0.03, wood(250, 0.12, 2), 0.8))


def tumble(seed, count=7, seconds=0.55):
    random = np.random.default_rng(seed)
    return mix(*((start, squash(random.uniform(140, 260), 0.13, int(start * 1000)), random.uniform(0.4, 0.9)) for start in np.sort(random.uniform(0, seconds, count))))


def lid(up):
    squeak = tone(curve(0.25, (0, 420 if up else 640), (0.25, 640 if up else 420))) * np.sin(np.pi * time(0.25) / 0.25) ** 2 * 0.25
    return mix((0, squeak, 1), (0.22 if up else 0.24, wood(392 if up else 262, 0.3, 2), 1))


def flour():
    puffs = around(lambda f: np.exp(-((f - 2600) / 1700) ** 2), 2, 11)
    shake = 0.35 + 0.65 * np.abs(np.sin(2 * np.pi * 2 * time(2))) ** 3
    return puffs * shake


def pour():
    random = np.random.default_rng(17)
    parts = [(start, bubble(random.uniform(380, 900) * (1 + start / 5), random.uniform(0.06, 0.12), 0.8), random.uniform(0.4, 1)) for start in np.sort(random.uniform(0, 2.3, 90))]
    flow = air(2.5, 19, curve(2.5, (0, 700), (2.5, 1200)), 0.6) * curve(2.5, (0, 0), (0.15, 1), (2.2, 0.8), (2.5, 0)) * 0.16
    return mix((0, flow, 1), *parts)


def motor():
    """Chug and slop: whole turns in two seconds, so that it can run on."""
    t = time(2)
    hum = np.sin(2 * np.pi * 74 * t) + 0.5 * np.sin(2 * np.pi * 148 * t + 0.5 * np.sin(2 * np.pi * 4 * t)) + 0.2 * np.sin(2 * np.pi * 222 * t)
    slop = wrapped(2, [(i / 4, squash(170 + 30 * (i % 3), 0.24, i), 1.1) for i in range(8)])
    return hum * (0.75 + 0.25 * np.sin(2 * np.pi * 4 * t)) * 0.35 + slop


def motor_start():
    t = time(0.7)
    return tone(curve(0.7, (0, 30), (0.7, 74))) * np.minimum(1, t * 8) * np.exp(-t * 1.5) + mix((0, wood(520, 0.1, 2), 1), (0.6, np.zeros(int(0.1 * RATE)), 1))[:len(t)]


def motor_stop():
    t = time(0.6)
    return mix((0, tone(curve(0.6, (0, 74), (0.6, 24))) * np.exp(-t * 5), 1), (0.3, squash(130, 0.25, 5), 0.7))


def ball():
    """Out comes a ball of dough."""
    return mix((0, pop(), 1), (0.02, squash(230, 0.2, 8), 0.7), (0.45, plop() * 0.4, 1))


def hang():
    return mix((0, wood(880, 0.08), 0.6), (0.05, bell(G6, 0.4), 0.5), (0.05, bubble(500, 0.1), 0.6))


def swing():
    return mix((0, whoosh(), 1), (0.25, wrapped(0.4, [(i / 20, wood(1250 - i * 40, 0.03, 2), 0.35 - i * 0.03) for i in range(8)]), 0.6))


def wind_in():
    return mix(*((i * 0.055, wood(760 + i * 35, 0.045, 2), 0.9) for i in range(12)))


def clicks():
    """Half a turn of a heavy wheel."""
    return mix(*((i * 0.11, mix((0, wood(210, 0.12, 2), 0.9), (0, wood(640, 0.04, 2), 0.5)), 1) for i in range(7)))


def thrash(seconds=2, seed=3):
    random = np.random.default_rng(seed)
    beats = [(i * seconds / 8 + random.uniform(0, 0.05), splash()[:int(0.5 * RATE)] * np.linspace(1, 0, int(0.5 * RATE)), random.uniform(0.5, 1)) for i in range(8)]
    return wrapped(seconds, beats)


def tense():
    """A quick heart of soft drums under a climbing string of wood."""
    def drum(pitch):
        t = time(0.2)
        return tone(pitch * (1 + 0.6 * np.exp(-t * 50))) * np.exp(-t * 20)
    steps = [(i * 0.2, drum(95 if i % 4 else 80), 1 if i % 2 == 0 else 0.5) for i in range(20)]
    tune = [(i * 0.4, wood(f, 0.35, 2), 0.35) for i, f in enumerate((A4, C5, A4, D5, A4, E5, D5, C5, A4, E5))]
    return wrapped(4, steps + tune)


def whirl():
    """Water that goes round twice in four seconds."""
    t = time(4)
    turning = 1 + 0.7 * np.sin(2 * np.pi * t / 2)
    low = around(lambda f: np.sqrt(f) / (1 + (f / 260) ** 2), 4, 23) * turning
    drops = wrapped(4, [(i * 0.19, bubble(240 + 90 * np.sin(i), 0.16, 0.6), 0.5) for i in range(21)])
    return 0.5 * low + drops


def swallow():
    t = time(1.3)
    return mix((0, tone(curve(1.3, (0, 520), (1.3, 110)) * (1 + 0.12 * np.sin(2 * np.pi * 7 * t))) * curve(1.3, (0, 0), (0.1, 1), (1.3, 0.1)), 0.6), (1.15, gulp(), 1), (1.4, bubble(260, 0.2), 0.8))


def bite():
    return mix((0, plop(), 1), (0.05, notes(bell, 0.06, G5, C6, E6), 0.7))


def syllable(height, seconds, first, second, seed):
    """Ah, oh or hee, by the two resonances."""
    pitch = curve(seconds, (0, height), (seconds * 0.35, height * 1.25), (seconds, height * 0.9))
    return voice(pitch, ((0, first, second, 3200), (seconds, first * 0.9, second, 3200)), seed) * np.sin(np.pi * time(seconds) / seconds) ** 0.7


def giggle(height, seed, count=4, first=650, second=2000):
    return mix(*((i * 0.15, syllable(height * (1.12 - i * 0.06), 0.11, first, second, seed + i), 1 - i * 0.12) for i in range(count)))


def hum(height, seed, first=380, second=900):
    return mix((0, syllable(height, 0.28, first, second, seed), 0.8), (0.32, syllable(height * 1.12, 0.4, first, second, seed + 1), 0.8))


def jump_out(pitch):
    return mix((0, plop(), 0.9), (0.05, tone(curve(0.35, (0, pitch), (0.2, pitch * 1.8), (0.35, pitch * 1.5))) * np.sin(np.pi * time(0.35) / 0.35) * 0.4, 1), (0.75, splash(), 0.8))


def away(*tune, seed=1):
    """A small joke in notes, and the splash of whoever is gone."""
    return room(mix(*((i * 0.1, wood(f, 0.3, 2), 0.8) for i, f in enumerate(tune)), (len(tune) * 0.1, splash(), 0.9), (len(tune) * 0.1 + 0.1, bubble(300 + 40 * seed, 0.2), 0.6)), 0.15)


def till():
    return mix((0, wood(420, 0.08, 2), 0.8), (0.08, bell(E6, 0.5), 0.7), (0.08, bell(G6, 0.6), 0.5))


def ring(*tune):
    return room(notes(bell, 0.09, *tune), 0.25)


SHOP = {
    # Somebody whistles while the kettle warms: a shuffle with wood on the second beat.
    "tempo": 104, "beats": 4,
    "chords": """C | Am | F | G7 | C | Am | Dm | G7
                 F | C | Dm | G | F | Em | Dm | G7
                 C | Am | F | G7 | C | Am | Dm.G7 | C""",
    "marimba": """
        e5q g5e e5e c5q g4q | e5q a5e e5e c5h | f5q a5e f5e c5q a4q | d5e f5e b5q g5h
        e5q g5e e5e c6q g5q | a5e g5e e5q c5h | f5q d5e f5e a5q f5q | g5q f5e d5e b4h
        rw | rh re e5e g5e c6e | rw | rh re b5e a5e g5e | rw | rh re g5e b5e g5e | rw | rh re f5e d5e b4e
        e5q g5e e5e c5q g4q | e5q a5e e5e c5h | f5q a5e f5e c5q a4q | d5e f5e b5q g5h
        e5q g5e e5e c6q g5q | a5e g5e e5q c5h | f5q a5q g5q b4q | c5h. rq""",
    "flute": """
        rw | rw | rw | rw | rw | rw | rw | rw
        a5q c6q a5q f5q | g5h e5h | f5q a5q f5q d5q | b5h g5h | a5q. g5e f5q a5q | g5h b5h | a5q f5q d5q f5q | g5h. rq
        rw | rw | rw | rw | g5w | e5w | f5h d5h | e5h. rq""",
    "strum": "x..xx.x.", "bass": "1...5...", "drums": {"brush": "..x...x.", "block": "...x....", "shaker": "x.xox.xo"},
}

POND = {
    # Late light on still water: long breaths, and a string now and then.
    "tempo": 76, "beats": 4,
    "chords": """F | C | Dm | Am | Bb | F | Gm | C7
                 Dm | Am | Bb | F | Gm | Dm | Bb | C
                 F | C | Dm | Am | Bb | F | Gm.C | F""",
    "flute": """
        a5h. g5q | e5h g5h | f5h. e5q | c5w | d5h f5h | a5h. g5q | a#5h d5h | e5h. rq
        f5q a5h f5q | e5h c5h | d5q f5h d5q | c5h. rq | a#4q d5h g5q | f5h a5h | a#5h a5q f5q | g5h. rq
        a5h. g5q | e5h g5h | f5h. e5q | c5w | d5h f5h | a5h c6h | a#5q g5q e5h | f5h. rq""",
    "marimba": """
        rw | rh rq c5e e5e | rw | rh rq e5e a5e | rw | rh rq f5e a5e | rw | rh rq e5e g5e
        rw | rh rq a5e e5e | rw | rh rq a5e c6e | rw | rh rq a5e f5e | rw | rh rq e5e c5e
        rw | rh rq c5e e5e | rw | rh rq e5e a5e | rw | rh rq f5e a5e | rw | rh rq a5e f5e""",
    "strum": "1.2.3.2.", "bass": "1.......", "drums": {"triangle": "x.......", "shaker": "..o...o."},
}

ONCE = {
    "DY16003切换UI": (slide, -23), "DY16004拖动材料": (lambda: squash(190, 0.25), -20), "DY16005切菜1": (lambda: chop(260, 31), -20),
    "DY16005切菜2": (lambda: chop(170, 32), -20), "DY16006切菜闪亮": (sparkle, -20), "DY16007碗入镜": (bowl, -22),
    "DY16008材料入碗": (lambda: tumble(41), -20), "DY16009搅拌机开盖": (lambda: lid(True), -21), "DY16011材料倒入": (lambda: tumble(42, 10, 0.7), -20),
    "DY16013水倒入": (pour, -21), "DY16014搅拌机关盖": (lambda: lid(False), -21), "DY16016搅拌机停止": (motor_stop, -22),
    "DY16017吐出鱼饵": (ball, -19), "DY16018挂鱼饵": (hang, -20), "DY16019点击水面": (plop, -21), "DY16020挥钓竿": (swing, -20),
    "DY16021收线": (wind_in, -23), "DY16023收线反应": (bite, -20), "DY16024转动轮盘": (clicks, -21), "DY16025被拉水花": (splash, -23),
    "DY16027成功彩带": (cheer, -18), "DY16028失败摇头": (oops, -20), "DY16029正确鱼挑鱼竿": (lambda: mix((0, whoosh(), 0.7), (0.1, notes(wood, 0.07, C5, E5, G5, C6), 0.9)), -19),
    "DY16030小丑鱼错误": (lambda: away(C5, G5, C5, E5, seed=1), -19), "DY16031狮子鱼错误": (lambda: away(C5, C5, G4, seed=2), -19),
    "DY16032刺豚鱼错误": (lambda: mix((0, boing(), 0.9), (0.5, away(G5, E5, seed=3), 0.9)), -19), "DY16033魴鱼错误": (lambda: away(E5, D5, C5, seed=4), -19),
    "DY16034天使鱼错误": (lambda: away(C6, A5, G5, seed=5), -19), "DY16035蝙蝠鱼错误": (lambda: mix((0, whoosh(), 0.8), (0.3, away(A4, C5, seed=6), 0.9)), -19),
    "DY16036灯笼鱼错误": (lambda: mix((0, ring(E6, C6, G5), 0.7), (0.3, away(D5, seed=7), 0.8)), -19), "DY16037剑鱼错误": (lambda: mix((0, whoosh(), 1), (0.25, away(G4, G5, seed=8), 0.9)), -19),
    "DY16040成功结算": (win, -17), "DY16041失败结算": (fail, -20), "DY16042倒计时": (lambda: mix(*((i, countdown(), 1) for i in range(10))), -21),
    "DY16043芬克待机1": (lambda: hum(520, 51), -26), "DY16043芬克待机2": (lambda: giggle(560, 52, 3), -26),
    "DY16044开始倒计时": (lambda: mix((0, wood(C5, 0.35), 1), (1, wood(C5, 0.35), 1), (2, wood(C5, 0.35), 1), (3, wood(C6, 0.7), 1), (3, bell(E6, 0.7), 0.4)), -19),
    "DY16044搅拌机启动": (motor_start, -21), "DY16045鱼饵展示": (magic, -20), "DY16046时间增加": (lambda: ring(C6, E6, G6, C7), -19),
    "DY16047卷入旋窝": (swallow, -19), "DY16049旋窝结束": (lambda: mix((0, gulp(), 0.8), (0.25, bubble(240, 0.25), 1), (0.4, bubble(420, 0.15), 0.6)), -21),
    "DY16051点击钱币": (coin, -19), "DY16053闪光魴鱼出现": (lambda: ring(E6, G6, C7, E7), -21), "DY16054鱼咬钩": (lambda: mix((0, plop(), 1), (0.1, gulp(), 0.6)), -19),
    "DY16055刺猬高兴": (lambda: giggle(600, 61, 4, 450, 2400), -20), "DY16056兔子高兴": (lambda: giggle(680, 62, 6, 700, 2100), -20),
    "DY16057河马高兴": (lambda: giggle(270, 63, 4, 520, 1000), -20), "DY16058刺猬期待": (lambda: hum(560, 64), -25), "DY16059兔子期待": (lambda: hum(640, 65, 420, 1900), -25),
    "DY16060河马期待": (lambda: hum(250, 66), -24), "DY16061刺猬待机": (lambda: hum(540, 67)[:int(0.4 * RATE)], -27), "DY16062兔子待机": (lambda: giggle(620, 68, 2), -27),
    "DY16063河马待机": (lambda: hum(235, 69)[:int(0.5 * RATE)], -26), "DY16064刺豚跳跃": (lambda: jump_out(300), -22), "DY16065灯笼鱼跳跃": (lambda: jump_out(420), -22),
    "DY16066魴鱼跳跃": (lambda: jump_out(360), -22), "DY16067小丑鱼跳跃": (lambda: jump_out(500), -22), "DY16069收银机关": (till, -20), "DY16070鱼群跟随": (lambda: mix((0, plop(), 0.8), (0.08, notes(bell, 0.07, D6, A6), 0.6)), -20),
    "脚步轻": (lambda: mix(*((i * 0.4, footstep() * (0.6 if i % 2 else 0.8), 1) for i in range(5))), -27),
    "脚步跳": (lambda: mix(*((i * 0.4, boing()[:int(0.22 * RATE)] * np.linspace(1, 0, int(0.22 * RATE)), 0.6) for i in range(5))), -27),
    "脚步重": (lambda: mix(*((i * 0.4, tone(np.full(int(0.2 * RATE), 62.0)) * np.exp(-time(0.2) * 18) + wood(130, 0.2, 3), 1) for i in range(5))), -24),
    "挠痒": (lambda: mix((0, squash(300, 0.15), 0.8), (0.06, giggle(620, 70, 3), 0.7)), -21),
}

LOOPS = {
    "DY16012面粉倒入": (flour, -26), "DY16015搅拌机运行": (motor, -23), "DY16022挣扎": (thrash, -25), "DY16026拉鱼上岸": (lambda: reel(), -22),
    "钓鱼紧张": (tense, -25), "DY16048旋窝启动": (whirl, -25),
}

if __name__ == "__main__":
    for name, (make, target) in ONCE.items():
        write_ogg(f"fishing/{name}.ogg", level(trim(make()), target), 4)
    for name, (make, target) in LOOPS.items():
        write_ogg(f"fishing/{name}.ogg", level(np.roll(make(), RATE // 50), target), 4)
    for name, song in (("DY16038制作背景音乐", SHOP), ("DY16039钓鱼背景音乐", POND)):
        write_ogg(f"fishing/{name}.ogg", level(render(song), -21), 2)
