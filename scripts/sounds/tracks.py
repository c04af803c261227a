"""The workout playlist and the music of the coaching welcome page.

Each function writes a song: which instrument plays which pattern in which bars. A pattern has a character for each sixteenth of a
bar, and a dot is silence; song.py explains the others.
"""

from song import Song
from synth import (
    bell, clap, conga, epiano, growl, guitar, hat, kick, lead, pad, piano, pluck, rim, round_bass, shaker, snare, sub,
    supersaw, voice, whistle,
)

# Part: loudness, room, echo, ducking under the kick, lowest frequency.
DRUMS = {
    'kick': (2, 0.0, 0, 0, 0), 'snare': (-1, 0.14, 0, 0, 120), 'clap': (-3, 0.2, 0, 0, 300), 'hat': (-10, 0.03, 0, 0.2, 4000),
    'open': (-9, 0.05, 0, 0.35, 4000), 'shaker': (-12, 0.05, 0, 0.2, 3000), 'rim': (-9, 0.2, 0.1, 0, 400),
    'conga': (-7, 0.2, 0, 0, 120), 'riser': (-8, 0.2, 0, 0, 300), 'roll': (-7, 0.15, 0, 0, 200), 'crash': (-9, 0.1, 0, 0, 1500),
}
FOUR = 'x...x...x...x...'


def golden_hour():
    s = Song(122, 32, ['F', 'G', 'Am', 'C'])
    groove, drop, rest = range(4, 12), range(16, 28), range(12, 16)
    s.drum('kick', kick(), FOUR, [*groove, *drop])
    s.drum('clap', clap(), '....x.......x...', [*range(8, 12), *drop])
    s.drum('hat', hat(), '-.o.-.o.-.o.-.oo', [*groove, *drop])
    s.drum('open', hat(0.16), '..x...x...x...x.', [*range(8, 12), *drop])
    s.drum('shaker', shaker(), 'o-x-o-x-o-x-o-x-', [*drop, *range(28, 31)])
    s.bass('bass', round_bass, 'r..r..o.r..r.fo.', [*groove, *drop], low=29)
    s.chords('piano', piano, 'x..x..x...x..x..', [*range(0, 12), *drop], centre=62)
    s.chords('piano', piano, 'x.......x.......', [*rest, *range(28, 32)], centre=62, gain=0.8)
    s.chords('pad', pad, 'x...............', range(0, 32), centre=60)
    s.arp('pluck', pluck, '0.2.3.1.4.2.3.5.', [*rest, *drop, 28, 29], centre=70)
    hook = (
        'a5:0.75 g5:0.75 e5:0.5 -:0.5 c5:0.5 d5:0.5 e5:0.5 d5:0.75 b4:0.75 g4:0.5 -:1 d5:0.5 e5:0.5 '
        'e5:0.75 c5:0.75 a4:0.5 -:0.5 c5:0.5 d5:0.5 e5:0.5 g5:1.5 e5:0.5 -:2'
    )
    s.tune('voice', voice, hook, 8, gain=0.8)
    for bar in (16, 20, 24):
        s.tune('voice', voice, hook, bar)
    s.lift(16)
    s.lift(4, 1, roll=False)
    return s.mixed({
        **DRUMS, 'bass': (1, 0, 0, 0.7, 0), 'piano': (-3, 0.22, 0, 0.45, 150), 'pad': (-10, 0.3, 0, 0.7, 200),
        'pluck': (-9, 0.2, 0.35, 0.4, 300), 'voice': (-2, 0.25, 0.3, 0.2, 250),
    }, echo=0.75)


