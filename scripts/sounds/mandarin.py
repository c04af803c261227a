"""Pinyin to the phones of the voice, and the shape of the tones."""

INITIALS = {
    'zh': ['jh'], 'ch': ['ch'], 'sh': ['sh'], 'b': ['b'], 'p': ['p'], 'm': ['m'], 'f': ['f'], 'd': ['d'],
    't': ['t'], 'n': ['n'], 'l': ['l'], 'g': ['g'], 'k': ['k'], 'h': ['hh'], 'j': ['jh'], 'q': ['ch'],
    'x': ['sh'], 'r': ['r'], 'z': ['d', 'z'], 'c': ['t', 's'], 's': ['s'],
}
FINALS = {
    'a': ['aa'], 'o': ['w', 'ao'], 'e': ['ah'], 'ai': ['ay'], 'ei': ['ey'], 'ao': ['aw'], 'ou': ['ow'],
    'an': ['aa', 'n'], 'en': ['ah', 'n'], 'ang': ['aa', 'ng'], 'eng': ['ah', 'ng'], 'ong': ['uh', 'ng'],
    'er': ['aa', 'r'], 'i': ['iy'], 'ia': ['y', 'aa'], 'ie': ['y', 'eh'], 'iao': ['y', 'aw'], 'iu': ['y', 'ow'],
    'ian': ['y', 'eh', 'n'], 'in': ['iy', 'n'], 'iang': ['y', 'aa', 'ng'], 'ing': ['iy', 'ng'],
    'iong': ['y', 'uh', 'ng'], 'u': ['uw'], 'ua': ['w', 'aa'], 'uo': ['w', 'ao'], 'uai': ['w', 'ay'],
    'ui': ['w', 'ey'], 'uan': ['w', 'aa', 'n'], 'un': ['w', 'ah', 'n'], 'uang': ['w', 'aa', 'ng'],
    'ü': ['y', 'uw'], 'üe': ['y', 'w', 'eh'], 'üan': ['y', 'w', 'eh', 'n'], 'ün': ['y', 'uw', 'n'],
}
# Syllables without an initial are written with y or w.
BARE = {
    'yi': 'i', 'ya': 'ia', 'ye': 'ie', 'yao': 'iao', 'you': 'iu', 'yan': 'ian', 'yin': 'in', 'yang': 'iang',
    'ying': 'ing', 'yong': 'iong', 'yu': 'ü', 'yue': 'üe', 'yuan': 'üan', 'yun': 'ün', 'wu': 'u', 'wa': 'ua',
    'wo': 'uo', 'wai': 'uai', 'wei': 'ui', 'wan': 'uan', 'wen': 'un', 'wang': 'uang', 'weng': 'ong',
}


def phones_of(syllable):
    name = syllable.rstrip('012345')
    if name in BARE:
        return FINALS[BARE[name]]
    initial = next((i for i in INITIALS if name.startswith(i)), '')
    final = name[len(initial):]
    if final == 'i' and initial in ('zh', 'ch', 'sh', 'r'):
        return INITIALS[initial] + ['er'] if initial != 'r' else ['r', 'er']
    if final == 'i' and initial in ('z', 'c', 's'):
        return INITIALS[initial] + ['ih']
    if initial in ('j', 'q', 'x') and final.startswith('u'):
        final = 'ü' + final[1:]
    return INITIALS.get(initial, []) + FINALS[final]


def tone_levels(tone, previous, last):
    """Points of the tone's curve: place in the rhyme (0 to 1) and height on the five-step scale."""
    if tone == 1:
        return [(0.1, 4.9), (1, 4.8)]
    if tone == 2:
        return [(0.1, 2.9), (0.35, 2.8), (1, 4.8)]
    if tone == 3:
        return [(0.1, 2.2), (0.5, 1.0), (1, 2.8 if last else 1.3)]
    if tone == 4:
        return [(0.1, 5.0), (0.25, 4.9), (1, 1.4)]
    level = {1: 2.4, 2: 2.8, 3: 3.8, 4: 1.4}.get(previous, 2.5)
    return [(0.2, level), (1, level - 0.4)]
