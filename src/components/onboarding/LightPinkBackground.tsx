import { FadeInImage } from '../images/FadeInImage';
import { commonStyles } from '../theme/styles/commonStyles';

export function LightPinkBackground() {
  return (
    <FadeInImage source={require('@/static/onboarding/onboarding-background.png') as number} style={commonStyles.absoluteFill} />
  );
}
