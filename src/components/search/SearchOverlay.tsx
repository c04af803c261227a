import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { I18n } from '../../localisation/I18n';
import { isIOS } from '../../utils/os';
import { slideIntoView } from '../animations/intoView';
import { FloatingFilterButton } from '../filters/FloatingFilterButton';
import { Loader } from '../loaders/Loader';
import { BlurWrapper } from '../press/BlurWrapper';
import { KeyboardRoom } from '../screen/KeyboardRoom';
import { ScreenRoomContext, useScreenRoom } from '../screen/screenRoom';
import { Text } from '../text/Text';
import { withAlpha } from '../theme/colorMath';
import colors from '../theme/colors';
import { commonStyles } from '../theme/styles/commonStyles';
import { HEADER_HEIGHT } from '../theme/styles/fixedTabBarWithSearchStyles';
import { TAB_BAR_HEIGHT_AT_BOTTOM } from '../theme/styles/headerTabsStyles';
import { SearchDrawing } from './SearchDrawing';

interface Props {
  /** She has typed enough to search for. */
  enabled: boolean;
  loading: boolean;
  noResults: boolean;
  /** What she reads before she has typed. */
  emptyTitle: string;
  emptyMessage: string;
  activeFiltersCount: number;
  onOpenFilters: () => void;
  /** The results, as a rule a `FilterableList`. */
  children: ReactNode;
}

/** While she searches the header has no tabs. */
const TOP = HEADER_HEIGHT - TAB_BAR_HEIGHT_AT_BOTTOM - 10;

/** Covers the pages of a tab while she searches it: a word before, the results, or that there are none. */
export function SearchOverlay(props: Props) {
  const { enabled, loading, noResults, emptyTitle, emptyMessage, activeFiltersCount, onOpenFilters, children } = props;
  const { bottom } = useScreenRoom();

  const content = () => {
    if (!enabled) return <Message subject="waiting" title={emptyTitle} text={emptyMessage} />;
    if (loading) return <Loader withContainer color={colors.v2.purple} />;
    if (!noResults) return children;
    return (
      <>
        <Message
          subject="nothing"
          title={I18n.t('blog.search.noResultsTitle')}
          text={I18n.t('blog.search.noResultsMessage')}
        />
        {activeFiltersCount > 0 ? (
          <FloatingFilterButton top={TOP + 20} activeFiltersCount={activeFiltersCount} onPress={onOpenFilters} />
        ) : null}
      </>
    );
  };

  return (
    <View style={[commonStyles.absoluteFill, styles.ground]}>
      {isIOS ? <BlurWrapper blurAmount={10} style={commonStyles.absoluteFill} /> : null}
      <KeyboardRoom>
        <ScreenRoomContext value={{ top: TOP + 20, bottom }}>{content()}</ScreenRoomContext>
      </KeyboardRoom>
    </View>
  );
}

function Message({ subject, title, text }: { subject: 'waiting' | 'nothing'; title: string; text: string }) {
  return (
    <View style={styles.message}>
      <SearchDrawing subject={subject} size={170} />
      <Animated.View style={[styles.texts, slideIntoView({ delay: 80 })]}>
        <Text look="title" size={18} align="center">
          {title}
        </Text>
        <Text look="body" align="center" color={colors.v2.black4}>
          {text}
        </Text>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: withAlpha(colors.white, isIOS ? 0.7 : 0.97) },
  message: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20, paddingTop: TOP, paddingHorizontal: 30 },
  texts: { gap: 6, maxWidth: 320 },
});
