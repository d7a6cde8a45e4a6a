/*
 * Builds the stage for a bath as lists of nodes, in which what appears later is already in place
 * but switched off. A later state sits on the spot of the thing it follows, as tapOn does at
 * tapOff's place and cooled at coffee's, so the change needs no new position. The lists go to
 * toolScene together with the level, its texts and the tools. Heights grow upwards: the oven below
 * the tub is at -318, the hooks on the wall at 336.
 */
import { actor, bubbleOf, lastScene, node, poser, screenSpot, sprite, toolScene } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Spread last into a node's options, so that nothing before it can switch the node on, or handed
 * over whole where there are no other options, as for boiled and iced.
 */
const HIDDEN = { active: false } as const;
/** Middle of the tub's mouth. */
const TUB = -34;

/** What she has found fault with bears a slip; once it is right, that goes to sea. */
const slips = (
  [
    [1, -322, 160],
    [8, 286, 168],
    [11, -268, 274],
  ] as const
).map(([id, x, y]) => sprite(`slip=slip${id}`, { at: [x, y], scale: 0.86 }));
/**
 * Eleven boats, boat1 to boat11, all hidden at first. They stand in the list before the tub and
 * after the water, and the names count from 1 while i counts from 0.
 */
const boats = Array.from({ length: 11 }, (_, i) => {
  // Runs through the lower half of an ellipse, from just past π to just short of 2π. The half step
  // keeps the end boats off the very tips: boat1 lands at about (-176, -27), boat6 in the middle
  // at (0, -66), boat11 at about (176, -27).
  const way = Math.PI * (1 + (i + 0.5) / 11);
  return sprite(`boat=boat${i + 1}`, {
    at: [Math.cos(way) * 178, TUB + 14 + Math.sin(way) * 46],
    scale: 0.72,
    ...HIDDEN,
  });
});

/**
 * In a sprite's string, the part after the equals sign is the name that the solution's moves use,
 * such as tapOff or lamp1, so it has to differ from node to node. The part before it may repeat,
 * as lamp does for both lamps. The nodes hole, guest and sip are given a size and no picture.
 */
export default toolScene({
  id: -19289,
  level,
  texts,
  caption: '舒服：',
  tools: ['plank', 'match', 'bucket', 'wrench', 'brush', 'soap', 'fan', 'comb'],
  innocent: [
    sprite('clock=clock', { at: [26, 328] }),
    sprite('ladder=ladder', { at: [318, -312], ownOrigin: true }),
    actor('cheng', [306, -196], { scale: 0.72 }),
  ],
  above: [
    lastScene(
      'bliss',
      actor('chengLast', screenSpot(790, 1050), { scale: 1 }),
      sprite('basin=basin', { at: screenSpot(500, 1040), ownOrigin: true }),
      actor('heLast', screenSpot(468, 1250), { scale: 1.14 }),
      sprite('sea=sea', { at: screenSpot(500, 1040), ownOrigin: true }),
      sprite('last=last', { at: screenSpot(674, 776) }),
      sprite('rim=rim', { at: screenSpot(500, 1040), ownOrigin: true }),
    ),
  ],
  people: [
    sprite('door=door', { at: [-300, 30] }),
    node('hole', { at: [-300, 30], size: [124, 220] }),
    sprite('patch=patch', { at: [-300, 54], ...HIDDEN }),
    sprite('vent=vent', { at: [-300, 310] }),
    sprite('ventShut=vent2', { at: [-300, 310], ...HIDDEN }),
    sprite('ledge=ledge', { at: [-186, 96] }),
    sprite('rose=flower', { at: [-186, 160], scale: 0.62, angle: 40, ...HIDDEN }),
    ...[-176, 212].flatMap((x, i) => [
      sprite(`hook=hook${i + 1}`, { at: [x, 336] }),
      sprite(`lampLit=hook${i + 1}lit`, { at: [x, 330], ownOrigin: true, ...HIDDEN }),
    ]),
    sprite('chest=chest', { at: [314, 222] }),
    sprite('rust=rust', { at: [314, 222] }),
    sprite('chestOpen=chest2', { at: [314, 222], ...HIDDEN }),
    sprite('towel=towel', { at: [314, 212], ...HIDDEN }),
    sprite('oven=oven', { at: [0, -318], ownOrigin: true }),
    sprite('mouth=inner', { at: [0, TUB], ownOrigin: true }),
    sprite('pond=pond', { at: [0, TUB], ownOrigin: true, ...HIDDEN }),
    poser('guest1', 'he', [0, -296], ['book=book', 'hat=hat', 'cup=cup', 'head=head'], { scale: 1.2 }),
    actor('boiled', [0, -244], HIDDEN),
    actor('iced', [0, -244], HIDDEN),
    sprite('tap=tapOff', { at: [154, 156] }),
    sprite('tapOpen=tapOn', { at: [154, 156], ...HIDDEN }),
    sprite('stream=stream', { at: [134, 50], ...HIDDEN }),
    sprite('water=water', { at: [0, TUB], ownOrigin: true, ...HIDDEN }),
    sprite('floating=floating', { at: [0, TUB - 34], ...HIDDEN }),
    sprite('foam=foam', { at: [-40, TUB - 30], ...HIDDEN }),
    ...boats,
    sprite('tub=tub', { at: [0, TUB], ownOrigin: true }),
    sprite('ashes=ashes', { at: [0, -302] }),
    sprite('fire=fire', { at: [0, -294], ...HIDDEN }),
    sprite('steam=steam', { at: [0, 60], ...HIDDEN }),
    sprite('hot=hot', { at: [-110, 196], ...HIDDEN }),
    sprite('cold=cold', { at: [-110, 196], ...HIDDEN }),
    node('guest', { at: [0, 80], size: [200, 200] }),
    sprite('bench=bench', { at: [-276, -312], ownOrigin: true }),
    sprite('lamp=lamp1', { at: [-340, -196] }),
    sprite('lamp=lamp2', { at: [-274, -196] }),
    sprite('petals=petals', { at: [-204, -226] }),
    sprite('tray=tray', { at: [232, -78] }),
    sprite('coffee=coffee', { at: [232, -50] }),
    sprite('coffeeCool=cooled', { at: [232, -50], ...HIDDEN }),
    node('sip', { at: [232, -50], size: [130, 130] }),
    sprite('rose=rose', { at: [306, 312], angle: 76 }),
    sprite('key=key', { at: [256, 122] }),
    ...slips,
    sprite('slip=brow', { at: [304, 58], scale: 0.72, inner: true }),
    bubbleOf('何曼仪', [-20, 238], { tail: 0 }),
    bubbleOf('程爷爷', [180, 130], { tail: 80 }),
  ],
});
