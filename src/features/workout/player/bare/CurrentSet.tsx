import { useEffect, useRef } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';

import { Button } from '../../../../components/buttons/Button';
import { IconButton } from '../../../../components/buttons/IconButton';
import { Text } from '../../../../components/text/Text';
import colors from '../../../../components/theme/colors';
import { titleFont } from '../../../../components/theme/fonts';
import { CircuitExerciseType } from '../../../../definitions/graphql/generated';
import { useLocalWorkoutContext } from '../../player/localWorkoutContext';
import { type CircuitExercise, type SetIndexes, useCurrentExercise, useWorkoutStore } from '../../workoutSession';
import { BASE_HEADER_HEIGHT } from '../../player/workoutHeaderConstants';
import { getExerciseSetInitialValues, getWorkoutSetLabel } from '../../workoutLabels';
import { I18n } from '../../../../localisation/I18n';
import { useWeightTexts } from '../../../../store/weightTexts';
import { formatTimer } from '../../../../utils/durations';

export function CurrentSet() {
  const { currentExercise, currentCircuitExercise, currentSet, currentSetIndexes } = useCurrentExercise();
  const { completeCurrentSet, previous } = useWorkoutStore.getState();
  const canGoPrevious = useWorkoutStore((state) => state.canGoPrevious());
  if (!currentExercise || !currentCircuitExercise || !currentSet || !currentSetIndexes) return null;
  const { exerciseSetIndex, circuitIndex, circuitExerciseIndex } = currentSetIndexes;
  const clip = currentExercise.videos?.find(({ type }) => type !== 'Full')?.video.url;

  return (
    <View style={styles.page}>
      <Clip source={clip ?? undefined} poster={currentExercise.image?.url} />
      <View style={styles.card}>
        <Text look="body" weight="semibold" color={colors.v2.purple}>
          {getWorkoutSetLabel(exerciseSetIndex, currentCircuitExercise.sets.length)}
        </Text>
        <Text look="heading" align="center" testID="current-exercise">
          {currentExercise.translations?.title}
        </Text>
        {currentCircuitExercise.type === CircuitExerciseType.Time ? (
          <SetTime />
        ) : (
          <Text look="hero" size={52} style={styles.figure}>
            {currentSet.reps}×
          </Text>
        )}
        <LoggedValues
          key={`${circuitIndex}.${circuitExerciseIndex}.${exerciseSetIndex}`}
          entry={currentSetIndexes}
          circuitExercise={currentCircuitExercise}
        />
        <View style={styles.row}>
          <IconButton
            testID="previous-set"
            icon="arrow-left"
            accessibilityLabel={I18n.t('global.previous')}
            color={colors.v2.purple}
            disabled={!canGoPrevious}
            style={[styles.back, !canGoPrevious && styles.dimmed]}
            onPress={previous}
          />
          <Button containerStyle={styles.done} onPress={() => completeCurrentSet()}>
            {I18n.t('global.complete')}
          </Button>
        </View>
      </View>
    </View>
  );
}

/** In a shadow root: the film reports its progress four times a second, and React would handle each report. */
function Clip({ source = '', poster = '' }: { source?: string; poster?: string }) {
  const place = useRef<View>(null);
  const film = useRef<HTMLVideoElement>(null);
  const { isUiPaused } = useLocalWorkoutContext();
  const isHeld = useWorkoutStore((state) => state.isPaused) || isUiPaused;
  useEffect(() => {
    const video = Object.assign(document.createElement('video'), { src: source, poster, muted: true, loop: true });
    video.style.cssText = 'width: 100%; height: 100%; object-fit: cover';
    const host = place.current as unknown as HTMLElement;
    (host.shadowRoot ?? host.attachShadow({ mode: 'open' })).append(video);
    film.current = video;
    return () => video.remove();
  }, [source, poster]);
  useEffect(() => {
    if (isHeld) film.current?.pause();
    else film.current?.play().catch(() => undefined);
  }, [isHeld, source]);
  return <View ref={place} style={styles.clip} />;
}

/** Redraws each second, and nothing around it. */
function SetTime() {
  const text = useWorkoutStore((state) => formatTimer(Math.max(state.getSetRemainingTime() ?? 0, 0)));
  return (
    <Text look="hero" size={52} style={styles.figure}>
      {text}
    </Text>
  );
}

function LoggedValues({ entry, circuitExercise }: { entry: SetIndexes; circuitExercise: CircuitExercise }) {
  const { setSetHistory } = useWorkoutStore.getState();
  const { unitSystem, weightUnit } = useWeightTexts();
  const values = getExerciseSetInitialValues({ ...entry, circuitExercise, unitSystem });
  const log = (history: Partial<SetIndexes['history']>) => setSetHistory({ ...entry, history });
  return (
    <View style={styles.row}>
      <TextInput
        testID="weight"
        inputMode="decimal"
        defaultValue={values.weight}
        style={styles.input}
        onChangeText={(text) => log({ weight: Number(text) || 0 })}
      />
      <Text look="body" color={colors.v2.black6}>
        {weightUnit}
      </Text>
      <TextInput
        testID="scored"
        inputMode="numeric"
        defaultValue={values.scored}
        style={styles.input}
        onChangeText={(text) => log({ scored: Number(text) || 0 })}
      />
      <Text look="body" color={colors.v2.black6}>
        {circuitExercise.type === CircuitExerciseType.Time ? '″' : '×'}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: BASE_HEADER_HEIGHT },
  clip: { flex: 1, minHeight: 200 },
  card: {
    alignItems: 'center',
    gap: 14,
    marginTop: -28,
    paddingTop: 24,
    paddingHorizontal: 24,
    paddingBottom: 64,
    borderTopLeftRadius: 32,
    borderTopRightRadius: 32,
    backgroundColor: colors.white,
  },
  figure: { fontVariant: ['tabular-nums'] },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  input: {
    width: 74,
    paddingVertical: 10,
    borderRadius: 14,
    fontFamily: titleFont.semibold,
    fontSize: 17,
    textAlign: 'center',
    color: colors.v2.black3,
    backgroundColor: colors.v2.gray4,
  },
  back: { padding: 13, borderRadius: 25, backgroundColor: colors.v2.purpleLight2 },
  dimmed: { opacity: 0.4 },
  done: { flex: 1 },
});
