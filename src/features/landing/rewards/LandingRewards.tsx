import { StyleSheet, View } from 'react-native';

import colors from '@/components/theme/colors';
import { I18n } from '@/localisation/I18n';
import { os } from '@/utils/os';
import { LandingReward } from './LandingReward';

export function LandingRewards({ wreathColor = colors.v2.purple }: { wreathColor?: string }) {
  return (
    <View style={styles.row}>
      {(['reward1', 'reward2', 'reward3'] as const).map((reward) => (
        <LandingReward key={reward} text={I18n.t(`landing.rewards.${os}.${reward}`)} wreathColor={wreathColor} delay={200} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-evenly' },
});
