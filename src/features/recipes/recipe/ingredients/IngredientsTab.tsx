import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { slideIntoView } from '@/components/animations/intoView';
import { useRecipe } from '../RecipeProvider';
import { recipePageStyles } from '../recipePageStyles';
import { IMAGE_SIZE, Ingredient } from './Ingredient';
import { NutritionalValues } from './NutritionalValues';
import { ServingButton } from './ServingButton';

/** Keeps the last row in the columns of the rows above it. */
const EMPTY_CELLS = [0, 1, 2, 3, 4];

/** For how many, what it gives them, and what goes in. */
export function IngredientsTab() {
  const { recipe } = useRecipe();
  return (
    <Animated.View style={[recipePageStyles.column, styles.page, slideIntoView({ delay: 400 })]}>
      {/* Without servings of its own a recipe can't be scaled. */}
      {recipe.servings > 0 ? <ServingButton /> : null}
      <NutritionalValues />
      <View style={styles.grid}>
        {recipe.ingredients.map((recipeIngredient, index) => (
          <Ingredient key={index} recipeIngredient={recipeIngredient} />
        ))}
        {EMPTY_CELLS.map((cell) => (
          <View key={cell} style={styles.emptyCell} />
        ))}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: 16 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly', columnGap: 8 },
  emptyCell: { width: IMAGE_SIZE },
});
