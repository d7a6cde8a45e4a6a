import { drag, type Solution, wait } from '../../../common/contract.ts';
import { inTurn, pull } from '../../../common/level/moves.ts';

const use = (tool: string, onto: string) => pull(tool, onto, 'scrollView');

export default {
  win: [
    ...inTurn(
      use('broom', 'snow'),
      use('carpet', 'her'),
      use('blanket', 'her'),
      use('glue', 'hole'),
      use('cloth', 'frost'),
      use('wrench', 'ajar'),
      use('bucket', 'hearth'),
      drag('meat', 'hearth'),
      use('torch', 'hearth'),
      drag('hotWM', 'her'),
      use('clock', 'nail'),
    ),
    wait(0.5),
  ],
  lose: [
    inTurn(use('torch', 'her')),
    inTurn(use('bucket', 'her')),
    inTurn(use('wrench', 'her')),
    inTurn(use('broom', 'snow'), drag('spider', 'hearth'), use('torch', 'hearth'), drag('hotS', 'her')),
    inTurn(use('broom', 'snow'), use('bucket', 'hearth'), drag('spider', 'hearth'), drag('potWS', 'her')),
  ],
} satisfies Solution;
