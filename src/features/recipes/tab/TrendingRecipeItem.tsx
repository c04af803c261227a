import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { slideIntoView } from '@/components/animations/intoView';
import { DiffuseShadow } from '@/components/decoration/DiffuseShadow';
import { FavoriteHeart } from '@/components/favorites/FavoriteHeart';
import { Icon } from '@/components/icons/Icon';
import { SvgForwardArrowThin } from '@/components/icons/SvgForwardArrowThin';
import { FadeInImage } from '@/components/images/FadeInImage';
import { TouchableScale } from '@/components/press/TouchableScale';
import { Text } from '@/components/text/Text';
import colors from '@/components/theme/colors';
import { shadows } from '@/components/theme/shadows';
import type { RecipeFieldsFragment } from '@/definitions/graphql/generated';
import { ITEM_SIZE, MARGIN_BETWEEN_ITEMS } from '@/features/blog/cardSizes';
import { getCaloriesText } from '@/features/blog/getCaloriesText';
import { logEvent } from '@/utils/analytics';
import { toWhole } from '@/utils/numbers';
import { RecipeTags } from '../recipe/RecipeTags';

/** A large card whose picture rises over its edge. */
export function TrendingRecipeItem({ recipe, index }: { recipe: RecipeFieldsFragment; index: number }) {
  const navigation = useNavigation();
  const { id, image, tags, translations, preparationTime, calories } = recipe;
  const open = () => {
    void logEvent('recipe_open', { recipeId: id });
    navigation.navigate('Recipe', { recipe });
  };
  return (
    <Animated.View style={[styles.item, slideIntoView({ delay: 100 * index, direction: 'horizontal', translation: 150 })]}>
      <TouchableScale activeScale={0.96} containerStyle={styles.fill} style={styles.card} onPress={open}>
        <View style={styles.pictureArea}>
          <DiffuseShadow borderRadius={20} />
          <FadeInImage source={image?.thumbnailUrl ? { uri: image.thumbnailUrl } : null} style={styles.picture} />
          <View style={styles.tags}>
            <RecipeTags tags={tags} />
          </View>
        </View>
        <View style={styles.titleRow}>
          <Text look="cardTitle" numberOfLines={2} style={styles.title}>
            {translations.title}
          </Text>
          <SvgForwardArrowThin fill={colors.v2.black3} width={16} height={12} />
        </View>
        <View style={styles.footer}>
          <View style={styles.time}>
            <Icon name="stopwatch" size={15} color={colors.v2.black4} />
            <Text look="note">{`${toWhole(preparationTime / 60)}’`}</Text>
          </View>
          <Text look="note">{getCaloriesText(calories)}</Text>
        </View>
      </TouchableScale>
      <View style={styles.heart}>
        <FavoriteHeart id={id} type="recipe" title={translations.title} />
      </View>
    </Animated.View>
  );
}

const RISE = 26;
const PICTURE_WIDTH = 248;

const styles = StyleSheet.create({
  item: { width: ITEM_SIZE, marginTop: RISE, marginRight: MARGIN_BETWEEN_ITEMS },
  fill: { flexGrow: 1 },
  card: {
    flexGrow: 1,
    alignItems: 'center',
    padding: 16,
    paddingTop: 0,
    borderRadius: 24,
    borderCurve: 'continuous',
    backgroundColor: colors.white,
    boxShadow: shadows.card,
  },
  pictureArea: { width: PICTURE_WIDTH, height: 160, marginTop: -RISE },
  picture: { width: '100%', height: '100%', borderRadius: 20, overflow: 'hidden', backgroundColor: colors.v2.gray4 },
  tags: { position: 'absolute', top: 10, left: 10, right: 50 },
  heart: { position: 'absolute', top: 4 - RISE, right: (ITEM_SIZE - PICTURE_WIDTH) / 2 + 4 },
  titleRow: { width: '100%', flexGrow: 1, flexDirection: 'row', alignItems: 'center', gap: 10, marginVertical: 12 },
  title: { flex: 1 },
  footer: { width: '100%', flexDirection: 'row', justifyContent: 'space-between' },
  time: { flexDirection: 'row', alignItems: 'center', gap: 5 },
});