def first_light():
    s = Song(108, 32, ['Bm7', 'G', 'D', 'A'], swing=0.12, seed=2)
    groove, drop = range(8, 14), range(16, 28)
    s.drum('kick', kick(0.9), 'x...x...x...x..o', [*groove, *drop])
    s.drum('clap', clap(), '....x.......x...', [*groove, *drop])
    s.drum('rim', rim(), '...x..x....x..x.', [*range(4, 14), *drop])
    s.drum('shaker', shaker(), 'o-x-o-x-o-x-o-x-', range(4, 30))
    s.drum('conga', conga(62), '......x.......oo', [*groove, *drop])
    s.drum('conga', conga(57), '..o.......x.....', [*groove, *drop])
    s.bass('bass', round_bass, 'r.....r.r..f..r.', [*groove, *drop], low=31)
    s.chords('keys', epiano, 'x.....x...x.....', range(0, 16), centre=62)
    s.chords('keys', epiano, '..x...x...x...x.', drop, centre=62, hold=0.4)
    s.chords('keys', epiano, 'x...............', range(28, 32), centre=62)
    s.chords('pad', pad, 'x...............', range(0, 32), centre=59)
    s.arp('mallet', pluck, '4..3..2.3..2..1.', [*range(4, 16), *drop], centre=74)
    hook = (
        'f#5:0.5 f#5:0.5 e5:0.5 d5:1 -:0.5 b4:0.5 d5:0.5 e5:0.5 d5:0.5 b4:1 -:1 d5:0.5 e5:0.5 '
        'f#5:0.5 f#5:0.5 a5:0.5 f#5:1 -:0.5 e5:0.5 d5:0.5 e5:1.5 c#5:0.5 -:2'
    )
    s.tune('whistle', whistle, hook, 8, gain=0.8)
    for bar in (16, 20, 24):
        s.tune('whistle', whistle, hook, bar)
    s.tune('voice', voice, hook, 24, shift=-12)
    s.lift(16, 2, roll=False)
    return s.mixed({
        **DRUMS, 'bass': (1, 0, 0, 0.6, 0), 'keys': (-4, 0.25, 0.1, 0.4, 180), 'pad': (-11, 0.3, 0, 0.6, 200),
        'mallet': (-6, 0.25, 0.3, 0.2, 300), 'whistle': (-4, 0.35, 0.3, 0, 300), 'voice': (-8, 0.3, 0.3, 0, 250),
    }, echo=0.75)


def pulse_check():
    s = Song(128, 32, ['Em', 'C', 'G', 'D'], seed=3)
    groove, drop = range(4, 12), range(16, 30)
    s.drum('kick', kick(1.1), FOUR, [*groove, *drop])
    s.drum('clap', clap(), '....x.......x...', [*groove, *drop])
    s.drum('snare', snare(200), '....x.......x...', drop)
    s.drum('hat', hat(), 'o-o-o-o-o-o-o-o-', [*range(8, 12), *drop])
    s.drum('open', hat(0.16), '..x...x...x...x.', [*groove, *drop])
    s.bass('bass', growl, '..rr..rr..rr..ro', groove, low=28)
    s.bass('bass', growl, 'r.rrr.rrr.rrr.ro', drop, low=28)
    s.arp('pluck', pluck, '0123210124323432', [*range(0, 16), 30, 31], centre=67, hold=0.2)
    s.chords('saws', supersaw, 'x..x..x...x..x..', drop, centre=64)
    s.chords('pad', pad, 'x...............', range(0, 32), centre=60)
    hook = (
        'b5:0.75 b5:0.75 a5:0.5 g5:0.5 a5:0.5 b5:1 g5:0.75 g5:0.75 e5:0.5 g5:1 a5:1 '
        'b5:0.75 b5:0.75 a5:0.5 g5:0.5 a5:0.5 d6:1 a5:1.5 f#5:0.5 a5:1 f#5:1'
    )
    s.tune('lead', lead, hook, 12, shift=-12, gain=0.7)
    for bar in (16, 20, 24):
        s.tune('lead', lead, hook, bar)
    s.lift(16, 4)
    s.lift(4, 2, roll=False)
    return s.mixed({
        **DRUMS, 'bass': (1, 0, 0, 0.85, 0), 'pluck': (-7, 0.25, 0.35, 0.3, 250), 'saws': (-3, 0.2, 0, 0.8, 180),
        'pad': (-11, 0.3, 0, 0.8, 200), 'lead': (-3, 0.2, 0.3, 0.35, 300),
    }, echo=0.75)


