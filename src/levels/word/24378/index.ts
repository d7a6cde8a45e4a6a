/*
 * Sets out a reply duel in which one egg picture gives way to the next. Whatever a question brings
 * in, be it draught, snores or fly, is hidden by the following one, and each swap starts from the
 * egg the last one left, so the order matters.
 */
import {
  cutTo,
  effect,
  hide,
  land,
  loop,
  moveBy,
  pause,
  type ReplyDuelOptions,
  shake,
  show,
  strike,
  swap,
  wear,
} from '../../../common/word/index.ts';

/** The egg lacks something with each question, and opens; the magistrate's block comes down for whoever sees it. */
export default {
  opening: [pause(1)],
  looks: { guan: '00102233' },
  before: {
    1: [show(['wind', 'draught'], 0.2), shake('egg')],
    2: [hide(['wind', 'draught']), moveBy('egg', { x: 78, angle: -20 }, 0.5)],
    3: [swap('egg', 'egg2'), effect('crack')],
    4: [show('snores', 0.2)],
    5: [hide('snores'), swap('egg2', 'egg3'), effect('crack')],
    6: [show('fly', 0.2)],
    7: [hide('fly')],
    8: [swap('egg3', 'egg4'), effect('crack')],
  },
  acts: { 8: { on: 'hat', line: 'e8', insists: true, runs: [effect('cloth')] } },
  // With `rights` at 3 it is goose3 that lands; the scene holds goose1 to goose8.
  right: ({ rights }) => [land(`goose${rights}`, 'duck'), strike('nan', 'block', 'slap', 'desk')],
  wrong: ({ wrongs }) => [strike('nv', 'block', 'slap', 'desk'), land(`block${wrongs}`, 'bonk')],
  won: [cutTo('court'), effect('chicken')],
  lost: [hide('egg4'), wear('guan', 'whole', 4), loop('nv', 'sulk')],
} satisfies ReplyDuelOptions;
