/** A penguin with a penguin's body: an egg on two feet that travels, hugs and is in love. */
import { at, C, cel, clipTo, type Drawing, ellipse, fill, groundShadow, INK, line, stack } from '../draw/index.ts';

const COAT = '#3D4A6E';

export interface PenguinOptions {
  mood?: 'calm' | 'doubt' | 'love' | 'shock' | 'asleep';
  /** Where it looks: -1 left, 1 right. */
  look?: number;
  /** From behind. */
  back?: boolean;
  scarf?: string;
  /** How far the flippers are lifted, left and right, in degrees. */
  flippers?: readonly [left: number, right: number];
  /** What stands beside it, at its right flipper. */
  beside?: Drawing;
}

/** One flipper, hanging down from its shoulder. */
const flipper = (turn: number) => at(cel('M-18,-6Q2,-16 18,-4Q30,60 8,116Q-12,104 -20,60z', COAT), 0, 0, { turn });

const heart = (x: number, y: number) =>
  at(cel('M0,20Q-30,0 -20,-14Q-8,-24 0,-8Q8,-24 20,-14Q30,0 0,20z', '#F0506A', { line: 3 }), x, y);

function eyes(mood: PenguinOptions['mood'], look: number): Drawing {
  if (mood === 'love') return stack(heart(-32, 0), heart(32, 0));
  if (mood === 'asleep') return line('M-44,0q12,10 24,0M20,0q12,10 24,0', INK, 5);
  const [wide, dot] = mood === 'shock' ? [17, 7] : [12, 12];
  return stack(
    mood === 'shock' && cel(ellipse(-32, 0, wide) + ellipse(32, 0, wide), '#FFFFFF', { line: 4 }),
    fill(ellipse(-32 + look * 4, 0, dot) + ellipse(32 + look * 4, 0, dot), INK),
    mood !== 'shock' && fill(ellipse(-36 + look * 4, -5, 4) + ellipse(28 + look * 4, -5, 4), '#FFFFFF'),
    mood === 'doubt' && line('M-46,-16L-20,-24M46,-24L20,-20', INK, 5),
  );
}

/** A penguin, 300 high: `penguin({ mood: 'love', scarf: C.red, flippers: [20, 80] })`, `penguin({ back: true, beside: suitcase() })`. Origin between its feet. */
export function penguin({
  mood = 'calm',
  look = 0,
  back,
  scarf = C.red,
  flippers: [left, right] = [14, 14],
  beside,
}: PenguinOptions = {}): Drawing {
  const body =
    'M0,-300C62,-300 88,-258 84,-206C108,-150 112,-40 74,-12Q0,6 -74,-12C-112,-40 -108,-150 -84,-206C-88,-258 -62,-300 0,-300z';
  const open = mood === 'love' || mood === 'shock';
  const front = stack(
    fill(ellipse(-32, -218, 40, 44) + ellipse(32, -218, 40, 44) + ellipse(0, -70, 70, 96), '#FFFFFF'),
    fill(ellipse(-58, -194, 12, 8) + ellipse(58, -194, 12, 8), '#FF9AA8', { opacity: 0.8 }),
  );
  const tail = cel('M46,-176L76,-182L84,-96L54,-90z', scarf, { line: 4 });
  return stack(
    groundShadow(170, 16),
    [-36, 36].map((x) => cel(ellipse(x, -6, 34, 13), '#F7A52E')),
    cel(body, COAT, { inside: back ? undefined : front }),
    !back && at(eyes(mood, look), 0, -222),
    !back && open && cel('M-16,-198Q0,-166 16,-198z', '#C8435A', { line: 4 }),
    !back &&
      at(cel('M-24,-204Q0,-226 24,-204Q12,-188 0,-186Q-12,-188 -24,-204z', '#F7A52E', { line: 4.5 }), look * 4, 0),
    tail,
    clipTo(cel('M-100,-190Q0,-152 100,-190V-160Q0,-116 -100,-160z', scarf), 'M-104,-220H104V-100H-104z'),
    at(flipper(left), -84, -150),
    beside && at(beside, 142, 0),
    at(flipper(-right), 84, -150),
  );
}
