import { type LineMatchOptions, land, wear } from '../../../common/word/index.ts';
import { KEYS } from './texts.ts';

/** What she means arrives on the table, and her son has to live with it. */
export default {
  questions: KEYS,
  found: (said, count) => [
    wear('mum', 'head', count === KEYS.length ? 0 : said - 1),
    land(`gift${said}`),
    wear('nuo', 'head', count % 4),
  ],
} satisfies LineMatchOptions;
