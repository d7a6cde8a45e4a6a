import {
  bump,
  comesOff,
  effect,
  type FindOptions,
  hide,
  look,
  moveTo,
  pause,
  remark,
  shake,
  show,
  swap,
  wear,
} from '../../../common/find/index.ts';

/** The octopus has put on all eight boots inside the shell, which only a wrench opens. In the end the hall is dry, and one jet is left to the guests. */
export default {
  takes: true,
  // A hand that holds an umbrella keeps its watch on, and a basin is evidence until the plumber can speak.
  needs: { 1: ['air'], 10: ['3'], 11: ['4'] },
  // A canopy and what it is held by.
  also: { handle: 3 },
  does: { 3: [wear('king', 'umbrella')], 4: [wear('king', 'dryer')] },
  rules: [
    // Where does one pour away water at the bottom of the sea? Anywhere.
    { on: 'full', again: true, runs: [shake('full'), remark('12?')] },
    { on: 'full', do: 'drop', uses: true, find: '12', runs: [effect('pour'), hide('full')] },
    { on: 'beike', again: true, runs: [shake('beike'), remark('tight')] },
    { on: 'beike', do: 'pull', again: true, runs: [shake('beike'), remark('tight')] },
    { on: 'bubble', again: true, runs: [bump('bubble'), remark('bubble')] },
    // Who has the wrench has no air, and the only air there is is in the bubble.
    {
      on: 'bubble',
      do: 'drop',
      onto: 'swimmer',
      uses: true,
      late: true,
      done: 'air',
      bares: 5,
      runs: [
        moveTo('bubble', { x: 212, y: 92, scale: 1.4 }, 0.2),
        effect('bubbles'),
        remark('air'),
        pause(0.9),
        hide(['bubble', 'swimmer']),
        show(['opens', 'breath']),
        look('work'),
        effect('creak'),
        shake('beike'),
        hide('beike'),
      ],
    },
    comesOff('rug', { bares: 2 }),
    // He sees it from afar, or has it brought to him.
    { on: 'basin', needs: ['air'], uses: true, find: '6', runs: [hide('basin')] },
    { on: 'basin', do: 'drop', onto: 'opens', needs: ['air'], uses: true, find: '6', runs: [hide('basin')] },
  ],
  closing: [
    effect('splash'),
    hide(['water', 'leak', 'opens', 'breath', 'butler', 'chair', 'rug', 'humid', 'jelly']),
    swap('sea', 'waiting'),
    wear('king', 'whole', 1),
    wear('king', 'fluff', 1),
    show(['dry', 'jet', 'tub']),
    look('everybody'),
  ],
} satisfies FindOptions;
