import { cutTo, effect, hide, type LineMatchOptions, land, show, wear } from '../../../common/word/index.ts';
import { KEYS } from './texts.ts';

const SHADOWS = [0, ...KEYS.map((_, i) => i + 1)];

/** She keeps her face; her shadow holds up what she means, as soon as she says it, and it lands on the table. */
export default {
  questions: KEYS,
  rows: 6,
  picked: (says) => [hide(SHADOWS.filter((i) => i !== says).map((i) => `shadow${i}`)), show(`shadow${says}`)],
  found: (said, count) => [
    land(`gift${said}`),
    wear('nuo', 'head', count % 4),
    ...(count === KEYS.length ? [cutTo('home'), effect('cloth')] : []),
  ],
} satisfies LineMatchOptions;
