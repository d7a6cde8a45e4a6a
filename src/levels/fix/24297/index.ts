import {
  aside,
  bump,
  effect,
  type Fix,
  type FixSceneOptions,
  hide,
  hit,
  type Step,
  say,
  show,
  swap,
  wear,
} from '../../../common/fix/index.ts';

/** Pushed whichever way, or tapped: who sees what is wrong need not guess how. */
const mended = (on: string, id: string, needs: readonly string[] = [], runs?: readonly Step[]): Fix[] =>
  (['tap', 'pull'] as const).map((how) => ({ on, do: how, needs, unless: [id], id, ...(runs && { runs }) }));

export const ICE = ['ice', 'ice2', 'ice3', 'ice4', 'ice5', 'ice6'] as const;
/** Who thinks of the heat first is told what it is, as long as it is so. */
const cools = (on: string, onto: string, line: string, until: string): Fix => ({
  on,
  do: 'drop',
  onto,
  hit: hit.finger,
  unless: [until],
  again: true,
  points: 0,
  runs: [say(line)],
});

/** Red faces look like the heat of the day. They are ashamed: somebody's hand is where it should not be, and its colour tells whose. */
export default {
  total: 120,
  riddle: true,
  fixes: [
    ...mended('p1_hand', '1', [], [effect('cloth'), swap('p1_hand', 'sleeve1')]),
    ...mended('p1_hand_box_touch', '2', [], [effect('cloth'), swap('p1_hand_box_touch', 'sleeve2')]),
    ...mended('p1_hand_box_love', '3'),
    ...mended('p2_lipPrint', '4', ['5', '6']),
    ...mended('p1_red_face', '5', ['3']),
    ...mended('p2_red_face', '6', ['1']),
    ...mended('p2_forehead', '7', ['6']),
    // It stands on end as long as somebody tickles him.
    ...mended('p3_hair', '8', ['2']),
    ...mended('p3_expression', '9', ['2']),
    ...mended('p3_belly', '10', ['12'], [hide('p3_belly'), swap('knit', 'knit2')]),
    ...mended('p2_scarf_box', '11'),
    ...mended('p2_p3_silk', '12'),
    ...ICE.flatMap((on): Fix[] => [
      { on, again: true, runs: [say('ice')] },
      cools(on, 'p1_red_face', 'stillRed1', '5'),
      cools(on, 'p2_red_face', 'stillRed2', '6'),
      cools(on, 'p2_forehead', 'stillRed2', '6'),
      cools(on, 'p3_expression', 'tickled', '2'),
    ]),
    { on: 'awning', do: 'pull', again: true, runs: [bump('awning'), say('pulled')] },
  ],
  // What gave them shade all the time unrolls.
  closing: [
    hide('needles'),
    show('granny', 0.2),
    effect('cloth'),
    swap('awning', 'trousers'),
    bump('trousers'),
    effect('splash'),
    swap('soaking', 'leaping'),
    aside(bump('leaping')),
    wear('p1', 'head', 2),
    wear('p2', 'head', 2),
    wear('p3', 'head', 2),
  ],
} satisfies FixSceneOptions;
