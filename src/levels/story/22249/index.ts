import {
  bump,
  type Clue,
  call,
  effect,
  fate,
  hide,
  leadTo,
  pause,
  type Rule,
  remark,
  StoryLevel,
  type StoryOptions,
  type StoryScene,
  say,
  show,
  swap,
} from '../../../common/story/index.ts';

interface Hidden {
  /** Lies over the clue until it is swiped down. */
  under: string;
  shows?: string;
  clue: string;
  id: string;
}

const BOOKS = [20, 21, 22, 23, 24, 25, 26, 27, 28, 29];
/** What does not fit them any more. */
const LAID_OFF: Readonly<Record<number, string[]>> = {
  1: ['touch_glass'],
  3: ['touch_bar'],
  4: ['touch_hairpin', 'touch_swood'],
};

/** A customer comes in; when three things are found, a book may be handed over. A fourth one counts for whoever uncovers it before. */
const customer = (
  i: number,
  right: number,
  clues: Record<string, string | Clue>,
  to: string,
  { hidden, rules = [], shown = Object.keys(clues) }: { hidden?: Hidden; rules?: Rule[]; shown?: string[] } = {},
): StoryScene => {
  const seen = Object.keys(clues);
  const opened = `opened${i}`;
  /** What they look like, and not what they need. */
  const tempting = i < 5 ? right + 1 : right - 1;
  const hand = (book: number): Rule[] => {
    const row = (more: Pick<Rule, 'needs' | 'unless'>): Rule => ({
      ...more,
      on: `raw_${book}`,
      do: 'drop',
      onto: 'collider',
      uses: true,
      done: book === right ? `10${i}` : undefined,
      runs:
        book === right
          ? [
              hide(`raw_${book}`),
              show(`given${i}`),
              effect('right'),
              forget(hidden?.id),
              // What the book does to them.
              leadTo(
                to,
                ...(i < 5
                  ? [pause(0.5), hide(LAID_OFF[i] ?? []), swap(`role${i}`, `glad${i}`), bump(`glad${i}`), say(`ok${i}`)]
                  : []),
              ),
            ]
          : [hide(`raw_${book}`), leadTo('wrong', ...(book === tempting ? [say(`no${i}`)] : []))],
    });
    return hidden
      ? [row({ needs: seen, unless: [opened] }), row({ needs: [...seen, hidden.clue] })]
      : [row({ needs: seen })];
  };
  return {
    cut: i > 1,
    enter: [
      pause(0.3),
      effect('doorbell'),
      show([`role${i}`, ...shown, ...(hidden ? [hidden.under] : [])], 0.5),
      say(`hello${i}`),
    ],
    clues: { ...clues, ...(hidden && { [hidden.clue]: { id: hidden.id, extra: true } }) },
    leave: i === 1 ? [say('give')] : [],
    rules: [
      ...rules,
      ...(hidden ? [uncover(hidden, { needs: seen }), uncover(hidden, { done: opened })] : []),
      ...BOOKS.flatMap(hand),
      // Too soon: who asks for a book wants to be looked at first.
      ...BOOKS.map(
        (book): Rule => ({
          on: `raw_${book}`,
          do: 'drop',
          onto: 'collider',
          again: true,
          runs: [remark(`soon${i}`)],
        }),
      ),
    ],
  };
};
const uncover = ({ under, shows, clue }: Hidden, more: Pick<Rule, 'needs' | 'done'>): Rule => ({
  ...more,
  on: under,
  do: 'down',
  way: 50,
  uses: true,
  runs: [hide(under), show([clue, ...(shows ? [shows] : [])]), room],
});
const room = call((level) => level instanceof StoryLevel && level.makeRoom());
/** Nobody needs the tip for a clue of somebody who has left. */
const forget = (tip?: string) => call((level) => tip && level instanceof StoryLevel && level.withdraw(tip));

export default {
  circles: true,
  covered: true,
  scenes: {
    scene1: customer(1, 20, { touch_glass: '1', touch_briedcase: '2', touch_businessSuit: '3' }, 'scene2'),
    scene2: customer(2, 22, { touch_can: '5', touch_muscle: '80', touch_bag: '4' }, 'scene3', {
      shown: ['touch_can', 'touch_muscle', 'touch_bag', 'bites'],
      hidden: { under: 'bagNode', shows: 'bag2', clue: 'touch_diaper', id: '6' },
    }),
    scene3: customer(
      3,
      24,
      { touch_icon: { id: '76', takes: 'touch_bar' }, touch_bar: '75', touch_bigPhone: { id: '11', hides: 2 } },
      'scene4',
      {
        shown: ['touch_icon', 'dark', 'touch_bar', 'touch_smallPhone'],
        rules: [
          // Too dark to see whose face it is; she has brought a light.
          {
            on: 'touch_bar',
            do: 'drop',
            onto: 'touch_icon',
            find: 'touch_icon',
            runs: [effect('magic'), hide('dark', 0.3)],
          },
          // It still gives light when it has been found.
          { on: 'touch_bar', find: 'touch_bar', uses: false },
          { on: 'touch_smallPhone', uses: true, runs: [show('touch_bigPhone')] },
        ],
      },
    ),
    scene4: customer(4, 26, { touch_hairpin: '79', touch_ancientCostume: '7', touch_swood: '8' }, 'scene5', {
      hidden: { under: 'moonBoxNode', clue: 'touch_moonBox', id: '9' },
    }),
    scene5: customer(
      5,
      29,
      { touch_hair: '13', touch_clothes: { id: '77', onto: 'touch_hair' }, touch_belly: '12' },
      'end',
    ),
    end: { enter: [pause(0.6)], to: 'won' },
    wrong: fate('wrong'),
  },
} satisfies StoryOptions;
