import { cutTo, effect, type PagedOptions, pause, show, swap } from '../../../common/place/index.ts';

/** Eight ghosts and what the living are really afraid of; each makes the examiner jump, and he stamps whatever he hits. */
export default {
  // No paper is nothing as long as the door opens, nor a draft unsaved before the computer stops.
  needs: { 81: ['82'], 85: ['87'], 91: ['90'], 96: ['97'], 99: ['101'] },
  ends: Object.fromEntries(
    Array.from({ length: 8 }, (_, i) => [
      i + 1,
      [effect('gasp'), swap(`kao${i}`, `scared${i}`), show(`pass${i}`), pause(0.3)],
    ]),
  ),
  closing: [cutTo('lane')],
} satisfies PagedOptions;
