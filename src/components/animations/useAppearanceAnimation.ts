import { useREAppearanceAnimation, type SlideAppearance } from './useREAppearanceAnimation';

/** The app's entrance: put `animatedStyles` on an animated view, and it slides in once as it first shows. */
export function useAppearanceAnimation(options: Omit<SlideAppearance, 'startsAutomatically'> = {}) {
  const { styles: animatedStyles } = useREAppearanceAnimation({ ...options, startsAutomatically: true });
  return { animatedStyles };
}
