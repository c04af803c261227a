"""Makes the app's sounds and writes them as MP3 files: `make.py beeps voices music`, or only some of them.

`beeps` are the tones of a workout's countdown. `voices` are its spoken calls and the exercises' instructions, in English and
Chinese. `music` is the workout playlist and the music of the coaching welcome page.
"""

import json
import subprocess
import sys
from concurrent.futures import ProcessPoolExecutor
from pathlib import Path

import numpy as np
from scipy.signal import butter, fftconvolve, sosfilt

from beeps import BEEPS
from mix import loudness, master, room
from recordings import join
from speech import RATE as SPEECH_RATE
from speech import speak
from synth import RATE
from tracks import PLAYLIST, welcome

PROJECT = Path(__file__).resolve().parents[2]
SOUNDS = PROJECT / 'src/static/sounds'


def beeps():
    for name, make in BEEPS.items():
        wave = make()
        # All beeps are equally loud: -19 LUFS.
        save(wave * 10 ** ((-19 - loudness(wave, RATE)) / 20), RATE, SOUNDS / 'cues' / name, 96)


def voices():
    # Each line has the `file` to write and what to `say`: a text for English, a list of syllables for Chinese.
    lines = json.loads(subprocess.run(['node', PROJECT / 'scripts/sounds/lines.mjs'], check=True, capture_output=True).stdout)
    english = [line for line in lines if isinstance(line['say'], str)]
    chinese = [line for line in lines if isinstance(line['say'], list)]
    for line, wave in zip(english, speak([line['say'] for line in english])):
        save(finished_speech(wave), SPEECH_RATE, PROJECT / line['file'], 48)
    for line in chinese:
        save(finished_speech(join(line['say'])), SPEECH_RATE, PROJECT / line['file'], 48)


def music():
    with ProcessPoolExecutor(4) as pool:
        list(pool.map(track, [*PLAYLIST, 'welcome']))


def track(title):
    if title == 'welcome':
        save(welcome(), RATE, SOUNDS / 'coaching_welcome_page', 100)
    else:
        save(PLAYLIST[title](), RATE, SOUNDS / 'music' / f'Veza_Studio-{title.replace(" ", "_")}', 100)


def finished_speech(wave, rate=SPEECH_RATE):
    """Makes a spoken line sound like a recording from a studio."""
    wave = _trimmed(wave, rate)
    wave = _warmed(wave, rate)
    wave = _evened(wave, rate)
    wave = _in_small_room(wave, rate)
    return master(wave, rate, -16)


def _trimmed(wave, rate):
    """Cuts off the silence before and after the line, and fades both ends."""
    heard = np.flatnonzero(np.abs(wave) > np.abs(wave).max() * 0.004)
    wave = wave[max(heard[0] - int(0.015 * rate), 0):heard[-1] + int(0.04 * rate)]
    fade = int(0.008 * rate)
    wave[:fade] *= np.linspace(0, 1, fade)
    wave[-4 * fade:] *= np.linspace(1, 0, 4 * fade)
    return wave


def _warmed(wave, rate):
    """Removes rumble below 95 Hz, and strengthens the range in which a voice resounds in the chest."""
    wave = sosfilt(butter(2, 95, 'highpass', fs=rate, output='sos'), wave)
    chest = sosfilt(butter(1, [170, 420], 'bandpass', fs=rate, output='sos'), wave)
    return wave + 0.2 * chest


def _evened(wave, rate):
    """Makes quiet syllables louder, by about 3 dB at most."""
    window = np.hanning(int(0.06 * rate)) / (0.03 * rate)
    level = np.sqrt(np.convolve(wave ** 2, window, mode='same') + 1e-9)
    return wave * np.maximum(level / level.max(), 0.05) ** -0.12


def _in_small_room(wave, rate):
    """Adds the faint echo of a small room, which dies away within 0.12 seconds after the line."""
    wave = np.pad(wave, (0, int(0.12 * rate)))
    echo = fftconvolve(wave, room(rate, seconds=0.3, bright=4500)[:, 0])[:len(wave)]
    wave = wave + 0.04 * echo
    wave[-int(0.06 * rate):] *= np.linspace(1, 0, int(0.06 * rate))
    return wave


def save(wave, rate, path, kilobits):
    """Writes an MP3 file, which Android, iOS and browsers can play. Its size is `kilobits` a second on average."""
    path.parent.mkdir(parents=True, exist_ok=True)
    channels = 1 if wave.ndim == 1 else 2
    # Dithering: without this faint noise, rounding to 16 bits would distort the quietest moments.
    noise = np.random.default_rng(0).uniform(-0.5, 0.5, wave.shape) / 32768
    pcm = np.clip((wave + noise) * 32767, -32768, 32767).astype('<i2').tobytes()
    subprocess.run(
        ['ffmpeg', '-v', 'error', '-y', '-f', 's16le', '-ar', str(rate), '-ac', str(channels), '-i', '-', '-map_metadata', '-1',
         '-fflags', '+bitexact', '-c:a', 'libmp3lame', '-abr', '1', '-b:a', f'{kilobits}k', f'{path}.mp3'],
        input=pcm, check=True,
    )


if __name__ == '__main__':
    for part in sys.argv[1:] or ['beeps', 'voices', 'music']:
        {'beeps': beeps, 'voices': voices, 'music': music}[part]()
