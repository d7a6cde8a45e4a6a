import {
  type Clue,
  effect,
  fate,
  hide,
  leadTo,
  pause,
  type Rule,
  type StoryOptions,
  type StoryScene,
  say,
  show,
} from '../../../common/story/index.ts';

/** A customer comes in; when three things are found, a book may be handed over. */
const customer = (
  i: number,
  right: number,
  clues: Record<string, string | Clue>,
  shown: string[],
  to: string,
  more: Rule[] = [],
): StoryScene => {
  const needs = Object.keys(clues);
  const hand = (book: number): Rule => ({
    on: `raw_${book}`,
    do: 'drop',
    onto: 'collider',
    needs,
    uses: true,
    done: book === right ? `10${i}` : undefined,
    runs:
      book === right
        ? [hide(`raw_${book}`), effect('right'), leadTo(to, ...(i < 5 ? [say(`ok${i}`)] : []))]
        : [hide(`raw_${book}`), leadTo('wrong')],
  });
  return {
    cut: i > 1,
    enter: [pause(0.3), effect('doorbell'), show(`role${i}`, 0.5), say(`hello${i}`), show(shown)],
    clues,
    rules: [...more, ...[20, 21, 22, 23, 24, 25, 26, 27, 28, 29].map(hand)],
  };
};
const down = (piece: string, ...bares: string[]): Rule => ({
  on: piece,
  do: 'down',
  way: 50,
  uses: true,
  runs: [hide(piece), show(bares)],
});

export default {
  covered: true,
  scenes: {
    scene1: customer(
      1,
      20,
      { touch_glass: '1', touch_briedcase: '2', touch_businessSuit: '3' },
      ['touch_glass', 'touch_briedcase', 'touch_businessSuit'],
      'scene2',
    ),
    scene2: customer(
      2,
      22,
      { touch_can: '5', touch_muscle: '80', touch_diaper: '6' },
      ['touch_can', 'touch_muscle', 'bagNode'],
      'scene3',
      [down('bagNode', 'bag2', 'touch_diaper')],
    ),
    scene3: customer(
      3,
      24,
      { touch_icon: '76', touch_bar: '75', touch_bigPhone: { id: '11', hides: 2 } },
      ['touch_icon', 'touch_bar', 'touch_smallPhone'],
      'scene4',
      [{ on: 'touch_smallPhone', uses: true, runs: [show('touch_bigPhone')] }],
    ),
    scene4: customer(
      4,
      26,
      { touch_hairpin: '79', touch_ancientCostume: '7', touch_swood: '8', touch_moonBox: '9' },
      ['touch_hairpin', 'touch_ancientCostume', 'touch_swood', 'moonBoxNode'],
      'scene5',
      [down('moonBoxNode', 'touch_moonBox')],
    ),
    scene5: customer(
      5,
      29,
      { touch_hair: '13', touch_clothes: '77', touch_belly: '12' },
      ['touch_hair', 'touch_clothes', 'touch_belly'],
      'won',
    ),
    wrong: fate('wrong'),
  },
} satisfies StoryOptions;
