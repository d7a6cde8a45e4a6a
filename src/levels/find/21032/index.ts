import { type FindOptions, hide, moveBy, show } from '../../../common/find/index.ts';

/** After forty days of rain the last guests are still behind a cloud, in a bin and behind a shutter. */
export default {
  rules: [
    { on: 'cloud', uses: true, done: 'cloud', runs: [moveBy('cloud', { x: 300 }, 0.3), hide('cloud'), show('thing1')] },
    { on: 'trash', uses: true, done: 'trash', runs: [hide('trash'), show('trash2'), show('thing4')] },
    { on: 'window', uses: true, done: 'window', runs: [hide('window'), show('window2'), show('thing2')] },
  ],
  needs: { 1: ['cloud'], 4: ['trash'], 2: ['window'] },
} satisfies FindOptions;
