/** For journeys and holidays: suitcases, a hammock, a swimming ring on the water, gulls. */
import {
  at,
  C,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  groundShadow,
  INK,
  light,
  line,
  path,
  rod,
  roundRect,
  shade,
  stack,
  withTops,
} from '../draw/index.ts';

export interface SuitcaseOptions {
  colour?: string;
  width?: number;
  height?: number;
  /** What looks out of it, standing on its own foot: then it lies open. */
  holding?: Drawing;
}

/** A suitcase on wheels; open, it lies there and shows what is in it: `suitcase({ holding: prop('penguin', 120) })`. Origin at its foot. */
export function suitcase({ colour = C.red, width: w = 130, height: h = 160, holding }: SuitcaseOptions = {}): Drawing {
  const grip = (y: number) => path`M-26,${y}v-26h52v26`;
  if (!holding) {
    const ribs = [-0.3, -0.1, 0.1, 0.3].map((x) => path`M${x * w},${-h + 14}V-22`).join('');
    return withTops(
      [[-w / 2, -h, w]],
      groundShadow(w * 1.1, 16),
      rod(grip(-h), '#C9D0E2', 9),
      [-1, 1].map((side) => cel(ellipse(side * (w / 2 - 24), -8, 11), '#4A3F5C', { line: 4 })),
      cel(roundRect(-w / 2, -h, w, h - 12, 22), colour, { inside: line(ribs, shade(colour, 0.25), 6) }),
    );
  }
  const wide = w * 1.5;
  return withTops(
    [[-wide / 2, -52, wide]],
    groundShadow(wide * 1.1, 18),
    cel(roundRect(-wide / 2, -52 - w * 0.8, wide, w * 0.8 + 20, 20), shade(colour, 0.2), {
      inside: fill(roundRect(-wide / 2 + 12, -40 - w * 0.8, wide - 24, w, 12), light(colour, 0.72)),
    }),
    at(holding, 0, -30),
    cel(roundRect(-wide / 2 - 4, -58, wide + 8, 58, 16), colour, {
      inside: line(path`M${-wide / 2},-40H${wide / 2}`, shade(colour, 0.25), 5),
    }),
    rod('M-26,-28q0,18 26,18t26,-18', '#C9D0E2', 6, { line: 3.5 }),
  );
}

/** A hammock between its two ropes, 300 wide; who lies in it is cut by its edge: `hammock(tucked(LOOKS.boss, C.blue))`. Origin in the middle of the upper line. */
export function hammock(sleeper?: Drawing, { width: w = 300, colour = '#F2E3C4' } = {}): Drawing {
  const [x, k] = [w * 0.36, w / 300];
  const ropes = path`M${-w / 2},0L${-x},${44 * k}M${w / 2},0L${x},${44 * k}`;
  const cloth = path`M${-x},${40 * k}Q0,${140 * k} ${x},${40 * k}Q${x * 0.72},${166 * k} 0,${172 * k}Q${-x * 0.72},${166 * k} ${-x},${40 * k}z`;
  const stripes = [-0.5, -0.18, 0.18, 0.5].map(
    (share) => path`M${share * w * 0.62},${60 * k}L${share * w * 0.5},${180 * k}`,
  );
  return withTops(
    [[-x * 0.8, 92 * k, x * 1.6]],
    rod(ropes, '#E8D3A8', 4, { line: 3.5 }),
    cel(path`M${-x},${40 * k}Q0,${58 * k} ${x},${40 * k}Q0,${190 * k} ${-x},${40 * k}z`, shade(colour, 0.24)),
    sleeper &&
      clipTo(
        at(sleeper, 0, 66 * k, { scale: 0.94 * k }),
        path`M${-x * 1.2},-90H${x * 1.2}L${x},${44 * k}Q0,${190 * k} ${-x},${44 * k}z`,
      ),
    cel(cloth, colour, { inside: line(stripes.join(''), shade(colour, 0.2), 8 * k) }),
  );
}

/** A swimming ring on the water, 180 wide; whoever sits in it stands between its 'back' and its 'front'. Origin in its middle. */
export function swimRing(part: 'all' | 'back' | 'front' = 'all', colour: string = C.orange): Drawing {
  const ring = stack(
    cel(ellipse(0, 0, 90, 36), colour, {
      inside: line('M-62,-44L-42,44M62,-44L42,44M0,-40V40', '#FFFFFF', 24),
    }),
    cel(ellipse(0, -5, 52, 16), '#5FB8E8', { shade: '#3F94C8', line: 4.5 }),
  );
  const waves = line('M-120,30q18,12 36,0M-30,46q22,10 44,0M78,32q18,12 36,0', '#FFFFFF', 6, { opacity: 0.8 });
  if (part === 'back') return ring;
  return stack(part === 'front' ? clipTo(ring, 'M-110,4H110V60H-110z') : ring, waves);
}

/** A gull: it 'stands' there and waits for food, or 'flies'. 110 wide; origin between its feet, or in its middle. */
export function gull(pose: 'stands' | 'flies' = 'stands'): Drawing {
  const beak = '#F7B52E';
  if (pose === 'flies') {
    return stack(
      cel('M-14,2C-30,-34 -60,-52 -96,-44C-72,-34 -58,-18 -44,14z', '#FFFFFF', { shade: '#B9C7DC' }),
      cel('M-52,18L-74,10L-70,30z', '#B9C2D6', { line: 4 }),
      cel('M-56,20C-40,-6 10,-10 30,-8C40,-24 62,-20 62,-2C60,22 -10,40 -56,20z', '#FFFFFF', { shade: '#D5DDEC' }),
      cel('M-20,6C-8,-40 20,-66 58,-64C40,-48 34,-22 20,10Q0,18 -20,6z', '#D9E0EE', { shade: '#9FAAC4' }),
      cel('M60,-12L84,-4L60,4z', beak, { line: 4 }),
      fill(ellipse(48, -9, 4), INK),
    );
  }
  const legs = 'M-6,-30V0h12M14,-30V0h12';
  return stack(
    at(groundShadow(64, 10), 10, 0),
    rod(legs, beak, 4, { line: 3 }),
    cel(
      'M-58,-62C-40,-30 -10,-22 12,-24C40,-28 52,-56 46,-84C64,-100 50,-128 26,-124C6,-122 2,-106 6,-88C-14,-82 -34,-74 -58,-62z',
      '#FFFFFF',
      {
        shade: '#D5DDEC',
      },
    ),
    cel('M-66,-62Q-24,-84 14,-72Q8,-40 -20,-38Q-40,-44 -66,-62z', '#B9C2D6', { line: 4.5 }),
    cel('M48,-112L76,-102L48,-94z', beak, { line: 4 }),
    fill(ellipse(34, -106, 4.6), INK),
  );
}
