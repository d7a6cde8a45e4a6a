import type { EncircleOptions } from '../../../common/machine/index.ts';

/** A heart that is open at its tip and at one side, then a bag into which both follow the smell of sweet potatoes; in the third round nobody can run any more, and there is a bench. */
export default {
  boards: [
    [
      '.........',
      '.PP..PP..',
      '.P.PPP.P.',
      '.P.......',
      '..P...P..',
      '..P12P...',
      '...P.P...',
      '.........',
      '.........',
    ],
    [
      '.........',
      '.........',
      '..P...P..',
      '..P12.P..',
      '..P...P..',
      '..P..P...',
      '..PPPP...',
      '.........',
      '.........',
    ],
    [
      '.........',
      '..PPP....',
      '......P..',
      '......P..',
      '.P..12.P.',
      '.P....P..',
      '..P...P..',
      '..PPP....',
      '.........',
    ],
  ],
  talk: ['t1', 't2', 't3', 't4', 't5', 't6', 't7', 't8'],
  away: 'away',
  tired: {
    words: 'tired',
    seat: 'bench',
    sitter: 'squad',
    couple: 'seated',
  },
} satisfies EncircleOptions;
