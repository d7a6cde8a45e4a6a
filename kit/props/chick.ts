/** Chicks: large enough to have a face, some still with their shell on. */
import { at, cel, type Drawing, ellipse, fill, INK, line, path, stack } from '../draw/index.ts';

export interface ChickOptions {
  /** Half of the shell: still sitting in it, or as a hat. */
  shell?: 'seat' | 'hat';
  /** Wings: raised, or at rest. */
  wings?: 'up' | 'down';
  /** Where it looks: -1 left, 1 right. */
  look?: number;
  colour?: string;
}

const SHELL = '#FFF9EC';

/** A chick, 100 high: `chick({ shell: 'hat', wings: 'up', look: -1 })`. Origin under its feet. */
export function chick({ shell, wings = 'down', look = 0, colour = '#FFD34A' }: ChickOptions = {}): Drawing {
  const lift = wings === 'up' ? -58 : 30;
  const wing = (side: number) =>
    at(cel('M0,-9C14,-16 34,-10 38,2C28,14 10,14 0,9z', colour), side * 34, -42, { turn: side * lift, flip: side < 0 });
  const x = look * 9;
  return stack(
    shell !== 'seat' && line('M-14,-8V0M-20,0H-8M14,-8V0M8,0H20', '#E0803A', 5),
    wing(-1),
    wing(1),
    cel('M0,-94C34,-94 44,-60 42,-38C40,-14 22,-6 0,-6C-22,-6 -40,-14 -42,-38C-44,-60 -34,-94 0,-94z', colour, {
      inside: fill(ellipse(0, -20, 24, 18), '#FFEFA8'),
    }),
    line('M-5,-92Q-8,-106 -16,-106M3,-93Q6,-108 14,-104', INK, 4),
    fill(ellipse(x - 15, -60, 5.5, 7) + ellipse(x + 15, -60, 5.5, 7), INK),
    fill(ellipse(x - 13, -63, 2) + ellipse(x + 17, -63, 2), '#FFFFFF'),
    fill(ellipse(x - 25, -48, 7, 4.5) + ellipse(x + 25, -48, 7, 4.5), '#FF9E7A', { opacity: 0.7 }),
    cel(path`M${x - 9},-52Q${x},-58 ${x + 9},-52L${x},-40z`, '#F28A2E', { line: 3.5 }),
    shell === 'hat' && cel('M-32,-74Q-30,-112 0,-112Q30,-112 32,-74L20,-84L8,-74L-4,-84L-18,-74z', SHELL),
    shell === 'seat' && cel('M-46,-34L-32,-24L-18,-36L-2,-24L14,-36L30,-24L46,-34Q48,2 0,2Q-48,2 -46,-34z', SHELL),
  );
}
