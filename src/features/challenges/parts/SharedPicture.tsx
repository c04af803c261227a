import type { ComponentProps } from 'react';

import { SharedCopy } from '@/components/pictures/SharedCopy';
import colors from '@/components/theme/colors';

/** What she shares of a challenge, as wide on every device. */
export const SharedPicture = ({ style, ...copy }: Omit<ComponentProps<typeof SharedCopy>, 'color'>) => (
  <SharedCopy {...copy} color={colors.white} style={[{ width: 375 }, style]} />
);
