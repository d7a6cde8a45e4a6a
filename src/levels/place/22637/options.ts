import {
  cutTo,
  effect,
  hide,
  moveBy,
  type Placed,
  type PlaceListOptions,
  pause,
  remark,
  shake,
  show,
  swap,
  works,
} from '../../../common/place/index.ts';

const OUTSIDE = ['54', '39', '41', '38', '40', '31', '48', '42', '49', '44'];
/** What keeps the house up, and what fills it. */
const FRAME = ['37', '43', '45'];
const ROOM = ['47', '56', '36', '34', '33', '46', '35'];
const TOOLS: Readonly<Record<string, Placed['first']>> = {
  // She does not move away for it.
  54: [...works('excavator', 'engine', 2), moveBy('star', { y: 16 }, 0.2)],
  38: works('wires', 'zip'),
  49: works('brush', 'sweep'),
  37: works('electricDrill', 'saw'),
};
/** What she wants at once, always too early: only the last two times she is right. */
const WISHES = ['wants56', 'wants46', 'wants32'];
const PLEASES: Readonly<Record<string, Placed['runs']>> = {
  // The house grows round her: soon her song only gets out at the top, then not at all.
  40: [hide('loud', 0.2), show('notes', 0.2)],
  31: [moveBy('star', { y: 22 }, 0.3)],
  42: [hide('notes', 0.1), moveBy('star', { y: -150 }, 0.3), hide('star')],
  // Indoors it goes on in the same way: out of the walls, then through the floor.
  45: [show('below', 0.2)],
  47: [hide(['below', 'wants56']), show('wants46', 0.2)],
  46: [hide('wants46'), show('wants32', 0.2)],
};
/** Nothing covers these: they only wait for what is behind them. */
const LOOSE: Readonly<Record<string, string>> = { 34: '56', 33: '56' };
/** One after the other, and nothing before the step `after`. */
const inTurn = (ids: readonly string[], after?: string) =>
  ids.map((id, i): [string, Placed] => [
    id,
    {
      onto: 'site',
      // What is said of one thing tells what is wanting next, and stands until somebody has it.
      hold: 30,
      needs: [LOOSE[id] ?? ids[i - 1] ?? after ?? []].flat(),
      ...(after && { later: after }),
      ...(TOOLS[id] && { first: TOOLS[id] }),
      ...(PLEASES[id] && { runs: PLEASES[id] }),
    },
  ]);
const falls = [effect('crack'), pause(0.5), effect('boom'), cutTo('fallen'), pause(0.6)];

/** The firecracker judges the walls, the microphone what is in them. Between the two one goes in by the door. */
export const options = {
  items: {
    ...Object.fromEntries(inTurn(OUTSIDE)),
    50: {
      onto: 'site',
      first: works('banger', 'boom', 1),
      runs: [effect('applause'), pause(0.8), show(['doorNode', 'arrow'], 0.3)],
      judges: [[OUTSIDE, falls]],
    },
    ...Object.fromEntries([...inTurn(FRAME, 'door'), ...inTurn(ROOM, 'door')]),
    32: {
      onto: 'site',
      later: 'door',
      runs: [hide(['listens', ...WISHES]), show('singer', 0.2), pause(0.8)],
      judges: [
        [['45|35'], [pause(0.6), ...falls]],
        [FRAME, [effect('tada'), pause(1.2), shake('page1'), shake('singer'), shake('page1'), ...falls]],
        [ROOM, [pause(0.4)], 'silent'],
      ],
    },
  },
  opening: [remark('first')],
  rules: [
    {
      on: 'doorNode',
      done: 'door',
      needs: ['50'],
      runs: [
        effect('creak'),
        hide('arrow'),
        swap('doorNode', 'ajar'),
        remark('door'),
        pause(0.7),
        show(['page1', 'listens', 'wants56'], 0.5),
      ],
    },
  ],
  closing: [effect('tada'), cutTo('end'), pause(0.6)],
} satisfies PlaceListOptions;
