import { useOnboardingStore } from '@/store/modules/onboarding';

/** What a guest answered before she has an account; every registration carries it. */
export function getRegistrationOnboardingInfo(): { onboardingMatchingAnswers?: string } {
  const { onboardingMatchingAnswers } = useOnboardingStore.getState();
  return { onboardingMatchingAnswers: onboardingMatchingAnswers ? JSON.stringify(onboardingMatchingAnswers) : undefined };
}
