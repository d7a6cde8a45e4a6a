/*
 * Sets the stage for a level in which two people hang on ropes from one pair of hands above three
 * goats. Two helpers do the repeated work: one turns and stretches a rope between two points, the
 * other builds a goat with the things it may wear switched off. The scene then goes to photoScene
 * as one object, with the level's rules and texts beside it. In a name such as keys=keyBox2 the
 * left part is the picture and the right part is the node that the rules and moves speak of.
 */
import { actor, bubbleOf, node, photoScene, poser, sprite, standing, type XY } from '../../../common/fix/index.ts';
import level, { BELLS, NEAR } from './index.ts';
import texts from './texts.ts';

/**
 * The ropes all start here and are measured from here, so moving this point turns and stretches
 * each of them while the people stay where they are.
 */
const HAND: XY = [0, 244];
/** The rope is drawn this long. */
const LENGTH = 200;

/** From his hand to that of somebody who hangs there. */
const rope = (name: string, [x, y]: XY, active = true) => {
  // Only the length is scaled, so a long rope gets no thicker. For yanRope, [-92, 67] gives dx -92
  // and dy -177, a distance of about 199.5, so the scale is almost 1 and the angle about -117
  // degrees. yanLine, with its end at [-47, -149], is stretched to nearly twice the drawn length.
  const [dx, dy] = [x - HAND[0], y - HAND[1]];
  return standing(`rope=${name}`, HAND, {
    angle: (Math.atan2(dy, dx) * 180) / Math.PI,
    scale: [Math.hypot(dx, dy) / LENGTH, 1],
    active,
  });
};

/** A goat of the valley, and where it wears what comes down. */
const goat = (
  name: string,
  [x, y, scale]: readonly [x: number, y: number, scale: number],
  things: Readonly<Record<string, readonly [x: number, y: number, scale: number]>>,
) =>
  node(
    name,
    { at: [x, y], scale },
    sprite(`${name}=${name}Body`, { ownOrigin: true }),
    sprite(`fright=fright${name}`, { ownOrigin: true, active: false }),
    ...Object.entries(things).map(([thing, [tx, ty, size]]) =>
      sprite(thing, { at: [tx, ty], scale: size, active: false }),
    ),
  );

/**
 * Things that a goat can wear end in 2, as appleBox2 does, while appleBox is the one that still
 * hangs on a person. Each hanging person is a group with its load, so the children's places count
 * from the group and shrink with NEAR. The rope ends are written out apart from the groups:
 * whoever moves a group must move the end of its rope too.
 */
export default photoScene({
  id: -24144,
  level,
  texts,
  caption: '负重：',
  plain: true,
  innocent: [
    goat('goat1', [0, -466, 1.08], {
      'keys=keyBox2': [0, 66, 0.9],
      'jar=moneyBox2': [2, 196, 0.8],
      'bells=leftDumbbellBox2': [0, 30, 0.9],
    }),
    goat('goat3', [262, -458, 0.98], {
      'skirt=skirtBox2': [0, 36, 1.05],
      'heels=hightShoesBox2': [0, -6, 0.9],
      'boxed=necklaceBox2': [0, 186, 0.8],
      'apples=appleBox2': [0, 50, 0.8],
      'bag=bagBox2': [62, 26, 0.7],
    }),
    goat('goat2', [-262, -446, 0.96], {
      'sacks=appleBagBox2': [0, 14, 0.9],
      'soy=bottleBox2': [-58, 50, 0.8],
      'curlers=hairScrollBox2': [0, 172, 0.8],
      'pomelo=shaddockBox2': [0, 60, 0.8],
    }),
  ],
  people: [
    standing('ledge', [176, -196], { active: false }),
    node('checkArea', { at: [0, -350], size: [740, 230] }),
    actor('nuo', [0, 134], { scale: 0.62 }),
    actor('nuoAgain', [0, 94], { scale: 0.85, active: false }),
    rope('yanRope', [-92, 67]),
    rope('heRope', [92, 109]),
    rope('yanLine', [-47, -149], false),
    rope('heLine', [101, 95], false),
    node(
      'yanHangs',
      { at: [0, -40], scale: NEAR, z: 1 },
      actor('yan', [-150, -155], { scale: 0.74 }),
      sprite('loop=yanLoop', { at: [-150, -39], ownOrigin: true }),
      sprite('curlers=hairScrollBox', { at: [-150, 122], size: [106, 70] }),
      node('temper', { at: [-86, 106], size: [50, 50] }),
      sprite('soyTied=bottleBox', { at: [-84, -84], ownOrigin: true }),
      sprite('sacksTied=appleBagBox', { at: [-216, -98], scale: 0.9, ownOrigin: true }),
      sprite('pomelo=shaddockBox', { at: [-150, -24], scale: 0.9 }),
    ),
    node(
      'heHangs',
      { at: [0, 8], scale: NEAR },
      poser('heBody', 'he', [150, -155], ['paint=headBox'], { scale: 0.74 }),
      node('flower', { at: [184, 113], size: [56, 56] }),
      sprite('loop=heLoop', { at: [150, -39], ownOrigin: true, scale: [-1, 1] }),
      sprite('apples=appleBox', { at: [150, -26], scale: 0.9 }),
      sprite('boxed=necklaceBox', { at: [112, -84], scale: 0.9 }),
      sprite('heels=hightShoesBox', { at: [157, -143], scale: 0.9 }),
      sprite('skirtTied=skirtBox', { at: [226, -124], scale: 0.9, ownOrigin: true }),
      sprite('bag=bagBox1', { at: [214, -38], ownOrigin: true }),
      sprite('bottle=bottle', { at: [226, 50], active: false }),
    ),
    node('yanTurn'),
    node('heTurn'),
    sprite(
      'sign=chooseRootBox',
      { at: [0, -52], scale: 0.86, z: 3, ownOrigin: true },
      node('chooseBtn1Box', { at: [0, 20], size: [152, 78] }),
      node('chooseBtn2Box', { at: [0, -62], size: [152, 78] }),
      node('closeBox', { at: [88, 100], size: [78, 78] }),
    ),
    sprite('keysTied=keyBox', { at: [64, 186], ownOrigin: true, scale: 0.9, z: 3, active: false }),
    sprite('jarTied=moneyBox', { at: [-60, 182], ownOrigin: true, scale: 0.8, z: 3, active: false }),
    sprite('bellsTied=leftDumbbellBox', { at: BELLS, scale: 1.1, ownOrigin: true, z: 2, active: false }),
    bubbleOf('程诺', [200, 330], { size: [270, 92], tail: -118 }),
    bubbleOf('严丽', [-232, 306], { size: [270, 92], tail: 40 }),
    bubbleOf('何曼仪', [232, 306], { size: [270, 92], tail: -40 }),
  ],
});
