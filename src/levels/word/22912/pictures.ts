/** The first visit: a living room, a ladle, and a visitor behind her presents. */
import {
  at,
  C,
  card,
  gift,
  hand,
  head,
  LOOKS,
  ladle,
  onFeet,
  pictures,
  place,
  prop,
  rigOf,
  rival,
  scene,
  stack,
} from '../../../../kit/index.ts';

const cat = (flip: boolean) => onFeet(prop('cat', 120, { flip }));

/** What one brings when one has been told to bring nothing. */
const gifts = stack(
  at(gift({ width: 156, colour: '#E8605A' }), 0, 54),
  at(gift({ width: 118, colour: '#4FB6C9' }), -6, -34),
);

export default pictures('f22912', {
  bg: scene(place('livingRoom', { things: 'furniture', accent: '#FF9B8B' })),
  girl: rival(
    'yanLi',
    { look: 1 },
    {
      whole: [
        { pose: 'scold', mood: 'smug', holds: [undefined, ladle(130)] },
        'give happy',
        { pose: 'hold', mood: 'sad', holds: [undefined, prop('steaming-bowl', 84)] },
        'shrug doubt',
        'crossed smug',
        { pose: 'give', mood: 'doubt', holds: [undefined, prop('pot-of-food', 92)] },
        'cheeks shy',
        'point angry',
        'hips smug',
        'bar shock',
      ],
    },
  ),
  girl2: rival(
    'xuKe',
    { look: -1 },
    {
      whole: [
        { pose: 'hug', mood: 'happy', hugs: gifts },
        { pose: 'hug', mood: 'wink', hugs: gifts },
        { pose: 'hold', mood: 'love', holds: [prop('chopsticks', 70), undefined] },
        'think wink',
        { pose: 'shrug', mood: 'calm', holds: [prop('purse', 70), undefined] },
        { pose: 'eat', mood: 'laugh', holds: [prop('cooked-rice', 64), undefined] },
        'salute happy',
        'point smug',
        'hips laugh',
        { pose: 'wave', mood: 'wink', holds: [undefined, prop('wrapped-gift', 80)] },
      ],
    },
  ),
  gifts,
  momo: rigOf(cat(false), { animation: 'breathe' }),
  momo_left: rigOf(cat(false), { animation2: 'shake' }),
  momo_right: rigOf(cat(true), { animation3: 'shake' }),
  head1: head(LOOKS.yanLi),
  head2: head(LOOKS.xuKe),
  banner: card.rivals(
    C.pink,
    { ...LOOKS.yanLi, mood: 'smug' },
    { ...LOOKS.xuKe, mood: 'happy' },
    prop('wrapped-gift', 104),
    [hand('open', { size: 0.7 }), 66, 130],
    [hand('open', { size: 0.7 }), 236, 130, { flip: true }],
  ),
});
