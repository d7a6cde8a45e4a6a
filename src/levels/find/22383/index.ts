import {
  change,
  effect,
  type FindOptions,
  type FindRule,
  hide,
  moveBy,
  pause,
  remark,
  show,
} from '../../../common/find/index.ts';

/** A spy with a false beard takes notes, and learns nothing until he behaves like a guest. What he hired himself is no reason, and only fills his notebook. */
const asks = (on: string, before: string, line: string): FindRule => ({
  on,
  unless: [before],
  again: true,
  runs: [remark(line)],
});
/** Each large picture has one thing that our own shop has not, and a question in front of it. */
const view = (id: string, name: string): FindRule[] => [
  { on: `${id}_touchShowNode`, again: true, unless: [id], runs: [show(name), remark(name)] },
  { on: `${name}Page`, find: id, runs: [pause(0.8), hide(name)] },
  { on: `${name}Big`, again: true, runs: [remark(`${name}Big`)] },
  { on: name, again: true, runs: [hide(name)] },
];

/** The last of eleven places is for a mistake; without one, the second row has four. */
const places = (slots: readonly { x: number; active: boolean }[], mistaken: boolean): void => {
  slots.forEach((slot, i) => {
    if (i >= 6) slot.x = (i - 6 - (mistaken ? 2 : 1.5)) * 119;
    if (i === 10) slot.active = mistaken;
  });
};

export default {
  price: {
    caption: '还差原因 ',
    from: 10,
    prices: { 1: 1, 3: 1, 4: 1, 5: 1, 6: 1, 7: 1, 8: 1, 9: 1, 10: 1, 11: 1 },
    spare: 1,
  },
  rules: [
    asks('3_touchShowNode', '7', 'number'),
    asks('lid', '3', 'bowl'),
    asks('6_touchShowNode', '11', 'stranger'),
    asks('9_touchShowNode', '1', 'standing'),
    // One sees how slowly she wipes only if one stays.
    { on: '10_touchShowNode', do: 'hold', seconds: 1.2, find: '10' },
    asks('10_touchShowNode', '10', 'slow'),
    { on: 'paper', uses: true, bares: 6, runs: [effect('page'), hide('paper')] },
    // Three wait under one umbrella: whoever lifts it can fall for them.
    { on: 'umbrella', uses: true, bares: 2, runs: [effect('cloth'), hide('umbrella')] },
    { on: 'lid', uses: true, bares: 8, runs: [effect('pop'), hide('lid')] },
    ...view('3', 'recipe'),
    ...view('4', 'offer'),
    ...view('5', 'delivery'),
    {
      on: 'smoveNode',
      do: 'right',
      way: 60,
      uses: true,
      bares: 1,
      runs: [effect('engine'), moveBy('smoveNode', { x: 620 }, 0.7), hide('smoveNode')],
    },
  ],
  // The place for a mistake is only there once it has been made.
  opening: [change('answerLayoutNode', ({ children }) => places(children, false))],
  // Whoever was hired brings the bill along.
  does: { 2: [show('wages'), change('answerLayoutNode', ({ children }) => places(children, true))] },
  closing: [hide('finder')],
} satisfies FindOptions;
