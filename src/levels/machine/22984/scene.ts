/*
 * Lays out the kitchen as a tree of named nodes and ties it to the level's class and texts. The
 * names are the contract: the class finds its nodes by them, and the solution and the tips point
 * at the same ones. Much of what appears later is here from the start, inactive, and is only
 * switched on. When the level closes, the view cuts to a second picture set in screen coordinates.
 */
import {
  actor,
  backdrop,
  bubbleOf,
  cutTo,
  lastScene,
  levelScene,
  node,
  type Prefab,
  pause,
  screenSpot,
  sprite,
} from '../../../common/machine/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** The tray below: two rows of things, each in its hole. */
const ON_TRAY = [
  'oil',
  'egg',
  'rice_btn',
  'onion_diced',
  'carrot_diced',
  'ham_diced',
  'shallot',
  'knife',
  'pepper',
  'sugar',
  'salt',
  'slice',
];
/** In the order in which they come to her mind. */
const WISHES = [
  ...['open_gas', 'oil', 'egg', 'fridge_rice', 'onion', 'carrot', 'ham'],
  ...['shallot_cut', 'pepper', 'salt', 'served'],
];
/**
 * Six columns 121 apart and two rows, mirrored about the middle of the tray at -355. Sugar, number
 * 9, falls in column 3 of the lower row: -302 + 363 = 61, -408. A thirteenth thing would land on
 * number 6.
 */
const place = (i: number): [number, number] => [-302 + (i % 6) * 121, i < 6 ? -303 : -408];
/**
 * Node and picture share one name, and the node waits unseen until something sets it active.
 */
const hidden = (name: string, at: [number, number]): Prefab => sprite(`${name}=${name}`, { at, active: false });

/**
 * The children of 'wishes' must keep their order, because the level takes the index of the active
 * one for the size of the cloud: 'ham' is 6, so it grows towards 1.18. Sugar is left out of
 * propLayer and set into the same hole beside the other temptations, as direct children like
 * pot_box, whose coordinates they borrow when tried. The name in cutTo must match that of
 * lastScene.
 */
export default levelScene(
  {
    id: -22984,
    level,
    texts,
    props: { closing: [pause(0.8), cutTo('eaten')] },
    above: [
      lastScene(
        'eaten',
        sprite('wish=wish', { at: screenSpot(634, 700), ownOrigin: true }),
        actor('cook', screenSpot(690, 1310), { scale: 1.08 }),
        sprite('shelter=shelter', { at: screenSpot(690, 902), ownOrigin: true, scale: 0.88 }),
        sprite('chair=chair', { at: screenSpot(250, 1290), ownOrigin: true }),
        actor('fed', screenSpot(250, 1290), { scale: 1.2 }),
        sprite('setTable=setTable', { at: screenSpot(400, 1140), ownOrigin: true }),
        bubbleOf('许可', screenSpot(272, 806), { tail: -50, size: [252, 112] }),
      ),
      bubbleOf('许可', [-196, 420], { tail: -10, size: [330, 92], name: 'girl_talk' }),
    ],
  },
  backdrop(),
  actor('nvsheng', [-204, -330], { scale: 1.72 }),
  sprite('order=order', { at: [166, 350], ownOrigin: true }),
  node(
    'wishes',
    { at: [166, 350] },
    ...WISHES.map((step) => sprite(`wish-${step}=wish-${step}`, { at: [10, -25], active: false })),
  ),
  actor('helpless', [132, -70], { scale: 0.72 }),
  sprite('drizzle=drizzle', { at: [136, 352], ownOrigin: true }),
  sprite('fridge=fridge', { at: [286, 28] }),
  node('cuttingBoard', { at: [284, 248], size: [176, 100] }, sprite('board=board', { at: [0, -12] })),
  node('knifePos', { at: [310, 250] }),
  sprite('stove=stove', { at: [0, -148], ownOrigin: true }),
  hidden('table_on', [-50, -52]),
  sprite('potSp=potSp', { at: [-50, 10], ownOrigin: true }),
  node('pot_box', { at: [-50, 34], size: [290, 130] }),
  node('slicePos', { at: [-50, 34], size: [250, 110] }),
  hidden('oilIn', [-50, 30]),
  hidden('potRice', [-50, 34]),
  node('placementLayer', { at: [-50, 34] }),
  hidden('egg_good', [-20, 42]),
  actor('potSpine', [-50, 30], { active: false }),
  node(
    'dish',
    { at: [-50, 34], active: false },
    sprite('plate=plate'),
    node(
      'dishRice',
      { at: [0, 22] },
      ...['rice_good', 'rice_yellow', 'rice_white', 'rice_bad'].map((name) => hidden(name, [0, 0])),
    ),
  ),
  sprite('tray', { picture: 'common/tray', at: [0, -355], size: [740, 220] }),
  ...ON_TRAY.map((_, i) => sprite('hole', { picture: 'common/slot-empty', at: place(i), size: [114, 98] })),
  node(
    'itemLayer',
    {},
    node('switch', { at: [-116, -173], size: [120, 84] }, sprite('valve=valve')),
    sprite('button=button', { at: [44, -104] }),
    sprite('fridge_on=fridge_on', { at: [286, 28], opacity: 0 }),
    node('gasDoor_switch', { at: [-116, -173], size: [150, 116] }),
  ),
  sprite('gasDoor=gasDoor', { at: [-116, -173] }),
  node(
    'propLayer',
    { z: 4 },
    ...ON_TRAY.flatMap((name, i) => (name === 'sugar' ? [] : [sprite(`${name}=${name}`, { at: place(i) })])),
    hidden('rice_fridge', [286, 52]),
    hidden('shallot_diced', [284, 250]),
  ),
  sprite('rice_old=rice_old', { at: [286, 142], active: false, z: 4 }),
  sprite('salad=salad', { at: [286, -56], active: false, z: 4 }),
  sprite('tangerine=tangerine', { at: [318, -116], active: false, z: 4 }),
  sprite('cat=cat', { at: [272, -188], scale: 0.62, z: 4 }),
  sprite('sugar=sugar', { at: place(ON_TRAY.indexOf('sugar')), z: 4 }),
  node('pepperPos', { at: [40, 150] }),
);
