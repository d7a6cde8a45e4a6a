import type { EncircleOptions } from '../../../common/machine/index.ts';

/** Two squares with fewer and fewer policemen; in the third one nobody can run any more, and there is a bench. */
export default {
  boards: [
    [
      '......P..',
      '..PPPP...',
      '..PP..PP.',
      'P.....P..',
      'P.1...2P.',
      'P.....P..',
      '..P...P..',
      '..PPPP...',
      '......P..',
    ],
    [
      '.........',
      '..PPPP...',
      '..P...PP.',
      '......P..',
      'P.1...2P.',
      'P.....P..',
      '.PP...P..',
      '....PPP..',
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
