import { effect, type FindOptions, hide, look, show, swap, wear } from '../../../common/find/index.ts';

/** The octopus has put on all eight boots inside the shell. In the end the hall is dry, and one jet is left to the guests. */
export default {
  takes: true,
  does: { 3: [wear('king', 'umbrella')], 4: [wear('king', 'dryer')] },
  rules: [
    { on: 'beike', do: 'up', uses: true, bares: 5, runs: [effect('bubbles'), hide('beike')] },
    { on: 'rug', do: 'slide', along: 'left', way: 90, bares: 2 },
  ],
  closing: [
    effect('splash'),
    hide(['water', 'swimmer', 'butler', 'chair', 'rug', 'sponge', 'jelly', 'bubble']),
    swap('sea', 'waiting'),
    wear('king', 'whole', 1),
    show(['dry', 'plumber', 'jet', 'tub']),
    look('everybody'),
  ],
} satisfies FindOptions;
