import { useNavigation } from '@react-navigation/native';

import { I18n } from '@/localisation/I18n';
import { logEvent } from '@/utils/analytics';
import { RecipeRow } from './RecipeRow';

interface Props {
  recipeListSlug: 'breakfast' | 'lunch' | 'dinner' | 'snack';
}

/** The first recipes for one meal. */
export function RecipeListItem({ recipeListSlug }: Props) {
  const navigation = useNavigation();
  return (
    <RecipeRow
      title={I18n.t(`recipe.list.${recipeListSlug}`)}
      filters={{ recipeListsSlugs: [recipeListSlug] }}
      onPressViewAll={() => {
        void logEvent('recipe_list_open', { recipeListSlug });
        navigation.navigate('RecipesList', { type: 'list', listSlug: recipeListSlug });
      }}
    />
  );
}
