import { node, pileScene, sprite, thing } from '../../../common/drag/index.ts';
import level from './index.ts';
import { PLACES } from './roofs.ts';
import texts from './texts.ts';

export default pileScene({
  id: -22634,
  level,
  texts,
  outlines: true,
  mark: [44, -396],
  pile: [230, -386],
  scenery: [
    sprite('day=day', { active: false }),
    sprite('sun=sun', { at: [0, -24], ownOrigin: true }),
    sprite('loudSun=loudSun', { at: [0, 116], ownOrigin: true, active: false }),
    sprite('village=village', { ownOrigin: true }),
    sprite('awake=awake', { ownOrigin: true, active: false }),
    sprite('hands=hands', { at: [0, 116], ownOrigin: true, active: false }),
    sprite('roofs=roofs', { ownOrigin: true }),
    node('face', { at: [0, 180], size: [440, 230] }),
  ],
  innocent: [
    sprite('vane=vane', { at: [-226, 52], ownOrigin: true }),
    sprite('chimney=chimney', { at: [344, -84], ownOrigin: true }),
  ],
  front: [
    sprite('rooster=rooster', { at: [-190, -458], ownOrigin: true }),
    sprite('asleep=asleep', { at: [-190, -458], ownOrigin: true, active: false }),
    ...Object.entries(PLACES).map(([id, [x, y]]) => thing(`cry${id}`, [x + 22, y + 60], { active: false })),
    sprite('hush=hush', { at: [244, -269], ownOrigin: true, active: false }),
  ],
  pieces: Object.fromEntries(Object.entries(PLACES).map(([id, at]) => [id, { at, turns: true }])),
});
