import {
  bump,
  cutTo,
  effect,
  hide,
  itemsOf,
  type PlaceListOptions,
  pause,
  type Rule,
  remark,
  type Step,
  show,
} from '../../../common/place/index.ts';

const THINGS = 12;
/** When everything has been given away the mosquitoes tell what they are waiting for. */
const given: Step = (performer, _scope, next) => {
  const flies = performer.find('flies');
  if (flies) {
    const count = Number(flies.data.given ?? 0) + 1;
    flies.data.given = count;
    if (count === THINGS && flies.active) performer.say('stay');
  }
  next();
};
/** Whatever drives mosquitoes away elsewhere: they say what they have come for. */
const chases = (on: string, onto: string, line: string): Rule[] => [
  { on, do: 'drop', onto, again: true, runs: [remark(line)] },
  { on, again: true, runs: [remark(on)] },
];

/** One comes for a photo, one to live, and each has a use for what the other one packed. The perfume has invited every mosquito of the lake. */
export default {
  items: {
    ...itemsOf({ who: 'role1', runs: [given] }, 2, 3, 4, 8, 10),
    12: { who: 'role1', runs: [show('bottle'), given] },
    ...itemsOf({ who: 'role2', runs: [given] }, 1, 5, 6, 7, 9, 11),
    13: { onto: 'areaTrashCan', needs: ['bag'], later: true, runs: [effect('drop'), hide('flies', 0.4)] },
  },
  rules: [
    { on: 'touchAreaPerfume', done: 'bag', runs: [effect('zip'), bump('bao')] },
    ...chases('bottle', 'flies', 'spray'),
    ...chases('coil', 'flies', 'smoke'),
    // They can be carried off, and come back.
    { on: 'flies', do: 'drop', onto: 'areaTrashCan', again: true },
  ],
  closing: [effect('camera'), show('flash'), pause(0.15), cutTo('shot')],
} satisfies PlaceListOptions;
