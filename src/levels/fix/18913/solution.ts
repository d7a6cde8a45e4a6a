/*
 * Plays the level through: one winning sequence and five losing ones, with tools pulled out and
 * things in the room dragged.
 */
import { drag, type Solution, wait } from '../../../common/contract.ts';
import { inTurn, pull } from '../../../common/level/moves.ts';

/**
 * Passes scrollView for each tool; things already in the scene go through drag instead.
 */
const use = (tool: string, onto: string) => pull(tool, onto, 'scrollView');

/**
 * Order matters: the spider alone makes her pot potS, but after the bucket it is potWS.
 */
export default {
  win: [
    ...inTurn(
      use('broom', 'snow'),
      use('carpet', 'her'),
      use('blanket', 'her'),
      use('torch', 'hearth'),
      use('wrench', 'ajar'),
      use('glue', 'hole'),
      drag('spider', 'hole'),
      use('glue', 'hole'),
      use('bucket', 'hearth'),
      drag('meat', 'hearth'),
      use('torch', 'hearth'),
      use('cloth', 'frost'),
      drag('hotWM', 'her'),
      use('clock', 'nail'),
    ),
    wait(0.5),
  ],
  lose: [
    inTurn(use('torch', 'her')),
    inTurn(use('bucket', 'her')),
    inTurn(use('wrench', 'her')),
    inTurn(use('broom', 'snow'), drag('spider', 'hearth'), drag('potS', 'her')),
    inTurn(use('broom', 'snow'), use('bucket', 'hearth'), drag('spider', 'hearth'), drag('potWS', 'her')),
  ],
} satisfies Solution;
