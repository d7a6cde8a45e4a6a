/** Clothes as data: colours, lengths, and the marks that tell them apart. */
import { cel, type Drawing, ellipse, fill, INK, line, path, shade, stack } from '../draw/index.ts';
import type { Body } from './measures.ts';

/** Details on the front of a top. */
export type Mark =
  | 'collar'
  | 'lapels'
  | 'hood'
  | 'dots'
  | 'stripes'
  | 'safety'
  | 'buttons'
  | 'coat'
  | 'apron'
  | 'zip'
  | 'badge'
  | 'sash'
  | 'tag';

export interface Outfit {
  top: string;
  /** Share of the upper arm that is covered; 1 = the whole arm. */
  sleeve: number;
  /** Colour of trousers; bare legs without. */
  legs?: string;
  shorts?: boolean;
  skirt?: { /** Hem above the ground. */ hem: number; colour?: string; flare?: number };
  tie?: string;
  marks?: readonly Mark[];
}

export const OUTFITS = {
  tee: { top: '#4FB3F0', sleeve: 0.5, legs: '#4B5FA8' },
  shirt: { top: '#F7F5FF', sleeve: 1, legs: '#4A4763', marks: ['collar'] },
  suit: { top: '#3F4A7D', sleeve: 1, legs: '#3F4A7D', marks: ['lapels'], tie: '#E84C55' },
  hoodie: { top: '#FF9A3D', sleeve: 1, legs: '#5A6A8C', marks: ['hood'] },
  dress: { top: '#FF7DA8', sleeve: 0.4, skirt: { hem: 78 } },
  gown: { top: '#FFFFFF', sleeve: 0, skirt: { hem: 8, flare: 1.9 } },
  skirt: { top: '#FFE066', sleeve: 0.45, skirt: { hem: 86, colour: '#8A6BE0' } },
  doctor: { top: '#FFFFFF', sleeve: 1, legs: '#5E93B8', marks: ['coat'] },
  nurse: { top: '#FFB7CB', sleeve: 0.5, skirt: { hem: 70 } },
  pyjamas: { top: '#9ED8C6', sleeve: 1, legs: '#9ED8C6', marks: ['dots'] },
  worker: { top: '#FF9A2E', sleeve: 1, legs: '#4A6FA5', marks: ['safety'] },
  police: { top: '#5B8DE0', sleeve: 0.5, legs: '#2E3A72', marks: ['collar', 'badge'], tie: '#27356E' },
  vest: { top: '#FFFFFF', sleeve: 0, legs: '#7A8FB5', shorts: true },
  granny: { top: '#B86BA8', sleeve: 1, legs: '#6A5A78', marks: ['dots'] },
  chef: { top: '#FFFFFF', sleeve: 1, legs: '#555A75', marks: ['buttons'] },
  kid: { top: '#FFD23F', sleeve: 0.5, legs: '#3FA7D6', shorts: true },
  school: { top: '#F7F5FF', sleeve: 0.5, legs: '#3F5FA8', marks: ['collar'], tie: '#E84C55' },
  coat: { top: '#C9654A', sleeve: 1, legs: '#4A4763', skirt: { hem: 84, flare: 0.86 }, marks: ['zip'] },
  robe: { top: '#C8455A', sleeve: 1, skirt: { hem: 10, flare: 1.15 }, marks: ['sash'] },
  bathrobe: { top: '#FFF6E3', sleeve: 1, skirt: { hem: 62, flare: 0.95 }, marks: ['sash'] },
  apron: { top: '#7CC7E8', sleeve: 0.5, legs: '#4B5FA8', marks: ['apron'] },
  delivery: { top: '#FFCB3D', sleeve: 1, legs: '#3F4A7D', marks: ['zip', 'badge'] },
  sport: { top: '#E84C55', sleeve: 0.4, legs: '#FFFFFF', shorts: true, marks: ['stripes'] },
} satisfies Record<string, Outfit>;

export type OutfitName = keyof typeof OUTFITS;

const isWhite = (colour: string): boolean => colour.toUpperCase() === '#FFFFFF';

/** White cloth throws a lilac shade, everything else its own. */
export const clothShade = (colour: string): string | undefined => (isWhite(colour) ? '#D9D3EC' : undefined);

