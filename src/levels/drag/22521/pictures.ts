/** An office at noon, and fifteen colleagues with whatever serves them as a pillow. */
import {
  airConditioner,
  at,
  bin,
  bookshelf,
  C,
  cabinet,
  card,
  carton,
  cel,
  centred,
  copier,
  crowd,
  type Drawing,
  fishTank,
  INK,
  LOOKS,
  line,
  type PersonOptions,
  person,
  pictures,
  place,
  polygon,
  prop,
  put,
  scene,
  small,
  stack,
  stool,
  tubeLamp,
  tucked,
  whiteboard,
  words,
} from '../../../../kit/index.ts';

const PILLOWS = [
  ...['file-folder', 'tropical-fish', 'palm-tree', 'page-facing-up', 'books', 'chair', 'coat', 'teddy-bear'],
  ...['package', 'potted-plant', 'snowflake', 'light-bulb', 'mouse', 'fountain-pen', 'wastebasket'],
];
const COLOURS = [
  C.yellow,
  C.blue,
  C.green,
  C.grey,
  C.red,
  C.orange,
  '#3F4A7D',
  C.pink,
  '#C98A4E',
  C.teal,
  '#9CD8F5',
  '#FFE07A',
  '#8E93A8',
  C.purple,
  '#5CC94C',
];
const staff: PersonOptions[] = crowd(15, 9).map((look, i) => ({
  ...look,
  age: 'adult',
  hairColour: ['black', 'brown', 'chestnut', 'black'][i % 4],
  outfit: i % 2 ? 'shirt' : 'checked',
  ...(i === 5 && LOOKS.chengNuo),
  ...(i === 6 && LOOKS.boss),
}));
const drowsy = (look: PersonOptions, i: number) =>
  centred(
    small(
      person({
        ...look,
        mood: 'sleep',
        wears: i === 6 ? ['moustache'] : [],
        pose: 'hug',
        hugs: prop(PILLOWS[i] ?? 'teddy-bear', 170),
        shadow: false,
      }),
      0.36,
    ),
  );
/** Where somebody sleeps best hangs the dream of it, upright though the bed is still to be turned. */
const dream = (name: string) =>
  at(
    stack(
      cel(
        'M-36,20C-58,16 -56,-14 -36,-18C-34,-44 4,-48 14,-30C40,-40 58,-12 42,4C54,24 30,34 18,26Q-10,38 -36,20z',
        '#FFFFFF',
        { line: 4 },
      ),
      prop(name, 50, { line: 3 }),
    ),
    0,
    0,
    { turn: -30 },
  );
const here = (thing: Drawing, x: number, y: number, placing: { scale?: number } = {}) =>
  put(thing, 500 + x, 875 - y, placing);
const beanbag = cel('M-92,40Q-110,-10 -50,-24Q0,-52 50,-24Q110,-10 92,40Q0,56 -92,40z', C.purple);
const parcels = stack(
  at(carton({ width: 92, height: 58 }), -48, 0),
  at(carton({ width: 84, height: 66 }), 46, 4),
  at(carton({ width: 70, height: 34 }), 0, -52),
);
const hammock = stack(
  line('M-130,-74Q0,60 130,-74', INK, 9),
  cel('M-98,-40Q0,50 98,-40Q50,62 0,62Q-50,62 -98,-40z', '#F2E3C4'),
);

export default pictures('f22521', {
  bg: scene(
    place('office', { size: 'full', without: ['chair', 'desk', 'cooler', 'files', 'shelves', 'printer'] }),
    here(cabinet({ width: 84, height: 168, colour: '#8FA3C9' }), -332, -96),
    here(cabinet({ width: 84, height: 168, colour: '#8FA3C9' }), -192, -96),
    here(fishTank(), -68, -100, { scale: 0.72 }),
    here(copier(), 104, -100, { scale: 0.86 }),
    here(bookshelf(), 296, -100),
    here(bin({ width: 62 }), 196, -96),
    here(airConditioner(), 214, 350, { scale: 0.9 }),
    here(hammock, -262, 330),
    here(tubeLamp(), -20, 372),
    here(whiteboard(), 118, 218, { scale: 0.72 }),
    here(stack([-62, 0, 62].map((x) => at(stool({ width: 58 }), x, 0))), -276, -262, { scale: 0.7 }),
    here(cel(polygon([-104, -8], [104, -8], [92, 34], [-92, 34]), '#D9A066'), -92, -190),
    here(beanbag, 98, -196),
    here(parcels, 288, -236),
  ),
  awake: stack(
    [
      [-262, 100],
      [-68, -40],
      [-262, -270],
      [100, 0],
      [296, -190],
      [-276, 240],
      [-92, 250],
      [98, 250],
      [288, 240],
      [-100, -130],
      [214, -310],
      [296, 30],
    ].map(([x = 0, y = 0]) => at(words('！', 62, { colour: C.red, line: 6, ink: '#FFFFFF' }), x, y)),
  ),
  ...Object.fromEntries(
    staff.flatMap((look, i) => {
      const pillow_ = prop(PILLOWS[i] ?? 'teddy-bear', 66);
      return [
        [`${i + 1}`, drowsy(look, i)],
        [`${i + 1}place`, dream(PILLOWS[i] ?? 'teddy-bear')],
        [`${i + 1}new`, tucked({ ...look, wears: [] }, COLOURS[i] ?? C.blue, pillow_)],
      ];
    }),
  ),
  banner: card.plain(
    card.ground('floor', '#BFD0EA'),
    [carton({ width: 190, height: 84 }), 150, 168],
    [tucked({ ...LOOKS.boss, wears: ['moustache'] }, '#3F4A7D'), 156, 84, { scale: 1.15 }],
    [words('同意', 38, { colour: '#FFFFFF', line: 6 }), 238, 34],
  ),
});
