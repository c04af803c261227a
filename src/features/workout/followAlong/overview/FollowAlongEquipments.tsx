import { ScrollView, StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { FadeInImage } from '@/components/images/FadeInImage';
import { Text } from '@/components/text/Text';
import colors from '@/components/theme/colors';
import { I18n } from '@/localisation/I18n';
import type { FollowAlongWorkout } from '../followAlongWorkout';
import { FollowAlongSection } from './FollowAlongSection';

interface Props {
  workout: FollowAlongWorkout;
  animationDelay: number;
}

export function FollowAlongEquipments({ workout, animationDelay }: Props) {
  return (
    <FollowAlongSection title={I18n.t('followAlong.equipmentTitle')} animationDelay={animationDelay}>
      <ScrollView
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        style={styles.list}
        contentContainerStyle={styles.items}
      >
        {workout.equipments?.length ? (
          workout.equipments.map(({ equipment }) => (
            <View key={equipment.id} style={styles.item}>
              <FadeInImage source={equipment.image && { uri: equipment.image.url }} style={styles.picture} />
              <Name>{equipment.translations.name}</Name>
            </View>
          ))
        ) : (
          <View style={styles.item}>
            <Icon name="none" size={44} color={colors.yellow2} />
            <Name>{I18n.t('global.none')}</Name>
          </View>
        )}
      </ScrollView>
    </FollowAlongSection>
  );
}

const Name = ({ children }: { children: string }) => (
  <Text look="badge" weight="regular" color={colors.white} align="center">
    {children}
  </Text>
);

const styles = StyleSheet.create({
  list: { marginHorizontal: -30 },
  items: { gap: 18, paddingHorizontal: 30 },
  item: { alignItems: 'center', gap: 6 },
  picture: { width: 44, height: 44, overflow: 'hidden', borderRadius: 22 },
});
