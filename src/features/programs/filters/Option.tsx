import type { ComponentProps } from 'react';

import { Option as FilterOption } from '@/components/filters/Option';
import { filterOptionStyles } from '@/components/filters/filterOptionStyles';

/** The chip of a piece of equipment: its picture stands above its name. */
export function Option<Value>({ containerStyle, ...props }: ComponentProps<typeof FilterOption<Value>>) {
  return <FilterOption {...props} containerStyle={[filterOptionStyles.equipmentOption, containerStyle]} />;
}
