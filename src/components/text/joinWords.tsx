import { Fragment, type ReactNode } from 'react';

import { I18n } from '@/localisation/I18n';
import { isChinese } from '@/localisation/languages';

/** A sentence of parts, some of them coloured. Chinese words stand without blanks. */
export function joinWords(...parts: ReactNode[]): ReactNode {
  const blank = isChinese(I18n) ? '' : ' ';
  return parts.map((part, index) => (
    <Fragment key={index}>
      {index > 0 ? blank : ''}
      {part}
    </Fragment>
  ));
}
