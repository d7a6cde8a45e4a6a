/** From the real sound of a character to the few sounds that the game's voice can make. */
import { pinyin } from 'pinyin-pro';

/** Spoken vowels of each written ending; the first that fits counts. */
const endings: readonly (readonly [ending: RegExp, vowels: string])[] = [
  [/iang$/, 'iam'],
  [/uang$/, 'uam'],
  [/ang$/, 'am'],
  [/iong$/, 'iom'],
  [/ong$/, 'om'],
  [/ueng?$/, 'uem'],
  [/eng?$/, 'em'],
  [/ing?$/, 'im'],
  [/ian$/, 'iEm'],
  [/üan$/, 'vEm'],
  [/uan$/, 'uam'],
  [/an$/, 'am'],
  [/ün$/, 'vm'],
  [/un$/, 'uem'],
  [/iao$/, 'iau'],
  [/ao$/, 'au'],
  [/uai$/, 'uai'],
  [/ai$/, 'ai'],
  [/ue?i$/, 'uEi'],
  [/ei$/, 'Ei'],
  [/iu$/, 'iou'],
  [/ou$/, 'ou'],
  [/ia$/, 'ia'],
  [/ua$/, 'ua'],
  [/uo$/, 'uo'],
  [/ie$/, 'iE'],
  [/üe$/, 'vE'],
  [/er$/, 'ae'],
  [/ü$/, 'v'],
  [/a$/, 'a'],
  [/o$/, 'uo'],
  [/e$/, 'e'],
  [/i$/, 'i'],
  [/u$/, 'u'],
  [/^[mn]g?$/, 'm'],
];

/** How a character begins, by its written first sound. */
const onsets: readonly (readonly [RegExp, string])[] = [
  [/^[bpdtgk]$/, 'k'],
  [/^([jqxzcs]|[zcs]h)$/, 's'],
  [/^[hf]$/, 'h'],
  [/^[mnlr]$/, 'n'],
];

/** Code of a syllable for the voice table, from its numbered pinyin: 'dian3' is 'kiEm3', onset, vowels and tone. */
export function codeOf(syllable: string): string {
  const [, letters = '', tone = '0'] = /^([a-zü]+)([0-4])$/.exec(syllable) ?? [];
  if (!letters) return '';
  const written = spelledOut(letters);
  const [first = ''] = /^([zcs]h|[bpmfdtnlgkhjqxrzcs])?(?=[aeiouü])/.exec(written) ?? [];
  const onset = onsets.find(([pattern]) => pattern.test(first))?.[1] ?? '';
  // in zhi, chi, shi, ri, zi, ci and si the i is only a hum
  const vowels = /^([zcs]h?|r)i$/.test(written) ? 'e' : endings.find(([ending]) => ending.test(written))?.[1];
  return `${onset}${vowels ?? 'a'}${tone === '0' ? 5 : tone}`;
}

/** Codes of a run of Chinese characters as they sound beside each other. */
export const codesOf = (text: string): string[] => pinyin(text, { type: 'array', toneType: 'num' }).map(codeOf);

/** Undoes the spelling rules: yu is ü, wu is u, ju is jü. */
function spelledOut(letters: string): string {
  return letters
    .replace(/^([jqx])u/, '$1ü')
    .replace(/^yu/, 'ü')
    .replace(/^yi/, 'i')
    .replace(/^wu/, 'u')
    .replace(/^y/, 'i')
    .replace(/^w/, 'u');
}
