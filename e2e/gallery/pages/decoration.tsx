import { StyleSheet, View } from 'react-native';

import { AnimatedArrowText } from '@/components/decoration/AnimatedArrowText';
import { ConfettiForeground } from '@/components/decoration/ConfettiForeground';
import { DarknessAround } from '@/components/decoration/DarknessAround';
import { OutlineText } from '@/components/decoration/OutlineText';
import { StrokedText } from '@/components/decoration/TextStroke';
import { SvgCalendar } from '@/components/icons/SvgCalendar';
import { SvgDumbbellOutlineTilted } from '@/components/icons/SvgDumbbellOutlineTilted';
import { SvgForwardArrowThin } from '@/components/icons/SvgForwardArrowThin';
import { SvgStopwatch } from '@/components/icons/SvgStopwatch';
import { BaseModal } from '@/components/modals/BaseModal';
import { useModal } from '@/components/modals/useModal';
import { TouchableScale } from '@/components/press/TouchableScale';
import { Text } from '@/components/text/Text';
import { withAlpha } from '@/components/theme/colorMath';
import colors from '@/components/theme/colors';
import { titleFont } from '@/components/theme/fonts';
import { I18n } from '@/localisation/I18n';
import { Section, State } from '../Section';

export function Decoration() {
  const { openModal } = useModal();
  const celebrate = () => openModal({ ModalComponent: Celebration, ModalForeground: ConfettiForeground });
  return (
    <>
      <Section title="ConfettiForeground" note="Confetti falls over a celebration popup once the popup has opened.">
        <TouchableScale style={styles.party} onPress={celebrate}>
          <Text look="subtitle" size={14} weight="bold" color={colors.white}>
            {I18n.t('global.confirm')}
          </Text>
        </TouchableScale>
      </Section>
      <Section title="Texts">
        <State name="StrokedText">
          <StrokedText color={colors.v2.purple} strokeWidth={2} textStyle={styles.stroked}>
            {I18n.t('global.today')}
          </StrokedText>
        </State>
        <State name="OutlineText">
          <OutlineText lines={['12', '48']} width={60} height={70} fontSize={28} fontFamily={titleFont.bold} />
        </State>
        <State name="AnimatedArrowText" style={styles.arrow}>
          <AnimatedArrowText arrowColor={colors.pink2} textStyle={{ color: colors.pink2 }}>
            {I18n.t('global.today')}
          </AnimatedArrowText>
        </State>
      </Section>
      <Section
        title="DarknessAround"
        note="Darkens everything around its parent. An outer view with `overflow: 'hidden'` limits the darkness."
      >
        <State name="round">
          <View style={styles.darkArea}>
            <View style={styles.brightArea}>
              <DarknessAround color={withAlpha(colors.v2.black3, 0.65)} />
            </View>
          </View>
        </State>
        <State name="radius={12}">
          <View style={styles.darkArea}>
            <View style={styles.brightArea}>
              <DarknessAround color={withAlpha(colors.v2.black3, 0.65)} radius={12} />
            </View>
          </View>
        </State>
      </Section>
      <Section title="Drawings" note="Coloured by `fill`.">
        <State name="SvgCalendar">
          <SvgCalendar fill={colors.v2.black3} />
        </State>
        <State name="SvgStopwatch">
          <SvgStopwatch fill={colors.v2.black3} />
        </State>
        <State name="SvgForwardArrowThin">
          <SvgForwardArrowThin fill={colors.red} width={22} height={16} />
        </State>
        <State name="SvgDumbbellOutlineTilted">
          <SvgDumbbellOutlineTilted fill={colors.v2.purple2} width={32} height={32} />
        </State>
      </Section>
    </>
  );
}

function Celebration() {
  return (
    <BaseModal>
      <View style={styles.celebration}>
        <Text look="heading" align="center">
          {I18n.t('weekCompletionModal.title', { name: 'Lina' })}
        </Text>
        <Text look="body" color={colors.v2.black4}>
          {I18n.t('weekCompletionModal.weeksCompleted', { currentWeek: 3, totalOfWeeks: 8 })}
        </Text>
      </View>
    </BaseModal>
  );
}

const styles = StyleSheet.create({
  party: { paddingHorizontal: 24, paddingVertical: 14, borderRadius: 28, backgroundColor: colors.v2.purple },
  celebration: { alignItems: 'center', gap: 10, paddingHorizontal: 36, paddingVertical: 56 },
  darkArea: { width: 120, height: 90, justifyContent: 'center', alignItems: 'center', overflow: 'hidden' },
  brightArea: { width: 50, height: 50 },
  stroked: { fontFamily: titleFont.bold, fontSize: 34, color: colors.white },
  // Keeps the state's name clear of the arrow, which reaches below its box.
  arrow: { gap: 34 },
});
