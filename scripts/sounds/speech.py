"""The English voice: festival works out the phones, the HTS voice gives their spectra, and we excite them ourselves.

Driving the excitation here, rather than taking festival's own wave, removes the buzz of plain pulses.
"""

import ctypes
import ctypes.util
import os
import subprocess
import tempfile

import numpy as np

RATE = 32000
HOP = 160
FFT = 2048
ALPHA = 0.45
VOICE = '/usr/share/festival/voices/us/cmu_us_slt_arctic_hts/hts/cmu_us_slt_arctic_hts.htsvoice'
UNVOICED = -1e9


def _scheme_text(text):
    return '"' + text.replace('\\', '').replace('"', '') + '"'


def labels_of(lines):
    """Full-context labels of every line."""
    out = tempfile.mkdtemp(prefix='veza-speech-')
    # Splits a line into phrases only at punctuation: festival's phrasing model is made for prose, not for short calls.
    scheme = [
        '(voice_cmu_us_slt_arctic_hts)',
        "(Parameter.set 'Phrase_Method 'cart_tree)",
        '(set! phrase_cart_tree simple_phrase_cart_tree)',
    ]
    scheme.append('''
(define (labels text file)
  (let ((u (eval (list 'Utterance 'Text text))) (fd (fopen file "w")))
    (utt.synth u)
    (mapcar (lambda (l) (format fd "%s" l)) (hts_dump_feats_string_list u hts_feats_list))
    (fclose fd)))''')
    for i, line in enumerate(lines):
        scheme.append(f'(labels {_scheme_text(line)} "{out}/{i}.lab")')
    script = f'{out}/lines.scm'
    with open(script, 'w') as f:
        f.write('\n'.join(scheme))
    subprocess.run(['festival', '-b', script], check=True)
    result = []
    for i in range(len(lines)):
        with open(f'{out}/{i}.lab') as f:
            result.append([row.split()[-1] for row in f if row.strip()])
        os.remove(f'{out}/{i}.lab')
    os.remove(script)
    os.rmdir(out)
    return result


class Speaker:
    def __init__(self):
        self.lib = ctypes.CDLL(ctypes.util.find_library('HTSEngine') or 'libHTSEngine.so.1')
        self.lib.HTS_Engine_get_generated_parameter.restype = ctypes.c_double
        self.lib.HTS_Engine_get_total_frame.restype = ctypes.c_size_t
        self.engine = ctypes.create_string_buffer(1 << 14)
        self.lib.HTS_Engine_initialize(self.engine)
        voices = (ctypes.c_char_p * 1)(VOICE.encode())
        if not self.lib.HTS_Engine_load(self.engine, voices, ctypes.c_size_t(1)):
            raise RuntimeError('the voice could not be loaded')

    def parameters(self, labels, speed):
        lib, engine = self.lib, self.engine
        lib.HTS_Engine_set_speed(engine, ctypes.c_double(speed))
        rows = (ctypes.c_char_p * len(labels))(*[l.encode() for l in labels])
        if not lib.HTS_Engine_synthesize_from_strings(engine, rows, ctypes.c_size_t(len(labels))):
            raise RuntimeError('the line could not be spoken')
        size = ctypes.c_size_t
        frames = lib.HTS_Engine_get_total_frame(engine)
        get = lib.HTS_Engine_get_generated_parameter
        cepstra = np.array([[get(engine, size(0), size(t), size(k)) for k in range(45)] for t in range(frames)])
        pitch = np.array([get(engine, size(1), size(t), size(0)) for t in range(frames)])
        lib.HTS_Engine_refresh(engine)
        return cepstra, pitch


def _lively(pitch, lift, spread):
    """English pitch, a little higher and wider than a reading voice."""
    voiced = pitch > UNVOICED
    out = pitch.copy()
    if voiced.any():
        mean = pitch[voiced].mean()
        out[voiced] = mean + (pitch[voiced] - mean) * spread + lift * np.log(2) / 12
    return out


_OMEGA = np.linspace(0, np.pi, FFT // 2 + 1)
_WARPED = _OMEGA + 2 * np.arctan2(ALPHA * np.sin(_OMEGA), 1 - ALPHA * np.cos(_OMEGA))
_BASIS = np.exp(-1j * np.outer(np.arange(45), _WARPED))
_HERTZ = _OMEGA / np.pi * RATE / 2
# Breath rises with frequency in a natural vowel.
_BREATH = np.interp(_HERTZ, [0, 1500, 3000, 5000, 8000, 16000], [0.015, 0.03, 0.10, 0.28, 0.6, 0.85])
# Glottal pulses are not clicks: spreading the phase of the upper range takes the buzz away.
_SPREAD = np.exp(-1j * 1.6 * np.cumsum(np.interp(_HERTZ, [0, 1000, 4000, 16000], [0, 0.002, 0.012, 0.02])))


def excite(cepstra, pitch, seed):
    rng = np.random.default_rng(seed)
    frames = len(cepstra)
    voiced = (pitch > UNVOICED).astype(float)
    # Voicing opens and closes over a few frames.
    soft = np.convolve(np.pad(voiced, 2, mode='edge'), [0.1, 0.2, 0.4, 0.2, 0.1], mode='valid')
    filled = np.interp(np.arange(frames), np.flatnonzero(voiced), pitch[voiced > 0]) if voiced.any() else pitch * 0 + 5.3
    sharpened = cepstra.copy()
    sharpened[:, 2:] *= 1.06
    response = np.exp(sharpened @ _BASIS)
    out = np.zeros(frames * HOP + 2 * FFT)

    time = 0.0
    drift = 0.0
    while time < frames * HOP - 1:
        frame = int(time // HOP)
        drift = 0.9 * drift + 0.1 * rng.normal()
        period = RATE / np.exp(filled[frame] + 0.012 * drift)
        if soft[frame] > 0.05:
            start = int(time)
            shift = np.exp(-1j * _OMEGA * (time - start + 8))
            spectrum = response[frame] * np.sqrt(1 - _BREATH) * _SPREAD * shift
            pulse = np.fft.irfft(spectrum)
            pulse[FFT // 2:] *= np.linspace(1, 0, FFT // 2)
            out[start:start + FFT] += pulse * np.sqrt(period) * soft[frame]
        time += period

    window = np.hanning(2 * HOP + 1)[:-1]
    for frame in range(frames):
        noise = np.zeros(FFT)
        noise[:2 * HOP] = rng.normal(size=2 * HOP) * np.sqrt(window)
        share = np.sqrt(_BREATH * soft[frame] + (1 - soft[frame]))
        shaped = np.fft.irfft(np.fft.rfft(noise) * response[frame] * share)
        out[frame * HOP:frame * HOP + FFT] += shaped
    return out[:frames * HOP + FFT // 4]


def speak(lines):
    """One wave for each line at `RATE`."""
    speaker = Speaker()
    for number, (line, labels) in enumerate(zip(lines, labels_of(lines))):
        # A single word needs the time that a sentence gives to several.
        cepstra, pitch = speaker.parameters(labels, 0.96 if ' ' in line else 0.84)
        bright = '!' in line
        pitch = _lively(pitch, 1.8 if bright else 1.3, 1.4 if bright else 1.3)
        yield excite(cepstra, pitch, number)
