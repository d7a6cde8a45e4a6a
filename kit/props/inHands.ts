/** Things that the player holds: a sheet, a phone, a plate, between two hands that come from below. */
import { at, cel, type Drawing, fill, framed, light, line, path, shade, stack } from '../draw/index.ts';
import { SKINS } from '../people/options.ts';

export interface InHandsOptions {
  skin?: keyof typeof SKINS;
  /** Colour of the sleeves. */
  sleeve?: string;
  /** How high the hands hold it: 0 at its lower edge, 1 at its upper one. */
  height?: number;
}

/** Below the middle of the screen, where the arms end out of sight. */
const REACH = 520;

/** The left hand behind the thing, its wrist at the origin; the arm runs out of the picture. */
function behind(colour: string, sleeve: string, length: number): Drawing {
  const arm = path`M-34,10C-44,70 -66,120 -84,${length}H10C14,120 22,70 34,16z`;
  const cuff = path`M-66,104Q-26,124 24,112L32,150Q-26,166 -78,142z`;
  const cloth = path`M-72,140Q-26,160 28,146L30,${length}H-120z`;
  const fingers = path`M-36,16C-52,-20 -50,-64 -22,-78C6,-92 40,-76 44,-40C48,-10 44,14 34,24z`;
  return stack(
    cel(arm, colour, { shift: [-8, 0] }),
    cel(cloth, sleeve, { shift: [-10, 0] }),
    cel(cuff, light(sleeve, 0.2)),
    cel(fingers, colour, { shift: [-6, -4], shade: shade(colour, 0.2) }),
  );
}

/** Its thumb, which lies on the thing. */
function thumb(colour: string): Drawing {
  return stack(
    cel('M-30,14C-34,-8 -20,-30 2,-44C20,-56 40,-58 46,-44C52,-30 38,-18 24,-8C8,4 2,18 -4,30Q-22,34 -30,14z', colour, {
      shift: [-3, -5],
      shade: shade(colour, 0.2),
      inside: stack(
        fill('M28,-50Q44,-54 45,-42Q40,-32 30,-32Q24,-40 28,-50z', light(colour, 0.55)),
        line('M6,-30q7,3 9,9', shade(colour, 0.45), 3.5),
      ),
    }),
  );
}

/**
 * `inHands(note(['欠条', '500元'], { width: 420, height: 500 }))`: the thing stays in the middle, the thumbs lie on its edge. For a
 * `closeUp`, where the arms leave the screen below.
 */
export function inHands(thing: Drawing, options: InHandsOptions = {}): Drawing {
  const { skin = 'light', sleeve = '#5B7FD0', height = 0.13 } = options;
  const colour = SKINS[skin];
  const [left, right] = [thing.x, thing.x + thing.width];
  const y = thing.y + thing.height * (1 - height);
  const both = (part: Drawing) => [at(part, left, y), at(part, right, y, { flip: true })];
  const drawn = stack(both(behind(colour, sleeve, REACH - y)), thing, both(thumb(colour)));
  const high = Math.max(REACH, -drawn.y);
  return framed(drawn, drawn.x, -high, drawn.width, 2 * high);
}
