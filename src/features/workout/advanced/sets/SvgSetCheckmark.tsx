import { CheckMark, type CheckMarkProps } from '@/components/icons/CheckMark';

/** Larger than its box, so that a ticked set is seen from afar. */
export const SvgSetCheckmark = (props: CheckMarkProps) => <CheckMark width={26} height={21} {...props} />;
