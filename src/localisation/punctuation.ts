import { I18n } from './I18n';
import { isChinese } from './languages';

/** "Mat, Chair", 「運動墊、椅子」 */
export const joinNames = (names: readonly string[]): string => names.join(isChinese(I18n) ? '、' : ', ');

export const exclamationMark = (): string => (isChinese(I18n) ? '！' : '!');
