/** Boards for looking at people: who there is, what they feel, do and wear. */
import { mkdir } from 'node:fs/promises';
import sharp from 'sharp';
import { type CastName, cast, LOOKS } from '../cast/index.ts';
import { at, type Drawing, fill, framed, stack, toSvg, words } from '../draw/index.ts';
import {
  ANIMALS,
  type AnimalName,
  BODYWEAR,
  COSTUMES,
  type CostumeName,
  FACE_MARKS,
  fromTheSide,
  HEADWEAR,
  head,
  lying,
  MOODS,
  type Mood,
  OUTFITS,
  type OutfitName,
  type PersonOptions,
  POSES,
  type PoseName,
  person,
} from './index.ts';

const FOLDER = '.cache/shots';

/**
 * Sets drawings with captions into a grid and writes it as one PNG. `foot` is the distance from a
 * drawing's origin up from the bottom of its cell: small for people, who stand on their origin,
 * larger for heads, which have it in their middle.
 */
async function board(
  name: string,
  cells: [string, Drawing][],
  columns: number,
  [w, h] = [260, 460],
  foot = 44,
): Promise<void> {
  const rows = Math.ceil(cells.length / columns);
  const placed = cells.flatMap(([text, drawing], i) => {
    // Half a column is added to reach the cell's centre. With 9 columns of the usual size, cell 10
    // stands at (390, 876) and its caption at y 904.
    const x = ((i % columns) + 0.5) * w;
    const y = (Math.floor(i / columns) + 1) * h - foot;
    return [at(drawing, x, y), at(words(text, 20, { colour: '#3D2436' }), x, y + foot - 16)];
  });
  const size: [number, number] = [columns * w, rows * h];
  // The background goes first, or it would cover the cells.
  const sheet = framed(stack(fill(`M0,0h${size[0]}v${size[1]}H0z`, '#CFEAE4'), ...placed), 0, 0, ...size);
  await sharp(Buffer.from(toSvg(sheet)))
    .png()
    .toFile(`${FOLDER}/${name}.png`);
}

/**
 * `Object.keys` gives plain strings; the cast holds as long as the table has no keys beyond T.
 */
const keys = <T extends string>(table: Record<T, unknown>): T[] => Object.keys(table) as T[];

export async function main(): Promise<void> {
  // The folder has to exist before the first PNG is written; one that is already there does no
  // harm.
  await mkdir(FOLDER, { recursive: true });
  const girl: PersonOptions = { sex: 'f', hair: 'long', hairColour: 'brown' };
  // Odd cells show the girl, even ones the hoodie. Callers spread this first, so that their own
  // options win.
  const one = (i: number): PersonOptions => (i % 2 ? girl : { outfit: 'hoodie' });
  await board(
    'people',
    keys<CastName>(LOOKS).map((name) => [name, cast(name)]),
    9,
  );
  await board(
    'moods',
    keys<Mood>(MOODS).map((mood, i) => [mood, person({ ...one(i), mood })]),
    9,
  );
  await board(
    'poses',
    keys<PoseName>(POSES).map((pose, i) => [pose, person({ ...one(i), pose })]),
    9,
    [300, 470],
  );
  await board(
    'sides',
    [
      ...keys<CastName>(LOOKS).map((name): [string, Drawing] => [name, fromTheSide(LOOKS[name])]),
      ...(['run', 'point', 'give', 'cheer', 'sit', 'kneel'] as const).map((pose, i): [string, Drawing] => [
        pose,
        fromTheSide({ ...one(i), pose }),
      ]),
      ['back', person({ ...one(0), back: true })],
      ['lying', lying(one(0))],
      ['lying child', lying({ ...LOOKS.chengGuo })],
    ],
    9,
    [320, 470],
  );
  // With cells 270 high and a foot of 130, a head's middle is 140 from the top.
  await board(
    'wears',
    [...HEADWEAR, ...FACE_MARKS].map((piece, i) => [String(piece), head({ ...one(i), wears: [piece] })]),
    10,
    [240, 270],
    130,
  );
  // Single pieces come first, then combinations and options that are not in `BODYWEAR`.
  await board(
    'bodywear',
    [
      ...BODYWEAR.map((piece, i): [string, Drawing] => [piece, person({ ...one(i), wears: [piece] })]),
      ['backpack, back', person({ ...one(0), wears: ['backpack'], back: true })],
      ['gloves', person({ ...one(0), gloves: '#E8455E', wears: ['earmuffs'] })],
      ['nails, tattoo', person({ ...one(1), nails: '#E8305A', tattoo: '#E8455E', pose: 'hold' })],
      ['boots', person({ ...one(0), boots: '#FFCB3D' })],
      ['rolled, bare', person({ ...one(0), rolled: true, shoes: 'bare' })],
      ['socks', person({ ...one(1), shoes: 'socks' })],
    ],
    9,
    [300, 460],
  );
  await board(
    'costumes',
    keys<CostumeName>(COSTUMES).map((as, i) => [as, person({ ...one(i), as })]),
    10,
    [290, 480],
  );
  // Moods follow the order of `MOODS` and start again after twelve, at the sheep; outfits
  // alternate, so neighbours differ in both.
  await board(
    'animals',
    keys<AnimalName>(ANIMALS).map((animal, i) => [
      animal,
      person({ animal, outfit: i % 2 ? 'suit' : 'checked', mood: keys<Mood>(MOODS)[i % 12] }),
    ]),
    8,
    [300, 480],
  );
  await board(
    'outfits',
    keys<OutfitName>(OUTFITS).map((outfit, i) => [outfit, person({ ...one(i), outfit })]),
    8,
    [280, 460],
  );
}
