/** Low stools at the mouth of the lane on an autumn evening, and a basin of beans. */
import {
  cel,
  ellipse,
  fill,
  head,
  LOOKS,
  pictures,
  place,
  poster,
  prop,
  rival,
  scene,
  stack,
} from '../../../../kit/index.ts';

const beans = stack(
  cel('M-110,-10H110Q100,50 0,52Q-100,50 -110,-10z', '#7FB8CF'),
  cel(ellipse(0, -10, 110, 26), '#CFEBD6'),
  fill(
    Array.from({ length: 18 }, (_, i) => ellipse(((i * 41) % 170) - 85, -14 + ((i * 7) % 16), 12, 6)).join(''),
    '#5AAE55',
  ),
);

export default pictures('f22137', {
  bg: scene(place('village', { time: 'evening' })),
  left: rival('yanLi', { mood: 'calm', pose: 'sit', look: 1 }),
  mid: rival('landlady', { mood: 'smug', pose: 'sit' }),
  right: rival('大姐', {
    sex: 'f',
    hair: 'bun',
    hairColour: 'brown',
    outfit: 'apron',
    colour: '#E8A05A',
    mood: 'happy',
    pose: 'sit',
    look: -1,
  }),
  beans,
  banner: poster(
    '#F2A65A',
    'rays',
    [head({ ...LOOKS.landlady, mood: 'smug' }), 96, 96],
    [prop('cat', 120), 214, 96],
    [beans, 151, 166, { scale: 0.7 }],
  ),
});
