import { effect, type FixSceneOptions, hide, mend, say, show, swap, used, wear } from '../../../common/fix/index.ts';
import { answers } from './answers.ts';
import { bath } from './bath.ts';

/** Both lamps, each on either hook. */
const hung = ['lamp1', 'lamp2'].flatMap((lamp) =>
  ['hook1', 'hook2'].map((hook) =>
    used(lamp, hook, {
      partOf: '5',
      done: lamp,
      runs: [hide(lamp), swap(hook, `${hook}lit`)],
    }),
  ),
);

/** Eleven things please her a little. */
export default {
  total: 110,
  opening: [say('101')],
  fixes: [
    ...bath,
    used('bucket', 'tub', { id: '4', seen: ['tapOn', 'fire', 'steam'], runs: [effect('splash'), hide('steam')] }),
    ...hung,
    used('petals', 'tub', { id: '6', seen: ['tapOn'], runs: [hide('petals'), show('floating')] }),
    used('rose', 'ledge', { id: '7', runs: [hide('rose'), show('flower')] }),
    used('key', 'chest', { id: '8', runs: [effect('creak'), hide('key'), swap('chest', ['chest2', 'towel'])] }),
    used('towel', 'guest', { id: '9', runs: [hide('towel'), mend('hat')] }),
    used('coffee', 'guest', { id: '10', runs: [hide('coffee'), mend('cup'), effect('drink')] }),
    used('wrench', 'vent', { id: '11', runs: [effect('creak'), swap('vent', 'vent2')] }),
    ...answers,
  ],
  closing: [hide(['hot', 'cold']), mend('book'), effect('drip'), show('soaked'), wear('guest1', 'head', 1)],
} satisfies FixSceneOptions;
