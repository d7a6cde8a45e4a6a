import { actor, levelScene, node, sprite, talkBubble, type XY } from '../../../common/drag/index.ts';
import { button } from '../../../engine/parts/prefabs.ts';
import level, { SEATS } from './index.ts';
import texts from './texts.ts';

const FOODS = [4, 6, 2, 7, 8, 5, 11, 3, 13, 44, 49, 59, 12, 9];
const tray = (i: number): XY => [((i % 7) - 3) * 103, i < 7 ? -274 : -394];
const bowl = (i: number): XY => [((i % 5) - 2) * 34 - 50, -138 + (i % 2) * 16];
/** Who sits farther away is smaller. */
const size = (i: number): number => [0.78, 0.9, 0.78, 0.9, 1][i] ?? 1;
const guests = ['nan', 'jianshen', 'zhuixing', 'pan', 'gou'];

export default levelScene(
  { id: -23587, level, texts },
  sprite('bg=back', { size: [1000, 1750] }),
  ...SEATS.slice(0, 4).map(([x, y], i) =>
    sprite(`stool=stool${i + 1}`, { at: [x, y + 4], scale: size(i), ownOrigin: true }),
  ),
  sprite('piano=piano', { at: [286, -40], ownOrigin: true, active: false }),
  sprite('ears=ears', { at: [0, -120], ownOrigin: true }),
  ...guests.map((name, i) => {
    const [x, y] = SEATS[i] ?? [0, 0];
    return actor(name, [x, name === 'gou' ? y : y - 136 * size(i)], { scale: size(i), active: false });
  }),
  actor('found', [-152, -98], { scale: 0.78, active: false }),
  node('guest_box', { at: [0, 60], size: [210, 330] }),
  sprite('bar=bar', { at: [0, 0], ownOrigin: true }),
  sprite('trays=trays', { at: [0, 0], ownOrigin: true }),
  sprite('napkin=napkin', { at: [0, 44], ownOrigin: true, active: false }),
  ...SEATS.flatMap(([x, y], i) => [
    sprite(`plate${i + 1}=plate${i + 1}`, { at: [x * 0.98, y - 46], ownOrigin: true, active: false }),
    sprite(`bag=bag${i + 1}`, { at: [x * 0.98, y - 50], scale: 0.66, ownOrigin: true, active: false }),
  ]),
  sprite('sauce=sauce', { at: [0, -24], ownOrigin: true }),
  sprite('wallet=wallet', { at: [0, -30], ownOrigin: true, active: false }),
  node('food', {}, ...FOODS.map((id, i) => sprite(`${id}=f${id}`, { at: tray(i) }))),
  sprite('bowlBack=bowlBack', { at: [-50, -150], ownOrigin: true }),
  node('food_select', {}, ...FOODS.map((id, i) => sprite(`${id}=in${id}`, { at: bowl(i), scale: 0.7 }))),
  sprite('bowl=bowl', { at: [-50, -150], ownOrigin: true }),
  node('food_fixed', { z: 20 }, ...FOODS.map((id) => sprite(`${id}=fly${id}`, { active: false }))),
  actor('yanwu', [-50, -140], { z: 21 }),
  sprite('bag=packing_tape', { at: [-50, -140], z: 22 }),

  button('packing_btn', { at: [140, -164], size: [130, 96], z: 23 }, sprite('pack=packing')),
  ...SEATS.map(([x], i) => talkBubble(`talk${i + 1}`, [0, 352], x * 0.8, [560, 104])),
);
