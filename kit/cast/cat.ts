/** 经理, the ginger cat of the house, as an actor: breathing, blinking, talking. Other cats take another coat; 保安, the dog, sits and lies as he does. */
import {
  at,
  cel,
  type Drawing,
  ellipse,
  fill,
  groundShadow,
  INK,
  light,
  line,
  NOTHING,
  path,
  shade,
  small,
  stack,
} from '../draw/index.ts';
import { facesOf, movesOf } from '../figures/alive.ts';
import { headPieces, type PersonOptions } from '../people/index.ts';
import type { Rig } from '../recipes.ts';

export type CatPose = 'sit' | 'pat' | 'reach' | 'lie' | 'curl' | 'walk' | 'back' | 'peek';

export interface CatOptions extends Pick<PersonOptions, 'mood' | 'face' | 'look' | 'wears' | 'tilt'> {
  /** Between the paws, or in the stretched one. */
  holds?: Drawing;
  coat?: string;
  /** A dog has no stripes. */
  animal?: 'cat' | 'dog';
  /** Whose lines it speaks. */
  who?: string;
}

interface Body {
  behind: Drawing;
  /** Middle of the head. */
  head: readonly [x: number, y: number];
  before?: Drawing;
  /** Where held things go. */
  paw: readonly [x: number, y: number];
  turns?: PersonOptions['turns'];
}

const limb = (way: string, coat: string, width = 20): Drawing =>
  stack(line(way, INK, width + 9), line(way, shade(coat), width), at(line(way, coat, width - 6), -2, -1.5));
const paw = (x: number, y: number, colour: string): Drawing =>
  stack(
    cel(ellipse(x, y, 15, 11), colour, { shift: [-2, -2] }),
    line(path`M${x - 4},${y + 3}v5M${x + 4},${y + 3}v5`, INK, 2.6),
  );
const bars = (colour: string, ...places: readonly (readonly [number, number])[]): Drawing =>
  line(places.map(([x, y]) => path`M${x},${y}l${x < 0 ? 20 : -20},4`).join(''), colour, 8);

/** Sitting, with a forepaw on the ground at each of these places. */
const seated = (coat: string, pale: string, stripes: string, ...paws: readonly number[]): Drawing =>
  stack(
    limb('M30,-12C74,-2 92,-28 78,-58', coat, 17),
    cel('M-32,-86C-46,-50 -58,-10 -46,0H46C58,-10 46,-50 32,-86Q0,-100 -32,-86z', coat, {
      inside: stack(bars(stripes, [-56, -34], [-52, -16], [56, -34], [52, -16]), fill(ellipse(0, -58, 20, 26), pale)),
    }),
    line('M0,-40v34', shade(coat, 0.5), 4),
    ...paws.map((x) => paw(x, -6, pale)),
  );

const BODIES: Record<CatPose, (coat: string, pale: string, stripes: string) => Body> = {
  sit: (coat, pale, stripes) => ({ behind: seated(coat, pale, stripes, -16, 16), head: [0, -118], paw: [0, -36] }),
  // One forepaw is elsewhere: the level draws it.
  pat: (coat, pale, stripes) => ({ behind: seated(coat, pale, stripes, 16), head: [0, -118], paw: [0, -36] }),
  // Three legs on the ground, the fourth one points.
  reach: (coat, pale, stripes) => ({
    behind: seated(coat, pale, stripes, -14),
    head: [0, -118],
    before: stack(limb('M22,-70Q50,-60 76,-82', coat), paw(84, -86, pale)),
    paw: [96, -92],
  }),
  back: (coat, pale, stripes) => ({
    ...BODIES.sit(coat, pale, stripes),
    behind: cel('M-32,-86C-46,-50 -60,-10 -48,0H48C60,-10 46,-50 32,-86Q0,-100 -32,-86z', coat, {
      inside: line('M-20,-70h40M-26,-52h52M-28,-34h56', stripes, 8),
    }),
    before: limb('M0,-10C50,6 96,-6 88,-44', coat, 17),
    turns: 'away',
  }),
  lie: (coat, pale, stripes) => ({
    behind: stack(
      limb('M50,-14C92,-6 104,-26 96,-44', coat, 17),
      cel('M-62,0C-74,-44 -44,-64 0,-64C44,-64 74,-44 62,0z', coat, {
        inside: bars(stripes, [-70, -30], [-66, -14], [70, -30], [66, -14]),
      }),
    ),
    head: [0, -70],
    before: stack(paw(-24, -7, pale), paw(24, -7, pale)),
    paw: [0, -16],
  }),
  curl: (coat, pale, stripes) => ({
    behind: cel('M-78,-24C-82,-62 -30,-78 14,-74C64,-70 88,-40 80,-14C74,2 40,2 0,2C-44,2 -74,2 -78,-24z', coat, {
      inside: line('M10,-76l4,22M34,-74l0,22M56,-64l-6,20', stripes, 8),
    }),
    head: [-36, -40],
    before: stack(limb('M74,-18C60,4 10,0 -22,-2', coat, 18), fill(ellipse(-22, -3, 9, 8), pale)),
    paw: [0, -16],
  }),
  walk: (coat, pale, stripes) => ({
    behind: stack(
      limb('M-58,-66C-96,-74 -98,-112 -80,-130', coat, 16),
      limb('M-34,-40L-24,-8', shade(coat, 0.15), 19),
      limb('M34,-40L22,-8', shade(coat, 0.15), 19),
      cel('M-62,-72C-30,-88 36,-88 60,-74C76,-60 70,-34 52,-32H-50C-76,-34 -78,-60 -62,-72z', coat, {
        inside: stack(line('M-34,-86v22M-10,-88v22M14,-88v22', stripes, 8), fill(ellipse(10, -28, 50, 12), pale)),
      }),
      limb('M-48,-42L-58,-8', coat, 19),
      limb('M48,-42L56,-8', coat, 19),
      paw(-54, -6, pale),
      paw(62, -6, pale),
    ),
    head: [66, -104],
    paw: [100, -80],
    turns: 'right',
  }),
  peek: (_coat, pale) => ({
    behind: NOTHING,
    head: [0, -28],
    before: stack(paw(-50, -4, pale), paw(50, -4, pale)),
    paw: [50, -10],
  }),
};

