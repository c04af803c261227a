import type { ComponentType } from 'react';

import { getRandomElement } from '@/utils/lists';
import { HeartEyes, PartyingFace, SmilingFaceWithHearts, SmilingFaceWithSunglasses, StarStruck, type EmojiProps } from './Emoji';

/** The happy faces of a finished workout. */
export const COMPLETION_ICONS: [ComponentType<EmojiProps>, ...ComponentType<EmojiProps>[]] = [
  HeartEyes,
  PartyingFace,
  SmilingFaceWithHearts,
  SmilingFaceWithSunglasses,
  StarStruck,
];

/** Pick once a run of the app, when the completion screen is loaded: the face then stays. */
export const pickWorkoutCompletionIcon = () => getRandomElement(COMPLETION_ICONS) ?? COMPLETION_ICONS[0];