def concrete_garden():
    s = Song(88, 24, ['Dm9', 'G9', 'Cmaj9', 'Am7'], swing=0.34, seed=4)
    groove = [*range(4, 12), *range(14, 23)]
    s.drum('kick', kick(0.9), 'x......x..x.....x.....oxx.x.....', groove)
    s.drum('snare', snare(180, 0.16), '....x.......x..-', groove)
    s.drum('hat', hat(0.04), 'x-x-x-xox-x-x-x-', [*range(2, 12), *range(14, 23)])
    s.drum('rim', rim(), '..........x.....', range(0, 24))
    s.bass('bass', round_bass, 'r......rf.r...s.r......r..o.f...', groove, low=31)
    s.chords('keys', epiano, 'x......o..x.....', range(0, 24), centre=61, strum=0.02)
    s.chords('pad', pad, 'x...............', range(8, 23), centre=64)
    lick = (
        '-:1 a4:0.5 c5:0.5 e5:0.75 d5:0.25 c5:1 b4:1.5 a4:0.5 -:2 '
        '-:1 g4:0.5 b4:0.5 d5:0.75 c5:0.25 b4:1 a4:1 c5:0.5 e5:0.5 -:2'
    )
    for bar in (4, 8, 16):
        s.tune('guitar', guitar, lick, bar)
    answer = 'f5:1 e5:0.5 d5:0.5 -:1 a5:1 g5:1.5 f5:0.5 d5:1 -:1 e5:1 d5:0.5 b4:0.5 -:1 g5:1 e5:2 -:2'
    s.tune('bell', bell, answer, 12)
    s.tune('bell', bell, answer, 16, gain=0.8)
    return s.mixed({
        **DRUMS, 'bass': (2, 0, 0, 0.3, 0), 'keys': (-2, 0.2, 0.1, 0.25, 160), 'pad': (-12, 0.3, 0, 0.3, 250),
        'guitar': (-5, 0.25, 0.25, 0, 200), 'bell': (-8, 0.35, 0.3, 0, 350),
    }, space=1.4, echo=0.75)


def neon_tide():
    s = Song(110, 32, ['Am', 'F', 'C', 'G'], seed=5)
    groove, drop = range(4, 14), range(16, 29)
    s.drum('kick', kick(), FOUR, [*groove, *drop])
    s.drum('snare', snare(175, 0.28), '....x.......x...', [*range(8, 14), *drop])
    s.drum('hat', hat(), 'o-x-o-x-o-x-o-x-', [*groove, *drop])
    s.drum('conga', conga(55), '..............xo', range(7, 29, 4))
    s.bass('bass', growl, 'r.r.r.r.r.r.r.o.', [*groove, *drop], low=28)
    s.arp('arp', pluck, '0213243502132435', [*range(0, 14), *drop, 29, 30], centre=69, hold=0.2)
    s.chords('pad', pad, 'x...............', range(0, 32), centre=60)
    s.chords('saws', supersaw, 'x...........x...', drop, centre=60)
    hook = (
        'e5:1.5 d5:0.5 c5:1 b4:0.5 c5:0.5 a4:2.5 -:0.5 c5:0.5 d5:0.5 '
        'e5:1.5 g5:0.5 e5:1 d5:0.5 c5:0.5 d5:3 -:1'
    )
    for bar in (8, 16, 20, 24):
        s.tune('lead', lead, hook, bar)
    s.tune('bell', bell, hook, 24, shift=12)
    s.lift(16)
    return s.mixed({
        **DRUMS, 'snare': (0, 0.35, 0, 0, 120), 'bass': (0, 0, 0, 0.6, 0), 'arp': (-8, 0.2, 0.3, 0.3, 300),
        'pad': (-7, 0.3, 0, 0.5, 200), 'saws': (-7, 0.3, 0, 0.6, 200), 'lead': (-3, 0.3, 0.35, 0.1, 300), 'bell': (-11, 0.3, 0.2, 0, 500),
    }, space=2.4, echo=0.75)


