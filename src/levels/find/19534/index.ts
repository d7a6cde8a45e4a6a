import {
  comesOff,
  cutTo,
  effect,
  type FindOptions,
  type FindRule,
  hide,
  moveTo,
  pause,
  remark,
  show,
} from '../../../common/find/index.ts';

/** What one sees with the moon switched off: who has kept some of its light. */
const DARK = ['dark', 'glow', 'eyes', 'lamp'];
/** Those who say that they do without her: what they do stops with the moon. */
const liar = (id: string): FindRule[] => [
  { on: `${id}_touchShowNode`, seen: ['dark'], find: id, runs: [moveTo(`oops${id}`, { scale: 0 }, 0.1)] },
  { on: `${id}_touchShowNode`, again: true, unless: [id], runs: [remark(`${id}?`)] },
];
const caught = ['1', '6', '9'].map((id) => `oops${id}`);

/**
 * A year of moonlight has to be paid; somebody has pulled a cloth over what he owes. Five say that they have taken none:
 * one sees it when the moon is off.
 */
export default {
  price: {
    caption: '月光费还差 ',
    from: 1200,
    prices: { 1: 100, 2: 200, 3: 60, 4: 80, 5: 40, 6: 60, 7: 100, 8: 160, 9: 100, 10: 80, 11: 120, 12: 100 },
  },
  critic: 'rabbit',
  rules: [
    comesOff('bu', { bares: 8 }),
    { on: 'xiang', uses: true, bares: 2, runs: [effect('creak'), hide('xiang')] },
    { on: 'switch', nth: 1, runs: [remark('switch')] },
    ...['1', '6', '9'].flatMap(liar),
    { on: 'switch', seen: ['dark'], again: true, runs: [effect('click'), hide([...DARK, ...caught], 0.2)] },
    { on: 'switch', again: true, runs: [effect('click'), show([...DARK, ...caught], 0.2)] },
    { on: 'glow', find: '3' },
    { on: 'slippers', again: true, unless: ['3'], runs: [remark('slippers')] },
    { on: 'umbrellaCat', seen: ['dark'], find: '11' },
    { on: 'umbrellaCat', again: true, unless: ['11'], runs: [remark('umbrellaCat')] },
  ],
  does: { '1+3+6+9+11': [pause(1.5), effect('click'), hide([...DARK, ...caught], 0.4)] },
  // The moon goes off, and now the rabbit owes for the lantern.
  closing: [effect('click'), cutTo('blackout')],
} satisfies FindOptions;
