/** The living room of the same flat through seventy years: walls, floors and screens change, sofa and window stay where they are. */
import { at, C, type Drawing, onFeet, prop } from '../draw/index.ts';
import * as F from './furniture/index.ts';
import type { PlaceOptions } from './place.ts';

export type Decade = 1960 | 1970 | 1980 | 1990 | 2000 | 2010 | 2020;

const LOOKS: Record<Decade, Pick<PlaceOptions, 'wall' | 'pattern' | 'floor' | 'accent'>> = {
  1960: { wall: '#E9E2CC', pattern: 'plain', floor: '#B9A99A', accent: '#5F8F7A' },
  1970: { wall: '#D3E3C4', pattern: 'panel', floor: '#C2604A', accent: '#3F7FA8' },
  1980: { wall: '#F3DCA8', pattern: 'diamond', floor: '#C98F5E', accent: '#D9604C' },
  1990: { wall: '#F6CFCB', pattern: 'stripe', floor: '#D9C3A9', accent: '#C9568A' },
  2000: { wall: '#FFE9BC', pattern: 'dots', floor: '#E9B878', accent: '#FF9F4B' },
  2010: { wall: '#CFEAF2', pattern: 'plain', floor: '#E3D3BC', accent: '#7CB7E8' },
  2020: { wall: '#E6E4EC', pattern: 'plain', floor: '#D3C9BC', accent: '#9AA6B8' },
};

/** What stood where the television stands. */
function screen(decade: Decade): Drawing {
  if (decade < 1980) return onFeet(prop('radio', decade === 1960 ? 84 : 104));
  if (decade < 1990) return F.oldTelevision({ width: 104 });
  if (decade < 2010) return F.oldTelevision({ width: 150, showing: decade === 1990 ? 'monkey-face' : 'soccer-ball' });
  return decade === 2010 ? F.television({ width: 176 }) : onFeet(prop('mobile-phone', 54));
}

/** `place('livingRoom', inDecade(1980))`: the room as it was then. */
export function inDecade(decade: Decade): PlaceOptions {
  const lamp = decade < 1990 ? at(F.floorLamp({ on: false, colour: C.green }), 0, 0) : undefined;
  return {
    ...LOOKS[decade],
    age: decade === 2020 ? 'new' : 'used',
    state: decade < 1980 ? 'poor' : 'plain',
    without: decade < 1970 ? ['bookshelf', 'rug'] : [],
    instead: { television: screen(decade), ...(lamp && { lamp }) },
  };
}