def iron_bloom():
    s = Song(140, 36, ['Cm', 'Ab', 'Eb', 'Bb'], seed=6)
    groove, drop = range(4, 16), range(20, 34)
    s.drum('kick', kick(1.1), 'x.....x...x.....x..x..x.....x...', [*groove, *drop])
    s.drum('clap', clap(), '........x.......', [*groove, *drop])
    s.drum('snare', snare(190, 0.22), '........x.......', drop)
    s.drum('hat', hat(0.035), 'x.o.x.o.x.ooxoxox.o.xoxox.o.xxxx', [*groove, *drop])
    s.drum('open', hat(0.2), '......x.........', drop)
    s.bass('bass', sub, 'r.....r...r.....r..r..r.....o...', [*groove, *drop], low=29)
    s.chords('pad', pad, 'x...............', range(0, 36), centre=60)
    s.chords('saws', supersaw, 'x.....x...x.....', drop, centre=62, hold=0.5)
    hook = (
        'g5:0.75 g5:0.75 eb5:0.5 c5:0.5 d5:0.5 eb5:1 c5:0.75 c5:0.75 eb5:0.5 ab5:1 g5:1 '
        'g5:0.75 g5:0.75 bb5:0.5 g5:0.5 f5:0.5 eb5:1 f5:1.5 d5:0.5 -:2'
    )
    for bar in (0, 4, 8, 12, 20, 24, 28, 32):
        s.tune('bell', bell, hook, bar, gain=0.7 if bar in (0, 32) else 1)
    for bar in (16, 24, 28):
        s.tune('voice', voice, hook, bar, shift=-12 if bar == 16 else 0)
    s.lift(20)
    return s.mixed({
        **DRUMS, 'clap': (0, 0.2, 0, 0, 300), 'bass': (3, 0, 0, 0.35, 0), 'pad': (-9, 0.3, 0, 0.4, 200),
        'saws': (-5, 0.2, 0, 0.3, 200), 'bell': (-3, 0.3, 0.3, 0, 300), 'voice': (-6, 0.3, 0.3, 0, 250),
    }, space=2.2, echo=0.75)


def paper_lanterns():
    s = Song(150, 40, ['Ebmaj7', 'F', 'Gm7', 'Dm7'], seed=7)
    groove, drop = range(8, 20), range(24, 36)
    s.drum('kick', kick(), 'x.........x.....x.....x...x.....', [*groove, *drop])
    s.drum('snare', snare(205, 0.22), '........x.......', [*groove, *drop])
    s.drum('clap', clap(), '........x.......', drop)
    s.drum('hat', hat(0.04), 'x.o.x.o.x.o.xoxo', [*groove, *drop])
    s.drum('rim', rim(), '...o..o......o..', range(4, 24))
    s.bass('bass', sub, 'r.........r.....r.....r...r.....', [*groove, *drop], low=29)
    s.chords('keys', epiano, 'x.......o.......', [*range(0, 24), *range(36, 40)], centre=63, strum=0.03)
    s.chords('saws', supersaw, 'x..x..x.x...x.x.', drop, centre=64)
    s.chords('pad', pad, 'x...............', range(0, 40), centre=62)
    s.arp('pluck', pluck, '0.2.4.2.3.1.2.5.', [*range(4, 24), *drop], centre=74)
    hook = (
        'd5:0.5 f5:0.5 g5:1 f5:0.5 d5:0.5 c5:1 c5:0.5 d5:0.5 f5:1 -:0.5 d5:0.5 c5:1 '
        'bb4:0.5 d5:0.5 g5:1 f5:0.5 g5:0.5 bb5:1 a5:1 f5:1 d5:1 -:1'
    )
    for bar in (8, 12, 16, 24, 28, 32):
        s.tune('voice', voice, hook, bar)
    for bar in (20, 28, 32):
        s.tune('bell', bell, hook, bar, shift=12 if bar > 20 else 0)
    s.lift(24, 4)
    return s.mixed({
        **DRUMS, 'snare': (1, 0.2, 0, 0, 120), 'bass': (2, 0, 0, 0.4, 0), 'keys': (-3, 0.25, 0.1, 0, 180),
        'saws': (-1, 0.22, 0, 0.6, 180), 'pad': (-11, 0.3, 0, 0.4, 200), 'pluck': (-9, 0.25, 0.3, 0, 300),
        'voice': (-3, 0.3, 0.3, 0, 250), 'bell': (-10, 0.35, 0.2, 0, 400),
    }, space=2.2, echo=0.75)


