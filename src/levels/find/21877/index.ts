import { bump, effect, type FindOptions, hide, moveBy } from '../../../common/find/index.ts';

/** One note hangs behind the seaweed, one behind the castle, where people cannot read it. */
export default {
  rules: [
    { on: '105', uses: true, bares: 5, runs: [effect('bubbles'), hide('105')] },
    { on: '108', nth: 1, runs: [effect('knock'), bump('108')] },
    {
      on: '108',
      nth: 2,
      uses: true,
      bares: 10,
      runs: [effect('bubbles'), moveBy('108', { x: 150 }, 0.3)],
    },
  ],
} satisfies FindOptions;
