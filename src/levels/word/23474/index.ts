import { cutTo, effect, hide, type LineMatchOptions, land, show, wear } from '../../../common/word/index.ts';
import { KEYS } from './texts.ts';

/** She keeps her face; her shadow holds out what she means, and it lands on the table. */
export default {
  questions: KEYS,
  found: (said, count) => [
    ...[0, ...KEYS.map((_, i) => i + 1)].filter((i) => i !== said).map((i) => hide(`shadow${i}`)),
    show(`shadow${said}`),
    land(`gift${said}`),
    wear('nuo', 'head', count % 4),
    ...(count === KEYS.length ? [cutTo('home'), effect('cloth')] : []),
  ],
} satisfies LineMatchOptions;