def salt_and_citrus():
    s = Song(96, 28, ['Am', 'G', 'F', 'E7'], seed=8)
    groove = [*range(4, 14), *range(16, 26)]
    s.drum('kick', kick(0.9), FOUR, groove)
    s.drum('snare', snare(230, 0.12), '...x..x....x..x.', groove)
    s.drum('rim', rim(), '...x..x....x..x.', range(2, 27))
    s.drum('shaker', shaker(), 'x-o-x-o-x-o-x-o-', range(0, 27))
    s.drum('conga', conga(64), '..o...x...o...x.', [*range(8, 14), *range(16, 26)])
    s.drum('conga', conga(58), 'o......x.......x', [*range(8, 14), *range(16, 26)])
    s.bass('bass', round_bass, 'r..r..f.r..r..f.', groove, low=28)
    s.arp('strings', guitar, '0.1.2.1.3.2.1.2.', range(0, 28), centre=62, hold=0.9)
    s.chords('keys', piano, '...x..x....x..x.', [*range(8, 14), *range(16, 26)], centre=64, hold=0.3)
    s.chords('pad', pad, 'x...............', [*range(12, 28)], centre=60)
    hook = (
        'e5:0.5 e5:0.25 f5:0.25 e5:0.5 d5:0.5 c5:1 -:1 d5:0.5 d5:0.25 e5:0.25 d5:0.5 c5:0.5 b4:1 -:1 '
        'c5:0.5 c5:0.25 d5:0.25 c5:0.5 b4:0.5 a4:1 -:1 g#4:1 b4:1 e5:2'
    )
    for bar in (4, 12, 20):
        s.tune('guitar', guitar, hook, bar)
    for bar in (8, 16, 20):
        s.tune('voice', voice, hook, bar)
    s.lift(16, 1, roll=False)
    return s.mixed({
        **DRUMS, 'snare': (-2, 0.12, 0, 0, 150), 'bass': (2, 0, 0, 0.5, 0), 'strings': (-6, 0.2, 0.1, 0.15, 200),
        'keys': (-6, 0.2, 0, 0.3, 250), 'pad': (-12, 0.3, 0, 0.4, 250), 'guitar': (-2, 0.25, 0.2, 0, 200),
        'voice': (-4, 0.25, 0.25, 0, 250),
    }, space=1.5, echo=0.75)


def overpass():
    s = Song(172, 44, ['Dm9', 'Dm9', 'Bbmaj7', 'Bbmaj7', 'Gm7', 'Gm7', 'A7', 'A7'], seed=9)
    groove, drop = range(8, 20), range(24, 41)
    s.drum('kick', kick(0.8, 0.26), 'x.........x.....', [*groove, *drop])
    s.drum('snare', snare(215, 0.15), '....x..-.-..x..-', [*groove, *drop])
    s.drum('hat', hat(0.04), 'x.x.x.x.x.x.x.xo', [*range(4, 20), *drop])
    s.drum('shaker', shaker(), 'o-o-o-o-o-o-o-o-', drop)
    s.bass('bass', growl, 'r.........f.r...r.....o...s.....', [*groove, *drop], low=29)
    s.chords('piano', piano, 'x.....x.....x...', range(0, 44), centre=65)
    s.chords('pad', pad, 'x...............', range(0, 44), centre=62)
    s.arp('pluck', pluck, '0.2.1.3.2.4.3.1.', [*range(16, 24), *drop], centre=74)
    hook = 'a5:3 f5:1 e5:2 d5:2 f5:3 d5:1 c5:4 bb4:3 d5:1 f5:2 g5:2 e5:3 c#5:1 a4:4'
    s.tune('voice', voice, hook, 8)
    s.tune('voice', voice, hook, 24)
    s.tune('voice', voice, hook, 32)
    s.tune('lead', lead, hook, 32, shift=-12)
    s.lift(24, 4)
    return s.mixed({
        **DRUMS, 'snare': (1, 0.15, 0, 0, 130), 'bass': (1, 0, 0, 0.4, 0), 'piano': (-4, 0.25, 0.1, 0.2, 200),
        'pad': (-9, 0.3, 0, 0.3, 200), 'pluck': (-10, 0.2, 0.3, 0.1, 300), 'voice': (-4, 0.35, 0.3, 0, 250),
        'lead': (-9, 0.3, 0.3, 0, 250),
    }, space=2.4, echo=1.5)


