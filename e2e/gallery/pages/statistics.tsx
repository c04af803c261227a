import { StyleSheet, View } from 'react-native';

import { AnimatedProgressBar } from '@/components/progress/AnimatedProgressBar';
import { ProgressRing } from '@/components/progress/ProgressRing';
import { MuscleGroups } from '@/components/statistics/MuscleGroups';
import { ProfilePicture } from '@/components/statistics/ProfilePicture';
import { ProfilePicturesList } from '@/components/statistics/ProfilePicturesList';
import { StatBlock } from '@/components/statistics/StatBlock';
import { MUSCLES } from '@/components/statistics/bodyShapes';
import { MUSCLE_GROUPS_WIDTH } from '@/components/statistics/muscleGroupsStyles';
import { Text } from '@/components/text/Text';
import colors from '@/components/theme/colors';
import { I18n } from '@/localisation/I18n';
import { Section, State } from '../Section';

const people = [1, 2, 3, 4, 5].map((member) => ({ url: `/media/people/member-${member}.webp` }));

const FIGURES = [
  { icon: 'clock', title: 'profile.egoStats.trainingTime', figure: '36 h' },
  { icon: 'dumbbells', title: 'profile.egoStats.workouts', figure: '128' },
  { icon: 'bendedArm', title: 'profile.egoStats.programsDone', figure: '3' },
] as const;

export function Statistics() {
  return (
    <>
      <Section title="MuscleGroups">
        <State name="main and secondary">
          <MuscleGroups
            width={300}
            primary={[{ slug: 'glutes' }, { slug: 'quads' }]}
            secondary={[{ slug: 'core' }, { slug: 'hamstrings' }]}
            secondaryOpacity={0.4}
          />
        </State>
        <State name="dark">
          <View style={styles.dark}>
            <MuscleGroups width={167} theme="dark" primary={[{ slug: 'shoulder' }]} />
          </View>
        </State>
      </Section>

      <Section title="ProgressRing">
        <View style={styles.rings}>
          {[0, 35, 100].map((percentage) => (
            <ProgressRing
              key={percentage}
              size={90}
              strokeWidth={6}
              percentage={percentage}
              color={colors.v2.purple}
              trackColor={colors.v2.purpleLight2}
            >
              <Text look="subtitle">{`${percentage}%`}</Text>
            </ProgressRing>
          ))}
        </View>
      </Section>

      <Section title="AnimatedProgressBar" note="Grows from empty, and glides to each later value.">
        {[0, 60, 100].map((percentage) => (
          <State key={percentage} name={`${percentage} %`} wide style={styles.bar}>
            <AnimatedProgressBar
              accessibilityLabel={`${percentage} %`}
              progressionPercentage={percentage}
              progressBarHeight={7}
              gradient={['#ED8779', colors.yellow2]}
              withGlow
            />
          </State>
        ))}
      </Section>

      <Section title="StatBlock">
        <View style={styles.blocks}>
          <StatBlock title={I18n.t('profile.muscleGroups.blockTitle')} icon="bodyShape">
            <MuscleGroups width={MUSCLE_GROUPS_WIDTH} primary={[{ slug: 'lats' }, { slug: 'chest' }]} style={styles.centred} />
          </StatBlock>
          <View style={styles.row}>
            {FIGURES.map(({ icon, title, figure }) => (
              <StatBlock key={icon} title={I18n.t(title)} icon={icon} animationDelay={130}>
                <Text look="hero" size={28}>
                  {figure}
                </Text>
              </StatBlock>
            ))}
          </View>
        </View>
      </Section>

      <Section title="ProfilePicturesList">
        <State name="with a counter">
          <ProfilePicturesList
            pictures={people}
            counterElement={
              <Text look="note" weight="bold" style={styles.counter}>
                + 240
              </Text>
            }
          />
        </State>
        <State name="her own first" style={styles.highlighted}>
          <ProfilePicturesList pictures={people.slice(0, 3)} highlightedIndex={0} />
        </State>
        <State name="large">
          <ProfilePicture source={people[4]} width={80} height={80} borderRadius={40} borderColor={colors.v2.purple} />
        </State>
      </Section>

      <Section title="Every muscle group">
        {Object.keys(MUSCLES).map((slug) => (
          <State key={slug} name={slug}>
            <MuscleGroups width={140} primary={[{ slug }]} />
          </State>
        ))}
      </Section>
    </>
  );
}

const styles = StyleSheet.create({
  rings: { flexDirection: 'row', gap: 20 },
  dark: { padding: 20, borderRadius: 20, backgroundColor: colors.v2.black3 },
  bar: { width: '100%' },
  blocks: { width: '100%' },
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  centred: { alignSelf: 'center' },
  counter: { marginLeft: 16 },
  // Makes room for the arrow that points at her picture from the upper left.
  highlighted: { marginTop: 20, marginLeft: 40 },
});
