/*
 * Sets the roofs out as a pile scene. PLACES feeds both the pieces and their cries, so a window
 * moved there takes its cry along.
 */
import { lastScene, node, pileScene, sprite, standing, thing } from '../../../common/drag/index.ts';
import level from './index.ts';
import { PLACES } from './roofs.ts';
import texts from './texts.ts';

/**
 * The day and the cries start inactive; the level's runs and closing show them by these names. The
 * cry of 9 is the only one set to the right of its window.
 */
export default pileScene({
  id: -22634,
  level,
  texts,
  outlines: true,
  mark: [44, -396],
  pile: [230, -386],
  scenery: [
    sprite('day=day', { active: false }),
    standing('sun', [0, -24]),
    sprite('village=village', { ownOrigin: true }),
    sprite('roofs=roofs', { ownOrigin: true }),
    node('face', { at: [0, 180], size: [440, 230] }),
  ],
  innocent: [standing('chimney', [-112, -254], { scale: 0.72 })],
  front: [
    standing('rooster', [-190, -458]),
    ...Object.entries(PLACES).map(([id, [x, y]]) =>
      thing(`cry${id}`, id === '9' ? [x + 92, y + 44] : [x - 30, y + 62], { active: false }),
    ),
  ],
  above: [lastScene('sleepsOn')],
  pieces: Object.fromEntries(Object.entries(PLACES).map(([id, at]) => [id, { at, turns: true }])),
});