def velvet_floor():
    s = Song(118, 32, ['Em7', 'A7', 'Dmaj7', 'Bm7'], swing=0.1, seed=10)
    groove, drop = range(4, 14), range(16, 30)
    s.drum('kick', kick(), FOUR, [*groove, *drop])
    s.drum('clap', clap(), '....x.......x...', [*groove, *drop])
    s.drum('snare', snare(200, 0.14), '....x.......x..-', drop)
    s.drum('hat', hat(), 'x-o-x-o-x-o-x-o-', [*groove, *drop])
    s.drum('open', hat(0.15), '..x...x...x...x.', [*groove, *drop])
    s.drum('conga', conga(63), '...x..x....x.xo.', drop)
    s.bass('bass', round_bass, 'r.o.r.o.r.of.so.', [*groove, *drop], low=28)
    s.chords('scratch', guitar, '..x..x.x..x.xx.x', [*range(2, 16), *drop], centre=66, hold=0.14, strum=0.006)
    s.chords('keys', epiano, 'x.....x.........', range(0, 32), centre=62)
    s.chords('strings', pad, 'x...............', range(8, 32), centre=69)
    hook = (
        'b5:1.5 a5:0.5 g5:1 a5:1 g5:1.5 e5:0.5 c#5:2 '
        'f#5:1.5 e5:0.5 d5:1 e5:1 f#5:2 a5:1 -:1'
    )
    for bar in (8, 16, 20, 24):
        s.tune('lead', lead, hook, bar, shift=-12 if bar == 8 else 0)
    s.tune('whistle', whistle, hook, 12)
    s.lift(16, 2)
    return s.mixed({
        **DRUMS, 'bass': (1, 0, 0, 0.4, 0), 'scratch': (-6, 0.12, 0, 0, 300), 'keys': (-4, 0.2, 0, 0.3, 180),
        'strings': (-9, 0.3, 0, 0.3, 300), 'lead': (-6, 0.3, 0.2, 0.1, 300), 'whistle': (-6, 0.3, 0.3, 0, 300),
    }, space=1.6, echo=0.75)


def welcome():
    s = Song(80, 16, ['Dmaj9', 'Bm7', 'Gmaj7', 'A7sus4'], seed=11)
    s.arp('piano', piano, '0...2...3...2...0...1...3...4...', range(0, 16), centre=64, hold=1.6)
    s.chords('keys', epiano, 'x...............', range(0, 16), centre=59, strum=0.05)
    s.chords('pad', pad, 'x...............', range(0, 16), centre=62)
    s.bass('bass', round_bass, 'r.........f.....', range(0, 16), low=33)
    s.drum('shaker', shaker(), 'o...-.o.o...-.o.', range(8, 16))
    s.tune('bell', bell, 'f#5:2 e5:1 d5:1 a5:3 -:1 b5:2 a5:1 f#5:1 e5:3 -:1', 4)
    s.tune('bell', bell, 'a5:2 f#5:2 d5:3 -:1 b5:1 a5:1 f#5:2 e5:3 -:1', 12)
    return s.mixed({
        'piano': (0, 0.35, 0.15, 0, 100), 'keys': (-6, 0.3, 0, 0, 120), 'pad': (-7, 0.4, 0, 0, 150),
        'bass': (-5, 0, 0, 0, 0), 'shaker': (-19, 0.2, 0, 0, 3000), 'bell': (-9, 0.45, 0.3, 0, 300),
    }, target=-18, space=3.0, echo=1.5)


PLAYLIST = {
    'Golden Hour': golden_hour, 'First Light': first_light, 'Pulse Check': pulse_check, 'Concrete Garden': concrete_garden,
    'Neon Tide': neon_tide, 'Iron Bloom': iron_bloom, 'Paper Lanterns': paper_lanterns, 'Salt and Citrus': salt_and_citrus,
    'Overpass': overpass, 'Velvet Floor': velvet_floor,
}
