import colors from '@/components/theme/colors';
import { ProgramLevel } from '@/definitions/graphql/generated';
import type { PlainTextKey } from '@/localisation/textKeys';

interface Level {
  value: ProgramLevel;
  title: PlainTextKey;
  description: PlainTextKey;
  color: string;
  image: number;
}

/** In the order of the carousel. */
export const levels: Level[] = [
  {
    value: ProgramLevel.Beginner,
    title: 'onboarding.step2.level1Name',
    description: 'onboarding.step2.level1Description',
    color: colors.cyanLight,
    image: require('@/static/onboarding/levels/beginner.png'),
  },
  {
    value: ProgramLevel.Intermediate,
    title: 'onboarding.step2.level2Name',
    description: 'onboarding.step2.level2Description',
    color: colors.v2.orange,
    image: require('@/static/onboarding/levels/intermediate.png'),
  },
  {
    value: ProgramLevel.Advanced,
    title: 'onboarding.step2.level3Name',
    description: 'onboarding.step2.level3Description',
    color: colors.red,
    image: require('@/static/onboarding/levels/advanced.png'),
  },
];
