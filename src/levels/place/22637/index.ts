import {
  collapses,
  effect,
  hide,
  type Placed,
  type PlaceListOptions,
  pause,
  remark,
  say,
  show,
  swap,
  works,
} from '../../../common/place/index.ts';

const OUTSIDE = ['54', '39', '41', '38', '40', '31', '48', '42', '49', '44'];
/** What keeps the house up, and what fills it. */
const FRAME = ['37', '43', '45'];
const ROOM = ['47', '56', '36', '34', '33', '46', '35'];
const TOOLS: Readonly<Record<string, Placed['first']>> = {
  54: works('excavator', 'engine', 2),
  38: works('wires', 'zip'),
  49: works('brush', 'sweep'),
  37: works('electricDrill', 'saw'),
};
/** One after the other, everything on the same site, and nothing before the step `after`. */
const inTurn = (ids: readonly string[], after?: string) =>
  ids.map((id, i): [string, Placed] => [
    id,
    {
      onto: 'site',
      needs: [ids[i - 1] ?? after ?? []].flat(),
      ...(after && { later: after }),
      ...(TOOLS[id] && { first: TOOLS[id] }),
    },
  ]);
const party = [show('page2', 0.3), effect('tada'), pause(1)];

/** The firecracker judges the walls, the microphone what is in them. Between the two one goes in by the door. */
export default {
  items: {
    ...Object.fromEntries(inTurn(OUTSIDE)),
    50: {
      onto: 'site',
      first: works('banger', 'boom', 1),
      runs: [effect('applause'), pause(0.8), show(['doorNode', 'arrow'], 0.3)],
      judges: [[OUTSIDE, collapses([...OUTSIDE, '50'], ['he'])]],
    },
    ...Object.fromEntries([...inTurn(FRAME, 'door'), ...inTurn(ROOM, 'door')]),
    32: {
      onto: 'site',
      later: 'door',
      runs: [show('singer', 0.2), pause(0.8)],
      judges: [
        [['45|35'], [show('page2', 0.3), pause(1), ...collapses(['house2', 'line'])]],
        [FRAME, [...party, ...collapses(['house2', 'line'])]],
        [ROOM, [pause(0.4)], 'silent'],
      ],
    },
  },
  rules: [
    {
      on: 'doorNode',
      done: 'door',
      needs: ['50'],
      runs: [effect('creak'), hide('arrow'), swap('doorNode', 'ajar'), remark('door'), pause(0.7), show('page1', 0.5)],
    },
  ],
  closing: [...party, say('queue')],
} satisfies PlaceListOptions;
