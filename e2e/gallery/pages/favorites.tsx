import { StyleSheet, View } from 'react-native';

import { FavoriteHeart } from '@/components/favorites/FavoriteHeart';
import colors from '@/components/theme/colors';
import { Section, State } from '../Section';
import { SignedIn } from '../SignedIn';

const article = { id: 'first-push-up', type: 'article', title: 'Your first push-up' } as const;

export function Favorites() {
  return (
    <SignedIn>
      <Section title="FavoriteHeart" note="Quick taps count as one. All hearts of one article change together.">
        <State name="plain">
          <FavoriteHeart {...article} />
        </State>
        <State name="asks before removing">
          <FavoriteHeart {...article} confirmOnRemove />
        </State>
        <State name="large, glowing">
          <FavoriteHeart {...article} iconSize={24} buttonSize={44} withGlow />
        </State>
        <State name="own background when filled">
          <FavoriteHeart {...article} iconSize={18} favoriteBackgroundColor={colors.v2.lightPink} />
        </State>
        <State name="another article">
          <FavoriteHeart id="desk-neck" type="article" title="A neck for the desk" />
        </State>
      </Section>
      <Section title="On a picture">
        <View style={styles.picture}>
          <FavoriteHeart
            {...article}
            iconSize={18}
            backgroundColor="transparent"
            emptyHeartColor={colors.white}
            withBorder
            withBlurBackground
            withShadow={false}
          />
          <FavoriteHeart {...article} iconSize={18} withGlow />
        </View>
      </Section>
      <Section title="Refused" note="The backend doesn't know this recipe: the heart empties again, and an error toast appears.">
        <State name="unknown recipe">
          <FavoriteHeart id="no-such-recipe" type="recipe" title="Oat bowl" iconSize={18} />
        </State>
      </Section>
    </SignedIn>
  );
}

const styles = StyleSheet.create({
  picture: {
    flexDirection: 'row',
    gap: 16,
    padding: 24,
    borderRadius: 20,
    backgroundColor: colors.v2.purpleLight,
  },
});
