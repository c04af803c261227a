import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { Icon } from '../../../components/icons/Icon';
import { Loader } from '../../../components/loaders/Loader';
import { Text } from '../../../components/text/Text';
import colors from '../../../components/theme/colors';
import { useGetRecipesQuery } from '../../../definitions/graphql/generated';
import { I18n } from '../../../localisation/I18n';
import { CarouselDots } from '../../blog/CarouselDots';
import { ITEM_SIZE, MARGIN_BETWEEN_ITEMS } from '../../blog/cardSizes';
import { useCarouselDots } from '../../blog/useCarouselDots';
import { rowStyles } from './rowStyles';
import { TrendingRecipeItem } from './TrendingRecipeItem';

/** What everybody cooks at the moment. */
export function TrendingRecipes() {
  const { data, isLoading } = useGetRecipesQuery({ limit: 10, filters: { recipeListsSlugs: ['trending'] } });
  const recipes = data?.recipes.data ?? [];
  const { onScroll, dotsAnimatedStyles } = useCarouselDots();
  return (
    <View style={styles.block}>
      <View style={rowStyles.heading}>
        <Icon name="flame" size={22} color={colors.red} />
        <Text look="title" accessibilityRole="header" style={rowStyles.title}>
          {I18n.t('recipes.trending')}
        </Text>
      </View>
      {isLoading ? (
        <View style={styles.waiting}>
          <Loader color={colors.v2.purple} />
        </View>
      ) : null}
      {recipes.length > 0 ? (
        <Animated.ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          decelerationRate="fast"
          snapToInterval={ITEM_SIZE + MARGIN_BETWEEN_ITEMS}
          snapToEnd={false}
          scrollEventThrottle={16}
          onScroll={onScroll}
          contentContainerStyle={rowStyles.scroll}
        >
          {recipes.map((recipe, index) => (
            <TrendingRecipeItem key={recipe.id} recipe={recipe} index={index} />
          ))}
        </Animated.ScrollView>
      ) : null}
      {recipes.length > 0 ? <CarouselDots count={recipes.length} dotsAnimatedStyles={dotsAnimatedStyles} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingTop: 20, paddingBottom: 16 },
  waiting: { height: 270, alignItems: 'center', justifyContent: 'center' },
});
