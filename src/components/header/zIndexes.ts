import { isAndroid } from '@/utils/os';

/** What must cover the header takes `Z_INDEXES.header + 1`. */
export const Z_INDEXES = { header: isAndroid ? 0 : 20 };
