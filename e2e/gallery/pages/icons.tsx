import { Icon } from '@/components/icons/Icon';
import { shapes, type IconName } from '@/components/icons/shapes';
import colors from '@/components/theme/colors';
import { Section, State } from '../Section';

export function Icons() {
  return (
    <>
      <Section title="Icon" note="One grid of 24, lines of 1.75 with round ends. Any size, any colour.">
        {(Object.keys(shapes) as IconName[]).map((name) => (
          <State key={name} name={name} style={{ width: 64, alignSelf: 'flex-start' }}>
            <Icon name={name} size={28} />
          </State>
        ))}
      </Section>
      <Section title="Sizes and colours">
        {[14, 18, 24, 36, 56].map((size, index) => (
          <State key={size} name={String(size)}>
            <Icon
              name="dumbbell"
              size={size}
              color={[colors.v2.black3, colors.v2.purple, colors.red, colors.v2.orange, colors.violetDark][index]}
            />
          </State>
        ))}
      </Section>
    </>
  );
}
