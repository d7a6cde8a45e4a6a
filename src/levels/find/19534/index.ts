import { aside, comesOff, effect, type FindOptions, hide, moveBy, show, wear } from '../../../common/find/index.ts';

/** A year of moonlight has to be paid; somebody has pulled a cloth over what he owes. */
export default {
  price: {
    caption: '月光费还差 ',
    from: 1200,
    prices: { 1: 100, 2: 200, 3: 60, 4: 80, 5: 40, 6: 60, 7: 100, 8: 160, 9: 100, 10: 80, 11: 120, 12: 100 },
  },
  critic: 'rabbit',
  rules: [comesOff('bu', { bares: 8 }), { on: 'xiang', uses: true, bares: 2, runs: [effect('creak'), hide('xiang')] }],
  // What cost so much? Everybody looks up.
  closing: [
    show('bigCloud'),
    aside(moveBy('bigCloud', { x: -730 }, 0.9)),
    hide(['tankTop', 'lounger', 'groom', 'thing10', 'rabbit', 'meter', 'umbrellaCat']),
    show(['tankUp', 'loungerUp', 'groomUp']),
    wear('poet', 'whole', 1),
    wear('bride', 'whole', 1),
    wear('finder', 'whole', 1),
  ],
} satisfies FindOptions;
