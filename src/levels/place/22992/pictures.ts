/** An office desk in July: left of its middle it is August, right of it January. */
import {
  airConditioner,
  C,
  card,
  cel,
  dressUp,
  electricFan,
  ellipse,
  head,
  hotWaterBottle,
  LOOKS,
  line,
  pictures,
  place,
  prop,
  put,
  quilt,
  roundRect,
  row,
  scene,
  slipper,
  stack,
  steaming,
} from '../../../../kit/index.ts';

const cable = line('M640,150C700,230 742,300 742,470C742,640 560,640 520,690', '#5A4A6E', 6);
const bucket = stack(
  cel('M-46,-34H46L36,40H-36z', C.blue, { inside: line('M-50,-8H50', '#FFFFFF', 6) }),
  prop('ice', 40, { x: -18, y: -38 }),
  prop('ice', 40, { x: 16, y: -40 }),
);
const bamboo = cel(roundRect(-110, -20, 220, 40, 8), '#E6CF8A', {
  inside: line('M-80,-24v48M-50,-24v48M-20,-24v48M10,-24v48M40,-24v48M70,-24v48M-114,0h228', '#BFA25A', 4),
});
const warmer = stack(
  cel(ellipse(0, 0, 104, 22), '#FFB08A', { inside: line('M-70,0q12,-12 24,0t24,0t24,0t24,0t24,0t24,0', C.red, 5) }),
);
const hare = (_x: number) =>
  stack(
    slipper(44, '#F3EEF8'),
    line('M-6,-14v-16M4,-14v-16', '#3D2436', 11),
    line('M-6,-14v-16M4,-14v-16', '#FFD9E6', 5),
  );

export default pictures('f22992', {
  bg: scene(place('office', { without: ['chair'] }), put(cable, 0, 0), put(airConditioner(), 640, 130)),
  ...dressUp(
    'ke',
    'xuKe',
    { outfit: 'shirt', face: { eyes: 'half', mouth: 'wavy', signs: ['sweat'] }, look: 1 },
    {
      28: { outfit: 'tee', colour: '#FF9B2E' },
      30: ['leftHand', prop('folding-hand-fan', 84)],
      34: ['scarf', '#8FDDF5'],
      37: 'sunglasses',
    },
  ),
  ...dressUp(
    'li',
    'zhongLi',
    { outfit: 'tee', mood: 'scared', look: -1 },
    {
      32: ['feet', row([hare(0), hare(1)], 4)],
      36: { outfit: 'winter' },
      38: ['furHat', '#8A5A3C'],
      40: ['leftHand', hotWaterBottle(70)],
      44: { gloves: '#E8455E' },
      45: ['scarf', '#5CC94C'],
    },
  ),
  plug: stack(prop('electric-plug', 46, { x: -60, y: 6, turn: 60 }), prop('cat', 110)),
  29: bamboo,
  31: prop('watermelon', 76),
  33: electricFan(110),
  shoes: row([slipper(54, '#8FDDF5'), slipper(54, '#8FDDF5')], 4),
  rings: line('M-40,0q10,-9 20,0M20,0q10,-9 20,0M-54,12q10,-9 20,0M34,12q10,-9 20,0', '#FFFFFF', 5),
  41: bucket,
  35: prop('duck', 46),
  42: warmer,
  39: quilt(96),
  43: steaming(prop('teacup-without-handle', 56)),
  banner: card.halves(
    ['#FFB04A', [head({ ...LOOKS.xuKe, mood: 'smug', wears: ['sunglasses'] }), 78, 104, { scale: 1.1 }]],
    [
      '#7FB8E8',
      [
        head({
          ...LOOKS.zhongLi,
          mood: 'scared',
          wears: [
            ['furHat', '#8A5A3C'],
            ['scarf', C.red],
          ],
        }),
        226,
        104,
        { scale: 1.1 },
      ],
    ],
    0,
    [airConditioner(), 151, 30, { scale: 0.8 }],
  ),
});
