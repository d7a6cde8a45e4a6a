/*
 * Builds the bedroom as a tree of nodes, on which `Bedroom` plays the rounds of index.ts. The two
 * are joined by name: goals, obstacles, arms and the pictures that change are plain strings there
 * and node names here. Obstacles start inactive, and a round lists the ones it wants. Siblings are
 * painted in order, so their sequence is also the depth of the room. The closing picture is kept
 * apart, in `above`, and is reached through `cutTo('present')`.
 */
import {
  actor,
  backdrop,
  cutTo,
  has,
  lastScene,
  levelScene,
  MatchstickMenRopeMgr,
  MatchstickMenRopeMgr3,
  node,
  type Prefab,
  ref,
  screenSpot,
  sprite,
} from '../../../common/machine/index.ts';
import { Graphics } from '../../../engine/parts/Graphics.ts';
import { Bedroom } from './Bedroom.ts';
import level from './index.ts';
import texts from './texts.ts';

/** What stands in the way; the arm bends round a little less than its picture. */
const thing = (name: string, at: [number, number], size: [number, number], picture = name): Prefab =>
  node(name, { at, size, active: false }, sprite(`${picture}=${name}Picture`, { ownOrigin: true }));

/**
 * The first arm stands between `bed` and `blanket`, so it comes out from under the cover; moved
 * behind `blanket`, it would lie on top. Its `finger` starts at -126, -300, the first point of
 * each way that index.ts gives for `arm`, and `arm2` begins within 4 units of its own. The second
 * arm's nodes have names of their own, hence the three `ref`s. `onSill` lies at -60, 256, right
 * over `latch` at -60, 258, which is why the mouse has to lure the cat away before that round's
 * way is free.
 */
export default levelScene(
  {
    id: -30009,
    level,
    texts,
    type: Bedroom,
    props: { innocent: ['mouse', 'slippers', 'wardrobe'], closing: [cutTo('present')] },
    above: [
      lastScene(
        'present',
        actor('ghost', screenSpot(756, 1120), { scale: 0.94 }),
        sprite('door=door', { at: screenSpot(0, 0), ownOrigin: true }),
        actor('nuo=sleeper', screenSpot(250, 1300), { scale: 0.92 }),
        sprite('tucked=tucked', { at: screenSpot(0, 0), ownOrigin: true }),
        actor('wrapped', screenSpot(500, 1300), { scale: 2 }),
        sprite('bow=bow', { at: screenSpot(0, 66), ownOrigin: true }),
      ),
    ],
  },
  backdrop(),
  sprite('open=open', { at: [-60, 312] }),
  sprite('shut=shut', { at: [-60, 312], active: false }),
  sprite('wardrobe=wardrobe', { at: [290, 60], ownOrigin: true }),
  sprite('greets=greets', { at: [262, 136], ownOrigin: true, active: false, z: 30 }),
  sprite('switchOn=switchOn', { at: [130, 236] }),
  sprite('lampOff=lampOff', { at: [-300, 20], ownOrigin: true }),
  sprite('lampOn=lampOn', { at: [-300, 20], ownOrigin: true, active: false }),
  sprite('dream=dream', { at: [-277, -66], scale: 0.8, ownOrigin: true }),
  sprite('slippers=slippers', { at: [-60, -420] }),
  sprite('empty=empty', { at: [214, -410], active: false }),
  sprite('tea=tea', { at: [316, -362] }),
  ...(
    [
      ['switch', 130, 232],
      ['latch', -60, 258],
      ['nightLamp', -296, 62],
    ] as const
  ).map(([name, x, y]) => node(name, { at: [x, y] })),
  node('blockLayer', {}, thing('laundry', [-76, -40], [176, 90]), thing('chair', [60, -300], [100, 140])),
  node(
    'badLayer',
    {},
    thing('cat', [84, -20], [110, 60], 'hunter'),
    thing('onSill', [-60, 256], [170, 64], 'cat'),
    thing('cat2', [-60, 98], [110, 50], 'cat'),
    thing('clock', [214, -76], [70, 90]),
    thing('bowls', [196, -360], [70, 84]),
  ),
  sprite('mouse=mouse', { at: [136, -164] }),
  sprite('mum=mum', { at: [300, -470], active: false, ownOrigin: true }),
  sprite('bed=bed', { ownOrigin: true }),
  node(
    'arm',
    {},
    [
      has(MatchstickMenRopeMgr3, {
        lineColor: '#8FD3B9',
        lineWidth: 22,
        strokeCtx_color: '#3D2436',
        strokeCtx_width: 4,
      }),
    ],
    node('nodeStart', { at: [-150, -310] }),
    node(
      'role',
      { at: [-270, -284] },
      node(
        'movePraent',
        {},
        sprite('walker=body', { at: [-44, -106], ownOrigin: true }),
        sprite('reacher=tall', { at: [-46, -347], ownOrigin: true, active: false }),
      ),
    ),
    node('newCtx', {}, [has(Graphics)]),
    node('finger', { at: [-126, -300], size: [96, 96] }, sprite('hand=palm')),
  ),
  sprite('blanket=blanket', { ownOrigin: true }),
  node(
    'arm2',
    {},
    [
      has(MatchstickMenRopeMgr, {
        lineColor: '#E4E9FF',
        lineWidth: 22,
        strokeCtx_color: '#3D2436',
        strokeCtx_width: 4,
        finger: ref('finger2'),
        nodeStart: ref('start2'),
        newCtx: ref('ctx2'),
      }),
    ],
    node('start2', { at: [252, 116] }),
    node('ctx2', {}, [has(Graphics)]),
    node('finger2', { at: [232, 110], size: [96, 96] }, sprite('paleHand=palm2')),
  ),
  node('tipNode', {}, [has(Graphics)]),
  sprite('dim', { picture: 'common/white', size: [1000, 1750], tint: 0x1c1a4a, opacity: 80, active: false }),
  sprite('dark=dark', { scale: 6, active: false }),
);
