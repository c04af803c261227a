"""Prepares Chinese text for speaking. The text comes in Pinyin: syllables in Latin letters, with the number of their tone.

`phrases_of` finds the tone in which each syllable is spoken within a sentence. `zhuyin_of` spells a syllable in Zhuyin, the
Taiwanese alphabet, which the recordings of the syllables have in their file names.
"""

from itertools import groupby

# The consonant at a syllable's start. Those of two letters come first: 'zh' would otherwise be taken for 'z'.
INITIALS = {
    'zh': 'ㄓ', 'ch': 'ㄔ', 'sh': 'ㄕ', 'b': 'ㄅ', 'p': 'ㄆ', 'm': 'ㄇ', 'f': 'ㄈ', 'd': 'ㄉ', 't': 'ㄊ', 'n': 'ㄋ',
    'l': 'ㄌ', 'g': 'ㄍ', 'k': 'ㄎ', 'h': 'ㄏ', 'j': 'ㄐ', 'q': 'ㄑ', 'x': 'ㄒ', 'r': 'ㄖ', 'z': 'ㄗ', 'c': 'ㄘ', 's': 'ㄙ',
}
# The rest of the syllable.
FINALS = {
    'a': 'ㄚ', 'o': 'ㄛ', 'e': 'ㄜ', 'ai': 'ㄞ', 'ei': 'ㄟ', 'ao': 'ㄠ', 'ou': 'ㄡ', 'an': 'ㄢ', 'en': 'ㄣ', 'ang': 'ㄤ',
    'eng': 'ㄥ', 'ong': 'ㄨㄥ', 'er': 'ㄦ', 'i': 'ㄧ', 'ia': 'ㄧㄚ', 'ie': 'ㄧㄝ', 'iao': 'ㄧㄠ', 'iu': 'ㄧㄡ', 'ian': 'ㄧㄢ',
    'in': 'ㄧㄣ', 'iang': 'ㄧㄤ', 'ing': 'ㄧㄥ', 'iong': 'ㄩㄥ', 'u': 'ㄨ', 'ua': 'ㄨㄚ', 'uo': 'ㄨㄛ', 'uai': 'ㄨㄞ',
    'ui': 'ㄨㄟ', 'uan': 'ㄨㄢ', 'un': 'ㄨㄣ', 'uang': 'ㄨㄤ', 'ü': 'ㄩ', 'üe': 'ㄩㄝ', 'üan': 'ㄩㄢ', 'ün': 'ㄩㄣ',
}
# Syllables without an initial are written with y or w: 'you' is the final 'iu'.
BARE = {
    'yi': 'i', 'ya': 'ia', 'ye': 'ie', 'yao': 'iao', 'you': 'iu', 'yan': 'ian', 'yin': 'in', 'yang': 'iang',
    'ying': 'ing', 'yong': 'iong', 'yu': 'ü', 'yue': 'üe', 'yuan': 'üan', 'yun': 'ün', 'wu': 'u', 'wa': 'ua',
    'wo': 'uo', 'wai': 'uai', 'wei': 'ui', 'wan': 'uan', 'wen': 'un', 'wang': 'uang', 'weng': 'ong',
}


def zhuyin_of(name):
    """Spells a syllable without its tone: 'zhong' is 'ㄓㄨㄥ'."""
    if name in BARE:
        return FINALS[BARE[name]]
    initial = next((i for i in INITIALS if name.startswith(i)), '')
    final = name[len(initial):]
    # This 'i' only continues the consonant, and Zhuyin leaves it out: 'shi' is 'ㄕ'.
    if final == 'i' and initial in ('zh', 'ch', 'sh', 'r', 'z', 'c', 's'):
        return INITIALS[initial]
    # After these, 'u' is pronounced 'ü': 'qu' is 'ㄑㄩ'.
    if initial in ('j', 'q', 'x') and final.startswith('u'):
        final = 'ü' + final[1:]
    return INITIALS.get(initial, '') + FINALS[final]


def phrases_of(syllables):
    """Splits a line at its commas, and gives each syllable its spoken tone: ['ni3', 'hao3'] becomes [[('ni', 2), ('hao', 3)]]."""
    phrases = [[]]
    for syllable in syllables:
        if syllable == ',':
            phrases.append([])
        else:
            phrases[-1].append((syllable[:-1], int(syllable[-1])))
    return [_as_spoken(phrase) for phrase in phrases]


def _as_spoken(phrase):
    """Changes some third tones to second tones, because people don't speak two third tones in a row."""
    result = []
    for tone, group in groupby(phrase, key=lambda syllable: syllable[1]):
        names = [name for name, _ in group]
        tones = _spoken_third_tones(len(names)) if tone == 3 else [tone] * len(names)
        result += zip(names, tones)
    return result


def _spoken_third_tones(count):
    """Returns the tones in which people speak `count` third tones in a row: 2 3, then 2 2 3, 2 3 2 3, 2 3 2 2 3 and so on."""
    if count == 1:
        return [3]
    if count % 2 == 0:
        return [2, 3] * (count // 2)
    return [2, 3] * (count // 2 - 1) + [2, 2, 3]
