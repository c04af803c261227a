import type { ComponentType } from 'react';
import { Circle, Ellipse, Path } from 'react-native-svg';

import { BROWN, Cheeks, ClosedEyes, Face, PartyingFace, type EmojiProps } from '../completion/Emoji';

interface Props extends EmojiProps {
  /** -2 (too hard) to 2 (too easy). */
  level: number;
}

/** How hard a workout felt, as a face. */
export function ExertionFace({ level, size }: Props) {
  const Drawing = FACES[level + 2];
  return Drawing ? <Drawing size={size} /> : null;
}

const line = { stroke: BROWN, strokeWidth: 3, strokeLinecap: 'round', fill: 'none' } as const;

const Dizzy = (props: EmojiProps) => (
  <Face {...props}>
    <Path d="m16 23 9 9m0-9-9 9M39 23l9 9m0-9-9 9" {...line} />
    <Ellipse cx={32} cy={46} rx={6} ry={7} fill={BROWN} />
  </Face>
);

const Sweating = (props: EmojiProps) => (
  <Face {...props}>
    <Path d="M16 27.5c3 2.6 7 2.8 10 .6M38 28.1c3 2.2 7 2 10-.6" {...line} />
    <Path d="M24 46.5c4.5-4.5 11.5-4.5 16 0" {...line} />
    <Path d="M50 8c5 7 7.5 10.5 7.5 14a7.5 7.5 0 0 1-15 0c0-3.5 2.5-7 7.5-14Z" fill="#5EBADD" />
    <Path d="M46.5 22a3.5 3.5 0 0 0 3 3.400" stroke="#FFFFFF" strokeWidth={2} strokeLinecap="round" fill="none" />
  </Face>
);

const Relieved = (props: EmojiProps) => (
  <Face {...props}>
    <Cheeks />
    <Path d="M17 28c2 4 7.5 4 9.5 0M37.5 28c2 4 7.5 4 9.5 0M24 43c4.5 4 11.5 4 16 0" {...line} />
  </Face>
);

const Yawning = (props: EmojiProps) => (
  <Face {...props}>
    <ClosedEyes />
    <Ellipse cx={30} cy={45} rx={7.5} ry={8.5} fill={BROWN} />
    <Ellipse cx={30} cy={50} rx={4.5} ry={3} fill="#F0566B" />
    <Path
      d="M34 58c-1-6 2-10 7-13 3-1.800 5.5 1.5 3.5 3.5 3.5-1.5 6 1 4.5 3.5 2 .5 2.5 3 1 4.5-4 4-10 5-16 1.5Z"
      fill="#F9B233"
    />
    <Circle cx={47} cy={50} r={0.8} fill={BROWN} opacity={0.4} />
  </Face>
);

const FACES: ComponentType<EmojiProps>[] = [Dizzy, Sweating, PartyingFace, Relieved, Yawning];
