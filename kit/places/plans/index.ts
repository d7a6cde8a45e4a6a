/** All places by name. */

import { bedrooms } from './bedrooms.ts';
import { canyon } from './canyon.ts';
import { clinic } from './clinic.ts';
import { closeUps } from './closeUps.ts';
import { coaches } from './coach.ts';
import { countryHall } from './countryHall.ts';
import { courtyard } from './courtyard.ts';
import { diner } from './diner.ts';
import { corridor, wedding } from './halls.ts';
import { hallsMore } from './hallsMore.ts';
import { bathroom, bedroom, kitchen, livingRoom } from './home.ts';
import { homeMore } from './homeMore.ts';
import { hotelRoom } from './hotelRoom.ts';
import { hut } from './hut.ts';
import { lane } from './lane.ts';
import { laneMore } from './laneMore.ts';
import { beach, restaurant } from './leisure.ts';
import { lifts } from './lifts.ts';
import { looks } from './looks.ts';
import { looksMore } from './looksMore.ts';
import { cave, park } from './nature.ts';
import { nearDesks } from './nearDesk.ts';
import { nearThings } from './nearThings.ts';
import { officeFloor } from './officeFloor.ts';
import { oneRoom } from './oneRoom.ts';
import { openLand } from './openLand.ts';
import { outings } from './outings.ts';
import { palace } from './palace.ts';
import type { Plan } from './plan.ts';
import { publicPlaces } from './publicPlaces.ts';
import { publicRooms } from './publicRooms.ts';
import { bus, car } from './rides.ts';
import { rooftop } from './rooftop.ts';
import { school } from './school.ts';
import { smallShop } from './smallShop.ts';
import { spyholes } from './spyhole.ts';
import { stage } from './stage.ts';
import { stairs } from './stairs.ts';
import { stalls } from './stalls.ts';
import { studio } from './studio.ts';
import { street, village } from './town.ts';
import { trainCar } from './trainCar.ts';
import { underWaters } from './underWater.ts';
import { washroom } from './washroom.ts';
import { waterside } from './waterside.ts';
import { classroom, hospital, office, shop } from './work.ts';

export type { Layout, Look, Plan } from './plan.ts';

/** A set with several corners has a name for each: 'smallShop.books', 'smallShop.clothes'. */
export const PLANS = {
  livingRoom,
  bedroom,
  kitchen,
  bathroom,
  office,
  classroom,
  hospital,
  shop,
  restaurant,
  street,
  village,
  courtyard,
  park,
  beach,
  cave,
  canyon,
  wedding,
  palace,
  corridor,
  bus,
  car,
  ...smallShop,
  ...stairs,
  ...oneRoom,
  ...countryHall,
  ...officeFloor,
  ...stage,
  ...hotelRoom,
  ...clinic,
  ...studio,
  ...washroom,
  ...trainCar,
  ...hut,
  ...publicRooms,
  ...closeUps,
  ...diner,
  ...school,
  ...homeMore,
  ...hallsMore,
  ...spyholes,
  ...nearDesks,
  ...nearThings,
  ...bedrooms,
  ...lifts,
  ...lane,
  ...laneMore,
  ...waterside,
  ...stalls,
  ...rooftop,
  ...openLand,
  ...publicPlaces,
  ...outings,
  ...looks,
  ...looksMore,
  ...coaches,
  ...underWaters,
} satisfies Record<string, Plan>;

export type PlaceName = keyof typeof PLANS;
