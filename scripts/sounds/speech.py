"""Speaks the English lines of a workout, such as "Ten seconds left."

Three steps make a line:
1. The program festival finds the speech sounds of the text.
2. The engine HTS says for every 5 ms how the voice's pitch and spectrum have to be.
3. `vocalize` makes the sound: pulses like those of the vocal cords, and noise for breath, both filtered by the spectrum.
The engine could do the third step, too, but its voice buzzes. make.sh installs both programs.
"""

import ctypes
import ctypes.util
import os
import subprocess
import tempfile

import numpy as np

VOICE = '/usr/share/festival/voices/us/cmu_us_slt_arctic_hts/hts/cmu_us_slt_arctic_hts.htsvoice'
# These four values are written in the voice's file: samples a second, samples in a frame (5 ms), the size of a frame's spectrum
# (a mel-cepstrum), and how strongly it stretches the low frequencies.
RATE = 32000
HOP = 160
COEFFICIENTS = 45
ALPHA = 0.45
# Pitch is a logarithm, of hertz. The engine returns a lower value where the voice doesn't sound, as in "s" or a pause.
UNVOICED = -1e9
# Length of a pulse or a piece of noise after the filter, in samples.
FFT = 2048


def speak(lines):
    """Yields a wave for each line, at `RATE` samples a second."""
    engine = Engine()
    for number, (line, labels) in enumerate(zip(lines, labels_of(lines))):
        # A single word is spoken more slowly: it needs the time that a sentence gives to several.
        cepstra, pitch = engine.parameters(labels, speed=0.96 if ' ' in line else 0.84)
        if '!' in line:
            pitch = _lively(pitch, semitones=1.8, spread=1.4)
        else:
            pitch = _lively(pitch, semitones=1.3, spread=1.3)
        yield vocalize(cepstra, pitch, seed=number)


def labels_of(lines):
    """Returns the speech sounds of every line, as labels in the format of HTS."""
    folder = tempfile.mkdtemp(prefix='veza-speech-')
    # Splits a line into phrases only at punctuation: festival's phrasing model is made for prose, not for short calls.
    scheme = [
        '(voice_cmu_us_slt_arctic_hts)',
        "(Parameter.set 'Phrase_Method 'cart_tree)",
        '(set! phrase_cart_tree simple_phrase_cart_tree)',
    ]
    # Writes a line's labels to a file. `hts_dump_feats_string_list` and `hts_feats_list` are part of festival.
    scheme.append('''
(define (labels text file)
  (let ((u (eval (list 'Utterance 'Text text))) (fd (fopen file "w")))
    (utt.synth u)
    (mapcar (lambda (l) (format fd "%s" l)) (hts_dump_feats_string_list u hts_feats_list))
    (fclose fd)))''')
    for i, line in enumerate(lines):
        scheme.append(f'(labels {_scheme_text(line)} "{folder}/{i}.lab")')
    script = f'{folder}/lines.scm'
    with open(script, 'w') as f:
        f.write('\n'.join(scheme))
    subprocess.run(['festival', '-b', script], check=True)
    result = []
    for i in range(len(lines)):
        with open(f'{folder}/{i}.lab') as f:
            # A row has the start, the end and the label of a speech sound. The engine finds the times itself.
            result.append([row.split()[-1] for row in f if row.strip()])
        os.remove(f'{folder}/{i}.lab')
    os.remove(script)
    os.rmdir(folder)
    return result


def _scheme_text(text):
    return '"' + text.replace('\\', '').replace('"', '') + '"'


class Engine:
    """The C library HTSEngine with the English voice."""

    def __init__(self):
        self.lib = ctypes.CDLL(ctypes.util.find_library('HTSEngine') or 'libHTSEngine.so.1')
        self.lib.HTS_Engine_get_generated_parameter.restype = ctypes.c_double
        self.lib.HTS_Engine_get_total_frame.restype = ctypes.c_size_t
        # Memory for the library's state, which is much smaller.
        self.engine = ctypes.create_string_buffer(1 << 14)
        self.lib.HTS_Engine_initialize(self.engine)
        voices = (ctypes.c_char_p * 1)(VOICE.encode())
        if not self.lib.HTS_Engine_load(self.engine, voices, ctypes.c_size_t(1)):
            raise RuntimeError('the voice could not be loaded')

    def parameters(self, labels, speed):
        """Returns the spectrum (as a mel-cepstrum) and the pitch of every frame."""
        lib, engine = self.lib, self.engine
        lib.HTS_Engine_set_speed(engine, ctypes.c_double(speed))
        rows = (ctypes.c_char_p * len(labels))(*[l.encode() for l in labels])
        if not lib.HTS_Engine_synthesize_from_strings(engine, rows, ctypes.c_size_t(len(labels))):
            raise RuntimeError('the line could not be spoken')

        spectrum_stream, pitch_stream = 0, 1

        def value(stream, frame, index):
            size = ctypes.c_size_t
            return lib.HTS_Engine_get_generated_parameter(engine, size(stream), size(frame), size(index))

        frames = range(lib.HTS_Engine_get_total_frame(engine))
        cepstra = np.array([[value(spectrum_stream, frame, index) for index in range(COEFFICIENTS)] for frame in frames])
        pitch = np.array([value(pitch_stream, frame, 0) for frame in frames])
        lib.HTS_Engine_refresh(engine)
        return cepstra, pitch


