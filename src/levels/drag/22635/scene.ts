import { actor, lastScene, pileScene, screenSpot, sprite, standing, type XY } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const hangs = (x: number): XY => [x, 287];
const onShelf = (x: number): XY => [x, 88];
const onFloor = (x: number): XY => [x, -113];

export default pileScene({
  id: -22635,
  level,
  texts,
  outlines: true,
  pile: [-36, -378],
  scenery: [standing('hatch', [236, -330])],
  innocent: [
    standing('torch', [-270, -312]),
    sprite('spider=spider', { at: [190, -50] }),
    actor('ghost', [236, -560], { scale: 0.9 }),
  ],
  front: [standing('rim', [236, -330])],
  pieces: {
    5: { at: hangs(-282), turns: true },
    12: { at: hangs(-94), turns: true },
    7: { at: hangs(94), turns: true },
    2: { at: hangs(276), turns: true },
    6: { at: onShelf(-300), turns: true },
    11: { at: onShelf(-150), turns: true },
    8: { at: onShelf(0), turns: true },
    4: { at: onShelf(140), turns: true },
    1: { at: onShelf(288), turns: true },
    9: { at: onFloor(-286), turns: true },
    10: { at: onFloor(-96), turns: true },
    3: { at: onFloor(94), turns: true },
    13: { at: onFloor(284), turns: true },
  },
  above: [
    lastScene(
      'self',
      actor('mopCat', screenSpot(330, 1250), { scale: 1.1 }),
      actor('proud', screenSpot(700, 1280), { scale: 1.05 }),
      standing('torch=torch2', screenSpot(440, 1276)),
    ),
  ],
});
