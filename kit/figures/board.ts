/** Strips of frames of every move, for looking at them. */
import { mkdir } from 'node:fs/promises';
import sharp from 'sharp';
import { type Looks, poseOf } from '../../src/engine/parts/pose.ts';
import { at, type Drawing, fill, framed, stack, toSvg, words } from '../draw/index.ts';
import type { Rig } from '../recipes.ts';
import { MOVES, type MoveName, rig } from './index.ts';

/** One frame of a figure. Scales of its own are left out where they are not even. */
export function frameOf({ parts, figure }: Rig, move: string, t: number, looks?: Looks): Drawing {
  return stack(
    ...poseOf(figure, move, t, looks).map((slot) => {
      const part = slot.key ? parts[slot.key] : undefined;
      const flip = slot.scaleY < 0;
      // Figures count y upwards and drawings downwards, so the angle changes sign as y does. A
      // negative scaleY becomes a flip with a half turn: angle 30 gives turn -210.
      const turn = -slot.angle - (flip ? 180 : 0);
      // One scale serves both directions, the mean of the two: 1.03 wide and 0.95 high are drawn
      // at 0.99.
      const scale = (slot.scaleX + Math.abs(slot.scaleY)) / 2;
      return part && at(part, slot.x, -slot.y, { turn, flip, scale, opacity: slot.alpha });
    }),
  );
}

export async function main(): Promise<void> {
  const names = Object.keys(MOVES) as MoveName[];
  const figure = rig({ outfit: 'hoodie' }, Object.fromEntries(names.map((name) => [name, name])));
  const [w, h, frames, columns] = [230, 470, 4, 3];
  const cells = names.flatMap((name, i) => {
    // Moves fill the rows from left to right: the fifth (i = 4) starts at 950 with its feet at
    // 890, 50 units above the lower end of its row.
    const left = (i % columns) * (w * frames + 30);
    const foot = Math.floor(i / columns) * h + h - 50;
    // The frames show 0, 1/4, 1/2 and 3/4 of the move's time; its end is left out.
    return [
      at(words(name, 22, { colour: '#3D2436' }), left + 80, foot + 34),
      ...Array.from({ length: frames }, (_, f) =>
        at(frameOf(figure, name, (MOVES[name].seconds * f) / frames), left + w * (f + 0.5), foot),
      ),
    ];
  });
  const size: [number, number] = [columns * (w * frames + 30), Math.ceil(names.length / columns) * h];
  const sheet = framed(stack(fill(`M0,0h${size[0]}v${size[1]}H0z`, '#CFEAE4'), ...cells), 0, 0, ...size);
  await mkdir('.cache/shots', { recursive: true });
  await sharp(Buffer.from(toSvg(sheet, 0.6)), { unlimited: true })
    .png()
    .toFile('.cache/shots/moves.png');
}