def _lively(pitch, semitones, spread):
    """Raises the pitch by some semitones and makes it rise and fall more: the voice was recorded while reading aloud."""
    voiced = pitch > UNVOICED
    out = pitch.copy()
    if voiced.any():
        mean = pitch[voiced].mean()
        out[voiced] = mean + (pitch[voiced] - mean) * spread + semitones * np.log(2) / 12
    return out


# The frequencies of a pulse's spectrum, from 0 to half of RATE: as angles from 0 to pi, and in hertz.
_OMEGA = np.linspace(0, np.pi, FFT // 2 + 1)
_HERTZ = _OMEGA / np.pi * RATE / 2
# The same angles on the voice's scale, which stretches the low frequencies (see ALPHA).
_STRETCHED_OMEGA = _OMEGA + 2 * np.arctan2(ALPHA * np.sin(_OMEGA), 1 - ALPHA * np.cos(_OMEGA))
# A mel-cepstrum multiplied by this matrix is the logarithm of the spectrum.
_CEPSTRUM_TO_SPECTRUM = np.exp(-1j * np.outer(np.arange(COEFFICIENTS), _STRETCHED_OMEGA))
# The share of breath in a vowel at each frequency. It rises with the frequency.
_BREATH = np.interp(_HERTZ, [0, 1500, 3000, 5000, 8000, 16000], [0.015, 0.03, 0.10, 0.28, 0.6, 0.85])
# Delays high frequencies a little. The vocal cords don't click: if all frequencies came at the same moment, the voice would buzz.
# The delay is 0.03 ms at 1000 Hz, 0.2 ms at 4000 Hz and 0.33 ms at 16,000 Hz. It is proportional to the step by which the phase
# grows from one frequency to the next.
_PHASE_STEPS = np.interp(_HERTZ, [0, 1000, 4000, 16000], [0, 0.002, 0.012, 0.02])
_SPREAD = np.exp(-1j * 1.6 * np.cumsum(_PHASE_STEPS))


def vocalize(cepstra, pitch, seed):
    """Makes the sound from the spectrum and the pitch of every frame."""
    rng = np.random.default_rng(seed)
    frames = len(cepstra)
    # How much the vocal cords sound in each frame, from 0 to 1. They start and stop over a few frames.
    is_voiced = pitch > UNVOICED
    voicing = np.convolve(np.pad(is_voiced.astype(float), 2, mode='edge'), [0.1, 0.2, 0.4, 0.2, 0.1], mode='valid')
    # The engine's spectra are averages of many recordings and sound dull. Enlarging their details makes the speech clearer. The
    # first two coefficients aren't details: they say how loud a frame is, and how much louder its low frequencies are than the
    # high ones.
    sharpened = cepstra.copy()
    sharpened[:, 2:] *= 1.06
    spectra = np.exp(sharpened @ _CEPSTRUM_TO_SPECTRUM)

    out = np.zeros(frames * HOP + 2 * FFT)
    _add_pulses(out, spectra, voicing, _without_gaps(pitch, is_voiced), rng)
    _add_breath(out, spectra, voicing, rng)
    return out[:frames * HOP + FFT // 4]


def _without_gaps(pitch, is_voiced):
    """Fills the frames without a pitch: with values between their neighbours, or 5.3 (200 Hz) if no frame has one."""
    if not is_voiced.any():
        return np.full(len(pitch), 5.3)
    return np.interp(np.arange(len(pitch)), np.flatnonzero(is_voiced), pitch[is_voiced])


def _add_pulses(out, spectra, voicing, pitch, rng):
    """Adds a pulse for each time that the vocal cords close. The time between two pulses is the period of the pitch."""
    time = 0.0
    drift = 0.0
    while time < len(spectra) * HOP - 1:
        frame = int(time // HOP)
        # No natural voice holds its pitch exactly.
        drift = 0.9 * drift + 0.1 * rng.normal()
        period = RATE / np.exp(pitch[frame] + 0.012 * drift)
        if voicing[frame] > 0.05:
            start = int(time)
            # Pulses start between two samples. The 8 samples leave room for the ripple that this causes before a pulse.
            delay = np.exp(-1j * _OMEGA * (time - start + 8))
            pulse = np.fft.irfft(spectra[frame] * np.sqrt(1 - _BREATH) * _SPREAD * delay)
            pulse[FFT // 2:] *= np.linspace(1, 0, FFT // 2)
            # A low voice has fewer pulses a second. With louder ones it is as loud as a high voice.
            out[start:start + FFT] += pulse * np.sqrt(period) * voicing[frame]
        time += period


def _add_breath(out, spectra, voicing, rng):
    """Adds noise to every frame: a little in vowels, and everything that is heard of sounds such as "s" and "f"."""
    # Each frame's noise fades over into the next.
    window = np.hanning(2 * HOP + 1)[:-1]
    for frame in range(len(spectra)):
        noise = np.zeros(FFT)
        noise[:2 * HOP] = rng.normal(size=2 * HOP) * np.sqrt(window)
        share = np.sqrt(_BREATH * voicing[frame] + (1 - voicing[frame]))
        out[frame * HOP:frame * HOP + FFT] += np.fft.irfft(np.fft.rfft(noise) * spectra[frame] * share)
