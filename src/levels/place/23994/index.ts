import { cutTo, effect, type PagedOptions, remark } from '../../../common/place/index.ts';

/** What they complain about, until they have it: glasses, hat, sleeve, shirt, pillow, brow, trousers. */
const WANTED = [39, 42, 45, 48, 51, 54, 59];

/** One lost-property box, seven people who are half awake: whoever is nudged says what feels wrong. */
export default {
  exact: true,
  rules: WANTED.map((id, i) => ({ on: `nudge${i}`, again: true, unless: [`${id}`], runs: [remark(`ask${i}`)] })),
  closing: [effect('brake'), cutTo('ending')],
} satisfies PagedOptions;
