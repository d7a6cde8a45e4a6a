import { type Hit, outlineOf } from '../../../common/hands/hit.ts';
import { cutTo, effect, type PagedOptions, pause, show, swap } from '../../../common/place/index.ts';
import { polygonsMeet } from '../../../engine/core/geometry.ts';

const GHOSTS = Array.from({ length: 8 }, (_, i) => i);

/** While the next ghost still slides in, things reach it as if it stood there already. */
const arriving: Hit = (thing, area) => {
  let page = area;
  while (page.parent && !/^page\d$/.test(page.key)) page = page.parent;
  const window = page.parent?.parent;
  const way = window ? page.toWorld().x - window.toWorld().x : 0;
  return polygonsMeet(
    outlineOf(thing).map(({ x, y }) => ({ x: x + way, y })),
    outlineOf(area),
  );
};

/** Eight ghosts and what the living are really afraid of; each makes the examiner jump, and he stamps whatever he hits. */
export default {
  // No paper is nothing as long as the door opens, nor a draft unsaved before the computer stops.
  needs: { 81: ['82'], 85: ['87'], 91: ['90'], 96: ['97'], 99: ['101'] },
  hit: arriving,
  ends: Object.fromEntries(
    GHOSTS.map((i) => [
      i + 1,
      [
        effect('gasp'),
        swap(`kao${i}`, `scared${i}`),
        show(`pass${i}`),
        ...GHOSTS.filter((other) => other !== i).map((other) => show(`pass${i}on${other}`)),
        pause(0.3),
      ],
    ]),
  ),
  closing: [cutTo('lane')],
} satisfies PagedOptions;
