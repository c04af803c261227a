import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { dependencies } from '../../package.json';

const languages = process.env.EXPO_OS === 'android' ? /\.(kt|java)$/ : /\.(swift|mm?|[ch]pp)$/;

function readCode(folder: string): string {
  const texts = readdirSync(folder, { withFileTypes: true }).map((entry) => {
    const path = join(folder, entry.name);
    if (entry.isDirectory()) return entry.name === 'node_modules' ? '' : readCode(path);
    return languages.test(entry.name) ? readFileSync(path, 'utf8') : '';
  });
  return texts.join('\n');
}

/** How Expo's modules, Kotlin and Java, Objective-C and Nitro name a module, and what can be called in it. */
const MODULE = /(?:Name\(|= |return )"(\w+)"|(?:@implementation |MODULE\()(\w+)|Constructor\(\s*"(\w+)"/g;
const FUNCTION = /\w*Function\w*(?:<[^(]*>)?\(\s*"(\w+)"|(?:\w*METHOD\(|^[-+] \(.*?\)) *(\w+)|\b(\w+)\(/gm;

const namesIn = (code: string, pattern: RegExp) =>
  new Set([...code.matchAll(pattern)].map(([, ...names]) => names.find(Boolean)));

// React Native's own modules are imitated by its Jest preset.
const { 'react-native': _, ...packages } = dependencies;
const folders = [
  ...Object.keys(packages).map((name) => join('node_modules', name)),
  ...readdirSync('modules').map((name) => join('modules', name)),
];
const native = folders.map(readCode).map((code) => ({
  modules: namesIn(code, MODULE),
  functions: namesIn(code, FUNCTION),
  words: new Set(code.match(/\w+/g)),
}));

export type NativeCode = (typeof native)[number];

/** The code behind a module; undefined for one that this platform doesn't have. */
export const codeOf = (module: string) => native.find(({ modules }) => modules.has(module));
