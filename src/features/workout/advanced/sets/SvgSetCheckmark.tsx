import { CheckMark, type CheckMarkProps } from '@/components/icons/CheckMark';

/** Check mark of a completed set. Slightly wider than its checkbox, so that it can be seen from afar. */
export const SvgSetCheckmark = (props: CheckMarkProps) => <CheckMark width={26} height={21} {...props} />;
