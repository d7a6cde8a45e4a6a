import { effect, type FindOptions, hide, looksInto, moveBy, show, wear } from '../../../common/find/index.ts';

/** The card on the door hides the sharks, and the telescope shows the only real sea. */
export default {
  rules: [
    {
      on: 'smoveNode',
      do: 'right',
      way: 60,
      follows: true,
      uses: true,
      bares: 8,
      runs: [effect('swoosh'), hide('smoveNode')],
    },
    ...looksInto(13, 'sandView', 'sandNear'),
    ...looksInto(12, 'node_show', 'xian'),
  ],
  // The printed sea has snapped up.
  closing: [
    effect('swoosh'),
    hide(['thing16', 'clerk', 'spring', 'thing12', 'thing14']),
    moveBy('blind', { y: 130, scaleY: -0.96 }, 0.25),
    hide('blind'),
    show(['hider', 'strait']),
    wear('heManyi', 'whole', 1),
    moveBy('heManyi', { x: 12, y: 270 }, 0.25),
  ],
} satisfies FindOptions;
