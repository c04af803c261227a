import { I18n } from '@/localisation/I18n';
import type { PlainTextKey } from '@/localisation/textKeys';

export interface Benefit {
  image: number;
  title: PlainTextKey;
  description: PlainTextKey;
  /** For analytics. */
  slug: string;
}

export const getBenefits = (isEnglish = I18n.locale === 'en-US'): Benefit[] => [
  {
    slug: 'guidance',
    image: require('@/static/onboarding/programRecommendation/expert-guidance.png'),
    title: 'onboarding.benefits.expertGuidanceTitle',
    description: 'onboarding.benefits.expertGuidanceDescription',
  },
  {
    slug: 'challenges',
    image: isEnglish
      ? require('@/static/onboarding/programRecommendation/exclusive-challenges-en.png')
      : require('@/static/onboarding/programRecommendation/exclusive-challenges-tw.png'),
    title: 'onboarding.benefits.exclusiveChallengesTitle',
    description: 'onboarding.benefits.exclusiveChallengesDescription',
  },
  {
    slug: 'recipes',
    image: require('@/static/onboarding/programRecommendation/delicious-recipes.png'),
    title: 'onboarding.benefits.deliciousRecipesTitle',
    description: 'onboarding.benefits.deliciousRecipesDescription',
  },
  {
    slug: 'yoga',
    image: require('@/static/onboarding/programRecommendation/yoga-classes.png'),
    title: 'onboarding.benefits.yogaClassesTitle',
    description: 'onboarding.benefits.yogaClassesDescription',
  },
  {
    slug: 'workouts',
    image: isEnglish
      ? require('@/static/onboarding/programRecommendation/thousand-workouts-en.png')
      : require('@/static/onboarding/programRecommendation/thousand-workouts-tw.png'),
    title: 'onboarding.benefits.thousandWorkoutsTitle',
    description: 'onboarding.benefits.thousandWorkoutsDescription',
  },
  {
    slug: 'community',
    image: require('@/static/onboarding/programRecommendation/supportive-community.png'),
    title: 'onboarding.benefits.supportiveCommunityTitle',
    description: 'onboarding.benefits.supportiveCommunityDescription',
  },
];
