import {
  backdrop,
  has,
  hide,
  levelScene,
  MatchstickMenRopeMgr,
  MatchstickMenRopeMgr3,
  node,
  type Prefab,
  ref,
  StretchArmLevel,
  show,
  sprite,
} from '../../../common/machine/index.ts';
import { Graphics } from '../../../engine/parts/Graphics.ts';
import level from './index.ts';
import texts from './texts.ts';

/** What stands in the way; the arm bends round a little less than its picture. */
const thing = (name: string, at: [number, number], size: [number, number]): Prefab =>
  node(name, { at, size, active: false }, sprite(`${name}=picture`, { ownOrigin: true }));

export default levelScene(
  {
    id: -30009,
    level,
    texts,
    type: StretchArmLevel,
    props: { closing: [hide(['dark', 'dim']), show(['ghost', 'knot'], 0.4)] },
  },
  backdrop(),
  sprite('open=open', { at: [-40, 304] }),
  sprite('shut=shut', { at: [-40, 304], active: false }),
  sprite('wardrobe=wardrobe', { at: [300, 76] }),
  sprite('ghost=ghost', { at: [226, -94], scale: 0.6, active: false, ownOrigin: true }),
  sprite('switchOn=switchOn', { at: [190, -20] }),
  sprite('lampOff=lampOff', { at: [-310, -78] }),
  sprite('lampOn=lampOn', { at: [-310, -78], active: false }),
  sprite('empty=empty', { at: [214, -388], active: false }),
  sprite('tea=tea', { at: [312, -352] }),
  ...(
    [
      ['switch', 190, -20],
      ['latch', -40, 226],
      ['nightLamp', -306, -74],
    ] as const
  ).map(([name, x, y]) => node(name, { at: [x, y] })),
  node('blockLayer', {}, thing('chair', [10, -264], [104, 220]), thing('laundry', [-236, 66], [230, 110])),
  node(
    'badLayer',
    {},
    thing('cat', [96, 100], [90, 80]),
    thing('clock', [188, -64], [70, 70]),
    thing('bowls', [188, -330], [64, 138]),
  ),
  sprite('mum=mum', { at: [322, -470], active: false, ownOrigin: true }),
  sprite('bed=bed', { at: [-252, -372] }),
  node(
    'arm',
    {},
    [
      has(MatchstickMenRopeMgr3, {
        lineColor: '#8FD3B9',
        lineWidth: 26,
        strokeCtx_color: '#3D2436',
        strokeCtx_width: 4,
      }),
    ],
    node('nodeStart', { at: [-214, -322] }),
    node('role', { at: [-214, -322] }, node('movePraent', {}, sprite('nuo=body', { at: [-34, 12] }))),
    node('newCtx', {}, [has(Graphics)]),
    node('finger', { at: [-200, -318], size: [96, 96] }, sprite('hand=palm')),
  ),
  sprite('blanket=blanket', { at: [-240, -412] }),
  node(
    'arm2',
    {},
    [
      has(MatchstickMenRopeMgr, {
        lineColor: '#E4E9FF',
        lineWidth: 26,
        strokeCtx_color: '#3D2436',
        strokeCtx_width: 4,
        finger: ref('finger2'),
        nodeStart: ref('start2'),
        newCtx: ref('ctx2'),
      }),
    ],
    node('start2', { at: [246, 64] }),
    node('ctx2', {}, [has(Graphics)]),
    node('finger2', { at: [232, 62], size: [96, 96] }, sprite('paleHand=palm2')),
  ),
  sprite('knot=knot', { at: [-20, -8], ownOrigin: true, active: false }),
  node('tipNode', {}, [has(Graphics)]),
  sprite('dim', { picture: 'common/white', size: [1000, 1750], tint: 0x1c1a4a, opacity: 80, active: false }),
  sprite('dark=dark', { scale: 6, active: false }),
);
