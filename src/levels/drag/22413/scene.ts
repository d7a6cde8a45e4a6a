/*
 * Builds the hall from the seats, the rules of index.ts and the drawings named after each id. The
 * same seat list feeds the wall's chairs and these spots, so both move together.
 */
import { actor, lastScene, screenSpot, standing, stripScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import { SEATS, TAKEN } from './seats.ts';
import texts from './texts.ts';

/**
 * A thing put aside is drawn as "aside1" but goes by "beside1", the name index.ts hides once 1 has
 * sat down. It lies 32 below its seat: for 1 at -264, 133.
 */
export default stripScene({
  id: -22413,
  level,
  texts,
  // They would lie on the heads of the next row.
  plates: false,
  clues: [0, 0],
  cluesGo: true,
  spots: SEATS.map(({ id, at }) => [id, id === 42 ? { at, as: 'ke', acts: true, scale: 0.42 } : { at, as: `on${id}` }]),
  // Kicked aside by whoever sat down first.
  front: SEATS.filter(({ id }) => TAKEN.includes(id)).map(({ id, at: [x, y] }) =>
    standing(`aside${id}=beside${id}`, [x, y - 32]),
  ),
  innocent: [standing('lion', [318, -24]), actor('cat', [-312, -20], { scale: 0.6 })],
  above: [
    lastScene(
      'greeting',
      standing('bows', screenSpot(780, 1010), { scale: 0.8 }),
      standing('throne', screenSpot(300, 1230)),
      actor('uncle', screenSpot(300, 920), { scale: 1.5, by: 'lap' }),
      actor('cousin', screenSpot(790, 1300), { scale: 1.2 }),
      actor('niece', screenSpot(590, 1250), { scale: 1.25 }),
    ),
  ],
});
