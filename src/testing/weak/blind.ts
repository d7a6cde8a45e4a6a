/** Searches that are won without looking: a finger taps through the whole picture, place by place. */
import { FindLevel } from '../../common/find/FindLevel.ts';
import { doubleFingerScaleCtl } from '../../common/hands/doubleFingerScaleCtl.ts';
import type { PlayedLevel } from '../play.ts';
import type { Weakness } from './weakness.ts';

/** Way from tap to tap, as wide as what is found at the least, and its seconds. */
const PITCH = 70;
const TAP = 0.35;

/** `clock`: seconds that the level allows. Counts how many of them the taps need. */
export async function blindTaps(
  { g, component }: Pick<PlayedLevel, 'g' | 'component'>,
  clock: number,
): Promise<Weakness[]> {
  const window = component.dict.imgParentNode;
  const map = window?.get(doubleFingerScaleCtl)?.map;
  if (!(component instanceof FindLevel) || !window || !map) return [];
  const { touch, time: begun } = g.game.stage;
  const isOver = () => g.events('decided').length > 0 || g.game.stage.time - begun > clock;
  for (let taps = 0; !isOver(); ) {
    for (let y = (map.height - PITCH) / 2; y > -map.height / 2; y -= PITCH)
      for (let x = (PITCH - map.width) / 2; x < map.width / 2 && !isOver(); x += PITCH) {
        // The picture is moved on the way.
        const room = (map.width * map.scaleX - window.width) / 2;
        map.setPosition(x < 0 ? room : -room, 0);
        const at = map.toWorld(x, y);
        touch.push({ id: ++taps, phase: 'start', ...at });
        await g.run(0.05);
        touch.push({ id: taps, phase: 'end', ...at });
        await g.run(TAP - 0.05);
      }
  }
  const seconds = Math.round(g.game.stage.time - begun);
  if (!g.events('decided').some(([how]) => how === 'won')) return [];
  return [
    { kind: 'blind', size: 1 - seconds / clock, text: `taps on a grid find everything in ${seconds} of ${clock} s` },
  ];
}
