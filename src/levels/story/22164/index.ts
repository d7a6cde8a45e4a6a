import {
  bump,
  call,
  effect,
  hide,
  look,
  moveTo,
  pause,
  type Rule,
  remark,
  StoryLevel,
  type StoryOptions,
  say,
  show,
  spot,
  together,
} from '../../../common/story/index.ts';
import { denies } from '../../../common/story/StoryVerdict.ts';

/** His own tag hangs itself: whoever has a wife is the husband. */
const CARDS = ['2', '3', '4', '5'];
/** Line and card of each person. */
const SAYS: Readonly<Record<string, string>> = { 1: 't19', 2: 't15', 3: 't17', 4: 't16', 5: 't18' };
const allNamed = call((level) => {
  if (!(level instanceof StoryLevel) || CARDS.some((id) => !level.past.has(`scene2/${id}`))) return;
  level.tipHelper?.delete('14');
  level.goOn({ to: 'verdict' });
});
/** Whatever he is given, he breathes more easily: what all whisper for grows, and takes its colour. */
const swell = (scale: number, seconds = 0.4) =>
  together(moveTo('bubble', { scale, angle: 12 }, seconds), moveTo('tint', { scale, angle: 12 }, seconds));
const WHISPERERS = ['a', 'b', 'c'];
/** Whatever hides something is taken away by a touch, or to whichever side. */
const uncovers = (on: string, ...shows: string[]): Rule[] =>
  [{ do: 'tap' } as const, { do: 'pull', way: 11 } as const].map(
    (touch): Rule => ({ ...touch, on, uses: true, runs: [hide(on, 0.2), show(shows)] }),
  );
/** Who is who can be read until all are named. */
const TAGS: Readonly<Record<string, readonly [x: number, y: number]>> = {
  1: [480, 626],
  2: [306, 426],
  3: [500, 376],
  4: [770, 640],
  5: [690, 440],
};
const hangs = (id: string) => {
  const [x, y] = spot(...(TAGS[id] ?? [500, 390]));
  return moveTo(`card_${id}`, { x, y, scale: 0.8 }, 0.2);
};
const named = (id: string): Rule => ({
  on: `card_${id}`,
  do: 'drop',
  onto: `item_2_${id}`,
  uses: true,
  done: id,
  runs: [together(hangs(id), ...(id === '4' ? [hangs('1')] : [])), say(SAYS[id] ?? ''), allNamed],
});

const CARDS_OF_CASE = Array.from({ length: 18 }, (_, i) => `${i + 1}`).filter((id) => id !== '14');

/** Everybody tells one lie, and something in the room does not fit it. Thirteen whispers, five names, four answers; there is a true verdict and one that can be defended. */
export default {
  covered: true,
  scenes: {
    scene1: {
      enter: [say('hush')],
      clues: {
        touch_1_1_big: { id: '1', hides: 2 },
        touch_1_2: '2',
        touch_1_3: { id: '3', onto: 'touch_1_8' },
        touch_1_4: '4',
        touch_1_5: { id: '5', onto: 'item_2_1' },
        touch_1_6: { id: '6', onto: 'item_2_1' },
        touch_1_9: '8',
        touch_1_7: '9',
        touch_1_8: '11',
        touch_1_10: { id: '10', onto: '22' },
        touch_1_11: { id: '7', onto: 'item_2_1' },
        touch_1_12: '12',
        touch_1_13_big: { id: '13', hides: 2 },
      },
      enough: 12,
      rules: [
        ...['swears2', 'swears3'].map((who): Rule => ({ on: who, again: true, runs: [remark(who)] })),
        // Who wants to wake him is hushed by all; to half a song he answers in his sleep.
        { on: 'asleep', again: true, runs: [remark('wake'), ...WHISPERERS.map((one) => bump(one))] },
        { on: 'prick', again: true, runs: [remark('prick'), bump('bubble'), ...WHISPERERS.map((one) => bump(one))] },
        { on: 'touch_1_11', do: 'drop', onto: 'item_2_1', find: 'touch_1_11', runs: [swell(0.5)] },
        // Tea wakes everybody, but him.
        {
          on: 'touch_1_6',
          do: 'drop',
          onto: 'item_2_1',
          find: 'touch_1_6',
          runs: [swell(0.57), show('tint', 0.3), bump('item_2_1')],
        },
        {
          on: 'touch_1_5',
          do: 'drop',
          onto: 'item_2_1',
          find: 'touch_1_5',
          runs: [hide('touch_1_5'), show('joined'), effect('snore'), swell(0.64), show('hums'), bump('item_2_1')],
        },
        { on: 'touch_1_1', uses: true, runs: [show('touch_1_1_big')] },
        { on: 'touch_1_111', uses: true, runs: [effect('creak'), hide('touch_1_111'), show(['opened', 'touch_1_11'])] },
        ...uncovers('move_1_110', 'item_110'),
        {
          on: 'item_110',
          uses: true,
          runs: [
            effect('phone'),
            hide('item_110'),
            // It rings, it bursts, everybody freezes; and he sleeps on: no noise has to do with it.
            swell(0.74, 0.7),
            effect('pop'),
            hide(['bubble', 'hums', 'tint']),
            show('splash'),
            together(...WHISPERERS.map((one) => bump(one))),
            say('burst'),
            hide('splash', 0.2),
            swell(0.2, 0.05),
            show('bubble'),
            swell(0.42, 0.6),
            effect('door'),
            show(['22', 'move_1_12', 'move_1_13'], 0.3),
            look('22'),
            say('came'),
          ],
        },
        ...uncovers('move_1_12', 'touch_1_12'),
        ...uncovers('move_1_13', 'touch_1_13'),
        // The hand that fits is a clue by itself.
        { on: 'touch_1_3', do: 'drop', onto: 'touch_1_8', find: 'touch_1_3', runs: [bump('touch_1_8')] },
        // So is the print, when the hand is put on it; and the hand can still be taken afterwards.
        { on: 'touch_1_8', do: 'drop', onto: 'touch_1_3', find: 'touch_1_3', steady: true, runs: [bump('touch_1_8')] },
        { on: 'touch_1_8', find: 'touch_1_8', uses: false },
        { on: 'touch_1_13', uses: true, runs: [show('touch_1_13_big')] },
      ],
      to: 'scene2',
    },
    scene2: { enter: [say('name')], rules: ['1', ...CARDS].map(named), offers: true, choices: {} },
    verdict: {
      cut: true,
      enter: [say('why')],
      verdict: {
        answers: { 死因: '13', 证据: '7', 凶手: '16', 原因: '1' },
        options: CARDS_OF_CASE,
        task: 'asks',
        right: { to: 'true' },
        also: { answers: { 死因: '9', 证据: '3', 凶手: '15', 原因: '11' }, outcome: { to: 'false' } },
        wrong: { to: 'wrong' },
      },
    },
    true: { enter: [pause(0.5), say('true')], to: 'won' },
    false: { enter: [pause(0.5), say('false')], to: 'won' },
    // Whoever is accused in vain names the clue that speaks for them.
    wrong: { enter: [pause(0.5), denies(['凶手'], 'wrong'), pause(0.6)], to: 'lost' },
  },
} satisfies StoryOptions;
