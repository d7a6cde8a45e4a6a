import { bump, effect, type FindOptions, hide, moveBy, show } from '../../../common/find/index.ts';

/** One note hangs behind the seaweed, one behind the castle, where people cannot read it. */
export default {
  rules: [
    { on: '105', uses: true, done: 'weed', runs: [effect('bubbles'), hide('105'), show('thing5')] },
    { on: '108', nth: 1, runs: [effect('knock'), bump('108')] },
    {
      on: '108',
      nth: 2,
      uses: true,
      done: 'castle',
      runs: [effect('bubbles'), moveBy('108', { x: 150 }, 0.3), show('thing10')],
    },
  ],
  needs: { 5: ['weed'], 10: ['castle'] },
} satisfies FindOptions;
