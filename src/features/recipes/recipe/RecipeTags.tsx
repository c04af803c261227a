import { StyleSheet, View } from 'react-native';

import { getSelectedLabelColor } from '@/components/filters/Option';
import { Text } from '@/components/text/Text';
import colors from '@/components/theme/colors';
import type { RecipeFieldsFragment } from '@/definitions/graphql/generated';

/** Every tag of a recipe in its colour. */
export function RecipeTags({ tags }: Pick<RecipeFieldsFragment, 'tags'>) {
  return (
    <View style={styles.row}>
      {tags.map(({ tag }) => {
        const color = tag.color ?? colors.v2.purple;
        return (
          <View key={tag.translations.title} style={[styles.chip, { backgroundColor: color }]}>
            <Text look="label" size={9} color={getSelectedLabelColor(color)}>
              {tag.translations.title}
            </Text>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  chip: { paddingHorizontal: 10, paddingVertical: 4, borderRadius: 20 },
});
