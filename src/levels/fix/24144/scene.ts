import { actor, bubbleOf, node, photoScene, poser, sprite, type XY } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const HAND: XY = [-112, 178];
/** The rope is drawn this long. */
const LENGTH = 200;

/** From his hand to those of who hangs at `x`. */
const rope = (name: string, x: number) => {
  const [dx, dy] = [x - HAND[0], 102 - HAND[1]];
  return sprite(`rope=${name}`, {
    at: HAND,
    ownOrigin: true,
    angle: (Math.atan2(dy, dx) * 180) / Math.PI,
    scale: [Math.hypot(dx, dy) / LENGTH, 1],
  });
};

/** A goat of the valley, and where it wears what comes down. */
const goat = (
  name: string,
  x: number,
  things: Readonly<Record<string, readonly [x: number, y: number, scale: number]>>,
) =>
  node(
    name,
    { at: [x, -412], scale: 0.86, active: false },
    sprite(`${name}=${name}Body`, { ownOrigin: true }),
    ...Object.entries(things).map(([thing, [tx, ty, scale]]) => sprite(thing, { at: [tx, ty], scale, active: false })),
  );

export default photoScene({
  id: -24144,
  level,
  texts,
  caption: '负重：',
  plain: true,
  people: [
    goat('goat1', -86, {
      'keys=keyBox2': [0, 66, 0.9],
      'jar=moneyBox2': [2, 196, 0.8],
      'bells=leftDumbbellBox2': [0, 30, 0.9],
    }),
    goat('goat3', 262, {
      'skirt=skirtBox2': [0, 36, 1.05],
      'heels=hightShoesBox2': [0, -16, 0.9],
      'boxed=necklaceBox2': [0, 186, 0.8],
      'apples=appleBox2': [0, 50, 0.8],
      'bag=bagBox2': [62, 26, 0.7],
    }),
    goat('goat2', 88, {
      'sacks=appleBagBox2': [0, 14, 0.9],
      'soy=bottleBox2': [-58, 50, 0.8],
      'curlers=hairScrollBox2': [0, 172, 0.8],
      'pomelo=shaddockBox2': [0, 60, 0.8],
    }),
    sprite('valley=checkArea', { at: [60, -466] }),
    rope('yanRope', 70),
    rope('heRope', 254),
    actor('nuo', [-218, -10], { scale: 0.9 }),
    node(
      'yanHangs',
      { at: [0, 40] },
      actor('yan', [70, -300], { scale: 0.94 }),
      sprite('curlers=hairScrollBox', { at: [70, 62], size: [110, 60] }),
      sprite('pomelo=shaddockBox', { at: [70, -104] }),
      sprite('soy=bottleBox', { at: [134, -178] }),
      sprite('sacks=appleBagBox', { at: [4, -226] }),
    ),
    node(
      'heHangs',
      { at: [0, 40] },
      poser('heBody', 'he', [254, -300], ['paint=headBox'], { scale: 0.94 }),
      sprite('apples=appleBox', { at: [254, -104] }),
      sprite('boxed=necklaceBox', { at: [232, -186] }),
      sprite('heels=hightShoesBox', { at: [254, -292] }),
      sprite('bag=bagBox1', { at: [326, -150] }),
      sprite('bottle=bottle', { at: [326, -70], active: false }),
      sprite('skirt=skirtBox', { at: [334, -250] }),
    ),
    sprite(
      'sign=chooseRootBox',
      { at: [150, 260] },
      node('chooseBtn1Box', { at: [-81, -30], size: [130, 52] }),
      node('chooseBtn2Box', { at: [81, -30], size: [130, 52] }),
      node('closeBox', { at: [158, 66], size: [60, 60] }),
    ),
    sprite('keys=keyBox', { at: [-232, 114] }),
    sprite('jar=moneyBox', { at: [-314, 34] }),
    sprite('bells=leftDumbbellBox', { at: [-110, 20] }),
    bubbleOf('程诺', [90, 340], { tail: -120 }),
    node('yanSays', {}, bubbleOf('严丽', [30, 250], { tail: 20 })),
    bubbleOf('何曼仪', [170, 250]),
  ],
});
