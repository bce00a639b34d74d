"""The tunes, written to be read and sung.

A melody is bars between |, each a row of notes like c5q: name, octave, length. Lengths are
e (eighth), q (quarter), h (half), w (whole), with a dot for half as much again; r is a rest.
Chords stand for the shapes a ukulele player's fingers take, two in a bar where a dot joins them.
"""

# Strings g c e a: the fret that each finger holds.
SHAPES = {
    "C": "0003", "Cmaj7": "0002", "C7": "0001", "D": "2220", "D7": "2223", "Dm": "2210", "Em": "0432", "Em7": "0202",
    "F": "2010", "G": "0232", "G7": "0212", "Gmaj7": "0222", "Gm": "0231", "Am": "2000", "Am7": "0000", "Bm": "4222", "Bb": "3211",
}

HOME = {
    # A sunny room: unhurried, with a tune that climbs to the window and comes back.
    "tempo": 100, "beats": 4,
    "chords": """F | Dm | Bb | C   | F  | Dm | Gm.C | F
                 Bb | C | Am | Dm  | Bb | C  | F    | C7
                 F | Dm | Bb | C   | F  | Dm | Gm.C | F""",
    "marimba": """
        c5e f5e a5q g5e f5e c5q | d5e f5e a5q g5e a5e f5q | a#5q a5e g5e f5e d5e f5q | g5q e5e f5e g5h
        c5e f5e a5q g5e f5e c6q | a5q f5e g5e a5q f5q     | a#5e a5e g5e f5e e5q g5q | f5h. rq
        rw | rh re g5e e5e c5e  | rw | rh re a5e f5e d5e  | rw | rh re c5e e5e g5e   | rw | rh re g5e a5e a#5e
        c5e f5e a5q g5e f5e c5q | d5e f5e a5q g5e a5e f5q | a#5q a5e g5e f5e d5e f5q | g5q e5e f5e g5h
        c5e f5e a5q g5e f5e c6q | a5q f5e g5e a5q f5q     | a#5e a5e g5e f5e e5q g5q | f5h. rq""",
    "flute": """
        rw | rw | rw | rw | rw | rw | rw | rw
        d5q f5q a#5h | c6q a#5e a5e g5h | a5q. g5e e5q c5q | f5h d5q e5q
        f5q d5e f5e a#5q a5q | g5q e5e g5e c6q a#5q | a5q. a#5e a5q f5q | g5h. rq
        rw | rw | f5w | e5w | f5h a5h | f5h d5h | d5h e5h | f5h. rq""",
    "strum": "x.x.x.xx", "bass": "1...5.1.", "drums": {"kick": "x...x...", "brush": "..x...x.", "shaker": "xoxoxoxo"},
}

SEA = {
    # A waltz that floats: the ukulele's strings roll one by one like small waves.
    "tempo": 96, "beats": 3,
    "chords": """Gmaj7 | Cmaj7 | Gmaj7 | Cmaj7 | Em7 | Am7 | D7  | G
                 C     | D     | Bm    | Em    | C   | G   | Am7 | D7
                 Gmaj7 | Cmaj7 | Gmaj7 | Cmaj7 | Em7 | Am7 | D7  | G""",
    "flute": """
        b5h a5q  | g5h e5q  | d5q g5q a5q  | b5h.     | b5q d6q b5q | c6h a5q  | a5q f#5q a5q | g5h.
        rh. | rh. | rh. | rh. | rh. | rh. | rh. | rh.
        b5h a5q  | g5h e5q  | d5q g5q a5q  | b5h.     | b5q d6q b5q | c6h a5q  | a5q f#5q a5q | g5h.""",
    "marimba": """
        rh. | rh. | rh. | re e5e g5e b5e g5q | rh. | rh. | rh. | rq d5e g5e b5q
        e5q g5q c6q | d6h a5q | f#5q b5q d6q | b5h g5q | g5q e5q g5q | d5h g5q | c6q b5q a5q | f#5q a5q d6q
        rh. | re g5e e5e g5e c6q | rh. | re g5e b5e g5e e5q | rh. | re e5e a5e e5e c5q | rh. | rq d5e b4e g4q""",
    "strum": "1.2.3.", "bass": "1.....", "drums": {"shaker": "..o.o.", "triangle": "x....."},
}