/** The marks of a top, in the body's own measures; cut at the torso by whoever draws it. */
export function marksOf({ top, marks = [], tie, legs, skirt }: Outfit, body: Body): Drawing {
  const { shoulderY: sy, hipY: hy } = body;
  const dark = shade(top, 0.5);
  const has = (mark: Mark) => marks.includes(mark);
  const grid = [0, 1, 2, 3, 4, 5].flatMap((y) =>
    [-3, -2, -1, 0, 1, 2, 3].map((x) => ellipse(x * 24 + (y % 2) * 12, sy + 12 + y * 20, 4)),
  );
  return stack(
    has('dots') && fill(grid.join(''), '#FFFFFF', { opacity: 0.55 }),
    has('stripes') && fill(path`M-90,${sy + 30}h180v12h-180zM-90,${sy + 54}h180v12h-180z`, '#FFFFFF', { opacity: 0.8 }),
    has('lapels') &&
      stack(
        fill(path`M-17,${sy - 10}L17,${sy - 10}L0,${sy + 56}z`, '#FFFFFF'),
        line(path`M-19,${sy - 4}L0,${sy + 58}L19,${sy - 4}M0,${sy + 58}v60`, dark, 4),
        fill(ellipse(-7, sy + 74, 3), dark),
      ),
    has('coat') &&
      stack(
        fill(path`M-13,${sy - 10}L13,${sy - 10}L0,${sy + 42}z`, '#6CC3D9'),
        line(path`M-16,${sy - 4}L0,${sy + 46}L16,${sy - 4}M0,${sy + 46}v90M18,${sy + 64}h18`, '#A79FC4', 4),
      ),
    has('apron') &&
      stack(
        cel(
          path`M-22,${sy + 22}H22L28,${sy + 60}H${body.hip - 4}V${hy + 40}H${-body.hip + 4}V${sy + 60}H-28z`,
          '#FFF6E3',
          { line: 2 },
        ),
        line(path`M-20,${sy + 22}L-14,${sy - 4}M20,${sy + 22}L14,${sy - 4}`, '#FFF6E3', 5),
      ),
    tie && fill(path`M-7,${sy + 1}h14l-3,9 6,32 -10,12 -10,-12 6,-32z`, tie),
    has('collar') && line(path`M-16,${sy}L-4,${sy + 15}L0,${sy + 4}L4,${sy + 15}L16,${sy}`, dark, 3.5),
    has('collar') && !tie && line(path`M0,${sy + 10}v100`, shade(top, 0.35), 3),
    has('hood') &&
      stack(
        line(path`M-8,${sy + 10}v22M8,${sy + 10}v22`, '#FFFFFF', 4),
        line(path`M-24,${hy - 22}q24,-14 48,0`, dark, 4),
      ),
    has('zip') && line(path`M0,${sy}V${hy}M-20,${sy}Q0,${sy + 12} 20,${sy}`, dark, 4),
    has('badge') && cel(ellipse(body.shoulder * 0.45, sy + 40, 7), '#FFE38A', { line: 2 }),
    has('sash') &&
      stack(
        line(path`M-22,${sy - 4}L6,${sy + 50}M22,${sy - 4}L-6,${sy + 50}`, dark, 5),
        fill(path`M-90,${sy + body.torso * 0.6}h180v13h-180z`, dark),
      ),
    has('safety') &&
      fill(path`M-60,${sy + 46}h120v11h-120zM-24,${sy - 10}h11v150h-11zM13,${sy - 10}h11v150h-11z`, '#FFF27A'),
    has('buttons') &&
      fill([26, 48, 70].map((y) => ellipse(-9, sy + y, 3.5) + ellipse(9, sy + y, 3.5)).join(''), '#7D769A'),
    has('tag') && cel(path`M${body.shoulder - 14},${sy + 40}l16,6 -6,18 -16,-6z`, '#FFF6E3', { line: 2 }),
    legs &&
      !has('coat') &&
      !skirt &&
      stack(
        fill(path`M-90,${hy - 9}h180v40h-180z`, legs === top ? shade(legs, 0.12) : legs),
        line(path`M-90,${hy - 9}h180`, INK, 3.5),
      ),
  );
}
