import {
  type BasketOptions,
  bump,
  cutTo,
  effect,
  hide,
  moveBy,
  moveTo,
  remark,
  say,
  show,
  together,
  wear,
} from '../../../common/drag/index.ts';

const ASKS = [10, 11, 12, 13, 14, 15, 16, 17, 18, 19];
/** How the shopkeeper looks at each thing that leaves him. */
const FACES = [0, 1, 0, 1, 0, 2, 1, 2, 0, 3];

/** How the jet turns when one more part sits on the pipe: it always finds a way. */
const JET = [70, -50, 0, 40, -80, 20, -30, 60, 0, 0];

/**
 * He has known all of them for sixty years, and none by its name. Each part is on the pipe at once, and what it does to the water is what he asks for next. The last
 * thing is not for the pipe, and was not for sale.
 */
export default {
  asks: ASKS,
  AllTime: 150,
  runs: {
    ...Object.fromEntries(
      ASKS.map((id, i) => [
        id,
        [
          wear('keeper', 'head', FACES[i] ?? 0),
          bump('keeper'),
          ...(id === 19
            ? [hide('bg/19'), show('bun'), say('hungry', 'tip')]
            : [show(`fit${id}`, 0.2), bump(`fit${id}`)]),
          ...(id === 11 ? [hide('fit10')] : []),
          together(moveTo('spray', { angle: JET[i] ?? 0 }, 0.4), moveBy('water', { y: 20 }, 0.6)),
        ],
      ]),
    ),
  },
  // Bought is not eaten: he has no hand free, and his mouth is on the telephone.
  rules: [
    { on: 'bun', do: 'drop', onto: 'glass', done: 'fed', needs: ['19'], runs: [effect('eat')] },
    { on: 'bun', again: true, runs: [remark('hungry', 'tip')] },
  ],
  closing: [effect('splash'), cutTo('feeding')],
} satisfies BasketOptions;
