import colors from '@/components/theme/colors';
import { ProgramEquipment } from '@/definitions/graphql/generated';
import type { PlainTextKey } from '@/localisation/textKeys';

interface EquipmentOption {
  slug: ProgramEquipment;
  title: PlainTextKey;
  description: PlainTextKey;
  color: string;
  image: number;
}

export const equipments: EquipmentOption[] = [
  {
    slug: ProgramEquipment.None,
    title: 'onboarding.step4.noEquipmentTitle',
    description: 'onboarding.step4.noEquipmentDescription',
    color: colors.cyanLight,
    image: require('@/static/onboarding/equipments/no-equipment.png'),
  },
  {
    slug: ProgramEquipment.Home,
    title: 'onboarding.step4.homeEquipmentTitle',
    description: 'onboarding.step4.homeEquipmentDescription',
    color: colors.v2.orange,
    image: require('@/static/onboarding/equipments/home-equipment.png'),
  },
  {
    slug: ProgramEquipment.FullGym,
    title: 'onboarding.step4.fullGymTitle',
    description: 'onboarding.step4.fullGymDescription',
    color: colors.red,
    image: require('@/static/onboarding/equipments/full-gym-equipment.png'),
  },
];
