import { Pressable, type PressableProps } from 'react-native';

import { commonStyles } from '../theme/styles/commonStyles';

/** What lies behind something open and closes it at a tap. Screen readers and the Tab key pass it by: there is a button. */
export const Backdrop = ({ style = commonStyles.absoluteFill, ...props }: PressableProps) => (
  <Pressable accessible={false} tabIndex={-1} style={style} {...props} />
);