STREET = {
    # A drive in the sun: hopping, with room for a horn.
    "tempo": 120, "beats": 4,
    "chords": """C | C | F  | C  | Am | F | G | C
                 F | G | Em | Am | F  | G | C | G7
                 C | C | F  | C  | Am | F | G | C""",
    "marimba": """
        g5e e5e g5q c6q g5q | a5e g5e e5q c5q rq | a5e f5e a5q c6q a5q | g5q e5e d5e c5q rq
        c6e b5e a5q e5q a5q | a5e g5e f5q c5q f5q | g5e a5e b5q d6q b5q | c6q g5q c6q rq
        rw | rh re d5e g5e b5e | rw | rh re e5e a5e c6e | rw | rh re g5e b5e d6e | rw | rh re g5e f5e d5e
        g5e e5e g5q c6q g5q | a5e g5e e5q c5q rq | a5e f5e a5q c6q a5q | g5q e5e d5e c5q rq
        c6e b5e a5q e5q a5q | a5e g5e f5q c5q f5q | g5e a5e b5q d6q b5q | c6q g5q c6q rq""",
    "flute": """
        rw | rw | rw | rw | rw | rw | rw | rw
        c6h a5q f5q | b5q. a5e g5h | e5q g5q b5h | a5q. b5e c6h
        a5q a5e g5e f5q a5q | b5q b5e a5e g5q b5q | c6q g5q e5q g5q | d6q b5e a5e g5q rq
        rw | rh rq e5e g5e | rw | rh rq g5e e5e | e5w | f5w | d5h g5h | e5h. rq""",
    "strum": "..x...x.", "bass": "1...5...", "drums": {"kick": "x...x...", "brush": "..x...x.", "shaker": "xoxoxoxo", "block": ".......x"},
}

STARS = {
    # A cradle in the evening: few notes, each left to ring.
    "tempo": 72, "beats": 4,
    "chords": """G | Em | C | G   | Em | C | Am7 | D7
                 G | Em | C | G   | Am7 | D7 | G | G""",
    "marimba": """
        d5h g5q b5q | b5h. rq | c6q b5q a5q g5q | d5h. rq | e5h g5q b5q | a5h g5q e5q | g5q e5q c5q e5q | d5h. rq
        d5h g5q b5q | b5h. rq | c6q b5q a5q g5q | d5h. rq | e5q g5q a5q c6q | b5h a5h | g5h. rq | rw""",
    "flute": """
        rw | rh d6h | rw | rh b5h | rw | rh c6h | rw | rh f#5h
        rw | rh d6h | rw | rh b5h | rw | rw | rh d6h | b5h. rq""",
    "strum": "x...x...", "bass": "1...5...", "drums": {"triangle": "x......."},
}

FIREFLIES = {
    # A waltz on tiptoe: bells that chase each other and never land where they are expected.
    "tempo": 116, "beats": 3,
    "chords": """G | G | C | G  | Em | Am | D7 | G
                 C | C | G | Em | Am | D7 | G  | D7""",
    "bells": """
        d5e g5e b5e d6e b5q | rh. | e5e g5e c6e e6e c6q | b5q rh | g5e b5e e6e b5e g5q | a5e c6e e6e c6e a5q | f#5e a5e c6e a5e f#5q | g5h.
        e6q c6e g5e e5q | c6q g5q rq | d6q b5e g5e d5q | b5q g5q rq | c6e b5e a5e c6e e6q | d6e c6e a5e f#5e d5q | g5q b5q d6q | c6q a5q rq""",
    "marimba": """
        rh. | re b4e d5e g5e b5q | rh. | re d5e g5e b5e g5q | rh. | rh. | rh. | re d5e b4e d5e g4q
        rh. | re g4e c5e e5e g5q | rh. | re e5e g5e b5e g5q | rh. | rh. | rh. | re d5e f#5e a5e c6q""",
    "flute": """
        rh. | rh. | rh. | rh. | rh. | rh. | rh. | rh.
        e5h. | g5h. | d5h. | e5h. | e5h. | f#5h. | g5h. | rh.""",
    "strum": "1.2.3.", "bass": "1.....", "drums": {"shaker": "..o.o.", "triangle": "x....."},
}

FANFARE = {
    # For the moment when it's done. It rings out instead of beginning again.
    "tempo": 116, "beats": 4, "ends": True,
    "chords": "G | C.D | G",
    "horn": "d5q g5e g5e b5h | c6q b5e a5e d6h | d6w",
    "bells": "rh g5e b5e d6e g6e | e6e c6e g5e c6e f#6e d6e a5e d6e | g6e d6e b5e g5e b5e d6e g6q",
    "marimba": "g4q b4e b4e d5h | e5q g5e e5e f#5h | g5w",
    "strum": "x.x.x.x.", "bass": "1...5...", "drums": {"triangle": "x...x...", "shaker": "xoxoxoxo"},
}

SONGS = {"stars": STARS, "home": HOME, "sea": SEA, "street": STREET, "fireflies": FIREFLIES, "fanfare": FANFARE}
