import { actor, levelScene, node, sprite, talkBubble, type XY } from '../../../common/drag/index.ts';
import { button } from '../../../engine/parts/prefabs.ts';
import level from './index.ts';
import texts from './texts.ts';

const FOODS = [4, 6, 2, 7, 8, 5, 11, 3, 13, 44, 49, 59, 12, 9];
const tray = (i: number): XY => [((i % 7) - 3) * 103, i < 7 ? -274 : -394];
const bowl = (i: number): XY => [((i % 5) - 2) * 44, -122 + (i % 2) * 22];
const guest = (name: string, scale = 1) => actor(name, [0, name === 'gou' ? -112 : -186], { scale, active: false });

export default levelScene(
  { id: -23587, level, texts },
  sprite('bg=back', { size: [1000, 1750] }),
  ...['nan', 'jianshen', 'zhuixing', 'pan'].map((name) => guest(name)),
  guest('gou', 1),
  node('guest_box', { at: [0, 60], size: [300, 330] }),
  actor('xuKe', [-268, -186], { scale: 0.74 }),
  sprite('counter=counter', { at: [0, -260] }),
  sprite('sauce=sauce', { at: [-216, -146] }),
  sprite('wallet=wallet', { at: [-64, -40], active: false }),
  node('food', {}, ...FOODS.map((id, i) => sprite(`${id}=f${id}`, { at: tray(i) }))),
  sprite('bowl=bowl', { at: [0, -150] }),
  node('food_select', {}, ...FOODS.map((id, i) => sprite(`${id}=in${id}`, { at: bowl(i), scale: 0.7 }))),
  node('food_fixed', { z: 20 }, ...FOODS.map((id) => sprite(`${id}=fly${id}`, { active: false }))),
  actor('yanwu', [0, -140], { z: 21 }),
  sprite('bag=packing_tape', { at: [0, -130], z: 22 }),

  button('packing_btn', { at: [276, -140], size: [130, 96], z: 23 }, sprite('pack=packing')),
  talkBubble('talk', [0, 372], 30, [560, 104]),
);
