/** An open car: from the side with people sitting in it, and from above. */
import {
  at,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  groundShadow,
  light,
  line,
  rod,
  roundRect,
  shade,
  stack,
} from '../draw/index.ts';

const GLASS = '#CFEFFF';
const TYRE = '#4A3F5C';
const CHROME = '#DDE5EF';

const wheel = (x: number) =>
  at(
    stack(
      cel(ellipse(0, 0, 56), TYRE, { shade: '#352B47' }),
      cel(ellipse(0, 0, 33), CHROME, { line: 4 }),
      [0, 36, 72, 108, 144].map((turn) => at(line('M-26,0H26', '#8C9BB0', 6), 0, 0, { turn })),
      cel(ellipse(0, 0, 10), C.yellow, { line: 4 }),
    ),
    x,
    -54,
  );

/**
 * A convertible, driving to the right: 660 wide, its doors 160 high. Who sits in it stands between `convertible('back')`
 * and `convertible('front')`, 30 above the ground at a scale of 0.8. The origin is the middle of the ground.
 */
export function convertible(part: 'back' | 'front', colour: string = C.red): Drawing {
  if (part === 'back')
    return stack(
      groundShadow(680, 34),
      cel('M-250,-120V-168Q-120,-186 130,-168V-120z', shade(colour, 0.5)),
      [-170, -6].map((x) => cel(roundRect(x - 46, -244, 84, 130, 26), '#FFF1DC', { shade: '#E2CDB9' })),
      cel('M74,-262L92,-264L156,-160H128z', GLASS, { line: 6 }),
    );
  return stack(
    cel(
      'M-322,-84C-334,-140 -314,-168 -262,-172Q-232,-174 -216,-156Q-204,-146 -180,-146H78Q104,-146 122,-160Q250,-160 304,-126Q328,-108 328,-74Q328,-48 306,-48H-300Q-320,-48 -322,-84z',
      colour,
      {
        shift: [-5, -12],
        inside: stack(
          fill('M-340,-106H340V-94H-340z', light(colour, 0.4)),
          fill('M-272,-40a72,72 0 0 1 144,0zM132,-40a72,72 0 0 1 144,0z', shade(colour, 0.5)),
        ),
      },
    ),
    line('M-100,-142V-60H84L104,-142', shade(colour, 0.4), 5),
    rod('M-78,-122h34', CHROME, 6, { line: 3.5 }),
    cel('M282,-132Q322,-118 324,-92Q294,-92 280,-108z', '#FFF0A8', { line: 5 }),
    cel(roundRect(-332, -134, 20, 36, 7), C.orange, { line: 5 }),
    cel(roundRect(270, -72, 72, 24, 11), CHROME),
    cel(roundRect(-340, -72, 72, 24, 11), CHROME),
    wheel(-200),
    wheel(204),
  );
}

/** The same car from above, its front to the right: 560 × 270; who drives sits at 0, 52. */
export function convertibleAbove(colour: string = C.red): Drawing {
  return stack(
    fill(roundRect(-262, -96, 560, 240, 70), '#3D2436', { opacity: 0.22 }),
    [-170, 176].flatMap((x) => [-122, 122].map((y) => cel(roundRect(x - 48, y - 22, 96, 44, 14), TYRE))),
    cel('M-250,-118H170Q280,-106 280,0Q280,106 170,118H-250Q-280,112 -280,80V-80Q-280,-112 -250,-118z', colour, {
      shift: [-8, -8],
      inside: line('M120,-70Q200,-56 250,-40M120,70Q200,56 250,40', shade(colour, 0.35), 6),
    }),
    cel(roundRect(-178, -92, 250, 184, 34), shade(colour, 0.6), { shift: [0, 0] }),
    [-48, 50].map((y) => cel(roundRect(-104, y - 38, 96, 76, 24), '#FFF1DC', { shade: '#E2CDB9' })),
    cel('M58,-104Q108,0 58,104L88,100Q146,0 88,-100z', GLASS, { line: 6 }),
    [-1, 1].map((d) => cel(ellipse(252, d * 74, 14, 22), '#FFF0A8', { line: 5 })),
  );
}
