/*
 * Runs a night of seven hours, in which each opening lets a disturbance loose and the fix whose id
 * carries the same number ends it. The two halves meet through names alone: the `ticking` that
 * opening 7 starts is what fix '7' silences, and `moonlight`, shown in opening 3, is hidden by fix
 * '3'. Fixes with an id do their work between the arm's two moves in `reaches`, while those marked
 * `again` just answer with a line or a bump. `click2` has to go before fix '2', since it brings
 * out the `move2` to be dragged.
 */
import {
  aside,
  bump,
  complain,
  cutTo,
  effect,
  hide,
  moveBy,
  moveTo,
  pause,
  type Step,
  say,
  show,
  silence,
  sound,
  swap,
  type TimedStepOptions,
  write,
} from '../../../common/fix/index.ts';

/** Her arm comes out of the wardrobe for everything, however far it is. */
const reaches = (x: number, y: number, ...work: Step[]): Step[] => [
  moveTo('hand', { x, y }, 0.25, 'quadOut'),
  ...work,
  aside(pause(0.2), moveTo('hand', { x: -136, y: -316 }, 0.4)),
];

/**
 * Stop steps for the four sounds that openings 1, 2, 6 and 7 start. `late` spreads them ahead of
 * its own steps, so the stops come before `quarrel` starts, whichever of the four were running. A
 * further lasting sound in `openings` needs its name here too, or `late` has no step to end it.
 */
const NOISES = ['series', 'creaking', 'draught', 'ticking'].map(silence);

/** One thing after the other goes wrong in the night; each hour begins with its own. She is afraid of the dark: whatever takes a light away is no help. */
export default {
  total: 70,
  pace: 10,
  riddle: true,
  late: [
    ...NOISES,
    effect('gasp'),
    hide(['ke', 'nuo', 'DSlide3', 'onKe']),
    show(['keAwake', 'nuoAwake']),
    sound('quarrel', true),
    complain('late1', 'late2', 'late3', 'late4', 'late5', 'late6', 'late7'),
    effect('fall'),
    moveTo('hand', { y: -520, angle: 10 }, 0.3, 'quadIn'),
    show('lids', 0.3),
  ],
  openings: {
    1: [sound('series', true)],
    2: [write('time', '01:00'), show('creak'), sound('creaking', true), bump('creak')],
    3: [write('time', '02:00'), show('moonlight', 0.5)],
    4: [write('time', '03:00'), show('cold'), say('cold')],
    5: [
      write('time', '04:00'),
      effect('swoosh'),
      hide('onKe'),
      show('move5'),
      moveTo('move5', { x: -150, y: -430 }, 0.4),
    ],
    6: [write('time', '05:00'), sound('draught', true), swap('curtain', 'curtainBlown'), bump('curtainBlown')],
    7: [write('time', '06:00'), sound('ticking', true), bump('RSlide6'), say('six')],
  },
  fixes: [
    {
      on: 'move1',
      do: 'drop',
      onto: 'area1',
      id: '1',
      runs: reaches(210, -240, silence('series'), hide('move1'), show('shouji')),
    },
    { on: 'move1', again: true, runs: [say('lit')] },
    { on: 'curtain', do: 'left', again: true, runs: [bump('curtain'), say('dark')] },
    { on: 'curtain', again: true, runs: [bump('curtain'), say('dark')] },
    { on: 'slippers', do: 'drop', onto: 'area4', again: true, runs: [say('shod')] },
    { on: 'click2', uses: true, runs: [swap('click2', ['drawer2', 'move2'])] },
    {
      on: 'move2',
      do: 'drop',
      onto: 'area2',
      id: '2',
      runs: reaches(270, 50, silence('creaking'), effect('cloth'), hide(['move2', 'creak']), show('taped')),
    },
    {
      on: 'DSlide3',
      do: 'down',
      id: '3',
      runs: reaches(-170, -70, moveBy('DSlide3', { y: -36 }, 0.2), hide('moonlight', 0.3)),
    },
    {
      on: 'move4',
      do: 'drop',
      onto: 'area4',
      id: '4',
      runs: reaches(20, -380, hide(['move4', 'cold']), swap('feet', 'warmFeet'), bump('warmFeet')),
    },
    {
      on: 'move5',
      do: 'drop',
      onto: 'area5',
      id: '5',
      runs: reaches(-170, -210, hide('move5'), show('onKe', 0.2)),
    },
    {
      on: 'DSlide5',
      do: 'down',
      id: '6',
      runs: reaches(120, 190, silence('draught'), swap(['DSlide5', 'curtainBlown'], ['window2', 'curtain'])),
    },
    {
      on: 'RSlide6',
      do: 'right',
      id: '7',
      runs: reaches(190, -240, silence('ticking'), hide('RSlide6')),
    },
  ],
  closing: [effect('creak'), cutTo('morning', 0.4)],
} satisfies TimedStepOptions;
