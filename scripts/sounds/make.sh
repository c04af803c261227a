#!/usr/bin/env bash
# Makes the app's sounds again: `scripts/sounds/make.sh`, or only `beeps`, `voices` or `music`. Needs a Debian machine.
set -euo pipefail
here=$(cd "$(dirname "$0")" && pwd)

# ffmpeg writes the MP3 files, festival and its voice speak English, gcin-voice has recordings of Chinese syllables.
packages=(ffmpeg festival festvox-us-slt-hts libhtsengine1 gcin-voice)
python3 -c 'import numpy, scipy' 2>/dev/null || packages+=(python3-scipy)
dpkg -s "${packages[@]}" >/dev/null 2>&1 || apt-get install -y --no-install-recommends "${packages[@]}"

export SOUND_TOOLS=${SOUND_TOOLS:-${TMPDIR:-/tmp}/veza-sound-tools}
# A Chinese dictionary with the pronunciation.
[ -d "$SOUND_TOOLS/node_modules/pinyin-pro" ] || npm install --silent --prefix "$SOUND_TOOLS" pinyin-pro@3

export PYTHONDONTWRITEBYTECODE=1
exec python3 "$here/make.py" "$@"
