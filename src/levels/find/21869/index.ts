import { effect, type FindOptions, hide, moveBy, pause, show, wear } from '../../../common/find/index.ts';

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
    { on: '13_touchShowNode', again: true, unless: ['13'], runs: [show('sandView')] },
    { on: 'sandNear', find: '13', runs: [pause(0.6), hide('sandView')] },
    { on: 'sandView', again: true, runs: [hide('sandView')] },
    { on: '12_touchShowNode', again: true, unless: ['12'], runs: [show('node_show')] },
    { on: 'xian', find: '12', runs: [pause(0.6), hide('node_show')] },
    { on: 'node_show', again: true, runs: [hide('node_show')] },
  ],
  // The printed sea has snapped up.
  closing: [
    effect('swoosh'),
    hide(['thing16', 'clerk', 'spring', 'thing12']),
    moveBy('blind', { y: 130, scaleY: -0.96 }, 0.25),
    hide('blind'),
    show(['hider', 'strait', 'pinch']),
    wear('heManyi', 'whole', 1),
    moveBy('heManyi', { x: 40, y: 68 }, 0.25),
  ],
} satisfies FindOptions;