/** The cat: `cat('sit', { mood: 'smug', wears: [['scarf', '#E8455E']], holds: prop('fish', 50) })`. Poses: sit, pat, reach, lie, curl, walk, back, peek. Origin on the ground. */
export function cat(
  pose: CatPose = 'sit',
  { coat = '#F5A04A', animal = 'cat', who = '经理', holds, ...look }: CatOptions = {},
): Rig {
  const {
    behind,
    head,
    before,
    paw: hand,
    turns,
  } = BODIES[pose](
    coat,
    coat === '#F5A04A' ? '#FFF0D6' : light(coat, 0.6),
    animal === 'cat' ? shade(coat, 0.22) : coat,
  );
  const options: PersonOptions = {
    animal,
    skin: coat,
    turns,
    mood: pose === 'curl' ? 'sleep' : 'calm',
    ...look,
  };
  const isLow = pose === 'curl';
  const neck: [number, number] = [head[0], head[1] + 26];
  const headWith = (face: PersonOptions['face']) => {
    const drawn = headPieces({ ...options, face: { ...options.face, ...face } })[1]?.drawing ?? stack();
    // Heads come on the neck of a grown man.
    return at(small(at(drawn, 0, 320), 0.66), 0, -26, { turn: isLow ? -14 : 0 });
  };
  const parts: Record<string, Drawing> = {
    shadow: pose === 'peek' ? NOTHING : groundShadow(150, 16),
    body: behind,
    before: stack(before, holds && at(holds, ...hand)),
  };
  for (const [name, face] of Object.entries(facesOf(options))) parts[`head-${name}`] = headWith(face);
  const slot = (name: string, bone: string, picture = name) => (parts[picture]?.svg ? [{ name, bone, picture }] : []);
  const slots = [
    ...slot('shadow', 'ground'),
    ...slot('body', 'whole'),
    ...slot('head', 'head', 'head-own'),
    ...slot('before', 'whole'),
  ];
  return {
    parts: Object.fromEntries(Object.entries(parts).filter(([, drawing]) => drawing.svg)),
    figure: {
      width: 170,
      height: Math.round(-head[1] + 60),
      bones: [
        { name: 'ground', x: 0, y: 0 },
        { name: 'whole', x: 0, y: 0 },
        { name: 'head', parent: 'whole', x: neck[0], y: -neck[1] },
      ],
      slots,
      moves: movesOf(2.6, ['head']),
      first: 'idle',
      places: { head: [head[0], -head[1], 100, 96], paw: [hand[0], -hand[1]] },
      who,
    },
  };
}

/** 保安, the dog, in the cat's poses: `dog('sit', { mood: 'sad', wears: [['scarf', '#E8455E']] })`. */
export const dog = (pose: CatPose = 'sit', options: CatOptions = {}): Rig =>
  cat(pose, { coat: '#E2B483', animal: 'dog', who: '保安', ...options });

/** The same cat as a still picture. */
export function stillCat(pose: CatPose = 'sit', options: CatOptions = {}): Drawing {
  const { parts, figure } = cat(pose, options);
  const neck = figure.bones.find(({ name }) => name === 'head');
  const head = parts['head-own'];
  return stack(parts.body, head && at(head, neck?.x ?? 0, -(neck?.y ?? 0)), parts.before);
}

/** One print of a paw, 48 wide, toes up: `pawPrint('#8E94A6')`. A walk is several, turned. */
export const pawPrint = (colour = '#8E94A6'): Drawing =>
  fill(ellipse(0, 12, 22, 18) + [-24, -9, 9, 24].map((x, i) => ellipse(x, i % 3 ? -22 : -10, 9, 11)).join(''), colour);
