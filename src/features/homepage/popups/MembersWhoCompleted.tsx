import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Loader } from '@/components/loaders/Loader';
import { CounterPill } from '@/components/statistics/CounterPill';
import { HighlightArrow, ProfilePicturesList } from '@/components/statistics/ProfilePicturesList';
import { Text } from '@/components/text/Text';
import { useProfileStore } from '@/store/modules/userProfile';
import { useSettingsStore } from '@/store/modules/userSettings';

interface Props {
  isLoading: boolean;
  count: number;
  pictures?: { url: string }[] | null;
  color: string;
  /** On the corner of the counter. */
  sparkles?: ReactNode;
  /** How many they are, in words. */
  children?: ReactNode;
}

const SHOWN = 4;

/** Others have done it too: a few faces, her own first if she lets others see it. */
export function MembersWhoCompleted({ isLoading, count, pictures, color, sparkles, children }: Props) {
  const ownPicture = useProfileStore((profile) => profile.profilePicture);
  const isOwnAllowed = useSettingsStore((settings) => settings.profilePictureUsageAllowed === true);
  if (isLoading) return <Loader size={24} color={color} style={styles.loader} />;
  const others = pictures ?? [];
  const faces = ownPicture?.url && others.length > SHOWN ? [ownPicture, ...others.slice(0, SHOWN)] : [];
  return (
    <View style={styles.block}>
      {ownPicture?.url && isOwnAllowed && count > 10 ? (
        <ProfilePicturesList
          pictures={faces}
          highlightedIndex={0}
          highlightIcon={<HighlightArrow color={color} />}
          counterElement={
            <View>
              <CounterPill count={count - SHOWN} color={color} />
              {sparkles}
            </View>
          }
        />
      ) : null}
      {children ? (
        <Text look="body" align="center">
          {children}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  loader: { marginVertical: 25 },
  block: { alignItems: 'center', gap: 14, marginTop: 18 },
});
